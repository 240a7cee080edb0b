import {useState} from 'react';
import {View} from 'react-native';
import {Dots} from '@/components/carousel/Dots';
import {MediaBannerCarousel} from '@/components/carousel/MediaBannerCarousel';
import type {Product} from '@/domain/catalogue/product';
import {isSet} from '@/domain/flag';
import {ImageMap} from '@/theme/images';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {PictureViewer} from './PictureViewer';
import {WishlistButton} from './WishlistButton';

type Props = {product: Product};

/** The product's image carousel and wishlist button. A tap on an image opens the full-screen viewer. */
export function ProductPictures({product}: Props) {
  const styles = useStyles();
  const [page, setPage] = useState(0);
  const [isViewerOpen, setViewerOpen] = useState(false);
  const media = product.product_media ?? [];
  return (
    <View>
      <MediaBannerCarousel
        bannerData={media}
        resizeMode="contain"
        pagination={false}
        autoPlay={false}
        cardViewStyle={styles.card}
        setActiveState={setPage}
        onPress={() => setViewerOpen(true)}
      />
      {media.length > 1 ? <Dots count={media.length} active={page} style={styles.dots} /> : null}
      {isSet(product.is_wishlist) ? (
        <WishlistButton
          product={product}
          icon={ImageMap.heart2}
          selectedIcon={ImageMap.whiteFilledHeart}
          style={styles.heart}
        />
      ) : null}
      <PictureViewer media={media} isVisible={isViewerOpen} onClose={() => setViewerOpen(false)} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  card: {height: moderateScaleVertical(220), borderRadius: t.radius.sm, overflow: 'hidden'},
  dots: {marginTop: 10},
  heart: {position: 'absolute', top: 10, end: 10},
}));
