/*
 * Supplies the order detail screen with its two closing cards: the facts about the order and the
 * payment summary. Each takes the whole order record and keeps no state, so what is on screen
 * follows the record that the screen last loaded. Within the first card, Address decides between a
 * map and a plain icon, depending on whether pointAt yields a point. Amounts are shown as the
 * record gives them, except for one line that combines two fees.
 */
import {Image, StyleSheet, Text, View} from 'react-native';
import {BillLine} from '@/components/bill/BillLine';
import {DashedLine} from '@/components/DashedLine';
import {cents, fromCents} from '@/domain/money';
import type {OrderRecord} from '@/domain/order/records';
import {pointAt} from '@/domain/order/tracking';
import {formatDateTime} from '@/languages/formatDateTime';
import {Strings} from '@/languages/strings';
import {MapView} from '@/platform/map';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {LabelValueRow} from './LabelValueRow';

/** The order's address, dates, payment method and table. */
export function OrderInfo({order}: {order: OrderRecord}) {
  const card = useCardStyles();
  const {payment_option: payment, scheduled_date_time: scheduled} = order;
  // Optional chaining accepts a null list as well as a missing or empty one; in each case first is
  // undefined and the table block is skipped.
  const first = order.vendors?.[0];
  // The order number falls back to empty text, so a record without one shows "#" and not
  // "#undefined". The payment title uses || so that an empty title_lng gives way to title too. A
  // schedule that is null or empty never reaches formatDateTime.
  return (
    <View style={card.card}>
      <Text role="heading" style={card.title}>
        {Strings.DELIEVERY_ADDRESS}
      </Text>
      <Address address={order.address} />
      <LabelValueRow label={Strings.ORDER_NUMBER} value={`#${order.order_number ?? ''}`} />
      <LabelValueRow label={Strings.PAYMENT_METHOD} value={payment?.title_lng || payment?.title} />
      <LabelValueRow label={Strings.PLACED_ON} value={order.created_date} />
      <LabelValueRow label={Strings.SEHEDLEDFOR} value={scheduled && formatDateTime(scheduled)} />
      {first?.vendor_dinein_table_id ? (
        <>
          <DashedLine style={styles.rule} />
          <Text style={card.title}>{Strings.TABLE_INFO}</Text>
          <LabelValueRow label={Strings.CATEGORY_NAME} value={first.dineInTableCategory} />
          <LabelValueRow label={Strings.TABLE_NUMBER} value={first.dineInTableName} />
          <LabelValueRow label={Strings.SEAT_CAPACITY} value={first.dineInTableCapacity} />
        </>
      ) : null}
    </View>
  );
}

function Address({address}: {address: OrderRecord['address']}) {
  const card = useCardStyles();
  // The result serves both as the test for drawing the map and as its starting point and marker
  // position, so the map is mounted only when there is a place to show.
  const door = pointAt(address?.latitude, address?.longitude);
  // Missing parts are filtered out before the comma is added: "7" and "Hill Street" become "7,
  // Hill Street", while an address alone stays unchanged. The postcode check below works on this
  // joined text. With no postcode at all, the value is undefined and the last join drops it as
  // well.
  const street = [address?.house_number, address?.address].filter(Boolean).join(', ');
  // An address from the place search already contains its postcode.
  const postcode = street.includes(String(address?.pincode)) ? '' : address?.pincode;
  return (
    <View style={[card.row, styles.place]}>
      {door ? (
        <MapView
          isStatic
          initialPoints={[door]}
          markers={[{key: 'door', coordinate: door, image: ImageMap.markerPin, isPin: true}]}
          style={styles.map}
        />
      ) : (
        <Image source={ImageMap.mapIcon} />
      )}
      <Text style={[card.text, card.flex]}>{[street, postcode].filter(Boolean).join(' ')}</Text>
    </View>
  );
}

/**
 * Lists the parts of the bill above a dashed rule and the total below it. The discount is the one
 * line marked as a deduction, and the total comes straight from payable_amount, so a new line here
 * does not alter it.
 */
export function PaymentSummary({order}: {order: OrderRecord}) {
  const card = useCardStyles();
  // Taxes and fees are summed in cents and turned back into an amount afterwards; a fee of 1.10
  // and a tax of 2.20 add up as 110 + 220, which avoids the rounding error of adding the decimals.
  return (
    <View style={card.card}>
      <Text role="heading" style={[card.title, styles.heading]}>
        {Strings.PAYMENT_SUMMARY}
      </Text>
      <BillLine label={Strings.SUBTOTAL} amount={order.total_amount} />
      <BillLine label={Strings.DELIVERY_FEE} amount={order.total_delivery_fee} />
      <BillLine label={Strings.WALLET} amount={order.wallet_amount_used} />
      <BillLine
        label={Strings.TAXES_FEES}
        amount={fromCents(cents(order.total_service_fee) + cents(order.taxable_amount))}
      />
      <BillLine label={Strings.LOYALTY} amount={order.loyalty_amount_saved} />
      <BillLine label={Strings.TIP_AMOUNT} amount={order.tip_amount} />
      <BillLine label={Strings.DISCOUNT} amount={order.total_discount} isDeduction />
      <DashedLine style={styles.rule} />
      <BillLine label={Strings.TOTAL} amount={order.payable_amount} isTotal />
    </View>
  );
}

/**
 * The hidden overflow clips the map to its rounded corners; the radius alone would not cut off the
 * content drawn inside.
 */
const styles = StyleSheet.create({
  heading: {marginBottom: moderateScaleVertical(6)},
  place: {marginVertical: moderateScaleVertical(8)},
  map: {width: moderateScale(76), height: moderateScale(76), borderRadius: radius.md, overflow: 'hidden'},
  rule: {marginVertical: moderateScaleVertical(8)},
});
