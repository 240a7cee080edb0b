/*
 * Renders the money and payment parts of a booking: fares, trip figures, loyalty, promo code and
 * payment method. The fare amounts arrive in cents and pass through `fromCents` just before they
 * are shown, and the currency is read from the store where a price is formatted. The rows keep no
 * state; what they show follows from their props, and taps go straight to the callbacks. A row
 * whose callback is optional turns into plain content when it is left out.
 */
import type {ReactNode} from 'react';
import {Image, Text, View, type StyleProp, type TextStyle} from 'react-native';
import {BillLine} from '@/components/bill/BillLine';
import {Tap} from '@/components/Tap';
import type {Fare} from '@/domain/booking/fare';
import {distanceText, durationText, type Trip} from '@/domain/booking/tripText';
import {fromCents, money} from '@/domain/money';
import {Strings} from '@/languages/strings';
import type {BookingModel} from '@/models/booking/useVehicleBooking';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useBookingStyles} from './styles';

/** The price, or the price struck through and followed by the discounted one. */
export function FareText({fare: {price, discounted}, style}: {fare: Fare; style: StyleProp<TextStyle>}) {
  // Only `undefined` means that there is no discount. With a price of 1250 and a discounted price
  // of 0, the 1250 is struck through and the 0 follows it, because `??` keeps a zero. A truthiness
  // test would hide a fare that is fully discounted.
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  return (
    <View style={styles.prices}>
      {discounted === undefined ? null : (
        <Text style={styles.struck}>{money(currency, fromCents(price))}</Text>
      )}
      <Text style={style}>{money(currency, fromCents(discounted ?? price))}</Text>
    </View>
  );
}

/** Equal columns, each a label above a value. */
export function Figures({items}: {items: readonly [label: string, value: ReactNode][]}) {
  // The label doubles as the React key, so labels must differ within one call. A string value gets
  // the shared text style; another value is rendered as it is and must bring its own `Text`, since
  // React Native does not draw a bare number or string inside a `View`.
  const styles = useStyles();
  const {caption, text, centred} = useBookingStyles();
  return (
    <View style={styles.figures}>
      {items.map(([label, value]) => (
        <View key={label} style={styles.figure}>
          <Text style={[caption, centred]}>{label}</Text>
          {typeof value === 'string' ? <Text style={[text, centred]}>{value}</Text> : value}
        </View>
      ))}
    </View>
  );
}

export function TripFigures({trip, fare}: {trip: Trip; fare: Fare}) {
  const {text} = useBookingStyles();
  // This is an element and not a string, so `Figures` leaves its styling alone. Passing `text`
  // here makes the fee match the distance and duration beside it.
  const fee = <FareText fare={fare} style={text} />;
  return (
    <Figures
      items={[
        [Strings.DISTANCE, distanceText(trip.totalDistance)],
        [Strings.DURATION, durationText(trip.totalDuration)],
        [Strings.DELIVERYFEE, fee],
      ]}
    />
  );
}

/**
 * The amount is not negated here; `isDeduction` is what tells `BillLine` how to treat it.
 */
export const LoyaltyRow = ({fare}: {fare: Fare}) => (
  <BillLine label={Strings.LOYALTY} amount={fromCents(fare.loyalty)} isDeduction />
);

/** Shows the applied code with a button to remove it. Without `openOffers`, the rest of the row is only text. */
export function FarePromoRow({
  coupon,
  openOffers,
  removeCoupon,
}: Pick<BookingModel, 'coupon' | 'removeCoupon'> & {openOffers?: () => void}) {
  // The remove button is a sibling of the tappable row and not nested in it, so removing a code
  // does not also open the offers.
  const styles = useStyles();
  const {icon, link, flex} = useBookingStyles();
  // A `View` in place of `Tap` keeps the row from reacting to touches. Spreading `undefined` adds
  // no props, so `onPress` is then absent too.
  const Row = openOffers ? Tap : View;
  return (
    <View style={[styles.box, styles.promo]}>
      <Row {...(openOffers && {onPress: openOffers})} style={styles.button}>
        <Image source={ImageMap.percent} style={icon} />
        <Text numberOfLines={2} style={[link, flex]}>
          {coupon ? `${Strings.CODE} ${coupon.name} ${Strings.APPLYED}` : Strings.APPLY_PROMO_CODE}
        </Text>
      </Row>
      {coupon ? (
        <Tap onPress={removeCoupon} hitSlop={12}>
          <Text style={styles.remove}>{Strings.REMOVE}</Text>
        </Tap>
      ) : null}
    </View>
  );
}

/** Without `onPress`, the method is fixed. */
export function PaymentMethodRow({title, onPress}: {title: string; onPress?: () => void}) {
  // The arrow at the end appears only along with `onPress`, so a fixed method does not look as if
  // it could be changed.
  const styles = useStyles();
  const {icon, text, flex, chevron} = useBookingStyles();
  const Row = onPress ? Tap : View;
  return (
    <View style={[styles.box, styles.method]}>
      <Row {...(onPress && {onPress})} style={styles.button}>
        <Image source={ImageMap.paymentMethod} style={icon} />
        <Text style={[text, flex]}>{title}</Text>
        {onPress ? <Image source={ImageMap.goRight} style={[chevron, mirrored]} /> : null}
      </Row>
    </View>
  );
}

/**
 * `flexWrap` lets a long discounted price drop below the struck one instead of overflowing its
 * column. `button` takes the width that the remove button leaves free.
 */
const useStyles = makeStyles(t => ({
  prices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: 6,
  },
  struck: {...t.type('regular', 12, t.textMuted), textDecorationLine: 'line-through'},
  figures: {
    flexDirection: 'row',
    padding: moderateScale(10),
    borderRadius: t.radius.lg,
    backgroundColor: t.surfaceVariant,
  },
  figure: {flex: 1, gap: 4},
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: moderateScale(12),
    borderRadius: t.radius.lg,
  },
  promo: {backgroundColor: t.tint},
  method: {borderWidth: 1, borderColor: t.border},
  button: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: moderateScale(10), minHeight: 46},
  remove: t.type('bold', 12),
}));
