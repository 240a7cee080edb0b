/*
 * Requests the first page of vendor orders, ten at most, and shows each as a card. The handlers
 * passed to the cards are local: opening and cancelling do nothing, and a status change only shows
 * a message, so no order is modified from here.
 */
import {ScrollView} from 'react-native';
import {Actions} from '@/actions/actions';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {rowsOf} from '@/domain/catalogue/rows';
import {Strings} from '@/languages/strings';
import {useRequest} from '@/models/requests/useRequest';
import {gutter} from '@/theme/sizes';
import {showInfo} from '@/utils/feedback/messages';
import {OrderCard} from '../OrderCard';

const doNothing = () => undefined;

/** Order cards with status buttons, for a store owner's orders. A press shows the status id it reports. */
export function StatusButtonsPreview() {
  // Until the request succeeds `orders` is undefined, and the screen shows its header above an
  // empty scroll area.
  const {data: orders} = useRequest(async () => {
    const {data} = await Actions._getListOfVendorOrders({limit: 10, page: 1, selected_vendor_id: ''});
    return rowsOf(data?.order_list);
  });
  return (
    <ScreenWrapper>
      <HeaderBar centerTitle={Strings.ORDERS} />
      <ScrollView contentContainerStyle={{padding: gutter, gap: gutter}}>
        {orders?.map(order => (
          <OrderCard
            key={order.order_id}
            order={order}
            showsItemCount
            onPress={doNothing}
            onCancel={doNothing}
            updateOrderStatus={(_, statusId) => showInfo(`#${order.order_number}: ${statusId}`)}
          />
        ))}
      </ScrollView>
    </ScreenWrapper>
  );
}
