/*
 * Shows pulsing placeholders in the order of the loaded page: categories, banners, a heading row
 * and vendors. The banner boxes take their size from MobileBanners, so they follow any change made
 * there.
 */
import {StyleSheet, View} from 'react-native';
import {BannerSkeleton} from '@/components/skeletons/BannerSkeleton';
import {CategoryRowSkeleton} from '@/components/skeletons/CategoryRowSkeleton';
import {RowPairSkeleton} from '@/components/skeletons/RowPairSkeleton';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {gutter, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {MOBILE_BANNER_SIZE} from './MobileBanners';

/** Fills one screen, and so doesn't scroll. */
export const DashBoardFiveSkeleton = () => (
  <SkeletonPulse style={styles.page}>
    <CategoryRowSkeleton />
    <View style={styles.banners}>
      {[1, 2, 3].map(banner => (
        <SkeletonBox key={banner} {...MOBILE_BANNER_SIZE} radius={radius.xl} />
      ))}
    </View>
    <RowPairSkeleton widthLeft={150} heightLeft={20} widthRight={60} heightRight={20} />
    {[1, 2, 3].map(vendor => (
      <BannerSkeleton key={vendor} isVendorLoader />
    ))}
  </SkeletonPulse>
);

/**
 * The hidden overflow cuts off the boxes that reach past the right or bottom edge, such as the
 * third vendor on a short screen.
 */
const styles = StyleSheet.create({
  page: {flex: 1, gap: moderateScaleVertical(18), overflow: 'hidden'},
  banners: {flexDirection: 'row', gap: moderateScale(12), paddingHorizontal: gutter},
});
