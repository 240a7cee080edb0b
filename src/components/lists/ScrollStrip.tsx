/*
 * Measures each child as it is laid out and uses the widths to work out how far to scroll so that
 * one child sits in the middle of the screen. The first scroll waits until every child has a width
 * and jumps there; later changes of `indexInView` are animated. Both go through `scrollX`, which
 * adapts the distance to the layout direction.
 */
import {Children, useEffect, useEffectEvent, useRef, type ReactNode} from 'react';
import {ScrollView, StyleSheet, View, type Role, type StyleProp, type ViewStyle} from 'react-native';
import {gutter, width} from '@/theme/sizes';
import {scrollX} from './scrollX';

type Props = {
  /** The child to keep centred. With -1 the strip stays where it is. */
  indexInView?: number;
  role?: Role;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const GAP = 8;

/** A short horizontal row, as wide as the screen, that scrolls one of its children into view. */
export function ScrollStrip({indexInView = -1, role, style, children}: Props) {
  const scrollView = useRef<ScrollView>(null);
  const widths = useRef(new Map<number, number>());
  // Keyed by position in `items`. `Children.toArray` drops null and boolean children, so
  // `indexInView` must count only the ones that remain.
  const items = Children.toArray(children);
  const count = items.length;

  function scrollIntoView(animated: boolean) {
    if (indexInView < 0 || widths.current.size < count) return;
    const startOf = (end: number) =>
      [...widths.current].reduce((sum, [index, size]) => (index < end ? sum + size + GAP : sum), gutter);
    // Distances run from the start edge. With a gutter of 16, a screen of 360 and three children
    // of 200, `startOf(3)` is 640 and the maximum is 640 - 8 + 16 - 360 = 288. For index 1,
    // `centred` is (224 + 432 - 8 - 360) / 2 = 144.
    const maximum = Math.max(0, startOf(count) - GAP + gutter - width);
    const centred = (startOf(indexInView) + startOf(indexInView + 1) - GAP - width) / 2;
    scrollView.current?.scrollTo({x: scrollX(Math.min(Math.max(0, centred), maximum), maximum), animated});
  }

  const hasMeasured = useRef(false);
  function onItemLayout(index: number, size: number) {
    widths.current.set(index, size);
    // Later layouts still update the widths but don't scroll, so a child that changes size doesn't
    // undo the user's scrolling.
    if (hasMeasured.current || widths.current.size < count) return;
    hasMeasured.current = true;
    scrollIntoView(false);
  }

  // An effect event sees the latest children without being a dependency, so only a new index
  // starts the animation.
  const onIndexChange = useEffectEvent(() => scrollIntoView(true));
  useEffect(() => onIndexChange(), [indexInView]);

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      role={role}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.strip, style]}
      contentContainerStyle={styles.content}
    >
      {items.map((item, index) => (
        <View key={index} onLayout={({nativeEvent}) => onItemLayout(index, nativeEvent.layout.width)}>
          {item}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {flexGrow: 0},
  content: {alignItems: 'center', gap: GAP, paddingHorizontal: gutter},
});
