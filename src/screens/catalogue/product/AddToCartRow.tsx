/*
 * Draws the quantity stepper and the main button of a product from the model it is given, and
 * holds no state itself. The lookup status decides whether the button adds, shows that it is busy
 * or retries. A closed vendor disables both controls and adds a notice below them.
 */
import {Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Stepper} from '@/components/buttons/Stepper';
import {moneyInText} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical, renderedTextSize} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import type {ProductDetailModel} from './useProductDetail';

/** The quantity stepper and add-to-cart button. After a failed variant lookup the button retries the lookup. */
export function AddToCartRow({product}: {product: ProductDetailModel}) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  const {price, quantity, isVendorOpen, lookupStatus} = product;
  // A failure enables the button even if canAdd is false, since the retry is the way out of it.
  // The vendor must still be open.
  const hasFailed = lookupStatus === 'failed';
  // Only an undefined price leaves the total out, so a price of 0 still shows one. A price of 4.5
  // with quantity 3 gives the text for 13.5.
  const total = price === undefined ? '' : moneyInText(currency, price * quantity);
  return (
    <View>
      <View style={styles.row}>
        <Stepper
          quantity={quantity}
          onDecrement={product.decrease}
          onIncrement={product.increase}
          disabled={!isVendorOpen}
          style={styles.stepper}
        />
        <GradientButton
          btnText={hasFailed ? Strings.TRY_AGAIN : `${Strings.ADD}  ${total}`}
          onPress={hasFailed ? product.refresh : product.add}
          disabled={!isVendorOpen || !(product.canAdd || hasFailed)}
          indicator={lookupStatus === 'pending'}
          containerStyle={[styles.add, !isVendorOpen && styles.closed]}
        />
      </View>
      {isVendorOpen ? null : <Text style={styles.note}>{Strings.VENDOR_NOT_ACCEPTING_ORDERS}</Text>}
    </View>
  );
}

/**
 * The minimum widths make the row wrap: if both controls do not fit side by side, as with large
 * text, the button moves to a line of its own.
 */
const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(10)},
  stepper: {flex: 1, minWidth: 108, borderRadius: t.radius.lg},
  add: {flex: 2, minWidth: renderedTextSize(110)},
  closed: {opacity: 0.3},
  note: {...t.type('regular', 12, t.danger), marginTop: moderateScaleVertical(8)},
}));
