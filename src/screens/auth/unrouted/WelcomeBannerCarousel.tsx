import {useState} from 'react';
import {ActivityIndicator, Text, View} from 'react-native';
import {Carousel} from '@/components/carousel/Carousel';
import {Dots} from '@/components/carousel/Dots';
import {Picture} from '@/components/pictures/Picture';
import {mediaImage} from '@/domain/catalogue/productView';
import type {HomeBanner} from '@/domain/home/records';
import {fill} from '@/theme/common';
import {itemWidth, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';

const IMAGE_HEIGHT = itemWidth / 2;

/** The tenant's banners, each above a heading and the tag line. It advances only by a swipe. */
export function WelcomeBannerCarousel({
  bannerData,
  tagline,
}: {
  bannerData: readonly HomeBanner[];
  tagline: string;
}) {
  const [active, setActive] = useState(0);
  const [isLoading, setLoading] = useState(true);
  const {accent} = useTheme();
  const styles = useStyles();
  return (
    <View>
      <Carousel
        data={bannerData}
        autoPlay={false}
        onSnapToItem={setActive}
        style={styles.carousel}
        renderItem={banner => (
          <View style={styles.slide}>
            <View>
              <Picture
                source={mediaImage(banner)}
                width={itemWidth}
                height={IMAGE_HEIGHT}
                priority="high"
                onLoadEnd={() => setLoading(false)}
                style={styles.image}
              />
              {isLoading && mediaImage(banner) ? (
                <ActivityIndicator aria-hidden color={accent} size={40} style={fill} />
              ) : null}
            </View>
            <Text style={styles.heading}>News & Entertainment</Text>
            <Text numberOfLines={2} style={styles.tagline}>
              {tagline}
            </Text>
          </View>
        )}
      />
      <Dots count={bannerData.length} active={active} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  carousel: {width, height: IMAGE_HEIGHT + moderateScaleVertical(120)},
  slide: {alignItems: 'center'},
  image: {borderRadius: t.radius.lg},
  heading: {...t.type('bold', 20), marginTop: moderateScaleVertical(24)},
  tagline: {
    ...t.type('regular', 13, t.textSecondary),
    marginTop: 6,
    marginHorizontal: 24,
    textAlign: 'center',
  },
}));
