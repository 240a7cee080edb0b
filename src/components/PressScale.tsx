import {useState, type ReactNode} from 'react';
import {Animated, Pressable, type PressableProps, type StyleProp, type ViewStyle} from 'react-native';

const DURATION_MS = 150;
const PRESSED_SCALE = 0.95;

/**
 * Returns the style and press handlers separately, for cards that contain other buttons: the whole card
 * shrinks although only part of it is pressable.
 */
export function usePressScale() {
  const [scale] = useState(() => new Animated.Value(1));
  const animateTo = (toValue: number) =>
    Animated.timing(scale, {toValue, duration: DURATION_MS, useNativeDriver: true}).start();
  return {
    style: {transform: [{scale}]},
    handlers: {onPressIn: () => animateTo(PRESSED_SCALE), onPressOut: () => animateTo(1)},
  };
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

type Props = Omit<PressableProps, 'style' | 'onPressIn' | 'onPressOut' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A button that shrinks slightly while pressed. */
export function PressScale({style, children, ...pressable}: Props) {
  const scale = usePressScale();
  return (
    <AnimatedPressable
      accessibilityRole="button"
      {...pressable}
      {...scale.handlers}
      style={[style, scale.style]}
    >
      {children}
    </AnimatedPressable>
  );
}
