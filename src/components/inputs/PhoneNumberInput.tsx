/*
 * Lays out the country button, a thin divider and the number input inside a single frame, with the
 * error message below it. The number and the country belong to the caller and change through
 * `onChangePhone` and `onCountryChange`. The calling code goes to both the button and the input,
 * so the two work from the same country.
 */
import {View, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {BaseTextInput, type BaseTextInputProps} from './BaseTextInput';
import {CountryButton} from './CountryButton';
import {FIELD_GAP, FieldError, useErrorStyle} from './FieldError';
import type {PhoneInputProps} from './types';

type Props = PhoneInputProps & {
  showCountryCode?: boolean;
  flagSize?: number;
  downArrowStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Styles the number input only. The box around it takes `containerStyle`.
   */
  TxtInputStyle?: BaseTextInputProps['style'];
};

/** A country button and a phone number input in one bordered box. */
export function PhoneNumberInput({
  phoneNumber,
  onChangePhone,
  cca2,
  callingCode,
  onCountryChange,
  error,
  marginBottom = FIELD_GAP,
  showCountryCode,
  flagSize,
  downArrowStyle,
  containerStyle,
  TxtInputStyle,
  ...inputProps
}: Props) {
  const styles = useStyles();
  const errorStyle = useErrorStyle(error);
  // The order of the box's styles matters: `containerStyle` can replace the margin and border, and
  // the error style overrides both. On the input, a caller can change `inputMode` and
  // `autoComplete`, which come before the spread.
  return (
    <>
      <View style={[styles.box, {marginBottom}, containerStyle, errorStyle]}>
        <CountryButton
          cca2={cca2}
          callingCode={callingCode}
          onCountryChange={onCountryChange}
          showCountryCode={showCountryCode}
          flagSize={flagSize}
          arrowStyle={downArrowStyle}
        />
        <View style={styles.divider} />
        <BaseTextInput
          value={phoneNumber}
          onChangeText={onChangePhone}
          callingCode={callingCode}
          inputMode="tel"
          autoComplete="tel-national"
          {...inputProps}
          style={TxtInputStyle}
        />
      </View>
      <FieldError text={error} />
    </>
  );
}

/**
 * `alignSelf: 'stretch'` exempts the divider from the box's centring, without which it would have
 * no height. It fills the box less 8 at each end, so an inner height of 47 gives a line of 31.
 */
const useStyles = makeStyles(t => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScaleVertical(49),
    borderWidth: 1,
    borderRadius: t.radius.lg,
    borderColor: t.border,
  },
  divider: {width: 1, alignSelf: 'stretch', marginVertical: 8, backgroundColor: t.border},
}));
