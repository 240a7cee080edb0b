import {StyleSheet, View, type ViewStyle} from 'react-native';
import type {BreathProps} from './types';

/** Left to the browser: it goes on smoothly while scripts are busy with what is being waited for. */
export const Breath = ({style, children}: BreathProps) => (
  <View aria-hidden style={[styles.breath, style]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  breath: {
    animationKeyframes: {from: {opacity: 1}, to: {opacity: 0.55}},
    animationDuration: '700ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  } as ViewStyle,
});
