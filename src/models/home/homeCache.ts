import {fetchAddressBook} from '@/models/places/deliveryAddress';
import {selectServiceMode, selectSignedIn} from '@/store/selectors';
import {removeItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {requestHomePage} from './useHomePage';

// The home page and the address book are stored, so that the next launch can show them at once.

export function clearHomeCache() {
  removeItem('homeData');
  removeItem('saveUserAddress');
}

/** Replaces both with current ones, as far as they can be loaded. */
export async function reloadHomeCache() {
  const state = AppStore.getState();
  await Promise.allSettled([
    requestHomePage(selectServiceMode(state)),
    selectSignedIn(state) && fetchAddressBook(),
  ]);
}
