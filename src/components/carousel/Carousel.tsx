import {Suspense, useEffect, useState, type ComponentType} from 'react';
import {View} from 'react-native';
import {SnappingCarousel} from '@/components/gestures/lazy';
import type {CarouselProps} from './types';

/**
 * A swipeable, autoplaying carousel. Renders the first page statically until the gesture code has loaded, and
 * stays static if there is only one page.
 */
export function Carousel<Item>(props: CarouselProps<Item>) {
  const {data, style, renderItem} = props;
  const isInteractive = useIsAfterMountDelay() && data.length > 1;
  const first = data[0];
  if (first === undefined) return null;
  const firstPage = <View style={style}>{renderItem(first, 0)}</View>;
  if (!isInteractive) return firstPage;
  const LazyCarousel = SnappingCarousel as unknown as ComponentType<CarouselProps<Item>>;
  return (
    <Suspense fallback={firstPage}>
      <LazyCarousel {...props} />
    </Suspense>
  );
}

/** Returns true shortly after mount, so that loading the gesture code doesn't delay the first frame. */
function useIsAfterMountDelay() {
  const [hasElapsed, setElapsed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setElapsed(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return hasElapsed;
}
