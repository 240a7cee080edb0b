import type {ReactElement, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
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
