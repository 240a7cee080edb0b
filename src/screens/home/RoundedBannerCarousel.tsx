/*
 * Wraps the banner carousel and, if asked, adds dots that follow its current page. The carousel
 * reports the page through setActiveState, and this component holds it for the dots.
 */
import {useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Dots} from '@/components/carousel/Dots';
import type {HomeBanner} from '@/domain/home/records';
import {gutter, moderateScale} from '@/theme/sizes';
import {BannerCarousel} from './BannerCarousel';

type Props = {
  bannerData: readonly HomeBanner[];
  onPress: (banner: HomeBanner) => void;
  /** Shows the page indicator below the banners. */
  isPagination?: boolean;
  childView?: ReactNode;
};

/** The tenant's banners as rounded cards, which the images fill. */
export function RoundedBannerCarousel({isPagination, ...banners}: Props) {
  // Without pagination the setter isn't passed on, so page changes don't render this component
  // again.
  const [active, setActive] = useState(0);
  return (
    <View>
      <BannerCarousel {...banners} contentFit="cover" setActiveState={isPagination ? setActive : undefined} />
      {isPagination ? <Dots count={banners.bannerData.length} active={active} style={styles.dots} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {justifyContent: 'flex-start', marginHorizontal: gutter, marginTop: moderateScale(10)},
});
