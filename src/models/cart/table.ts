import {Actions} from '@/actions/actions';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import type {CartDetail} from '@/domain/cart/records';
import {tableToSend, type DefaultTable, type TableChoice} from '@/domain/cart/tables';
import {selectServiceMode, selectSignedIn} from '@/store/selectors';
import {getItem, removeItem, setItem} from '@/store/storage';
import {AppStore} from '@/store/store';

type Cart = Pick<CartDetail, 'id'>;
type SelectedTable = {cartId: number; id: number};

/** Returns the id of the table last sent to the server for this cart. */
export function getSelectedTableId(cart: Cart | null) {
  const selected = getItem('selectedTable') as SelectedTable | null;
  return cart && cart.id === selected?.cartId ? selected.id : undefined;
}

export async function selectTable(cart: Cart, {id, vendorId}: TableChoice) {
  await rejectIfSessionChanged(Actions.vendorTableCart({vendor_id: vendorId, table: id}));
  removeItem('deepLinkUrl');
  setItem('selectedTable', {cartId: cart.id, id} satisfies SelectedTable);
}

/** Selects a table for a dine-in cart, so that a user who has scanned its QR code does not have to pick it again. */
export async function selectDefaultTable(cart: CartDetail, rule: DefaultTable) {
  const state = AppStore.getState();
  if (selectServiceMode(state) !== 'dine_in' || !selectSignedIn(state)) return;
  const table = tableToSend(cart, rule, {link: getItem('deepLinkUrl'), selectedId: getSelectedTableId(cart)});
  if (table) await selectTable(cart, table);
}
