/*
 * Joins an `InputBox` and the error message below it into one form field, turning separate border
 * and margin props into the box's style.
 */
import type {StyleProp, ViewStyle} from 'react-native';
import {radius} from '@/theme/tokens';
import {FIELD_GAP, FieldError, useErrorStyle} from './FieldError';
import {InputBox, type InputBoxProps} from './InputBox';

type Props = Omit<InputBoxProps, 'boxStyle' | 'readOnlyContent'> & {
  error?: string;
  borderWidth?: number;
  borderRadius?: number;
  marginBottom?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A text input in a bordered box, labelled by its placeholder. */
export function BorderedTextInput({
  error,
  borderWidth = 1,
  borderRadius = radius.lg,
  marginBottom = FIELD_GAP,
  containerStyle,
  ...rest
}: Props) {
  // Applied last in `boxStyle`, so during an error its border colour and zero bottom margin win
  // over `marginBottom` and `containerStyle`.
  const errorStyle = useErrorStyle(error);
  const box = {borderWidth, borderRadius, marginBottom};
  return (
    <>
      <InputBox autoCapitalize="none" {...rest} boxStyle={[box, containerStyle, errorStyle]} />
      <FieldError text={error} />
    </>
  );
}
