import {useEffect} from 'react';
import {ScrollView} from 'react-native';
import {Actions} from '@/actions/actions';
import {rowsOf} from '@/domain/catalogue/rows';
import {Strings} from '@/languages/strings';
import {useRequest} from '@/models/requests/useRequest';
import {showInfo} from '@/utils/feedback/messages';
import {CARD_GAP, useCardListPadding} from '../cardList';
import {announceNewOrder} from '../pending/pendingOrders';
import {VendorModeScreen} from '../VendorModeScreen';
import {VendorOrderCardLegacy} from './VendorOrderCardLegacy';

/** The owner's newest order without a tab, as an active order and as a past one. */
export function LegacyCardPreview() {
  const padding = useCardListPadding();
  const {data: order} = useRequest(async () => {
    const {data} = await Actions._getListOfVendorOrders({limit: 10, page: 1, selected_vendor_id: ''});
    return rowsOf(data?.order_list)[0];
  });
  return (
    <VendorModeScreen header={{centerTitle: Strings.ORDERS}}>
      <ScrollView contentContainerStyle={[padding, {gap: CARD_GAP}]}>
        {order &&
          [undefined, Strings.ACTIVE_ORDERS, Strings.PAST_ORDERS].map((tab, i) => (
            <VendorOrderCardLegacy
              key={i}
              data={order}
              selectedTab={tab}
              onPress={() => showInfo(Strings.VIEW_DETAIL)}
              onPressRateOrder={() => showInfo(Strings.RATE_ORDER)}
            />
          ))}
      </ScrollView>
    </VendorModeScreen>
  );
}

/** Opens the app's pending orders, as a push message does. */
export function PendingOrdersPreview() {
  useEffect(() => announceNewOrder({prompt: true}), []);
  return <VendorModeScreen header={{centerTitle: Strings.ORDERS}}>{null}</VendorModeScreen>;
}
