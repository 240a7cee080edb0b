import {useState} from 'react';
import {isSet} from '@/domain/flag';
import type {OwnedStore} from '@/domain/order/records';
import type {StoreListParams} from '@/domain/order/store';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {useAppSelector} from '@/store/store';

/**
 * The store that a vendor mode screen works on: the one the owner picked, else the one that the back end marked as
 * selected in its first response.
 */
export function useOwnedStore(screenType: StoreListParams['screenType']) {
  const picked = useAppSelector(state => state.order.storeSelectedVendor);
  const [stores, setStores] = useState<OwnedStore[]>([]);
  const [defaultStore, setDefaultStore] = useState<OwnedStore>();
  const store = picked ?? defaultStore;
  return {
    store,
    /** Undefined until the first response. The back end may not mark any store as selected. */
    title: store?.name || (stores.length ? Strings.AVAILABLE_STORE : undefined),
    /** For requests. With an empty id the back end chooses the store. */
    storeId: store?.id ?? ('' as const),
    /** Changes only when the owner picks another store. */
    pickedId: picked?.id,
    /** Call with the `vendor_list` of each response. */
    receiveStores(list: OwnedStore[] | null | undefined) {
      if (!list) return;
      setStores(list);
      setDefaultStore(current => current ?? list.find(each => isSet(each.is_selected)));
    },
    openPicker: () => openRoute('vendorlist', {selectedVendor: store, allVendors: stores, screenType}),
  };
}

export type OwnedStoreModel = ReturnType<typeof useOwnedStore>;
