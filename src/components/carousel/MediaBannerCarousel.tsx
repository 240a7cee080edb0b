import {useState, type ReactNode, type Ref} from 'react';
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import type {CarouselRef} from 'react-native-reanimated-carousel';
import {Picture} from '@/components/pictures/Picture';
import {WholePicture} from '@/components/pictures/WholePicture';
import type {ProductMedia} from '@/domain/catalogue/product';
import {mediaPicture} from '@/domain/catalogue/productView';
import {fill} from '@/theme/common';
import {sliderWidth as usualWidth, width} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {Carousel} from './Carousel';
import {Dots} from './Dots';

type Props = {
  bannerData?: readonly ProductMedia[];
  sliderWidth?: number;
  resizeMode?: 'cover' | 'contain';
  imagestyle?: StyleProp<ImageStyle>;
  /** Of the box that the pictures fill. */
  cardViewStyle?: StyleProp<ViewStyle>;
  pagination?: boolean;
  autoPlay?: boolean;
  dotStyle?: StyleProp<ViewStyle>;
  onPress?: (media: ProductMedia) => void;
  setActiveState?: (index: number) => void;
  /** Lies over every picture. */
  childView?: ReactNode;
  bannerRef?: Ref<CarouselRef>;
};

/** A product's pictures. */
export function MediaBannerCarousel({bannerRef, ...props}: Props) {
  const {bannerData = [], sliderWidth = usualWidth, pagination = true, setActiveState, onPress} = props;
  const [active, setActive] = useState(0);
  const settle = (index: number) => {
    setActive(index);
    setActiveState?.(index);
  };
  return (
    <View style={[styles.box, {width: sliderWidth}, props.cardViewStyle]}>
      <Carousel
        ref={bannerRef}
        autoPlay={props.autoPlay}
        data={bannerData}
        style={styles.whole}
        onSettle={settle}
        renderItem={media => (
          <Pressable style={styles.whole} onPress={() => onPress?.(media)} accessibilityRole="imagebutton">
            <Page media={media} fit={props.resizeMode} style={props.imagestyle} />
            {props.childView}
          </Pressable>
        )}
      />
      {pagination && bannerData.length > 1 ? (
        <Dots count={bannerData.length} active={active} style={styles.dots} dotStyle={props.dotStyle} />
      ) : null}
    </View>
  );
}

type PageProps = {media: ProductMedia; fit?: 'cover' | 'contain'; style?: StyleProp<ImageStyle>};

function Page({media, fit, style}: PageProps) {
  const {accent} = useTheme();
  const [isLoading, setLoading] = useState(true);
  const picture = mediaPicture(media);
  const Fitted = fit === 'contain' ? WholePicture : Picture;
  return (
    <>
      <Fitted
        of={picture}
        width={width}
        height={0.7 * width}
        onLoadEnd={() => setLoading(false)}
        style={[styles.whole, style]}
      />
      {picture && isLoading ? <ActivityIndicator size={40} color={accent} style={fill} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  box: {height: 200, alignSelf: 'center'},
  whole: {width: '100%', height: '100%'},
  // On its own ground: pictures can be of any colour.
  dots: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    padding: 5,
    borderRadius: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
});
