import {lazy, Suspense, type ComponentType, type ReactElement, type Ref} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import type {CarouselRef} from 'react-native-reanimated-carousel';

export type CarouselProps<Item> = {
  data: readonly Item[];
  /** The pages take their size from it. */
  style: StyleProp<ViewStyle>;
  renderItem: (item: Item, index: number) => ReactElement;
  /** The page that came to rest. */
  onSettle?: (index: number) => void;
  autoPlay?: boolean;
  ref?: Ref<CarouselRef>;
};

// A third of the code that the first screen would need is for swiping and turning pages: it may come a moment later.
const Snapping = lazy(() => import('./SnappingCarousel'));

/** Pages that turn by themselves or by a thumb. The first one is there at once, and one alone stays as it is. */
export function Carousel<Item>(props: CarouselProps<Item>) {
  const {data, style, renderItem} = props;
  const first = data[0];
  if (first === undefined) return null;
  const still = <View style={style}>{renderItem(first, 0)}</View>;
  if (data.length === 1) return still;
  const Pages = Snapping as unknown as ComponentType<CarouselProps<Item>>;
  return (
    <Suspense fallback={still}>
      <Pages {...props} />
    </Suspense>
  );
}
