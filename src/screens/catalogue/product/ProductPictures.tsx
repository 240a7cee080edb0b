import {useState} from 'react';
import {Image, View} from 'react-native';
import {Dots} from '@/components/carousel/Dots';
import {MediaBannerCarousel} from '@/components/carousel/MediaBannerCarousel';
import {Tap} from '@/components/Tap';
import type {Product, ProductMedia} from '@/domain/catalogue/product';
import {isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {PictureViewer} from './PictureViewer';

type Props = {media: readonly ProductMedia[] | undefined; of: Product; onWish: () => void};

/** A product's pictures with its heart. A tap shows them large. */
export function ProductPictures({media = [], of, onWish}: Props) {
  const styles = useStyles();
  const [page, setPage] = useState(0);
  const [isLarge, setLarge] = useState(false);
  const isWished = Boolean(of.inwishlist);
  return (
    <View>
      <MediaBannerCarousel
        bannerData={media}
        sliderWidth={width - 32}
        resizeMode="contain"
        pagination={false}
        autoPlay={false}
        cardViewStyle={styles.card}
        setActiveState={setPage}
        onPress={() => setLarge(true)}
      />
      {media.length > 1 ? <Dots count={media.length} active={page} style={styles.dots} /> : null}
      {isSet(of.is_wishlist) ? (
        <Tap
          onPress={onWish}
          accessibilityLabel={Strings.WISHLIST}
          accessibilityState={{selected: isWished}}
          style={styles.heart}
        >
          <Image source={isWished ? ImageMap.whiteFilledHeart : ImageMap.heart2} style={styles.heartIcon} />
        </Tap>
      ) : null}
      <PictureViewer media={media} isVisible={isLarge} onClose={() => setLarge(false)} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  card: {height: moderateScaleVertical(220), borderRadius: 8, overflow: 'hidden'},
  dots: {marginTop: 10},
  heart: {
    position: 'absolute',
    top: 10,
    end: 10,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: t.surface,
    alignItems: 'center',
    justifyContent: 'center',
  },
  heartIcon: {tintColor: t.accent},
}));
