/*
 * Draws a phone field as two separately underlined parts in one row, the country button and the
 * number. It keeps no phone or country state: both values come from the caller, and changes go
 * back through the two callbacks. The error text has two uses, as the input to a style shared by
 * both underlines and as the message below the row. Props that are not picked out by name go on to
 * the text input.
 */
import {View, type StyleProp, type TextStyle} from 'react-native';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {TransformedText} from '../TransformedText';
import {BaseTextInput} from './BaseTextInput';
import {CountryButton} from './CountryButton';
import {FIELD_GAP, FieldError, useErrorStyle} from './FieldError';
import type {PhoneInputProps} from './types';

type Props = PhoneInputProps & {
  /**
   * Replaces the theme's border colour on both underlines, not just on the number's.
   */
  undnerlineColor?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Applies to both the calling code and the number. */
  textInputStyle?: StyleProp<TextStyle>;
};

/** A country button and a phone number input, each underlined, with `placeholder` as a label above them. */
export function LabelledPhoneInput({
  phoneNumber,
  onChangePhone,
  cca2,
  callingCode,
  onCountryChange,
  placeholder,
  error,
  marginBottom = FIELD_GAP,
  undnerlineColor,
  labelStyle,
  textInputStyle,
  ...inputProps
}: Props) {
  const styles = useStyles();
  const errorStyle = useErrorStyle(error);
  // Later entries win in a style array, so whatever the error style sets takes precedence over a
  // custom line colour. Both parts use this same array, which keeps their colour and bottom margin
  // in step.
  const underline = [
    styles.underline,
    {marginBottom},
    undnerlineColor ? {borderColor: undnerlineColor} : undefined,
    errorStyle,
  ];
  return (
    <View>
      <TransformedText style={[styles.label, labelStyle]}>{placeholder}</TransformedText>
      <View style={styles.row}>
        <View style={underline}>
          <CountryButton
            cca2={cca2}
            callingCode={callingCode}
            onCountryChange={onCountryChange}
            codeStyle={textInputStyle}
            style={styles.country}
          />
        </View>
        <View style={[underline, styles.number]}>
          <BaseTextInput
            value={phoneNumber}
            onChangeText={onChangePhone}
            callingCode={callingCode}
            accessibilityLabel={placeholder}
            inputMode="tel"
            autoComplete="tel-national"
            {...inputProps}
            style={[styles.input, textInputStyle]}
          />
        </View>
      </View>
      <FieldError text={error} style={styles.error} />
    </View>
  );
}

/**
 * The number takes the width that the country button leaves free. The zero horizontal paddings let
 * the text start at the end of its underline.
 */
const useStyles = makeStyles(t => ({
  label: t.type('regular', 12, t.textMuted),
  row: {flexDirection: 'row', gap: moderateScale(16)},
  underline: {minHeight: moderateScaleVertical(40), borderBottomWidth: 1, borderColor: t.border},
  country: {paddingHorizontal: 0},
  number: {flex: 1, flexDirection: 'row'},
  input: {paddingHorizontal: 0},
  error: {paddingHorizontal: 0},
}));
