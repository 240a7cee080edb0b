import {readTableLink} from '@/domain/cart/tableLink';
import {switchToDineIn} from '@/models/home/useServiceMode';
import {openRoute} from '@/routing/navigate';
import {deepLinks} from '@/platform/deepLinks';
import {setItem} from '@/store/storage';
import {withTabs} from './afterStart';

/** Whoever scans the code on a restaurant table lands in its menu, on top of the home tab. */
export const listenForTableLinks = () =>
  deepLinks.subscribe(url => {
    const link = readTableLink(url);
    if (!link) return;
    setItem('deepLinkUrl', url); // the cart finds the table in it
    const {vendorId: id, vendorName: name, table: table_id} = link;
    const data = {category_slug: 'Restaurants', id, name, vendor: true, table_id};
    const productList = {screen: 'productList', params: {data}, initial: false, pop: true};
    withTabs(() => {
      openRoute('tabRoutes', {screen: 'homestack', params: productList});
      switchToDineIn();
    });
  });
