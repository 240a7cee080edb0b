import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {RectSkeleton} from './RectSkeleton';

/** Where a search field will be. */
export const FullWidthBarSkeleton = ({viewStyles}: {viewStyles?: StyleProp<ViewStyle>}) => (
  <RectSkeleton
    width={width - moderateScale(30)}
    height={moderateScaleVertical(40)}
    viewStyles={[styles.bar, viewStyles]}
  />
);

const styles = StyleSheet.create({bar: {marginHorizontal: moderateScale(15)}});
