import type {ReactElement, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {
  Carousel as Snapping,
  type CarouselPanGesture,
  type CarouselRef,
} from 'react-native-reanimated-carousel';

type Props<Item> = {
  data: readonly Item[];
  /** The pages take their size from it. */
  style: StyleProp<ViewStyle>;
  renderItem: (item: Item, index: number) => ReactElement;
  /** The page that came to rest. */
  onSettle?: (index: number) => void;
  autoPlay?: boolean;
  ref?: Ref<CarouselRef>;
};

const PAUSE = 3000;

/** Pages that snap, turn by themselves and start again after the last one. */
export function Carousel<Item>({data, style, renderItem, onSettle, autoPlay = true, ref}: Props<Item>) {
  const isMoving = data.length > 1;
  return (
    <Snapping
      ref={ref}
      data={[...data]}
      style={style}
      loop={isMoving}
      autoplay={isMoving && autoPlay}
      autoplayInterval={PAUSE}
      scrollEnabled={isMoving}
      onSnapToItem={onSettle}
      onConfigurePanGesture={leaveVerticalSwipes}
      renderItem={({item, index}) => renderItem(item, index)}
    />
  );
}

/** The page behind scrolls up and down under a thumb that lies on a picture. */
function leaveVerticalSwipes(gesture: CarouselPanGesture) {
  gesture.config.touchAction = 'pan-y';
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
}
