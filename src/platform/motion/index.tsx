/*
 * Provides a pulse, an entrance and a press effect with React Native's `Animated`. Each keeps a
 * single animated value in state, so renders reuse it instead of restarting the motion. Only
 * opacity and transforms change, because the native driver can't animate layout properties.
 */
import {useEffect, useState} from 'react';
import {Animated, Easing} from 'react-native';
import {FADE_IN_UP, PRESS_SCALE, type FadeInUpProps, type PressScaleProps, type PulseProps} from './types';

export function Pulse({style, children}: PulseProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 700,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: true,
      });
    // One cycle takes 1.4 seconds, 700 ms down to 0.55 and 700 ms back. It ends at the initial
    // value 1, so the loop repeats without a jump.
    const animation = Animated.loop(Animated.sequence([fadeTo(0.55), fadeTo(1)]));
    animation.start();
    return () => animation.stop();
  }, [opacity]);
  return (
    <Animated.View aria-hidden style={[{opacity}, style]}>
      {children}
    </Animated.View>
  );
}

export function FadeInUp({style, children}: FadeInUpProps) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const {delay, duration} = FADE_IN_UP;
    const animation = Animated.timing(progress, {
      toValue: 1,
      delay,
      duration,
      easing: Easing.out(Easing.quad),
      useNativeDriver: true,
    });
    animation.start();
    return () => animation.stop();
  }, [progress]);
  // One value drives both effects: at 0.5 the view is half opaque and half of
  // `FADE_IN_UP.distance` below its final place.
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [FADE_IN_UP.distance, 0]});
  return (
    <Animated.View style={[{opacity: progress, transform: [{translateY}]}, style]}>{children}</Animated.View>
  );
}

export function usePressScale(): PressScaleProps {
  const [scale] = useState(() => new Animated.Value(1));
  // Starting an animation stops the one already running on the same value, so an early release
  // returns from the scale reached so far.
  const animateTo = (toValue: number) =>
    Animated.timing(scale, {toValue, duration: PRESS_SCALE.duration, useNativeDriver: true}).start();
  return {
    style: {transform: [{scale}]},
    handlers: {onPressIn: () => animateTo(PRESS_SCALE.scale), onPressOut: () => animateTo(1)},
  };
}
