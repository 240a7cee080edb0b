/*
 * Stacks three caller-supplied slots in a rounded card and shows it through `Overlay`, in the
 * centre of the screen. The header props matter only when the top slot is null; otherwise they are
 * ignored.
 */
import type {ReactNode} from 'react';
import {View, type ImageSourcePropType, type StyleProp, type ViewStyle} from 'react-native';
import {height, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {HeaderBar} from '../headers/HeaderBar';
import {Overlay} from './Overlay';

/**
 * Called as a plain function during render, not mounted as a component, so a hook inside it would
 * count as one of `HeaderModal`'s own. The slots run even while the modal is hidden.
 */
type Slot = () => ReactNode;

type Props = {
  /** The dialog's name for screen readers. */
  label: string;
  isVisible?: boolean;
  /**
   * Called on a back press and on a backdrop tap. The parent must then set `isVisible` to false,
   * or the card stays open.
   */
  onClose?: () => void;
  /**
   * Goes to the outer container, which holds the margins; `mainViewStyle` goes to the card itself.
   */
  modalStyle?: StyleProp<ViewStyle>;
  mainViewStyle?: StyleProp<ViewStyle>;
  /**
   * In milliseconds. It sets the length of the opening transition as well as the closing one.
   */
  transistionOut?: number;
  /** Pass null to render a `HeaderBar` from `leftIcon`, `centerTitle`, `rightIcon` and `onPressLeft`. */
  topCustomComponent?: Slot | null;
  modalMainContent?: Slot;
  modalBottomContent?: Slot;
  leftIcon?: ImageSourcePropType;
  centerTitle?: string;
  rightIcon?: ImageSourcePropType;
  onPressLeft?: () => void;
};

/**
 * As the default for the top slot, it makes leaving `topCustomComponent` out differ from null: the
 * top stays empty and no `HeaderBar` appears.
 */
const renderNothing = () => null;

/** A centred modal card with top, main and bottom slots. */
export function HeaderModal({
  label,
  isVisible = false,
  onClose,
  modalStyle,
  mainViewStyle,
  transistionOut = 200,
  topCustomComponent = renderNothing,
  modalMainContent = renderNothing,
  modalBottomContent = renderNothing,
  ...header
}: Props) {
  const styles = useStyles();
  return (
    <Overlay
      label={label}
      visible={isVisible}
      duration={transistionOut}
      onBack={onClose}
      onBackdropPress={onClose}
    >
      <View style={[styles.container, modalStyle]}>
        <View style={[styles.card, mainViewStyle]}>
          {topCustomComponent ? topCustomComponent() : <HeaderBar {...header} />}
          {modalMainContent()}
          {modalBottomContent()}
        </View>
      </View>
    </Overlay>
  );
}

/**
 * Both levels can shrink, so a tall card stays within the container's vertical margins. The hidden
 * overflow clips the slots to the rounded corners.
 */
const useStyles = makeStyles(t => ({
  container: {
    flexShrink: 1,
    marginHorizontal: moderateScaleVertical(20),
    marginVertical: moderateScaleVertical(50),
  },
  card: {
    flexShrink: 1,
    maxHeight: height,
    borderRadius: t.radius.xl,
    overflow: 'hidden',
    paddingTop: moderateScaleVertical(30),
    backgroundColor: t.surface,
  },
}));
