import {PagedList} from '@/components/lists/PagedList';
import {OrderListSkeleton} from '@/components/orders/OrderListSkeleton';
import {useCardListPadding} from '../cardList';
import {orderKey} from '../changeOrderStatus';
import {storeHeader, VendorModeScreen} from '../VendorModeScreen';
import {RejectDialog} from './RejectDialog';
import {useVendorOrders} from './useVendorOrders';
import {VendorOrderCard} from './VendorOrderCard';

/** The orders of the selected store. */
export function VendorOrders() {
  const model = useVendorOrders();
  const padding = useCardListPadding();
  return (
    <VendorModeScreen header={storeHeader(model.owned)} isBusy={model.isBusy}>
      <PagedList
        pages={model.pages}
        keyExtractor={orderKey}
        skeleton={<OrderListSkeleton />}
        contentContainerStyle={padding}
        // A new order at the top must come into view, not be inserted above it.
        maintainVisibleContentPosition={{disabled: true}}
        renderItem={({item}) => (
          <VendorOrderCard
            data={item}
            onPress={() => model.openOrder(item)}
            updateOrderStatus={model.updateOrderStatus}
            isBleDevice={model.canPrint}
            storeId={model.owned.store?.id}
          />
        )}
      />
      <RejectDialog {...model.rejectDialog} />
    </VendorModeScreen>
  );
}
