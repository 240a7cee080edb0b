import {Suspense, useEffect, useState, type ComponentType} from 'react';
import {View} from 'react-native';
import {SnappingCarousel} from '@/components/gestures/lazy';
import type {CarouselProps} from './types';

/** Pages that turn by themselves or by a thumb. The first one is there at once, and one alone stays as it is. */
export function Carousel<Item>(props: CarouselProps<Item>) {
  const {data, style, renderItem} = props;
  const moves = useCalm() && data.length > 1;
  const first = data[0];
  if (first === undefined) return null;
  const still = <View style={style}>{renderItem(first, 0)}</View>;
  if (!moves) return still;
  const Pages = SnappingCarousel as unknown as ComponentType<CarouselProps<Item>>;
  return (
    <Suspense fallback={still}>
      <Pages {...props} />
    </Suspense>
  );
}

/** True soon after the first frame: what moves must not hold it up. */
function useCalm() {
  const [isCalm, setCalm] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setCalm(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return isCalm;
}
