import type {StyleProp, ViewStyle} from 'react-native';
import {useTheme} from '@/theme/theme';
import {EntryBox, type EntryBoxProps} from './EntryBox';
import {FieldError} from './FieldError';

type Props = Omit<EntryBoxProps, 'boxStyle' | 'instead'> & {
  /** What is wrong with the text. */
  error?: string;
  borderWidth?: number;
  borderRadius?: number;
  marginBottom?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The usual field of a form. */
export function BorderedTextInput({
  error,
  borderWidth = 1,
  borderRadius = 13,
  marginBottom = 20,
  containerStyle,
  ...rest
}: Props) {
  const {danger} = useTheme();
  const box = {borderWidth, borderRadius, marginBottom};
  return (
    <>
      <EntryBox
        autoCapitalize="none"
        {...rest}
        boxStyle={[box, containerStyle, error ? {borderColor: danger} : undefined]}
      />
      <FieldError text={error} />
    </>
  );
}
