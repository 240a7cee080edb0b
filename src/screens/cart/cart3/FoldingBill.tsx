/*
 * Shows the cart's subtotal and deductions, a combined line for tax and service fee, and the
 * amount due. Tapping the combined line opens its two parts below it. The amount due comes from
 * the parent and is not worked out from the lines, so both props must belong to the same cart
 * state.
 */
import {useState} from 'react';
import {Image, Text, View} from 'react-native';
import {BillLine} from '@/components/bill/BillLine';
import {DividerLine} from '@/components/DividerLine';
import {Tap} from '@/components/Tap';
import type {CartDetail} from '@/domain/cart/records';
import {cents, fromCents, money} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {hitSlopProp} from '@/theme/common';
import {tabularNums} from '@/theme/fonts';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {SubtotalAndDeductions} from '../Bill';

/** The bill, with taxes and fees in one line that expands. */
export function FoldingBill({cart, due}: {cart: CartDetail; due: number}) {
  const {card} = useCardStyles();
  const styles = useStyles();
  return (
    <View style={card}>
      <SubtotalAndDeductions cart={cart} />
      <TaxesAndFees cart={cart} />
      <DividerLine lineStyle={styles.rule} />
      <BillLine label={Strings.AMOUNT_PAYABLE} amount={due} isTotal />
    </View>
  );
}

/**
 * A component of its own, so that a tap renders only this part again and not the whole bill.
 */
function TaxesAndFees({cart: {total_tax: tax, total_service_fee: fee}}: {cart: CartDetail}) {
  const card = useCardStyles();
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  // Starts folded, and folds again if the component is mounted anew.
  const [isExpanded, setExpanded] = useState(false);
  // Hidden only when neither amount is positive, so a fee without tax still shows. It stands after
  // the hooks because their order must not depend on the amounts.
  if (cents(tax) <= 0 && cents(fee) <= 0) return null;
  // The sum is made in cents, since adding decimals can leave a remainder: 1.1 + 2.2 gives
  // 3.3000000000000003, while 110 + 220 gives 330 and so 3.30.
  return (
    <>
      <Tap
        onPress={() => setExpanded(!isExpanded)}
        accessibilityState={{expanded: isExpanded}}
        hitSlop={hitSlopProp}
        style={styles.line}
      >
        <Text style={styles.label}>{Strings.TAXES_FEES}</Text>
        <Image source={ImageMap.dropDownNew} style={[card.arrow, isExpanded && styles.upsideDown]} />
        <Text style={styles.amount}>{money(currency, fromCents(cents(tax) + cents(fee)))}</Text>
      </Tap>
      {isExpanded ? (
        <View style={styles.details}>
          <BillLine label={Strings.TOTAL_SERVICE_FEE} amount={fee} />
          <BillLine label={Strings.TAX_AMOUNT} amount={tax} />
        </View>
      ) : null}
    </>
  );
}

/**
 * The label may shrink, so a long translation leaves room for the amount, which the automatic
 * start margin holds at the end edge. One arrow image serves both states, turned by upsideDown
 * when open.
 */
const useStyles = makeStyles(t => ({
  rule: {marginVertical: moderateScaleVertical(8)},
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    paddingVertical: moderateScaleVertical(4),
  },
  label: {...t.type('regular', 12, t.textSecondary), flexShrink: 1},
  upsideDown: {transform: [{rotate: '180deg'}]},
  amount: {...t.type('medium', 12), ...tabularNums, marginStart: 'auto'},
  details: {
    marginVertical: moderateScaleVertical(4),
    paddingHorizontal: moderateScale(10),
    paddingVertical: moderateScaleVertical(4),
    borderRadius: t.radius.sm,
    backgroundColor: t.surfaceVariant,
  },
}));
