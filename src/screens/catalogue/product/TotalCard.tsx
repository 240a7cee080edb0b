import {Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {moneyInText, ungroupedMoney} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import type {ProductDetailModel} from './useProductDetail';

/** The unit price and the add-to-cart button. After a failed variant lookup the button retries the lookup. */
export function TotalCard({product, isReadOnly}: {product: ProductDetailModel; isReadOnly: boolean}) {
  const styles = useStyles();
  const {card} = useCardStyles();
  const price = moneyInText(useAppSelector(selectCurrency), product.price, ungroupedMoney);
  const {canBeOrdered, lookupStatus} = product;
  const hasFailed = lookupStatus === 'failed';
  const isUnavailable = lookupStatus === 'unavailable';
  return (
    <View style={[card, styles.card]}>
      {price ? <Text style={styles.total}>{`${Strings.TOTAL}: ${price}`}</Text> : null}
      {canBeOrdered ? null : <Text style={styles.note}>{Strings.OUT_OF_STOCK}</Text>}
      {isUnavailable ? <Text style={styles.note}>{Strings.NOVARIANTPRODUCTAVAILABLE}</Text> : null}
      {canBeOrdered && !isReadOnly ? (
        <GradientButton
          btnText={hasFailed ? Strings.TRY_AGAIN : Strings.ADDTOCART}
          onPress={hasFailed ? product.refresh : product.add}
          disabled={!product.canAdd && !hasFailed}
          indicator={lookupStatus === 'pending'}
          containerStyle={isUnavailable && styles.unavailable}
        />
      ) : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  card: {gap: moderateScaleVertical(12)},
  total: {...t.type('bold', 17), textAlign: 'center'},
  note: {...t.type('medium', 13, t.danger), textAlign: 'center'},
  unavailable: {opacity: 0.3},
}));
