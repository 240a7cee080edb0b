/*
 * Switches between two fixed styles on press and leaves the frames in between to the browser, so a
 * press costs one render and its release another.
 */
import {useState} from 'react';
import {StyleSheet, type ViewStyle} from 'react-native';
import {PRESS_SCALE, type PressScaleProps} from './types';

export {FadeInUp, Pulse} from './keyframes';

/** A CSS transition, because `Animated` would re-render in each frame, also while the next screen opens. */
export function usePressScale(): PressScaleProps {
  const [isPressed, setIsPressed] = useState(false);
  return {
    style: isPressed ? styles.pressed : styles.released,
    handlers: {onPressIn: () => setIsPressed(true), onPressOut: () => setIsPressed(false)},
  };
}

/**
 * Both styles include the transition, because the browser uses the one in the style being applied.
 * With it in `pressed` alone, the release would snap back.
 */
const scaleTransition = {
  transitionProperty: 'transform',
  transitionDuration: `${PRESS_SCALE.duration}ms`,
  transitionTimingFunction: 'ease-in-out',
} as ViewStyle;

const styles = StyleSheet.create({
  pressed: {...scaleTransition, transform: [{scale: PRESS_SCALE.scale}]},
  released: {...scaleTransition, transform: [{scale: 1}]},
});
