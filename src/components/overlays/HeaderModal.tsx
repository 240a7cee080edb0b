import type {ReactNode} from 'react';
import {View, type ImageSourcePropType, type StyleProp, type ViewStyle} from 'react-native';
import {height, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {HeaderBar} from '../headers/HeaderBar';
import {Overlay} from './Overlay';

type Slot = () => ReactNode;

type Props = {
  isVisible?: boolean;
  onClose?: () => void;
  modalStyle?: StyleProp<ViewStyle>;
  mainViewStyle?: StyleProp<ViewStyle>;
  transistionOut?: number;
  /** Null puts a header bar on top, made from the four properties at the end. */
  topCustomComponent?: Slot | null;
  modalMainContent?: Slot;
  modalBottomContent?: Slot;
  leftIcon?: ImageSourcePropType;
  centerTitle?: string;
  rightIcon?: ImageSourcePropType;
  onPressLeft?: () => void;
};

const nothing = () => null;

/** A card in the middle of the screen, with a place on top, in the middle and at the foot. */
export function HeaderModal({
  isVisible = false,
  onClose,
  modalStyle,
  mainViewStyle,
  transistionOut = 200,
  topCustomComponent = nothing,
  modalMainContent = nothing,
  modalBottomContent = nothing,
  ...header
}: Props) {
  const styles = useStyles();
  return (
    <Overlay visible={isVisible} duration={transistionOut} onBack={onClose} onBackdropPress={onClose}>
      <View style={[styles.place, modalStyle]}>
        <View style={[styles.card, mainViewStyle]}>
          {topCustomComponent ? topCustomComponent() : <HeaderBar {...header} />}
          {modalMainContent()}
          {modalBottomContent()}
        </View>
      </View>
    </Overlay>
  );
}

const useStyles = makeStyles(t => ({
  place: {
    flexShrink: 1,
    marginHorizontal: moderateScaleVertical(20),
    marginVertical: moderateScaleVertical(50),
  },
  card: {
    flexShrink: 1,
    maxHeight: height,
    borderRadius: 15,
    overflow: 'hidden',
    paddingTop: moderateScaleVertical(30),
    backgroundColor: t.surface,
  },
}));
