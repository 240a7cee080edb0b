import {Actions} from '@/actions/actions';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import type {CartDetail} from '@/domain/cart/records';
import {tableToSend, type DefaultTable, type TableChoice} from '@/domain/cart/tables';
import {selectServiceMode, selectSignedIn} from '@/store/selectors';
import {getItem, removeItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {changeOrderEntries, getOrderEntries} from './orderEntries';

export async function selectTable(cart: Pick<CartDetail, 'id'>, {id, vendorId}: TableChoice) {
  await rejectIfSessionChanged(Actions.vendorTableCart({vendor_id: vendorId, table: id}));
  removeItem('deepLinkUrl');
  changeOrderEntries(cart, {tableId: id});
}

/**
 * Selects a table for a dine-in cart, so that a user who has scanned its QR code does not have to pick it again.
 * `previousId` is the table of an order that is back in the cart.
 */
export async function selectDefaultTable(cart: CartDetail, rule: DefaultTable, previousId?: number) {
  const state = AppStore.getState();
  if (selectServiceMode(state) !== 'dine_in' || !selectSignedIn(state)) return;
  const table = tableToSend(cart, rule, {
    link: getItem('deepLinkUrl'),
    selectedId: getOrderEntries(cart).tableId,
    previousId,
  });
  if (table) await selectTable(cart, table);
}
