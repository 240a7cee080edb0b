import {Pressable, StyleSheet} from 'react-native';
import {Carousel} from '@/components/carousel/Carousel';
import {Picture} from '@/components/pictures/Picture';
import {mediaPicture} from '@/domain/catalogue/productView';
import type {HomeBanner} from '@/domain/home/records';
import {itemWidth, moderateScale, width} from '@/theme/sizes';

type Props = {bannerData: readonly HomeBanner[]; onPress: (banner: HomeBanner) => void};

const SIZE = {width: itemWidth, height: 0.4 * width};

/** The tenant's news, one after the other. */
export const BannerCarousel = ({bannerData, onPress}: Props) => (
  <Carousel
    data={bannerData}
    style={styles.frame}
    renderItem={banner => (
      <Pressable
        accessibilityRole="imagebutton"
        aria-label={banner.redirect_name ?? undefined}
        onPress={() => onPress(banner)}
        style={styles.page}
      >
        <Picture of={mediaPicture(banner)} {...SIZE} style={styles.picture} />
      </Pressable>
    )}
  />
);

const styles = StyleSheet.create({
  frame: {width, height: SIZE.height},
  page: {alignItems: 'center'},
  picture: {borderRadius: moderateScale(12)},
});
