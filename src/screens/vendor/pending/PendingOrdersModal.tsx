import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {List} from '@/components/lists/List';
import {Overlay} from '@/components/overlays/Overlay';
import {Tap} from '@/components/Tap';
import type {Numeric} from '@/domain/flag';
import type {OrderSummary} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {showApiError} from '@/models/requests/showApiError';
import {selectPromptsOwner} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {height} from '@/theme/sizes';
import {useCardListPadding} from '../cardList';
import {orderKey} from '../changeOrderStatus';
import {PendingOrderCard, type StatusRequest} from './PendingOrderCard';
import {answerPendingOrder, closePendingOrders, loadMorePendingOrders} from './pendingOrders';

/** Shows a store owner the new orders, on any screen. A stray tap or back press doesn't dismiss it. */
export function PendingOrdersModal() {
  const padding = useCardListPadding();
  const orders = useAppSelector(state => state.pendingNotifications.pendingNotifications);
  const isVisible = useAppSelector(selectPromptsOwner);
  const [request, setRequest] = useState<StatusRequest>();

  async function updateOrderStatus(order: OrderSummary, statusId: Numeric) {
    const started = {order, statusId};
    setRequest(started);
    await answerPendingOrder(order, statusId).catch(showApiError);
    setRequest(latest => (latest === started ? undefined : latest));
  }

  return (
    <Overlay label={Strings.ORDERS} visible={isVisible} position="bottom">
      <View style={styles.sheet}>
        <Tap onPress={closePendingOrders} accessibilityLabel={Strings.LATER} style={styles.close}>
          <Image source={ImageMap.close2} />
        </Tap>
        <List
          data={orders}
          keyExtractor={orderKey}
          onEndReached={loadMorePendingOrders}
          contentContainerStyle={padding}
          // A new order at the top must come into view, not be inserted above it.
          maintainVisibleContentPosition={{disabled: true}}
          renderItem={({item}) => (
            <PendingOrderCard data={item} updateOrderStatus={updateOrderStatus} request={request} />
          )}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {height: height / 1.8},
  close: {alignSelf: 'center', minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center'},
});
