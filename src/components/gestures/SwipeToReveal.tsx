/*
 * Drags a row sideways over content that sits behind its end. One shared value, `distance`, counts
 * how far the row is open in either reading direction. The pan gesture and the preview write it,
 * and the animated style turns it into a signed offset.
 */
import {useEffect, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import {rightToLeft} from '@/theme/direction';

type Props = {
  /** Rendered behind the row's end. */
  behind: ReactNode;
  /** After this many milliseconds the row opens once by itself, to show that it can be swiped. */
  previewDelay?: number;
  children: ReactNode;
};

const OPEN_DISTANCE = 150;

/** A row that a swipe towards the start edge opens, and a swipe back closes. */
export function SwipeToReveal({behind, previewDelay, children}: Props) {
  // The sign maps screen movement to opening. Left to right, a `changeX` of -20 adds 20 to
  // `distance`; right to left, +20 does.
  const direction = rightToLeft ? 1 : -1;
  const distance = useSharedValue(0);

  useEffect(() => {
    if (previewDelay === undefined) return;
    // Opens to 75, the width of the content behind, waits 500 ms and closes.
    const preview = withSequence(withTiming(OPEN_DISTANCE / 2), withDelay(500, withTiming(0)));
    distance.set(withDelay(previewDelay, preview));
  }, [previewDelay, distance]);

  // Twelve points sideways start the pan; twelve up or down fail it first, which leaves vertical
  // scrolling to the list. On release, 80 settles at 150 and 75 at 0.
  const pan = Gesture.Pan()
    .activeOffsetX([-12, 12])
    .failOffsetY([-12, 12])
    .onChange(({changeX}) =>
      distance.set(Math.min(OPEN_DISTANCE, Math.max(0, distance.get() + direction * changeX))),
    )
    .onEnd(() => distance.set(withTiming(distance.get() > OPEN_DISTANCE / 2 ? OPEN_DISTANCE : 0)));
  const slide = useAnimatedStyle(() => ({transform: [{translateX: direction * distance.get()}]}));

  return (
    <GestureHandlerRootView style={styles.container}>
      <View style={styles.behind}>{behind}</View>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Animated.View style={slide}>{children}</Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  container: {flexGrow: 0},
  behind: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
    width: OPEN_DISTANCE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
