import {Actions} from '@/actions/actions';
import type {CartDetail} from '@/domain/cart/records';
import {scannedTable, type TableChoice} from '@/domain/cart/tables';
import {selectServiceMode, selectSignedIn} from '@/store/selectors';
import {getItem, removeItem, setItem} from '@/store/storage';
import {AppStore} from '@/store/store';

/** Returns the id of the table last sent to the server. */
export const getSelectedTableId = () => getItem('selectedTable');

export async function selectTable({id, vendorId}: TableChoice) {
  await Actions.vendorTableCart({vendor_id: vendorId, table: id});
  removeItem('deepLinkUrl');
  setItem('selectedTable', id);
}

/** Selects the table whose QR code opened the app, so that the user does not have to pick it again. */
export async function selectScannedTable(cart: CartDetail) {
  const state = AppStore.getState();
  const link = getItem('deepLinkUrl');
  if (selectServiceMode(state) !== 'dine_in' || !selectSignedIn(state) || typeof link !== 'string') return;
  const table = scannedTable(cart, link);
  if (table) await selectTable(table);
}
