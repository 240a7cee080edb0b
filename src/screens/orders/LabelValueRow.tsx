/*
 * Lays out a label and its value at opposite ends of a row.
 */
import {Text, View} from 'react-native';
import {textEnd} from '@/theme/direction';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** Renders nothing without a value. */
export function LabelValueRow({label, value}: {label: string; value: string | number | null | undefined}) {
  const styles = useStyles();
  // The test is for any falsy value, so an empty string and the number 0 hide the row too, while
  // the string '0' shows it.
  if (!value) return null;
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

/**
 * The label takes at most half the row and doesn't shrink, so a long value wraps instead.
 */
const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: moderateScale(16),
    paddingVertical: moderateScaleVertical(5),
  },
  label: {...t.type('regular', 12, t.textSecondary), flexShrink: 0, maxWidth: '50%'},
  value: {...t.type('medium', 12), flexShrink: 1, textAlign: textEnd},
}));
