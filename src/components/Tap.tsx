import type {ReactNode} from 'react';
import {Pressable, type PressableProps, type StyleProp, type ViewStyle} from 'react-native';
import {useStableCallback} from '@/utils/useStableCallback';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  /** Opacity under the finger. */
  dim?: number;
  children?: ReactNode;
};

/** Anything that can be tapped and is no row of a list: a button by role, dimmed while pressed. */
export function Tap({style, dim = 0.7, onPress, ...rest}: Props) {
  const state = rest.accessibilityState;
  const press = useStableCallback(onPress);
  return (
    <Pressable
      accessibilityRole="button"
      // A browser knows the state of a choice only by these names.
      aria-checked={state?.checked}
      aria-selected={state?.selected}
      aria-expanded={state?.expanded}
      {...rest}
      onPress={onPress && press}
      style={({pressed}) => [style, pressed && {opacity: dim}]}
    />
  );
}
