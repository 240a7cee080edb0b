import {Pressable, View, type PressableProps, type ViewProps} from 'react-native';

type Props = Omit<PressableProps, 'style' | 'children'> & Pick<ViewProps, 'style' | 'children'>;

/**
 * Makes a whole field pressable. While disabled it is a plain view, because a disabled `Pressable` would make
 * assistive technology report the input inside it as disabled too.
 */
export function FieldPressable({disabled, ...props}: Props) {
  return disabled ? <View style={props.style}>{props.children}</View> : <Pressable {...props} />;
}
