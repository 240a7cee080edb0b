import {Text, View} from 'react-native';
import type {Numeric} from '@/domain/flag';
import {money} from '@/domain/money';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {tabularNums} from '@/theme/fonts';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  label: string;
  amount: Numeric | null | undefined;
  /** Shows the amount with a minus sign. */
  isDeduction?: boolean;
  showsZero?: boolean;
  /** The amount to pay: bold, and shown even when it is zero. */
  isTotal?: boolean;
  /** Defaults to `money`. */
  format?: typeof money;
};

/** One line of a bill. Hidden when the amount is zero, unless `showsZero` or `isTotal` is set. */
export function BillLine({label, amount, isDeduction, showsZero, isTotal, format}: Props) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  if (!Number(amount) && !showsZero && !isTotal) return null;
  const amountStyle = isTotal ? styles.total : isDeduction ? styles.deduction : undefined;
  return (
    <View style={styles.line}>
      <Text style={[styles.label, isTotal && styles.total]}>{label}</Text>
      <Text style={[styles.amount, amountStyle]}>
        {isDeduction ? '-' : ''}
        {(format ?? money)(currency, amount || 0)}
      </Text>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: moderateScale(12),
    paddingVertical: moderateScaleVertical(4),
  },
  label: {...t.type('regular', 12, t.textSecondary), flexShrink: 1},
  amount: {...t.type('medium', 12), ...tabularNums, marginStart: 'auto'},
  deduction: {color: t.success},
  total: t.type('bold', 14),
}));
