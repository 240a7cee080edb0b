import {StyleSheet, View, type ViewStyle} from 'react-native';
import type {PulseProps} from './types';

/** Uses a CSS animation, which stays smooth while the main thread is busy. */
export const Pulse = ({style, children}: PulseProps) => (
  <View aria-hidden style={[styles.pulse, style]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  pulse: {
    animationKeyframes: {from: {opacity: 1}, to: {opacity: 0.55}},
    animationDuration: '700ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  } as ViewStyle,
});
