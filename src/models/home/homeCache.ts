import {Actions} from '@/actions/actions';
import {emptyLocation} from '@/domain/place/records';
import {fetchAddressBook} from '@/models/places/deliveryAddress';
import {selectLocation, selectServiceMode, selectSignedIn} from '@/store/selectors';
import {removeItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {requestHomePage} from './useHomePage';

// The home page and the address book are stored, so that the next launch can show them at once.

/** Also clears a location that comes from either. The screens load the address book again on focus. */
export function clearHomeCache() {
  removeItem('homeData');
  Actions.saveAllUserAddress([]);
  if (selectLocation(AppStore.getState()).isPersonal) Actions.locationData(emptyLocation);
}

/** Replaces both with current ones, as far as they can be loaded. */
export async function reloadHomeCache() {
  const state = AppStore.getState();
  await Promise.allSettled([
    requestHomePage(selectServiceMode(state)),
    selectSignedIn(state) && fetchAddressBook(),
  ]);
}
