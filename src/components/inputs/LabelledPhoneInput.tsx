import {Text, View, type StyleProp, type TextStyle} from 'react-native';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {CountryButton} from './CountryButton';
import type {PhoneEntryProps} from './PhoneNumberInput';
import {TextEntry} from './TextEntry';

type Props = PhoneEntryProps & {
  undnerlineColor?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Of country and number alike. */
  textInputStyle?: StyleProp<TextStyle>;
};

/** A caption above country and number, each on its own thin line. */
export function LabelledPhoneInput({
  phoneNumber,
  onChangePhone,
  placeholder,
  undnerlineColor,
  labelStyle,
  textInputStyle,
  ...country
}: Props) {
  const styles = useStyles();
  const line = undnerlineColor ? {borderColor: undnerlineColor} : undefined;
  return (
    <View style={styles.field}>
      <Text style={[styles.label, labelStyle]}>{placeholder}</Text>
      <View style={styles.row}>
        <View style={[styles.line, line]}>
          <CountryButton {...country} codeStyle={textInputStyle} style={styles.country} />
        </View>
        <View style={[styles.line, styles.number, line]}>
          <TextEntry
            value={phoneNumber}
            onChangeText={onChangePhone}
            accessibilityLabel={placeholder}
            inputMode="tel"
            autoComplete="tel-national"
            style={[styles.entry, textInputStyle]}
          />
        </View>
      </View>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  field: {marginTop: moderateScale(20)},
  label: t.type('regular', 12, t.textFaint),
  row: {flexDirection: 'row', gap: moderateScale(16)},
  line: {minHeight: moderateScaleVertical(40), borderBottomWidth: 1, borderColor: t.border},
  country: {paddingHorizontal: 0},
  number: {flex: 1, flexDirection: 'row'},
  entry: {paddingHorizontal: 0},
}));
