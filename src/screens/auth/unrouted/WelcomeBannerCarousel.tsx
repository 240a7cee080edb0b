import {useState, type ReactNode} from 'react';
import {ActivityIndicator, Pressable, Text, View} from 'react-native';
import {Carousel} from '@/components/carousel/Carousel';
import {Dots} from '@/components/carousel/Dots';
import {Picture} from '@/components/pictures/Picture';
import {mediaImage} from '@/domain/catalogue/productView';
import type {HomeBanner} from '@/domain/home/records';
import {Strings} from '@/languages/strings';
import {fill} from '@/theme/common';
import {itemWidth, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';

type Props = {
  bannerData: readonly HomeBanner[];
  tagline: string;
  pagination?: boolean;
  resizeMode?: 'cover' | 'contain';
  /** Without it the pictures are not buttons. */
  onPress?: (banner: HomeBanner) => void;
  /** Called with the index of each banner that comes to rest. */
  setActiveState?: (index: number) => void;
  /** Rendered on top of every picture. */
  childView?: ReactNode;
};

const IMAGE_HEIGHT = itemWidth / 2;

/** The tenant's banners, each above a heading and the tag line. It advances only by a swipe. */
export function WelcomeBannerCarousel({
  bannerData,
  tagline,
  pagination = true,
  resizeMode,
  onPress,
  setActiveState,
  childView,
}: Props) {
  const [active, setActive] = useState(0);
  const [isLoading, setLoading] = useState(true);
  const {accent} = useTheme();
  const styles = useStyles();
  return (
    <View>
      <Carousel
        data={bannerData}
        autoPlay={false}
        onSnapToItem={index => {
          setActive(index);
          setActiveState?.(index);
        }}
        style={styles.carousel}
        renderItem={banner => (
          <View style={styles.slide}>
            <View>
              <Picture
                source={mediaImage(banner)}
                width={itemWidth}
                height={IMAGE_HEIGHT}
                contentFit={resizeMode}
                priority="high"
                onLoadEnd={() => setLoading(false)}
                style={styles.image}
              />
              {isLoading && mediaImage(banner) ? (
                <ActivityIndicator aria-hidden color={accent} size={40} style={fill} />
              ) : null}
              {onPress ? (
                <Pressable
                  role="button"
                  aria-label={banner.redirect_name || Strings.OFFERS}
                  onPress={() => onPress(banner)}
                  style={fill}
                />
              ) : null}
              {childView}
            </View>
            <Text style={styles.heading}>News & Entertainment</Text>
            <Text numberOfLines={2} style={styles.tagline}>
              {tagline}
            </Text>
          </View>
        )}
      />
      {pagination ? <Dots count={bannerData.length} active={active} /> : null}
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
