import {Actions} from '@/actions/actions';
import type {CartDetail} from '@/domain/cart/records';
import {scannedTable, type TableChoice} from '@/domain/cart/tables';
import {selectServiceMode, selectSignedIn} from '@/store/selectors';
import {getItem, removeItem, setItem} from '@/store/storage';
import {AppStore} from '@/store/store';

/** The id of the table that the back end knows of. */
export const sentTable = () => getItem('selectedTable');

export async function chooseTable({id, vendorId}: TableChoice) {
  await Actions.vendorTableCart({vendor_id: vendorId, table: id});
  removeItem('deepLinkUrl');
  setItem('selectedTable', id);
}

/** Whoever scanned the code on a table sits there: nobody should have to say it again. */
export async function takeScannedTable(cart: CartDetail) {
  const state = AppStore.getState();
  const link = getItem('deepLinkUrl');
  if (selectServiceMode(state) !== 'dine_in' || !selectSignedIn(state) || typeof link !== 'string') return;
  const table = scannedTable(cart, link);
  if (table) await chooseTable(table);
}
