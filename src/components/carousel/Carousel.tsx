import {Suspense, useEffect, useRef, useState, type ComponentType} from 'react';
import {View, type LayoutChangeEvent} from 'react-native';
import {SnappingCarousel} from '@/components/gestures/lazy';
import type {CarouselProps, SnappingCarouselProps} from './types';

/**
 * A swipeable, autoplaying carousel. Renders the first page statically until the gesture code has loaded, and
 * stays static if there is only one page.
 */
export function Carousel<Item>(props: CarouselProps<Item>) {
  const {data, style, renderItem} = props;
  const {layout, onLayout} = useLayoutAfterMountDelay();
  const first = data[0];
  if (first === undefined) return null;
  const firstPage = (
    <View style={style} onLayout={onLayout}>
      {renderItem(first, 0)}
    </View>
  );
  if (!layout || data.length < 2) return firstPage;
  // `lazy` loses the type parameter.
  const LazyCarousel = SnappingCarousel as unknown as ComponentType<SnappingCarouselProps<Item>>;
  return (
    <Suspense fallback={firstPage}>
      <LazyCarousel {...props} pageWidth={layout.width} />
    </Suspense>
  );
}

/** Returns the layout shortly after mount, so that loading the gesture code doesn't delay the first frame. */
function useLayoutAfterMountDelay() {
  const width = useRef(0);
  const [layout, setLayout] = useState<{width: number}>();
  useEffect(() => {
    const timer = setTimeout(() => setLayout({width: width.current}), 300);
    return () => clearTimeout(timer);
  }, []);
  const onLayout = (event: LayoutChangeEvent) => {
    width.current = event.nativeEvent.layout.width;
  };
  return {layout, onLayout};
}
