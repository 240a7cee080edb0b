/*
 * Draws a vendor card whose header joins address, distance and categories beside a banner,
 * followed by one compact row per cart line. The card passes its model down to each row and to the
 * promo row, and changes made there go back through it. Quantities and prices are read from the
 * group and not kept here.
 */
import {Text, View} from 'react-native';
import {ProductChoices} from '@/components/bill/ProductLine';
import {Stepper} from '@/components/buttons/Stepper';
import {DashedLine} from '@/components/DashedLine';
import {Picture} from '@/components/pictures/Picture';
import type {CartLine, CartVendorGroup} from '@/domain/cart/records';
import {productTitle} from '@/domain/catalogue/productView';
import {ungroupedMoney} from '@/domain/money';
import {Strings} from '@/languages/strings';
import type {CartModel} from '@/models/cart/useCart';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {tabularNums} from '@/theme/fonts';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, renderedTextSize, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {PromoRow} from '../PromoRow';
import {VendorBill} from '../VendorBill';

/**
 * Computed once at load and used for both width and height, so the banner stays square.
 */
const BANNER_SIZE = moderateScale(80);

/** A vendor with its banner, and its lines without pictures. */
export function CompactVendorGroup({group, model}: {group: CartVendorGroup; model: CartModel}) {
  const card = useCardStyles();
  const styles = useStyles();
  // A missing vendor gives undefined for each field. The name is then blank, the captions are left
  // out and the picture gets no source.
  const {name, address, lineOfSightDistance, categoriesList, banner} = group.vendor ?? {};
  // A missing distance becomes an empty string, which the filter below removes. Only the first
  // space is replaced, enough for a value such as "2.5 km".
  const distance = String(lineOfSightDistance ?? '').replace(' ', '\u00a0'); // keeps the unit on its line
  // "Main St" and "2.5 km" give "Main St · 2.5 km". With one of them empty the other stands
  // without a separator, and with both empty the caption is not drawn.
  const place = [address, distance].filter(Boolean).join(' · ');
  return (
    <View style={card.card}>
      <View style={styles.header}>
        <View style={styles.text}>
          <Text numberOfLines={TITLE_LINES} role="heading" style={styles.name}>
            {name}
          </Text>
          {place ? <Text style={card.caption}>{place}</Text> : null}
          {categoriesList ? <Text style={card.caption}>{categoriesList}</Text> : null}
        </View>
        <Picture
          source={banner}
          prefix="proxy_url"
          width={BANNER_SIZE}
          height={BANNER_SIZE}
          fallback={ImageMap.patternOne}
          style={styles.banner}
        />
      </View>
      <DashedLine />
      {group.vendor_products?.map(line => (
        <Line key={line.id} line={line} model={model} />
      ))}
      <DashedLine />
      <PromoRow group={group} model={model} />
      <VendorBill group={group} discountLabel={Strings.DISCOUNT} />
    </View>
  );
}

/**
 * Each row reads the currency from the store itself, so the card does not have to pass it.
 */
function Line({line, model}: {line: CartLine; model: CartModel}) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  // The choices sit outside the wrapping row, so they stay below the title, stepper and amount
  // however these break.
  return (
    <View style={styles.line}>
      <View style={styles.row}>
        <Text numberOfLines={2} style={styles.title}>
          {productTitle(line.product)}
        </Text>
        <Stepper
          quantity={Number(line.quantity)}
          onDecrement={() => void model.step(line, -1)}
          onIncrement={() => void model.step(line, 1)}
          style={styles.stepper}
        />
        <View style={styles.amountColumn}>
          <Text style={styles.amount}>{ungroupedMoney(currency, line.variants?.quantity_price)}</Text>
        </View>
      </View>
      <ProductChoices options={line.variant_options} addons={line.product_addons} />
    </View>
  );
}

/**
 * In row, the title takes the free width but keeps a minimum, so on a narrow screen or with large
 * text the other items wrap instead of squeezing it. The automatic start margin keeps the amount
 * at the end edge, also after a wrap.
 */
const useStyles = makeStyles(t => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingBottom: moderateScaleVertical(12),
  },
  text: {flex: 1, gap: moderateScaleVertical(4)},
  name: t.type('bold', 15),
  banner: {borderRadius: t.radius.xl},
  line: {gap: 2, paddingVertical: moderateScaleVertical(8)},
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: moderateScale(8)},
  title: {...t.type('medium', 13), flex: 1, minWidth: renderedTextSize(75)},
  stepper: {width: moderateScale(92), borderRadius: t.radius.full},
  amountColumn: {minWidth: moderateScale(72), marginStart: 'auto', alignItems: 'flex-end'},
  amount: {...t.type('bold', 12), ...tabularNums},
}));
