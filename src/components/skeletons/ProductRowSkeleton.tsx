import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {SkeletonBox} from './SkeletonBox';
import {SkeletonPulse} from './SkeletonPulse';

type Props = {
  /** Of the picture. */
  widthTop?: number;
  rectWidthBottom?: number;
  /** Of the bar at the end, where a price or a button will be. */
  widthLeft?: number;
  mainView?: StyleProp<ViewStyle>;
};

/** One row of a product list: a picture, three lines and something at the end. */
export const ProductRowSkeleton = ({
  widthTop = moderateScale(95),
  rectWidthBottom = moderateScaleVertical(90),
  widthLeft = 20,
  mainView,
}: Props) => (
  <SkeletonPulse style={[styles.row, mainView]}>
    <View style={styles.start}>
      <SkeletonBox width={widthTop} height={rectWidthBottom} radius={7} />
      <View style={styles.lines}>
        {[80, 70, 60].map(line => (
          <SkeletonBox key={line} width={moderateScale(line)} height={8} radius={6} />
        ))}
      </View>
    </View>
    <SkeletonBox width={widthLeft} height={20} radius={2} />
  </SkeletonPulse>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  start: {flexDirection: 'row', alignItems: 'center', marginTop: 5},
  lines: {marginHorizontal: moderateScale(15), gap: moderateScale(7)},
});
