/*
 * Puts a quantity stepper beside a button that adds the product to the cart, or repeats a look-up
 * that failed. Quantity, price and handlers all come from the model, so a tap shows its effect
 * only once the model changes. While the vendor is closed both controls are disabled and a notice
 * appears.
 */
import {Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Stepper} from '@/components/buttons/Stepper';
import {money} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import type {ProductDetailModel} from './useProductDetail';

/** How many, and into the cart with them. A look-up that got no answer is asked again from here. */
export function OrderRow({product}: {product: ProductDetailModel}) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  const {price, quantity, isVendorOpen, lookUp} = product;
  // Decides the button's text and its handler together, so a button that says to try again never
  // adds to the cart.
  const hasFailed = lookUp === 'failed';
  // The mark keeps the currency sign before the amount in an Arabic line.
  const total = price === undefined ? '' : `\u200E${money(currency, price * quantity)}`;
  return (
    <View>
      <View style={styles.row}>
        <Stepper
          quantity={quantity}
          less={product.less}
          more={product.more}
          disabled={!isVendorOpen}
          style={styles.stepper}
        />
        <GradientButton
          btnText={hasFailed ? Strings.TRY_AGAIN : `${Strings.ADD}  ${total}`}
          onPress={hasFailed ? product.refresh : product.add}
          disabled={!isVendorOpen || !(product.canAdd || hasFailed)}
          indicator={lookUp === 'asking'}
          containerStyle={[styles.add, !isVendorOpen && styles.closed]}
        />
      </View>
      {isVendorOpen ? null : <Text style={styles.note}>{Strings.VENDOR_NOT_ACCEPTING_ORDERS}</Text>}
    </View>
  );
}

/**
 * The stepper takes one part of the width and the button two, but the stepper keeps at least 108.
 * With 330 left after the gap they get 110 and 220; with 300 the stepper stays at 108 and the
 * button gets 192.
 */
const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', gap: moderateScale(10)},
  stepper: {flex: 1, minWidth: 108, borderRadius: 13},
  add: {flex: 2},
  closed: {opacity: 0.3},
  note: {...t.type('regular', 12, t.danger), marginTop: moderateScaleVertical(8)},
}));
