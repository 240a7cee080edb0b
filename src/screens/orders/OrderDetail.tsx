/*
 * Shows one order in full: its progress, the lines of each vendor, the address and payment facts,
 * the bill and, after delivery, a tip offer. OrderDetail only checks for an order id and hands the
 * route params to Order, which loads the record through useOrderDetail and passes it, or parts of
 * it, down to the sections. As the record can arrive late or fail to load, the body switches
 * between retry, empty, skeleton and content views while the header stays in place.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {DividerLine} from '@/components/DividerLine';
import {BackTitleHeaderBar} from '@/components/headers/BackTitleHeaderBar';
import {NoDataView} from '@/components/lists/NoDataView';
import {TryAgain} from '@/components/lists/TryAgain';
import {OrderListSkeleton} from '@/components/orders/OrderListSkeleton';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {TitledScreen} from '@/components/TitledScreen';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import {orderState} from '@/domain/order/status';
import {Strings} from '@/languages/strings';
import {KeyboardScroll} from '@/platform/keyboard';
import type {RouteParams} from '@/routing/params';
import {gutter, moderateScaleVertical} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {OrderInfo, PaymentSummary} from './OrderInfo';
import {OrderProgress} from './OrderProgress';
import {TipOffer} from './TipOffer';
import {useOrderDetail} from './useOrderDetail';
import {VendorSection} from './VendorSection';

/** The `key` resets all state when the mounted screen is opened with another order. */
export function OrderDetail({route: {params = {}}}: StaticScreenProps<RouteParams['orderDetail']>) {
  // Params default to an empty object, so opening the route without any ends here too. The loading
  // hooks live in Order, so nothing is requested without an id.
  if (!params.orderId) {
    return (
      <TitledScreen title={Strings.ORDER_DET}>
        <NoDataView />
      </TitledScreen>
    );
  }
  // A missing vendor id joins as empty text: order 11000 alone gives "11000,", and with vendor 3
  // it gives "11000,3".
  return <Order key={[params.orderId, params.selectedVendor?.id].join()} {...params} />;
}

function Order(params: OrderDetailParams) {
  const {groupedBackground, background} = useTheme();
  const {bottom} = useSafeAreaInsets();
  const {order, driver, hasFailed, retry, rate} = useOrderDetail(params);
  // The number from the route params fills the title until the loaded order brings its own; with
  // neither, the title ends in a bare "#".
  const number = order?.order_number ?? params.orderDetail?.order_number ?? '';
  // Retry needs both a failure and no order, so a later failure leaves a loaded order on screen.
  // Only an empty vendors list counts as no data; a missing one still shows the other cards. The
  // stars and the tip offer depend on the route params, not on the loaded record.
  return (
    <ScreenWrapper extendsUnderTabBar bgColor={groupedBackground}>
      <BackTitleHeaderBar
        centerTitle={`${Strings.ORDER} #${number}`}
        headerStyle={{backgroundColor: background}}
      />
      <DividerLine />
      {!order && hasFailed ? (
        <TryAgain onPress={retry} />
      ) : order?.vendors?.length === 0 ? (
        <NoDataView />
      ) : (
        <KeyboardScroll
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.page, {paddingBottom: bottom + moderateScaleVertical(24)}]}
        >
          {order ? (
            <>
              <OrderProgress order={order} driver={driver} />
              {order.vendors?.map(vendor => (
                <VendorSection
                  key={vendor.vendor_id}
                  vendor={vendor}
                  instructions={order.comment_for_vendor}
                  onRate={params.showRating ? rate : undefined}
                />
              ))}
              <OrderInfo order={order} />
              <PaymentSummary order={order} />
              {orderState(params.orderStatus?.current_status) === 'delivered' ? (
                <TipOffer order={order} params={params} />
              ) : null}
            </>
          ) : (
            <OrderListSkeleton />
          )}
        </KeyboardScroll>
      )}
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  page: {paddingHorizontal: gutter, paddingTop: moderateScaleVertical(12), gap: moderateScaleVertical(12)},
});
