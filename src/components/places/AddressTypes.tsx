import {Image, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import type {AddressType} from '@/domain/place/records';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {chosen: AddressType; onChoose: (type: AddressType) => void};

/** What an address is to its owner: where he lives or where he works. */
export function AddressTypes({chosen, onChoose}: Props) {
  const styles = useStyles();
  const chips = [
    {type: 1, label: Strings.HOME_1, icon: ImageMap.home},
    {type: 2, label: Strings.WORK, icon: ImageMap.workInActive},
  ] as const;
  return (
    <View style={styles.row} accessibilityRole="radiogroup">
      {chips.map(({type, label, icon}) => (
        <Tap
          key={type}
          onPress={() => onChoose(type)}
          role="radio"
          aria-checked={type === chosen}
          style={[styles.chip, type === chosen && styles.chosen]}
        >
          <Image source={icon} style={[styles.icon, type === chosen && styles.lit]} resizeMode="contain" />
          <Text style={[styles.label, type === chosen && styles.bright]}>{label}</Text>
        </Tap>
      ))}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', gap: moderateScale(12), marginBottom: moderateScaleVertical(22)},
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: moderateScale(16),
    borderWidth: 1,
    borderRadius: 22,
    borderColor: t.border,
  },
  chosen: {borderColor: t.accent, backgroundColor: t.tint},
  icon: {width: 18, height: 18, tintColor: t.textFaint},
  lit: {tintColor: t.accent},
  label: t.type('medium', 13, t.textSoft),
  bright: {color: t.text},
}));
