/*
 * Combines country choice and number entry into one phone field without keeping any state of its
 * own. Values come from the parent, and edits return through `onCountryChange` and
 * `onChangePhone`. The calling code goes to both halves: the button displays it, and the number
 * field uses it to strip the code from a number entered in full.
 */
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {makeStyles} from '@/theme/styles';
import {CountryButton} from './CountryButton';
import {FIELD_GAP, FieldError, useErrorStyle} from './FieldError';
import {FloatingField} from './FloatingField';
import type {PhoneInputProps} from './types';

type Props = PhoneInputProps & {
  /** Applies to both the row and the number field. */
  textInputStyle?: StyleProp<ViewStyle>;
};

/** A country button and a phone number input in one filled row, with `placeholder` as the floating label. */
export function FilledPhoneInput({
  phoneNumber,
  onChangePhone,
  cca2,
  callingCode,
  onCountryChange,
  placeholder,
  error,
  marginBottom = FIELD_GAP,
  textInputStyle,
  ...inputProps
}: Props) {
  const styles = useStyles();
  // Comes after `textInputStyle` in the row, so its zero bottom margin wins. The row sets no
  // border width itself; the label and underline show the error through `isInvalid`.
  const errorStyle = useErrorStyle(error);
  return (
    <>
      <View style={[styles.row, {marginBottom}, textInputStyle, errorStyle]}>
        <CountryButton cca2={cca2} callingCode={callingCode} onCountryChange={onCountryChange} />
        <FloatingField
          label={placeholder}
          value={phoneNumber}
          onChangeText={onChangePhone}
          callingCode={callingCode}
          inputMode="tel"
          autoComplete="tel-national"
          {...inputProps}
          isInvalid={Boolean(error)}
          style={[styles.number, textInputStyle]}
        />
      </View>
      <FieldError text={error} />
    </>
  );
}

const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: t.radius.xl,
    overflow: 'hidden',
    backgroundColor: t.surfaceVariant,
  },
  number: {flex: 1},
}));
