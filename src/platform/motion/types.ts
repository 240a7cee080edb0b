import type {ReactNode} from 'react';
import type {Animated, StyleProp, ViewStyle} from 'react-native';

/** `Pulse` fades its children in and out while it is mounted. */
export type PulseProps = {style?: StyleProp<ViewStyle>; children: ReactNode};

/** `FadeInUp` fades and slides its children in once, shortly after it mounts. */
export type FadeInUpProps = PulseProps;

export const FADE_IN_UP = {delay: 200, duration: 300, distance: 24};

/**
 * `usePressScale` returns the style and press handlers separately, for cards that contain other buttons: the whole
 * card shrinks although only part of it is pressable. The style is for an `Animated` component.
 */
export type PressScaleProps = {
  style: Animated.WithAnimatedObject<ViewStyle>;
  handlers: {onPressIn: () => void; onPressOut: () => void};
};

export const PRESS_SCALE = {scale: 0.95, duration: 150};
