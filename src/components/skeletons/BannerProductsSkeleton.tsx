/*
 * Lays out a loading page inside one `SkeletonPulse`: a banner box, a bar with three boxes and
 * whatever product placeholders the caller passes as children.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {gutter, moderateScale} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {SkeletonBox} from './SkeletonBox';
import {SkeletonPulse} from './SkeletonPulse';

type Props = {
  /**
   * Used as given, so the caller must do any scaling.
   */
  bannerHeight: number;
  /** Placeholders for the products. */
  children: ReactNode;
};

/** Placeholder for the page of a brand or celebrity: a banner, the sort bar and the products. */
export const BannerProductsSkeleton = ({bannerHeight, children}: Props) => (
  <SkeletonPulse style={styles.page}>
    <SkeletonBox width="auto" height={bannerHeight} radius={radius.lg} style={styles.inset} />
    <View style={[styles.inset, styles.bar]}>
      <SkeletonBox width={moderateScale(80)} height={16} style={styles.title} />
      <SkeletonBox width={moderateScale(50)} height={16} />
      <SkeletonBox width={moderateScale(50)} height={16} />
    </View>
    {children}
  </SkeletonPulse>
);

/**
 * The automatic end margin of `title` pushes the bar's two short boxes to the far end. `page` cuts
 * off children that are taller than the screen, so callers may pass more than fit.
 */
const styles = StyleSheet.create({
  page: {flex: 1, gap: moderateScale(12), paddingTop: moderateScale(12), overflow: 'hidden'},
  inset: {marginHorizontal: gutter},
  bar: {height: 44, flexDirection: 'row', alignItems: 'center', gap: moderateScale(12)},
  title: {marginEnd: 'auto'},
});
