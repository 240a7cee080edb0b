import {StyleSheet, View} from 'react-native';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';

/** The shape of a product's page. */
export const ProductDetailSkeleton = () => (
  <SkeletonPulse style={styles.page}>
    <SkeletonBox height={moderateScaleVertical(220)} radius={8} />
    <View style={styles.pair}>
      <SkeletonBox width="50%" height={18} />
      <SkeletonBox width="20%" height={18} />
    </View>
    <SkeletonBox width="30%" height={12} />
    <SkeletonBox height={8} />
    <SkeletonBox height={8} />
    <SkeletonBox width="70%" height={8} />
    <View style={styles.pair}>
      <SkeletonBox width="32%" height={46} radius={13} />
      <SkeletonBox width="65%" height={46} radius={13} />
    </View>
    <SkeletonBox width={moderateScale(160)} height={16} />
    <View style={styles.pair}>
      <SkeletonBox width="47%" height={moderateScaleVertical(140)} radius={10} />
      <SkeletonBox width="47%" height={moderateScaleVertical(140)} radius={10} />
    </View>
  </SkeletonPulse>
);

const styles = StyleSheet.create({
  page: {gap: moderateScaleVertical(14), paddingHorizontal: 16, paddingTop: 10},
  pair: {flexDirection: 'row', justifyContent: 'space-between'},
});
