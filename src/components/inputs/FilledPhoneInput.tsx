import {View, type StyleProp, type ViewStyle} from 'react-native';
import {makeStyles} from '@/theme/styles';
import {CountryButton} from './CountryButton';
import {FloatingField} from './FloatingField';
import type {PhoneEntryProps} from './PhoneNumberInput';

type Props = PhoneEntryProps & {
  /** Of country and number alike. */
  textInputStyle?: StyleProp<ViewStyle>;
};

/** One filled row of country and number, with the caption inside. */
export function FilledPhoneInput({
  phoneNumber,
  onChangePhone,
  placeholder,
  textInputStyle,
  ...country
}: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.row, textInputStyle]}>
      <CountryButton {...country} />
      <FloatingField
        label={placeholder}
        value={phoneNumber}
        onChangeText={onChangePhone}
        inputMode="tel"
        autoComplete="tel-national"
        style={[styles.number, textInputStyle]}
      />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: t.radius.xl,
    overflow: 'hidden',
    backgroundColor: t.sunken,
  },
  number: {flex: 1},
}));
