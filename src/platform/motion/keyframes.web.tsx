import {StyleSheet, View, type ViewStyle} from 'react-native';
import {FADE_IN_UP, type FadeInUpProps, type PulseProps} from './types';

// CSS animations, which stay smooth while the main thread is busy. In their own file, because compiling the key frames
// takes several milliseconds that a launch without a skeleton saves.

export const Pulse = ({style, children}: PulseProps) => (
  <View aria-hidden style={[styles.pulse, style]}>
    {children}
  </View>
);

export const FadeInUp = ({style, children}: FadeInUpProps) => (
  <View style={[styles.fadeInUp, style]}>{children}</View>
);

const styles = StyleSheet.create({
  fadeInUp: {
    animationKeyframes: {
      from: {opacity: 0, transform: `translateY(${FADE_IN_UP.distance}px)`},
      to: {opacity: 1},
    },
    animationDelay: `${FADE_IN_UP.delay}ms`,
    animationDuration: `${FADE_IN_UP.duration}ms`,
    animationTimingFunction: 'ease-out',
    animationFillMode: 'backwards',
  } as ViewStyle,
  pulse: {
    animationKeyframes: {from: {opacity: 1}, to: {opacity: 0.55}},
    animationDuration: '700ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  } as ViewStyle,
});
