import {View, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {CountryButton, type CountryChoice} from './CountryButton';
import {FieldError} from './FieldError';
import {TextEntry, type TextEntryProps} from './TextEntry';

export type PhoneEntryProps = CountryChoice & {
  phoneNumber?: string;
  onChangePhone?: (text: string) => void;
  placeholder?: string;
};

type Props = PhoneEntryProps & {
  /** What is wrong with the number. */
  error?: string;
  /** Further properties of the text entry. */
  entry?: TextEntryProps;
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
  error,
  entry,
  autoFocus,
  downArrowStyle,
  containerStyle,
  TxtInputStyle,
  ...country
}: Props) {
  const styles = useStyles();
  return (
    <>
      <View style={[styles.box, containerStyle, error ? styles.wrong : undefined]}>
        <CountryButton {...country} arrowStyle={downArrowStyle} />
        <View style={styles.rule} />
        <TextEntry
          value={phoneNumber}
          onChangeText={onChangePhone}
          placeholder={placeholder}
          autoFocus={autoFocus}
          inputMode="tel"
          autoComplete="tel-national"
          {...entry}
          style={TxtInputStyle}
        />
      </View>
      <FieldError text={error} />
    </>
  );
}

const useStyles = makeStyles(t => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScaleVertical(49),
    borderWidth: 1,
    borderRadius: t.radius.lg,
    borderColor: t.border,
  },
  rule: {width: 1, alignSelf: 'stretch', marginVertical: 8, backgroundColor: t.border},
  wrong: {borderColor: t.danger},
}));
