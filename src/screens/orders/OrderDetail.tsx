import type {StaticScreenProps} from '@react-navigation/native';
import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {DividerLine} from '@/components/DividerLine';
import {BackTitleHeaderBar} from '@/components/headers/BackTitleHeaderBar';
import {TryAgain} from '@/components/lists/TryAgain';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import type {OrderDetailParams} from '@/domain/order/routeData';
import {Strings} from '@/languages/strings';
import type {RouteParams} from '@/routing/params';
import {gutter, moderateScaleVertical} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {OrderFacts, PaymentSummary} from './OrderFacts';
import {OrderListSkeleton} from './OrderListSkeleton';
import {OrderProgress} from './OrderProgress';
import {useOrderDetail} from './useOrderDetail';
import {VendorSection} from './VendorSection';

/** An open screen may be sent to another order: nothing of the old one stays. */
export function OrderDetail({route: {params = {}}}: StaticScreenProps<RouteParams['orderDetail']>) {
  return <Order key={[params.orderId, params.selectedVendor?.id].join()} {...params} />;
}

function Order(params: OrderDetailParams) {
  const {ground, background} = useTheme();
  const {bottom} = useSafeAreaInsets();
  const {order, driver, hasFailed, retry, rate} = useOrderDetail(params);
  return (
    <ScreenWrapper underBar bgColor={ground}>
      <BackTitleHeaderBar
        centerTitle={order ? `${Strings.ORDER} #${order.order_number}` : Strings.ORDER}
        headerStyle={{backgroundColor: background}}
      />
      <DividerLine />
      {!order && hasFailed ? (
        <TryAgain onPress={retry} />
      ) : (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.page, {paddingBottom: bottom + moderateScaleVertical(24)}]}
        >
          {order ? (
            <>
              <OrderProgress order={order} driver={driver} />
              {order.vendors?.map(vendor => (
                <VendorSection
                  key={vendor.vendor_id}
                  of={vendor}
                  instructions={order.comment_for_vendor}
                  onRate={params.showRating ? rate : undefined}
                />
              ))}
              <OrderFacts order={order} />
              <PaymentSummary order={order} />
            </>
          ) : (
            <OrderListSkeleton />
          )}
        </ScrollView>
      )}
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  page: {paddingHorizontal: gutter, paddingTop: moderateScaleVertical(12), gap: moderateScaleVertical(12)},
});
