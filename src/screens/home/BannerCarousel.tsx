/*
 * Shows banners as pressable pictures in a carousel, one slide for each entry of the list. A press
 * hands the whole banner to the caller, and the index of a slide that comes to rest goes straight
 * from the carousel to setActiveState.
 */
import type {ReactNode} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {Carousel} from '@/components/carousel/Carousel';
import {LetterboxedPicture} from '@/components/pictures/LetterboxedPicture';
import {Picture} from '@/components/pictures/Picture';
import {mediaImage} from '@/domain/catalogue/productView';
import type {HomeBanner} from '@/domain/home/records';
import {Strings} from '@/languages/strings';
import {itemWidth, width} from '@/theme/sizes';
import {radius} from '@/theme/tokens';

type Props = {
  bannerData: readonly HomeBanner[];
  onPress: (banner: HomeBanner) => void;
  /**
   * Only 'cover' selects the cropping Picture. Leaving it out has the same effect as 'contain': a
   * LetterboxedPicture.
   */
  contentFit?: 'contain' | 'cover';
  /** Called with the index of each banner that comes to rest. */
  setActiveState?: (index: number) => void;
  /** Rendered on top of every picture. */
  childView?: ReactNode;
};

/**
 * The height follows from the full width, not from the narrower item: a width of 400 gives 160.
 * Both picture kinds and the carousel's own style use this height, so they can't drift apart.
 */
const SIZE = {width: itemWidth, height: 0.4 * width};

/** A carousel of the tenant's banners. */
export const BannerCarousel = ({bannerData, onPress, contentFit, setActiveState, childView}: Props) => (
  <Carousel
    data={bannerData}
    style={styles.carousel}
    onSnapToItem={setActiveState}
    renderItem={banner => (
      <Pressable
        role="button"
        aria-label={banner.redirect_name || Strings.OFFERS}
        onPress={() => onPress(banner)}
        style={styles.slide}
      >
        {contentFit === 'cover' ? (
          <Picture source={mediaImage(banner)} {...SIZE} contentFit="cover" style={styles.image} />
        ) : (
          <LetterboxedPicture source={mediaImage(banner)} prefix="proxy_url" {...SIZE} style={styles.image} />
        )}
        {childView}
      </Pressable>
    )}
  />
);

const styles = StyleSheet.create({
  carousel: {width, height: SIZE.height},
  slide: {alignItems: 'center'},
  image: {borderRadius: radius.lg},
});
