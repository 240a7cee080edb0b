import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import {rowsOf} from '@/domain/catalogue/rows';
import {isSet, type Numeric} from '@/domain/flag';
import type {StoreCategory} from '@/domain/order/store';
import {useLoadOnFocus} from '@/models/lists/useLoadOnFocus';
import {usePages} from '@/models/lists/usePages';
import {createRequestTracker} from '@/utils/requestTracker';
import {useOwnedStore} from '../useOwnedStore';

/** `tappedId` is undefined while the back end chooses the category. `taps` makes every tap reload the list. */
type Tabs = {storeId: Numeric | undefined; categories: StoreCategory[]; tappedId?: Numeric; taps: number};

export function useVendorProducts() {
  const owned = useOwnedStore('Products');
  const [tracker] = useState(createRequestTracker);
  const emptyTabs: Tabs = {storeId: owned.pickedId, categories: [], taps: 0};
  const [tabs, setTabs] = useState(emptyTabs);
  if (tabs.storeId !== owned.pickedId) setTabs(emptyTabs);

  async function load(page: number) {
    const isLatest = tracker.start();
    const response = await Actions.getProductBySpecificId({
      selected_category_id: tabs.tappedId ?? '',
      limit: 12,
      page,
      selected_vendor_id: owned.storeId,
    });
    const {vendor_list, category_list, products} = requireData(response.data);
    if (isLatest()) {
      owned.receiveStores(vendor_list);
      setTabs(current => ({...current, categories: category_list ?? []}));
    }
    return rowsOf(products);
  }
  const pages = usePages(load, {keyOf: product => String(product.id), isPersonal: true});
  useLoadOnFocus(pages, `${tabs.storeId} ${tabs.taps}`);

  return {
    owned,
    pages,
    categories: tabs.categories.map(category => ({
      ...category,
      is_selected:
        tabs.tappedId === undefined
          ? isSet(category.is_selected)
          : String(category.id) === String(tabs.tappedId),
    })),
    selectCategory: ({id}: StoreCategory) =>
      setTabs(current => ({...current, tappedId: id, taps: current.taps + 1})),
  };
}
