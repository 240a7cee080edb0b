import {Text, View} from 'react-native';
import {money} from '@/domain/money';
import type {Numeric} from '@/domain/flag';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {alignedFigures} from '@/theme/fonts';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  label: string;
  amount: Numeric | null | undefined;
  /** Taken off the bill. */
  less?: boolean;
  /** The sum of what stands above: shown even when it is nothing. */
  sum?: boolean;
  /** The one that is paid. */
  total?: boolean;
};

/** One line of a bill. What comes to nothing takes no room. */
export function BillLine({label, amount, less, sum, total}: Props) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  if (!Number(amount) && !sum && !total) return null;
  const weight = total ? styles.total : less ? styles.less : undefined;
  return (
    <View style={styles.line}>
      <Text style={[styles.label, total && styles.total]}>{label}</Text>
      <Text style={[styles.amount, weight]}>
        {less ? '-' : ''}
        {money(currency, amount || 0)}
      </Text>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  line: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: moderateScale(12),
    paddingVertical: moderateScaleVertical(4),
  },
  label: {...t.type('regular', 12, t.textSoft), flexShrink: 1},
  amount: {...t.type('medium', 12), ...alignedFigures},
  less: {color: t.success},
  total: t.type('bold', 14),
}));
