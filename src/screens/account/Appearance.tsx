/*
 * Lets the user pick the light or dark theme from two previews, or hand the choice to the system
 * with a switch. The component keeps no state: the current values and their setters come in as
 * props, and a press shows its effect once the parent passes new values.
 */
import {Image, Text, View} from 'react-native';
import {Toggle} from '@/components/inputs/Toggle';
import {RadioIcon} from '@/components/RadioIcon';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {LabelledControl} from './LabelledControl';
import type {useSettings} from './useSettings';

/**
 * Derived from the return type of useSettings, so that a renamed or retyped member there surfaces
 * here as a type error. The import is type-only and adds no dependency at run time.
 */
type Props = Pick<
  ReturnType<typeof useSettings>,
  'isDark' | 'setDark' | 'followsSystem' | 'setFollowsSystem'
>;

/** The theme setting: light, dark, or following the system. */
export function Appearance({isDark, setDark, followsSystem, setFollowsSystem}: Props) {
  const styles = useStyles();
  // Built on each render, so that the labels are read from Strings at that moment. The label also
  // serves as the React key, so the two must differ.
  const options = [
    {dark: false, label: Strings.LIGHT, preview: ImageMap.light},
    {dark: true, label: Strings.DARK, preview: ImageMap.dark},
  ];
  // With isDark true, the light option compares false with true and is unchecked, while the dark
  // one compares true with true and is checked. The comparison leaves followsSystem out, so one
  // option stays marked while the switch is on.
  return (
    <LabelledControl label={Strings.APPEARANCE}>
      <View style={styles.panel}>
        <View style={styles.options} accessibilityRole="radiogroup">
          {options.map(({dark, label, preview}) => (
            <Tap
              key={label}
              onPress={() => setDark(dark)}
              role="radio"
              aria-checked={dark === isDark}
              style={styles.option}
            >
              <Image source={preview} style={styles.preview} resizeMode="contain" />
              <Text style={styles.label}>{label}</Text>
              <RadioIcon isSelected={dark === isDark} />
            </Tap>
          ))}
        </View>
        <View style={styles.automatic}>
          <Text style={styles.text}>{Strings.AUTOMATIC}</Text>
          <Toggle
            value={followsSystem}
            onValueChange={setFollowsSystem}
            accessibilityLabel={Strings.AUTOMATIC}
          />
        </View>
      </View>
    </LabelledControl>
  );
}

/**
 * The line between the options and the switch is the top border of automatic, whose side margin
 * keeps it clear of the panel's frame.
 */
const useStyles = makeStyles(t => ({
  panel: {borderWidth: 1, borderRadius: t.radius.lg, borderColor: t.border},
  options: {flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: moderateScaleVertical(20)},
  option: {alignItems: 'center', gap: 8, minWidth: moderateScale(100)},
  preview: {width: 66, height: 118},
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
