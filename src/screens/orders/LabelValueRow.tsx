import {Text, View} from 'react-native';
import {textEnd} from '@/theme/direction';
import {moderateScale, moderateScaleVertical, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** A fact of an order. Without a value it takes no room. */
export function LabelValueRow({label, value}: {label: string; value: string | number | null | undefined}) {
  const styles = useStyles();
  if (!value) return null;
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: moderateScale(16),
    paddingVertical: moderateScaleVertical(5),
  },
  label: {
    flexShrink: 0,
    maxWidth: '50%',
    fontFamily: t.fonts.regular,
    fontSize: textScale(12),
    color: t.textSoft,
  },
  value: {
    flexShrink: 1,
    fontFamily: t.fonts.medium,
    fontSize: textScale(12),
    color: t.text,
    textAlign: textEnd,
  },
}));
