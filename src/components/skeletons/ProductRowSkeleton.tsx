import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {SkeletonBox} from './SkeletonBox';
import {SkeletonPulse} from './SkeletonPulse';

type Props = {
  /** Width of the image. */
  widthTop?: number;
  rectWidthBottom?: number;
  /** Width of the price or button placeholder at the end of the row. */
  widthLeft?: number;
  mainView?: StyleProp<ViewStyle>;
};

/** Placeholder for one product row: an image, three text lines and a trailing box. */
export const ProductRowSkeleton = ({
  widthTop = moderateScale(95),
  rectWidthBottom = moderateScaleVertical(90),
  widthLeft = 20,
  mainView,
}: Props) => (
  <SkeletonPulse style={[styles.row, mainView]}>
    <View style={styles.start}>
      <SkeletonBox width={widthTop} height={rectWidthBottom} radius={radius.sm} />
      <View style={styles.lines}>
        {[80, 70, 60].map(line => (
          <SkeletonBox key={line} width={moderateScale(line)} height={8} radius={radius.full} />
        ))}
      </View>
    </View>
    <SkeletonBox width={widthLeft} height={20} radius={radius.xs} />
  </SkeletonPulse>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  start: {flexDirection: 'row', alignItems: 'center', marginTop: 5},
  lines: {marginHorizontal: moderateScale(15), gap: moderateScale(7)},
});
