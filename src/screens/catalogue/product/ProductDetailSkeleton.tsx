import {StyleSheet, View} from 'react-native';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {gutter, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {radius} from '@/theme/tokens';

export const ProductDetailSkeleton = () => (
  <SkeletonPulse style={styles.container}>
    <SkeletonBox height={moderateScaleVertical(220)} radius={radius.sm} />
    <View style={styles.row}>
      <SkeletonBox width="50%" height={18} />
      <SkeletonBox width="20%" height={18} />
    </View>
    <SkeletonBox width="30%" height={12} />
    <SkeletonBox height={8} />
    <SkeletonBox height={8} />
    <SkeletonBox width="70%" height={8} />
    <View style={styles.row}>
      <SkeletonBox width="32%" height={46} radius={radius.lg} />
      <SkeletonBox width="65%" height={46} radius={radius.lg} />
    </View>
    <SkeletonBox width={moderateScale(160)} height={16} />
    <View style={styles.row}>
      <SkeletonBox width="47%" height={moderateScaleVertical(140)} radius={radius.md} />
      <SkeletonBox width="47%" height={moderateScaleVertical(140)} radius={radius.md} />
    </View>
  </SkeletonPulse>
);

const styles = StyleSheet.create({
  container: {gap: moderateScaleVertical(14), paddingHorizontal: gutter, paddingTop: 10},
  row: {flexDirection: 'row', justifyContent: 'space-between'},
});
