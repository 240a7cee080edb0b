/*
 * Shows one order with its address, vendors, bill and payment method, loaded again whenever the
 * screen gains focus. The route params decide both what is requested and which parts appear:
 * `showRating` enables reviews, and `fromVendorApp` adds the customer's name and leaves out the
 * bill if the order has an address. `OrderDetail2` passes the params to `Order` under a key made
 * of the order and vendor ids, so data of one order isn't kept for another.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native';
import {Actions} from '@/actions/actions';
import {ApiError, requireData} from '@/api/apiError';
import {BillLine} from '@/components/bill/BillLine';
import {TryAgain} from '@/components/lists/TryAgain';
import {TitledScreen} from '@/components/TitledScreen';
import type {OrderRecord} from '@/domain/order/records';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import {orderState} from '@/domain/order/status';
import {Strings} from '@/languages/strings';
import {useRequest} from '@/models/requests/useRequest';
import {openRoute} from '@/routing/navigate';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScaleVertical} from '@/theme/sizes';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {AwaitingAcceptance} from '../OrderProgress';
import {VendorSection} from '../VendorSection';

/**
 * A guest gets an error before any request is made. Without a selected vendor, `vendor_id` is
 * undefined and the request names just the order. A response without data also throws, so `Order`
 * sees either a whole record or a failure.
 */
async function loadOrder({orderId, selectedVendor}: OrderDetailParams) {
  if (!selectSignedIn(AppStore.getState())) throw new ApiError('refused', Strings.UNAUTHORIZED_MESSAGE);
  const body = {order_id: orderId, vendor_id: selectedVendor?.id};
  return requireData((await Actions.getOrderDetail(body, {groups: ['base']})).data);
}

/** An order without tracking. The `key` resets it when the mounted screen is opened with another order. */
export const OrderDetail2 = ({route: {params = {}}}: StaticScreenProps<OrderDetailParams | undefined>) => (
  <Order key={[params.orderId, params.selectedVendor?.id].join()} {...params} />
);

function Order(params: OrderDetailParams) {
  const card = useCardStyles();
  // Loading is manual because the focus handler below starts it; this also refreshes the order
  // when the user returns from writing a review.
  const {data: order, isLoading, hasFailed, reload} = useRequest(() => loadOrder(params), {manual: true});
  useOnFocus(() => void reload());
  // The retry button appears only when there is no order to show, so a failed refresh doesn't
  // replace one that is still held. An order with no vendors leaves the page blank below the
  // title. The waiting notice depends on the status in the route params, not on the loaded order.
  return (
    <TitledScreen title={`Order #${order?.order_number ?? ''}`} busy={isLoading}>
      {hasFailed && !order ? <TryAgain onPress={reload} /> : null}
      {order?.vendors?.length ? (
        <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          {orderState(params.orderStatus?.current_status) === 'placed' ? <AwaitingAcceptance /> : null}
          <View style={card.card}>
            {params.fromVendorApp ? <Text style={card.title}>{order.user_name}</Text> : null}
            <Text style={card.text}>{`#${order.order_number ?? ''}  |  ${order.created_date ?? ''}`}</Text>
            <View style={card.row}>
              <Image source={ImageMap.locationGreen} style={card.icon} />
              <Text style={card.caption}>{Strings.DELIVERYAT}</Text>
              <Text numberOfLines={1} style={[card.text, card.flex]}>
                {order.address?.address}
              </Text>
            </View>
          </View>
          {order.vendors.map(vendor => (
            <VendorSection
              key={vendor.vendor_id}
              vendor={vendor}
              heading={
                <Text role="heading" style={card.title}>
                  {vendor.vendor_name}
                </Text>
              }
              reviewLabel={Strings.WRITE_A_REVIEW}
              onRate={params.showRating ? item => openRoute('rateorder', {item}) : undefined}
            />
          ))}
          {params.fromVendorApp && order.address ? null : <Bill order={order} />}
          <View style={[card.card, card.row]}>
            <Image source={ImageMap.paymentMethod} style={card.icon} />
            <Text style={[card.text, card.flex]}>{order.payment_option?.title}</Text>
          </View>
        </ScrollView>
      ) : null}
    </TitledScreen>
  );
}

/**
 * Subtotal and payable amount are rendered in every case; the lines between them depend on the
 * order. An amount that is null, undefined, an empty string or the number 0 drops its line,
 * whereas the text "0.00" is truthy and keeps it.
 */
function Bill({order}: {order: OrderRecord}) {
  // `showsZero` keeps a line whose amount was sent as "0.00".
  const line = (label: string, amount: OrderRecord['total_discount'], isDeduction: boolean) =>
    amount ? <BillLine {...{label, amount, isDeduction}} showsZero /> : null;
  // Wallet, loyalty and discount are marked as deductions and tax is not. The payable amount comes
  // from the order as sent; nothing is added up here.
  return (
    <View style={useCardStyles().card}>
      <BillLine label={Strings.SUBTOTAL} amount={order.total_amount} showsZero />
      {line(Strings.WALLET, order.wallet_amount_used, true)}
      {line(Strings.LOYALTY, order.loyalty_amount_saved, true)}
      {line(Strings.TOTAL_DISCOUNT, order.total_discount, true)}
      {line(Strings.TAX_AMOUNT, order.taxable_amount, false)}
      <BillLine label={Strings.AMOUNT_PAYABLE} amount={order.payable_amount} isTotal />
    </View>
  );
}

const styles = StyleSheet.create({page: {gap: moderateScaleVertical(12), padding: gutter}});
