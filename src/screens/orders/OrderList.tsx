/*
 * Lists the orders of one tab page by page, and lets the user open, cancel or return one. usePages
 * owns the rows; the focus poll refreshes them, and a successful cancellation removes one locally
 * so that it vanishes without waiting for the next poll. The cancel sheet is driven by a single
 * piece of state, the order being cancelled. Rows are identified by order and vendor together,
 * everywhere from paging to removal.
 */
import type {FlashListRef} from '@shopify/flash-list';
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Actions} from '@/actions/actions';
import {NoDataView} from '@/components/lists/NoDataView';
import {PagedList} from '@/components/lists/PagedList';
import {OrderListSkeleton} from '@/components/orders/OrderListSkeleton';
import type {OrderSummary} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {usePages} from '@/models/lists/usePages';
import {showApiError} from '@/models/requests/showApiError';
import {openTarget} from '@/routing/navigate';
import {orderTarget} from '@/routing/orderTargets';
import {selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScaleVertical} from '@/theme/sizes';
import {useFocusPoll} from '@/utils/focus/useFocusPoll';
import {CancelOrderSheet} from './CancelOrderSheet';
import type {OrderOptions} from './orderOptions';
import {OrderCard} from './OrderCard';

type Props = {
  type: 'active' | 'past';
  /** The list scrolls to the top whenever this changes. */
  taps: number;
  options: OrderOptions;
  /**
   * Without this callback the card receives undefined as its return handler, not a function that
   * does nothing.
   */
  onReturn?: (order: OrderSummary) => void;
};

/** An order has one row per vendor. */
const keyOf = ({order_id, vendor_id}: OrderSummary) => `${order_id} ${vendor_id}`;

/** One tab's orders, polled while the screen is focused. */
export function OrderList({type, taps, options, onReturn}: Props) {
  const {bottom} = useSafeAreaInsets();
  const isSignedIn = useAppSelector(selectSignedIn);
  // Undefined means that no order is up for cancellation; pressing cancel on a card puts its order
  // here for the sheet.
  const [cancelling, setCancelling] = useState<OrderSummary>();
  const list = useRef<FlashListRef<OrderSummary>>(null);
  // A response without data counts as an empty page. The type is part of each request, and keyOf
  // gives the pages the same row identity as the list: vendor 3 of order 11040 is "11040 3".
  const pages = usePages(
    async page => (await Actions.getOrderListing({limit: 10, page, type})).data?.data ?? [],
    {keyOf, isPersonal: true},
  );

  // Polls every 3000 ms, but only for a signed-in user.
  useFocusPoll(pages.poll, 3000, {active: isSignedIn, onError: showApiError});
  // This also runs on mount, when the list may not be there yet, hence the optional call.
  useEffect(() => list.current?.scrollToTop({animated: true}), [taps]);

  // One element serves two cases: a list without rows, and a signed-out user, who sees it in place
  // of the skeleton.
  const empty = <NoDataView text={Strings[options.empty]} image={options.image && ImageMap[options.image]} />;
  return (
    <>
      <PagedList
        ref={list}
        pages={pages}
        keyExtractor={keyOf}
        skeleton={isSignedIn ? <OrderListSkeleton /> : empty}
        empty={empty}
        contentContainerStyle={[styles.list, {paddingBottom: bottom + moderateScaleVertical(24)}]}
        ItemSeparatorComponent={Gap}
        renderItem={({item}) => (
          <OrderCard
            order={item}
            showsItemCount={options.showsItemCount}
            onPress={() => openTarget(orderTarget(item))}
            onCancel={() => setCancelling(item)}
            onPressReturnOrder={onReturn && (() => onReturn(item))}
          />
        )}
      />
      <CancelOrderSheet
        order={cancelling}
        onClose={() => setCancelling(undefined)}
        onCancelled={order => {
          // The sheet may have moved on to another order by the time a cancellation completes, so
          // it is closed only if it still holds this one.
          setCancelling(open => (open === order ? undefined : open));
          // Comparing full keys removes just this vendor's row and keeps the same order's rows for
          // other vendors.
          pages.updateRows(rows => rows.filter(row => keyOf(row) !== keyOf(order)));
        }}
      />
    </>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: {paddingHorizontal: gutter, paddingTop: moderateScaleVertical(16)},
  gap: {height: moderateScaleVertical(16)},
});
