import {useState, type ReactNode} from 'react';
import {Animated, Pressable, type PressableProps, type StyleProp, type ViewStyle} from 'react-native';

const DURATION = 150;
const PRESSED = 0.95;

/** For cards that hold buttons of their own: the whole card shrinks, but only a part of it is pressed. */
export function usePressScale() {
  const [scale] = useState(() => new Animated.Value(1));
  const to = (toValue: number) =>
    Animated.timing(scale, {toValue, duration: DURATION, useNativeDriver: true}).start();
  return {
    style: {transform: [{scale}]},
    handlers: {onPressIn: () => to(PRESSED), onPressOut: () => to(1)},
  };
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

type Props = Omit<PressableProps, 'style' | 'onPressIn' | 'onPressOut' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A button that gives way a little under the finger. */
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
