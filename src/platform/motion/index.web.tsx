/*
 * Moves elements in the browser with CSS alone: two wrappers run key frame animations, and a hook
 * swaps between two styles whose shared transition animates the change. React renders again only
 * when a press starts or ends, and the browser computes the frames in between. Timings of the
 * entrance and the press come from the constants in `types.ts`.
 */
import {useState} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {FADE_IN_UP, PRESS_SCALE, type FadeInUpProps, type PressScaleProps, type PulseProps} from './types';

/** Uses a CSS animation, which stays smooth while the main thread is busy. */
export const Pulse = ({style, children}: PulseProps) => (
  <View aria-hidden style={[styles.pulse, style]}>
    {children}
  </View>
);

export const FadeInUp = ({style, children}: FadeInUpProps) => (
  <View style={[styles.fadeInUp, style]}>{children}</View>
);

/** A CSS transition, because `Animated` would re-render in each frame, also while the next screen opens. */
export function usePressScale(): PressScaleProps {
  const [isPressed, setIsPressed] = useState(false);
  return {
    style: isPressed ? styles.pressed : styles.released,
    handlers: {onPressIn: () => setIsPressed(true), onPressOut: () => setIsPressed(false)},
  };
}

/**
 * Both styles need the transition: if only `pressed` had it, the card would shrink smoothly over
 * 150 ms but jump back to full size on release.
 */
const scaleTransition = {
  transitionProperty: 'transform',
  transitionDuration: `${PRESS_SCALE.duration}ms`,
  transitionTimingFunction: 'ease-in-out',
} as ViewStyle;

/**
 * `backwards` applies the `from` frame during the delay of 200 ms; without it the children would
 * show, vanish and then fade in. `alternate` plays each second run in reverse, so a full pulse
 * takes 1400 ms and never jumps.
 */
const styles = StyleSheet.create({
  pressed: {...scaleTransition, transform: [{scale: PRESS_SCALE.scale}]},
  released: {...scaleTransition, transform: [{scale: 1}]},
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
