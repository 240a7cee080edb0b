import type {ReactNode} from 'react';
import {Animated, Pressable, type PressableProps, type StyleProp, type ViewStyle} from 'react-native';
import {usePressScale} from '@/platform/motion';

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
