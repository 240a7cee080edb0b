import {View, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {CountryButton, type CountryChoice} from './CountryButton';
import {TextEntry, type TextEntryProps} from './TextEntry';

export type PhoneEntryProps = CountryChoice & {
  phoneNumber?: string;
  onChangePhone?: (text: string) => void;
  placeholder?: string;
};

type Props = PhoneEntryProps & {
  showCountryCode?: boolean;
  autoFocus?: boolean;
  flagSize?: number;
  downArrowStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  TxtInputStyle?: TextEntryProps['style'];
};

/** A phone number and its country in one box. */
export function PhoneNumberInput({
  phoneNumber,
  onChangePhone,
  placeholder,
  autoFocus,
  downArrowStyle,
  containerStyle,
  TxtInputStyle,
  ...country
}: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.box, containerStyle]}>
      <CountryButton {...country} arrowStyle={downArrowStyle} />
      <View style={styles.rule} />
      <TextEntry
        value={phoneNumber}
        onChangeText={onChangePhone}
        placeholder={placeholder}
        autoFocus={autoFocus}
        inputMode="tel"
        autoComplete="tel-national"
        style={TxtInputStyle}
      />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScaleVertical(49),
    borderWidth: 1,
    borderRadius: 13,
    borderColor: t.border,
  },
  rule: {width: 1, alignSelf: 'stretch', marginVertical: 8, backgroundColor: t.border},
}));
