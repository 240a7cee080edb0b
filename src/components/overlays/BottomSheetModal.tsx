import type {ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {height, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Overlay} from './Overlay';

type Props = {
  /** The dialog's name for screen readers. */
  label: string;
  isModalVisible?: boolean;
  /** Called on a backdrop tap and, by default, on a back press. The parent must close the sheet itself. */
  onBackdropPress?: () => void;
  /** Called on a back press only, for sheets that a backdrop tap must not close. */
  onBack?: () => void;
  mainContainView: () => ReactNode;
  mainContainerStyle?: StyleProp<ViewStyle>;
  innerViewContainerStyle?: StyleProp<ViewStyle>;
};

/** A modal bottom sheet, sized to its content. */
export const BottomSheetModal = ({
  label,
  isModalVisible = false,
  onBackdropPress,
  onBack = onBackdropPress,
  mainContainView,
  ...styleProps
}: Props) => (
  <Overlay
    label={label}
    visible={isModalVisible}
    position="bottom"
    onBack={onBack}
    onBackdropPress={onBackdropPress}
  >
    <Sheet {...styleProps}>{isModalVisible ? mainContainView() : null}</Sheet>
  </Overlay>
);

type SheetProps = Pick<Props, 'mainContainerStyle' | 'innerViewContainerStyle'> & {children: ReactNode};

/**
 * A separate component, so it reads the safe-area inset at the root, where overlays render. Inside a tab
 * screen the inset would be the tab bar's.
 */
function Sheet({mainContainerStyle, innerViewContainerStyle, children}: SheetProps) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.sheet, mainContainerStyle]}>
      <View
        style={[styles.inner, {paddingBottom: bottom + moderateScaleVertical(15)}, innerViewContainerStyle]}
      >
        {children}
      </View>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  sheet: {
    flexShrink: 1, // shrinks when the keyboard is open
    maxHeight: height * 0.9,
    borderTopStartRadius: t.radius.xxl,
    borderTopEndRadius: t.radius.xxl,
    paddingHorizontal: moderateScale(10),
    backgroundColor: t.surface,
  },
  inner: {flexShrink: 1, padding: moderateScale(10), paddingTop: moderateScaleVertical(15)},
}));
