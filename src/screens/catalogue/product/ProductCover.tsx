/*
 * Lays out the top of a product page: an image carousel, the rating and wishlist badges over it,
 * and a rounded panel that slides over its lower edge. The carousel reports its current page into
 * local state, and the dots in the panel read it from there. The content of the panel is the
 * caller's.
 */
import {useState, type ReactNode} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Dots} from '@/components/carousel/Dots';
import {MediaBannerCarousel} from '@/components/carousel/MediaBannerCarousel';
import {RatingPill} from '@/components/RatingPill';
import type {Product} from '@/domain/catalogue/product';
import {ratingText} from '@/domain/catalogue/rating';
import {ImageMap} from '@/theme/images';
import {gutter, height, moderateScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {WishlistButton} from './WishlistButton';

type Props = {product: Product; children: ReactNode};

/**
 * Shared by the image height, the panel's negative margin, its corner radius and the offset of the
 * badges. They have to change together, or the panel would cover more of the image than was added
 * for it.
 */
const OVERLAP = moderateScale(22);

/** The product's images at full width, and a rounded panel with `children` that overlaps their lower edge. */
export function ProductCover({product, children}: Props) {
  const styles = useStyles();
  const {top} = useSafeAreaInsets();
  // Links the carousel to the dots. The carousel's own pagination is off because the panel would
  // overlap it.
  const [page, setPage] = useState(0);
  // A product without media gets an empty list, which also hides the badges. The dots need at
  // least two images.
  const media = product.product_media ?? [];
  // The part of the image left in view is half the top inset plus 30% of the screen height. With
  // an inset of 40 and a height of 800 that is 20 + 240 = 260, and OVERLAP is added below it for
  // the panel to cover.
  return (
    <>
      <View style={styles.cover}>
        <MediaBannerCarousel
          bannerData={media}
          sliderWidth={width}
          pagination={false}
          cardViewStyle={{height: top / 2 + 0.3 * height + OVERLAP}}
          setActiveState={setPage}
        />
        {media.length ? (
          <View style={styles.badges}>
            <RatingPill rating={ratingText(product.averageRating)} style={styles.rating} />
            <WishlistButton
              product={product}
              icon={ImageMap.fav}
              selectedIcon={ImageMap.blackFilledHeart}
              style={styles.heart}
              iconStyle={styles.heartIcon}
            />
          </View>
        ) : null}
      </View>
      <View style={styles.panel}>
        <Dots count={media.length > 1 ? media.length : 0} active={page} style={styles.dots} />
        {children}
      </View>
    </>
  );
}

/**
 * The badges sit OVERLAP plus a small gap above the image's lower edge, so the panel does not
 * reach them. Their row spans the width, and box-none lets swipes between the badges through to
 * the carousel.
 */
const useStyles = makeStyles(t => ({
  cover: {backgroundColor: t.border},
  badges: {
    position: 'absolute',
    start: gutter,
    end: gutter,
    bottom: OVERLAP + moderateScale(10),
    flexDirection: 'row',
    pointerEvents: 'box-none',
  },
  rating: {
    alignSelf: 'flex-end',
    gap: 4,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: t.radius.full,
  },
  heart: {marginStart: 'auto'},
  heartIcon: {width: 22, height: 22, resizeMode: 'contain'},
  panel: {
    flex: 1,
    marginTop: -OVERLAP,
    borderTopStartRadius: OVERLAP,
    borderTopEndRadius: OVERLAP,
    backgroundColor: t.groupedBackground,
  },
  dots: {height: moderateScale(24)},
}));
