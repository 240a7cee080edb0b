import type {ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {height, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Overlay} from './Overlay';

type Props = {
  isModalVisible?: boolean;
  /** A tap beside the sheet, or the back button. The sheet closes only when its owner says so. */
  onBackdropPress?: () => void;
  /** The back button alone, for a sheet that a tap beside it must not close. */
  onBack?: () => void;
  mainContainView: () => ReactNode;
  mainContainerStyle?: StyleProp<ViewStyle>;
  innerViewContainerStyle?: StyleProp<ViewStyle>;
};

/** A sheet that rises from the bottom edge, as high as what is in it. */
export const BottomSheetModal = ({
  isModalVisible = false,
  onBackdropPress,
  onBack = onBackdropPress,
  mainContainView,
  ...own
}: Props) => (
  <Overlay visible={isModalVisible} place="bottom" onBack={onBack} onBackdropPress={onBackdropPress}>
    <Sheet {...own}>{isModalVisible ? mainContainView() : null}</Sheet>
  </Overlay>
);

type SheetProps = Pick<Props, 'mainContainerStyle' | 'innerViewContainerStyle'> & {children: ReactNode};

/** Asks for the lower edge where it is drawn: in a tab's screen that would be the tab bar's. */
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
    flexShrink: 1, // the keyboard may leave it less
    maxHeight: height * 0.9,
    borderTopStartRadius: t.radius.xxl,
    borderTopEndRadius: t.radius.xxl,
    paddingHorizontal: moderateScale(10),
    backgroundColor: t.surface,
  },
  inner: {flexShrink: 1, padding: moderateScale(10), paddingTop: moderateScaleVertical(15)},
}));
