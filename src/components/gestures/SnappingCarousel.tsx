import {useDeferredValue} from 'react';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {Carousel as Snapping, type CarouselPanGesture} from 'react-native-reanimated-carousel';
import {useIsScreenFocused} from '@/utils/focus/useIsScreenFocused';
import type {CarouselProps} from '@/components/carousel/types';

const PAUSE = 3000;
const whole = {width: '100%', height: '100%'} as const;

/** Pages that snap, turn by themselves and start again after the last one. */
export function SnappingCarousel<Item>({
  data,
  style,
  renderItem,
  onSettle,
  autoPlay = true,
  ref,
}: CarouselProps<Item>) {
  const inFront = useDeferredValue(useIsScreenFocused()); // nobody waits for a rest: the next screen is drawn first
  return (
    <GestureHandlerRootView style={style}>
      <Snapping
        ref={ref}
        data={[...data]}
        style={whole}
        loop
        autoplay={autoPlay && inFront}
        autoplayInterval={PAUSE}
        onSnapToItem={onSettle}
        onConfigurePanGesture={leaveVerticalSwipes}
        renderItem={({item, index}) => renderItem(item, index)}
      />
    </GestureHandlerRootView>
  );
}

/** The page behind scrolls up and down under a thumb that lies on a picture. */
function leaveVerticalSwipes(gesture: CarouselPanGesture) {
  gesture.config.touchAction = 'pan-y';
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
}
