import {Image, Text, View} from 'react-native';
import {Swatch, type OptionProps} from '@/components/catalogue/VariantSets';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {radius} from '@/theme/tokens';

// How the second design shows a variant option.

export function CheckboxOption({option, isSelected}: OptionProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Image
        source={isSelected ? ImageMap.check : ImageMap.unCheck}
        style={[styles.box, isSelected && styles.checked]}
      />
      <Text style={styles.label}>{option.title}</Text>
    </View>
  );
}

export const RoundSwatch = (props: OptionProps) => <Swatch {...props} borderRadius={radius.full} />;

const useStyles = makeStyles(t => ({
  row: {
    minHeight: moderateScale(34),
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    paddingEnd: moderateScale(10),
  },
  box: {width: 20, height: 20, resizeMode: 'contain', tintColor: t.textMuted},
  checked: {tintColor: t.accent},
  label: t.type('medium', 13),
}));
