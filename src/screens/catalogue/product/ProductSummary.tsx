import {Text, View} from 'react-native';
import {RatingPill} from '@/components/RatingPill';
import type {Product} from '@/domain/catalogue/product';
import {productView} from '@/domain/catalogue/productView';
import {ungroupedMoney} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical, renderedTextSize} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {product: Product; price: number | undefined; isOutOfStock: boolean};

/** The product's name, price, category, rating and out-of-stock label. */
export function ProductSummary({product, price, isOutOfStock}: Props) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  const {title, category, rating} = productView(product, currency);
  return (
    <View style={styles.container}>
      <View style={[styles.row, styles.heading]}>
        <Text role="heading" style={styles.name}>
          {title}
        </Text>
        <Text style={styles.price}>{ungroupedMoney(currency, price)}</Text>
      </View>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.category}>
          {category ? `${Strings.IN} ${category}` : ''}
        </Text>
        <RatingPill rating={rating} />
      </View>
      {isOutOfStock ? <Text style={styles.soldOut}>{Strings.OUT_OF_STOCK}</Text> : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  container: {marginTop: moderateScaleVertical(14), gap: moderateScaleVertical(6)},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: moderateScale(12)},
  heading: {flexWrap: 'wrap'},
  name: {...t.type('bold', 18), flex: 1, minWidth: renderedTextSize(110)},
  price: {...t.type('bold', 18), flexShrink: 0},
  category: {...t.type('regular', 12, t.textSecondary), flex: 1},
  soldOut: t.type('medium', 12, t.warning),
}));
