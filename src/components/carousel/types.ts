import type {ReactElement, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {CarouselRef} from 'react-native-reanimated-carousel';

export type CarouselProps<Item> = {
  data: readonly Item[];
  /** Determines the size of the pages. */
  style: StyleProp<ViewStyle>;
  renderItem: (item: Item, index: number) => ReactElement;
  /** Called with the index of the page that the carousel snapped to. */
  onSnapToItem?: (index: number) => void;
  autoPlay?: boolean;
  ref?: Ref<CarouselRef>;
};

export type SnappingCarouselProps<Item> = CarouselProps<Item> & {
  /** 0 if unknown. The pages then lie on top of each other until the carousel has measured itself. */
  pageWidth: number;
};
