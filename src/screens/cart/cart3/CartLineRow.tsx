/*
 * Draws one cart line with picture, price calculation, choices, optional preparation time and
 * controls. The controls send changes to the model, whose changingLineId then comes back to
 * disable them and mark the line concerned. The line is never edited here, so quantity and total
 * change together when a new one arrives.
 */
import {Image, Text, View} from 'react-native';
import {ProductChoices} from '@/components/bill/ProductLine';
import {Stepper} from '@/components/buttons/Stepper';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {CartLine} from '@/domain/cart/records';
import type {Product} from '@/domain/catalogue/product';
import {productTitle} from '@/domain/catalogue/productView';
import {money} from '@/domain/money';
import {Strings} from '@/languages/strings';
import type {CartModel} from '@/models/cart/useCart';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {tabularNums} from '@/theme/fonts';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, TITLE_LINES, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/**
 * A share of the screen width, so 360 gives 80. It is read once at load and does not follow a
 * later change of width.
 */
const IMAGE_SIZE = width / 4.5;

/**
 * Returns an empty string when there is nothing to show, which the caller uses to leave out the
 * text.
 */
function preparationTime({delay_order_hrs: hours, delay_order_min: minutes}: Product): string {
  // Number makes numeric strings comparable, while null, undefined and other text fail the test.
  // Hours "1" and minutes "30" give "1 hrs" and "30 mins"; hours 0 leaves only the minutes.
  const parts = [Number(hours) > 0 && `${hours} hrs`, Number(minutes) > 0 && `${minutes} mins`].filter(
    Boolean,
  );
  return parts.length ? [Strings.PREPARATION_TIME_IS, ...parts].join(' ') : '';
}

export function CartLineRow({line, model}: {line: CartLine; model: CartModel}) {
  const card = useCardStyles();
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  const title = productTitle(line.product);
  // Shown only if the schedule times hold an earliest value; a line without a product has no
  // preparation time to read.
  const preparation =
    model.details.times.scheduled_date_time.earliest && line.product ? preparationTime(line.product) : '';
  // A change to one line locks the controls of all lines, so changes do not overlap, but only the
  // row with the matching id shows as busy. Comparing with undefined lets an id of 0 count as
  // well.
  const isDisabled = model.changingLineId !== undefined;
  return (
    <View style={styles.line}>
      <Picture
        source={line.cartImg ? line.cartImg.path : null}
        prefix="proxy_url"
        width={IMAGE_SIZE}
        height={IMAGE_SIZE}
        fallback={ImageMap.patternOne}
        style={styles.image}
      />
      <View style={styles.text}>
        <Text numberOfLines={TITLE_LINES} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.price}>
          {`${money(currency, line.variants?.price)} X ${line.quantity} = `}
          <Text style={styles.total}>{money(currency, line.variants?.quantity_price)}</Text>
        </Text>
        <ProductChoices
          options={line.variant_options}
          // Without the prices, which this design does not show.
          addons={line.product_addons?.map(({addon_title, option_title}) => ({addon_title, option_title}))}
        />
        {preparation ? <Text style={card.warning}>{preparation}</Text> : null}
        <View style={styles.controls}>
          <Stepper
            isFilled
            quantity={Number(line.quantity)}
            onDecrement={() => void model.step(line, -1)}
            onIncrement={() => void model.step(line, 1)}
            disabled={isDisabled}
            isBusy={model.changingLineId === line.id}
            style={styles.stepper}
          />
          <Tap
            onPress={() => void model.remove(line)}
            disabled={isDisabled}
            accessibilityLabel={`${Strings.REMOVE} ${title}`}
            style={styles.remove}
          >
            <Image source={ImageMap.deleteRed} style={[card.icon, styles.bin]} />
          </Tap>
        </View>
      </View>
    </View>
  );
}

/**
 * The automatic top margin pushes the controls to the bottom of the text column when the picture
 * is taller. The remove area is larger than its icon, for easier tapping, and aligns it to the end
 * edge.
 */
const useStyles = makeStyles(t => ({
  line: {
    flexDirection: 'row',
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(14),
    paddingVertical: moderateScaleVertical(12),
  },
  image: {borderRadius: t.radius.sm},
  text: {flex: 1, gap: 2},
  title: t.type('medium', 13),
  price: {...t.type('regular', 11, t.textSecondary), ...tabularNums},
  total: t.type('bold', 11),
  controls: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 'auto'},
  stepper: {width: moderateScale(100), minHeight: 34, marginTop: 4, borderRadius: t.radius.full},
  remove: {width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center'},
  bin: {tintColor: t.danger},
}));
