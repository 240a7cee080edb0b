import type {ReactNode} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

const HEIGHT = 200;

/** A band at the top of the screen that shrinks as `animatedValue`, usually a scroll offset, grows. */
export function CollapsingRideHeader({
  animatedValue,
  children,
}: {
  animatedValue: Animated.Value;
  children?: ReactNode;
}) {
  const fullHeight = HEIGHT + useSafeAreaInsets().top;
  const height = animatedValue.interpolate({
    inputRange: [0, fullHeight],
    outputRange: [fullHeight, 0],
    extrapolate: 'clamp',
  });
  return <Animated.View style={[styles.band, {height}]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 10,
    overflow: 'hidden',
    backgroundColor: 'lightblue',
  },
});
