/*
 * Shows product images full screen, one per page, with a back button and a page counter on top.
 * The outer component controls the overlay, and the inner one holds the current page. The carousel
 * reports each page it settles on, which moves the counter.
 */
import {useState} from 'react';
import {Image, StatusBar, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Carousel} from '@/components/carousel/Carousel';
import {Overlay} from '@/components/overlays/Overlay';
import {ZoomablePicture} from '@/components/pictures/ZoomablePicture';
import {Tap} from '@/components/Tap';
import type {ProductMedia} from '@/domain/catalogue/product';
import {mediaImage} from '@/domain/catalogue/productView';
import {Strings} from '@/languages/strings';
import {hitSlopProp} from '@/theme/common';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {height, width} from '@/theme/sizes';

type Props = {media: readonly ProductMedia[]; isVisible: boolean; onClose: () => void};

/** A full-screen viewer for a product's images, with swipe and zoom. */
export function PictureViewer({media, isVisible, onClose}: Props) {
  // The pages are mounted only while the viewer is visible. Each opening thus starts again at the
  // first image, and the light status bar style goes away with them on closing.
  return (
    <Overlay
      label={Strings.PICTURE}
      visible={isVisible}
      onBack={onClose}
      duration={600}
      backdropColor="#000000"
    >
      {isVisible ? <Pages media={media} onClose={onClose} /> : null}
    </Overlay>
  );
}

function Pages({media, onClose}: Omit<Props, 'isVisible'>) {
  const {top} = useSafeAreaInsets();
  // Counts from 0, while the counter counts from 1: page 0 of four images reads "1/4".
  const [page, setPage] = useState(0);
  return (
    <View style={styles.fullScreen}>
      <StatusBar barStyle="light-content" />
      <Carousel
        data={media}
        autoPlay={false}
        onSnapToItem={setPage}
        style={styles.fullScreen}
        renderItem={item => <ZoomablePicture source={mediaImage(item)} />}
      />
      <View style={[styles.bar, {top: top + 16}]}>
        <Tap onPress={onClose} hitSlop={hitSlopProp} accessibilityLabel={Strings.BACK}>
          <Image source={ImageMap.backArrow} style={[styles.back, mirrored]} />
        </Tap>
        <Text style={styles.counter}>{`${page + 1}/${media.length}`}</Text>
      </View>
    </View>
  );
}

/**
 * The bar's start and end follow the reading direction by themselves. The arrow image does not,
 * which is why it gets the mirrored style.
 */
const styles = StyleSheet.create({
  fullScreen: {width, height},
  bar: {
    position: 'absolute',
    start: 20,
    end: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  back: {tintColor: '#FFFFFF'},
  counter: {fontSize: 15, color: '#FFFFFF'},
});
