import {Image, Switch, Text, View} from 'react-native';
import {RadioMark} from '@/components/RadioMark';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {Setting} from './Setting';
import type {useSettings} from './useSettings';

type Props = Pick<
  ReturnType<typeof useSettings>,
  'isDark' | 'chooseAppearance' | 'followsPhone' | 'followPhone'
>;

const THUMB = '#FFFFFF';
const inBrowsers = {activeThumbColor: THUMB}; // they paint it in a colour of their own otherwise

/** Light or dark, or as the phone has it. */
export function Appearance({isDark, chooseAppearance, followsPhone, followPhone}: Props) {
  const styles = useStyles();
  const {primary, border} = useTheme();
  const options = [
    {dark: false, label: Strings.LIGHT, picture: ImageMap.light},
    {dark: true, label: Strings.DARK, picture: ImageMap.dark},
  ];
  return (
    <Setting caption={Strings.APPEARANCE}>
      <View style={styles.panel}>
        <View style={styles.options} accessibilityRole="radiogroup">
          {options.map(({dark, label, picture}) => (
            <Tap
              key={label}
              onPress={() => chooseAppearance(dark)}
              role="radio"
              aria-checked={dark === isDark}
              style={styles.option}
            >
              <Image source={picture} style={styles.picture} resizeMode="contain" />
              <Text style={styles.label}>{label}</Text>
              <RadioMark isOn={dark === isDark} />
            </Tap>
          ))}
        </View>
        <View style={styles.automatic}>
          <Text style={styles.text}>{Strings.AUTOMATIC}</Text>
          <Switch
            value={followsPhone}
            onValueChange={followPhone}
            accessibilityLabel={Strings.AUTOMATIC}
            trackColor={{true: primary, false: border}}
            thumbColor={THUMB}
            {...inBrowsers}
          />
        </View>
      </View>
    </Setting>
  );
}

const useStyles = makeStyles(t => ({
  panel: {borderWidth: 1, borderRadius: t.radius.lg, borderColor: t.border},
  options: {flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: moderateScaleVertical(20)},
  option: {alignItems: 'center', gap: 8, minWidth: moderateScale(100)},
  picture: {width: 66, height: 118},
  label: t.type('regular', 13),
  automatic: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    marginHorizontal: moderateScale(16),
    borderTopWidth: 1,
    borderColor: t.border,
  },
  text: t.type('medium', 13),
}));
