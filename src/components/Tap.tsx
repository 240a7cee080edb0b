import type {ReactNode} from 'react';
import {Pressable, type PressableProps, type StyleProp, type ViewStyle} from 'react-native';
import {useStableCallback} from '@/utils/useStableCallback';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  /** Opacity while pressed. */
  activeOpacity?: number;
  children?: ReactNode;
};

/** The default touchable: a `Pressable` that has the button role and dims while pressed. */
export function Tap({style, activeOpacity = 0.7, onPress, ...rest}: Props) {
  const state = rest.accessibilityState;
  const role = rest.role ?? rest.accessibilityRole ?? 'button';
  const handlePress = useStableCallback(onPress);
  return (
    <Pressable
      accessibilityRole="button"
      // On the web `accessibilityState` is ignored; only the `aria-*` props work, and a button is
      // "pressed" rather than "selected".
      aria-checked={state?.checked}
      aria-selected={role === 'tab' ? state?.selected : undefined}
      aria-pressed={role === 'button' ? state?.selected : undefined}
      aria-expanded={state?.expanded}
      {...rest}
      onPress={onPress && handlePress}
      style={({pressed}) => [style, pressed && {opacity: activeOpacity}]}
    />
  );
}
