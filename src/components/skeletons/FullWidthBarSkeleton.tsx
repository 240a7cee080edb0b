/*
 * Draws one pulsing bar as wide as the screen less a margin at each side; `viewStyles` comes after
 * that margin and can replace it.
 */
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {RectSkeleton} from './RectSkeleton';

/** Placeholder for a search field. */
export const FullWidthBarSkeleton = ({viewStyles}: {viewStyles?: StyleProp<ViewStyle>}) => (
  <RectSkeleton
    width={width - moderateScale(30)}
    height={moderateScaleVertical(40)}
    viewStyles={[styles.bar, viewStyles]}
  />
);

const styles = StyleSheet.create({bar: {marginHorizontal: moderateScale(15)}});
