/*
 * Renders two cards from an order record: one with the address, the order's details and its table
 * if it has one, the other with the bill. Both are plain functions of the order prop, without
 * state or loading of their own, so passing a new record is enough to update them. Address joins
 * the stored address parts into one line of text and sets a small map, or an icon, beside it.
 */
import {Image, StyleSheet, Text, View} from 'react-native';
import {BillLine} from '@/components/bill/BillLine';
import {DashedRule} from '@/components/DashedRule';
import {cents, fromCents} from '@/domain/money';
import type {OrderRecord} from '@/domain/order/records';
import {dateText} from '@/languages/dateText';
import {Strings} from '@/languages/strings';
import {MapView} from '@/platform/map';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {LabelValueRow} from './LabelValueRow';

/** Where to, when, and how it is paid. */
export function OrderFacts({order}: {order: OrderRecord}) {
  const card = useCardStyles();
  // If vendors is undefined, the default empty array leaves first undefined, just as an empty list
  // does, and the table rows are then left out.
  const {payment_option: payment, scheduled_date_time: scheduled, vendors: [first] = []} = order;
  // An empty title_lng falls through to title because of the ||. A missing schedule is handed on
  // as it is, so dateText runs only when there is a value to format. The table block looks at the
  // first vendor alone.
  return (
    <View style={card.card}>
      <Text role="heading" style={card.title}>
        {Strings.DELIEVERY_ADDRESS}
      </Text>
      <Address of={order.address} />
      <LabelValueRow label={Strings.ORDER_NUMBER} value={`#${order.order_number ?? ''}`} />
      <LabelValueRow label={Strings.PAYMENT_METHOD} value={payment?.title_lng || payment?.title} />
      <LabelValueRow label={Strings.PLACED_ON} value={order.created_date} />
      <LabelValueRow label={Strings.SEHEDLEDFOR} value={scheduled && dateText(scheduled)} />
      {first?.vendor_dinein_table_id ? (
        <>
          <DashedRule style={styles.rule} />
          <Text style={card.title}>{Strings.TABLE_INFO}</Text>
          <LabelValueRow label={Strings.CATEGORY_NAME} value={first.dineInTableCategory} />
          <LabelValueRow label={Strings.TABLE_NUMBER} value={first.dineInTableName} />
          <LabelValueRow label={Strings.SEAT_CAPACITY} value={first.dineInTableCapacity} />
        </>
      ) : null}
    </View>
  );
}

function Address({of}: {of: OrderRecord['address']}) {
  const card = useCardStyles();
  // Coordinates are converted because the map gets numbers. A missing latitude becomes NaN and a
  // null one becomes 0; both are falsy, so the icon is drawn in place of the map.
  const at = {latitude: Number(of?.latitude), longitude: Number(of?.longitude)};
  // Empty parts are dropped before joining, so no stray comma appears: "12" and "Main Road" give
  // "12, Main Road", and without a house number just "Main Road". If that text already contains
  // the postcode, the postcode is blanked and the final join skips it.
  const street = [of?.house_number, of?.address].filter(Boolean).join(', ');
  // A place that was found by a search brings its postcode along.
  const postcode = street.includes(String(of?.pincode)) ? '' : of?.pincode;
  return (
    <View style={[card.row, styles.place]}>
      {at.latitude ? (
        <MapView
          still
          start={[at]}
          markers={[{key: 'door', at, picture: ImageMap.markerPin, isPin: true}]}
          style={styles.map}
        />
      ) : (
        <Image source={ImageMap.mapIcon} />
      )}
      <Text style={[card.text, card.grows]}>{[street, postcode].filter(Boolean).join(' ')}</Text>
    </View>
  );
}

/** What the whole order costs. */
export function PaymentSummary({order}: {order: OrderRecord}) {
  const card = useCardStyles();
  // The service fee and the tax share one line. They are added as cents and converted back, since
  // adding such amounts directly can drift: 1.1 + 2.2 gives 3.3000000000000003 in floating point.
  // The total is the record's own payable_amount and is not computed from the lines above it, so
  // the two can be changed independently.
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
      <BillLine label={Strings.DISCOUNT} amount={order.total_discount} less />
      <DashedRule style={styles.rule} />
      <BillLine label={Strings.TOTAL} amount={order.payable_amount} total />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {marginBottom: moderateScaleVertical(6)},
  place: {marginVertical: moderateScaleVertical(8)},
  map: {width: moderateScale(76), height: moderateScale(76), borderRadius: 10, overflow: 'hidden'},
  rule: {marginVertical: moderateScaleVertical(8)},
});
