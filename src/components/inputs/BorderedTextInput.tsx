import type {StyleProp, ViewStyle} from 'react-native';
import {EntryBox, type EntryBoxProps} from './EntryBox';

type Props = Omit<EntryBoxProps, 'boxStyle' | 'instead'> & {
  borderWidth?: number;
  borderRadius?: number;
  marginBottom?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The usual field of a form. */
export function BorderedTextInput({
  borderWidth = 1,
  borderRadius = 13,
  marginBottom = 20,
  containerStyle,
  ...rest
}: Props) {
  return (
    <EntryBox autoCapitalize="none" {...rest} boxStyle={[{borderWidth, borderRadius, marginBottom}, containerStyle]} />
  );
}
