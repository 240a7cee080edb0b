/*
 * Draws the country part of a phone field and keeps track of whether the picker is open. The
 * selection itself stays with the parent: a tap opens the sheet, and a choice closes it and passes
 * the country to `onCountryChange`. The button changes once the parent hands back a new `cca2` and
 * `callingCode`.
 */
import {useState} from 'react';
import {Image, Text, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import type {Country} from '@/domain/place/countries';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Tap} from '../Tap';
import {CountryPicker} from './CountryPicker';
import {Flag} from './Flag';

export type CountryProps = {
  /** The selected country's two-letter ISO code. */
  cca2?: string;
  /**
   * Given without a plus, which the button adds: `44` shows as `+44`.
   */
  callingCode?: string;
  onCountryChange?: (country: Country) => void;
};

type Props = CountryProps & {
  /**
   * False hides the digits on screen, but the accessibility label still includes them.
   */
  showCountryCode?: boolean;
  /**
   * Left undefined, it falls through to the default of 22 in `Flag`.
   */
  flagSize?: number;
  codeStyle?: StyleProp<TextStyle>;
  arrowStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
};

/** Shows a phone number's calling code and flag, and opens the country picker. */
export function CountryButton({
  cca2 = '',
  callingCode = '',
  onCountryChange,
  showCountryCode = true,
  flagSize,
  codeStyle,
  arrowStyle,
  style,
}: Props) {
  const styles = useStyles();
  const [open, setOpen] = useState(false);
  return (
    <>
      <Tap
        onPress={() => setOpen(true)}
        accessibilityLabel={`${Strings.COUNTRY} ${cca2} +${callingCode}`}
        style={[styles.button, style]}
      >
        {showCountryCode ? (
          // U+200E (left-to-right mark) keeps the plus before the digits in right-to-left layouts.
          <Text numberOfLines={1} maxFontSizeMultiplier={1.4} style={[styles.code, codeStyle]}>
            {`\u200E+${callingCode}`}
          </Text>
        ) : null}
        <Flag cca2={cca2} size={flagSize} />
        <Image source={ImageMap.dropdownTriangle} style={[styles.arrow, arrowStyle]} resizeMode="contain" />
      </Tap>
      <CountryPicker
        visible={open}
        cca2={cca2}
        onClose={() => setOpen(false)}
        onSelect={country => {
          // `CountryPicker` doesn't call `onClose` after a choice, so the sheet has to be closed
          // here.
          setOpen(false);
          onCountryChange?.(country);
        }}
      />
    </>
  );
}

const useStyles = makeStyles(t => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
    minHeight: 44,
    paddingHorizontal: moderateScale(10),
    gap: moderateScale(6),
  },
  code: t.type('medium', 13, t.textSecondary),
  arrow: {width: 9, height: 9, tintColor: t.textMuted},
}));
