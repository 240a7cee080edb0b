import {useDeferredValue} from 'react';
import {View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {useReducedMotion} from 'react-native-reanimated';
import {Carousel as ReanimatedCarousel, type CarouselPanGesture} from 'react-native-reanimated-carousel';
import type {SnappingCarouselProps} from '@/components/carousel/types';
import {useIsScreenFocused} from '@/utils/focus/useIsScreenFocused';
import {ignoreClickAfterDrag} from './ignoreClickAfterDrag';

const AUTOPLAY_INTERVAL_MS = 3000;
const fullSize = {width: '100%', height: '100%'} as const;

/**
 * The lazily loaded implementation of `Carousel`. Autoplays only while its screen is focused, and not if the user has
 * asked for reduced motion.
 */
export function SnappingCarousel<Item>({
  data,
  style,
  renderItem,
  onSnapToItem,
  autoPlay = true,
  pageWidth,
  ref,
}: SnappingCarouselProps<Item>) {
  // Deferred, so that pausing autoplay doesn't delay rendering the next screen.
  const isFocused = useDeferredValue(useIsScreenFocused());
  const isMotionReduced = useReducedMotion();
  return (
    <GestureHandlerRootView style={style}>
      <View ref={ignoreClickAfterDrag} style={fullSize}>
        <ReanimatedCarousel
          ref={ref}
          data={[...data]}
          style={fullSize}
          loop
          itemSize={pageWidth || undefined}
          autoplay={autoPlay && isFocused && !isMotionReduced}
          autoplayInterval={AUTOPLAY_INTERVAL_MS}
          onSnapToItem={onSnapToItem}
          onConfigurePanGesture={ignoreVerticalSwipes}
          renderItem={({item, index}) => renderItem(item, index)}
        />
      </View>
    </GestureHandlerRootView>
  );
}

/** Lets vertical swipes that start on the carousel scroll the page. */
function ignoreVerticalSwipes(gesture: CarouselPanGesture) {
  gesture.config.touchAction = 'pan-y';
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
}
