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
  mainContainView: () => ReactNode;
  mainContainerStyle?: StyleProp<ViewStyle>;
  innerViewContainerStyle?: StyleProp<ViewStyle>;
};

/** A sheet that rises from the bottom edge, as high as what is in it. */
export function BottomSheetModal({
  isModalVisible = false,
  onBackdropPress,
  mainContainView,
  mainContainerStyle,
  innerViewContainerStyle,
}: Props) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  return (
    <Overlay
      visible={isModalVisible}
      place="bottom"
      onBack={onBackdropPress}
      onBackdropPress={onBackdropPress}
    >
      <View style={[styles.sheet, mainContainerStyle]}>
        <View
          style={[styles.inner, {paddingBottom: bottom + moderateScaleVertical(15)}, innerViewContainerStyle]}
        >
          {isModalVisible ? mainContainView() : null}
        </View>
      </View>
    </Overlay>
  );
}

const useStyles = makeStyles(t => ({
  sheet: {
    maxHeight: height * 0.9,
    borderTopStartRadius: moderateScale(20),
    borderTopEndRadius: moderateScale(20),
    paddingHorizontal: moderateScale(10),
    backgroundColor: t.surface,
  },
  inner: {flexShrink: 1, padding: moderateScale(10), paddingTop: moderateScaleVertical(15)},
}));
