import {readTableLink} from '@/domain/cart/tableLink';
import {switchToDineIn} from '@/models/home/useServiceMode';
import {deepLinks} from '@/platform/deepLinks';
import {openRoute} from '@/routing/navigate';
import {getItem, removeItem, setItem} from '@/store/storage';
import {whenTabsReady} from './tabsReady';

/**
 * Handles the QR code on a restaurant table: opens the vendor's menu in the home tab and switches to dine-in.
 */
function handleTableDeepLink(url: string) {
  const link = readTableLink(url);
  if (!link) return;
  setItem('deepLinkUrl', url); // the cart reads the table from it
  const {vendorId, vendorName: name, table: table_id} = link;
  const data = {category_slug: 'Restaurants', id: Number(vendorId), name, vendor: true, table_id};
  const productList = {screen: 'productList', params: {data}, initial: false, pop: true} as const;
  whenTabsReady(() => {
    openRoute('tabRoutes', {screen: 'homestack', params: productList});
    switchToDineIn();
  });
}

export function listenForTableLinks() {
  const skipsLaunchLink = getItem('skipsLaunchLink') === true;
  removeItem('skipsLaunchLink');
  return deepLinks.subscribe(handleTableDeepLink, skipsLaunchLink);
}
