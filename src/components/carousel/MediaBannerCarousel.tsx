/*
 * Shows a product's images in the shared carousel, with optional dots, tap handling and an overlay
 * on each page. The index of the page shown is kept here: the carousel reports each snap, which
 * moves the dots and is then passed on to the caller. Each page tracks its own loading state, so
 * one slow image does not put a spinner on the others. The container sets the real height, and
 * pages and images fill it by percentage.
 */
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
import {LetterboxedPicture} from '@/components/pictures/LetterboxedPicture';
import {Picture} from '@/components/pictures/Picture';
import type {ProductMedia} from '@/domain/catalogue/product';
import {mediaImage} from '@/domain/catalogue/productView';
import {Strings} from '@/languages/strings';
import {fill} from '@/theme/common';
import {sliderWidth as defaultWidth, width} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';
import {Carousel} from './Carousel';
import {Dots} from './Dots';

type Props = {
  bannerData?: readonly ProductMedia[];
  sliderWidth?: number;
  resizeMode?: 'cover' | 'contain';
  imagestyle?: StyleProp<ImageStyle>;
  /** Style of the container that the images fill. */
  cardViewStyle?: StyleProp<ViewStyle>;
  pagination?: boolean;
  autoPlay?: boolean;
  dotStyle?: StyleProp<ViewStyle>;
  onPress?: (media: ProductMedia) => void;
  setActiveState?: (index: number) => void;
  /** Rendered on top of every image. */
  childView?: ReactNode;
  bannerRef?: Ref<CarouselRef>;
};

/** A carousel of a product's images. */
export function MediaBannerCarousel({bannerRef, ...props}: Props) {
  const {bannerData = [], sliderWidth = defaultWidth, pagination = true, setActiveState, onPress} = props;
  // Starts at 0 to match the static first page, which reports no snap.
  const [active, setActive] = useState(0);
  const handleSnap = (index: number) => {
    setActive(index);
    setActiveState?.(index);
  };
  // Without `onPress` the page is a plain view, so screen readers don't announce a button that
  // does nothing. `childView` lies inside the pressable, so a tap on it also opens the image
  // unless it handles the tap itself.
  const renderPage = (media: ProductMedia) => {
    const content = (
      <>
        <Page media={media} fit={props.resizeMode} style={props.imagestyle} />
        {props.childView}
      </>
    );
    if (!onPress) return <View style={styles.fullSize}>{content}</View>;
    return (
      <Pressable
        style={styles.fullSize}
        onPress={() => onPress(media)}
        role="button"
        aria-label={Strings.PICTURE}
      >
        {content}
      </Pressable>
    );
  };
  // `cardViewStyle` comes last and can replace the width and the height of 200. The dots need more
  // than one image, the same condition under which the carousel can swipe.
  return (
    <View style={[styles.container, {width: sliderWidth}, props.cardViewStyle]}>
      <Carousel
        ref={bannerRef}
        autoPlay={props.autoPlay}
        data={bannerData}
        style={styles.fullSize}
        onSnapToItem={handleSnap}
        renderItem={renderPage}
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
  // Goes from true to false once and never back, so a mounted page that gets different media shows
  // no second spinner. Media without an image shows none at all.
  const [isLoading, setLoading] = useState(true);
  const image = mediaImage(media);
  // A missing `fit` counts as cover. Either component gets a size based on the full `width`, for
  // example 400 by 280, while the style makes it fill the page.
  const ImageComponent = fit === 'contain' ? LetterboxedPicture : Picture;
  return (
    <>
      <ImageComponent
        source={image}
        width={width}
        height={0.7 * width}
        onLoadEnd={() => setLoading(false)}
        style={[styles.fullSize, style]}
      />
      {image && isLoading ? <ActivityIndicator size={40} color={accent} style={fill} /> : null}
    </>
  );
}

/**
 * These styles are created once and don't follow the theme, so the light background of the dots is
 * the same in dark mode.
 */
const styles = StyleSheet.create({
  container: {height: 200, alignSelf: 'center'},
  fullSize: {width: '100%', height: '100%'},
  // The dots need their own background to be visible on any image.
  dots: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    padding: 5,
    borderRadius: radius.full,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
});
