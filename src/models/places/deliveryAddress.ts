import {Actions, type HeaderOptions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import {isSet} from '@/domain/flag';
import {deliveryAddress, withPrimary} from '@/domain/place/deliveryAddress';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {selectAddressBook, selectDeliveryAddress, selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {createRequestTracker} from '@/utils/requestTracker';

const tracker = createRequestTracker();

/** Stores the address book and the selected address together, so that they always match. */
function storeAddresses(addressBook: AddressRecord[], selected: AddressRecord | null) {
  tracker.invalidate(); // fetches in flight are now stale
  Actions.saveAllUserAddress(addressBook);
  Actions.saveAddress(deliveryAddress(addressBook, selected));
}

export async function fetchAddressBook() {
  const isLatest = tracker.start();
  const {data} = await rejectIfSessionChanged(Actions.getAddress());
  if (isLatest()) storeAddresses(data ?? [], selectDeliveryAddress(AppStore.getState()));
}

/**
 * Selects an address and makes it primary, because the back end computes fees and delivery range from the primary
 * address. Returns the response message.
 */
export async function setDeliveryAddress(address: AddressRecord): Promise<string | undefined> {
  const {message} = await rejectIfSessionChanged(Actions.setPrimaryAddress([address.id]));
  storeAddresses(withPrimary(selectAddressBook(AppStore.getState()), address), address);
  return message;
}

/** Adds an address, reloads the address book and selects the new address. Returns the response message. */
export async function addDeliveryAddress(
  request: AddressRequest,
  headers?: HeaderOptions,
): Promise<string | undefined> {
  const {data: added, message} = await rejectIfSessionChanged(Actions.addAddress(request, headers));
  const known = selectAddressBook(AppStore.getState());
  // The address is already saved, so a failed reload isn't reported: the user would add it a second time.
  const reload = Actions.getAddress().then(
    ({data}) => data,
    () => undefined,
  );
  const addressBook = (await rejectIfSessionChanged(reload)) ?? (added ? [...known, added] : known);
  const selected = added ?? addressBook.findLast(({address}) => address === request.address);
  if (selected) storeAddresses(withPrimary(addressBook, selected), selected);
  return message;
}

async function makeSelectedPrimary() {
  const state = AppStore.getState();
  const selected = selectDeliveryAddress(state);
  const address = deliveryAddress(selectAddressBook(state), selected);
  if (!address) return;
  if (!isSet(address.is_primary)) await setDeliveryAddress(address);
  else if (address !== selected) Actions.saveAddress(address);
}

/** Makes the displayed address the back end's primary address. Call it before the cart is priced. */
export async function syncPrimaryAddress() {
  const state = AppStore.getState();
  if (!selectSignedIn(state)) return;
  if (!selectAddressBook(state).length) await fetchAddressBook();
  try {
    await makeSelectedPrimary();
  } catch (error) {
    if (!(error instanceof ApiError && error.kind === 'refused')) throw error;
    await fetchAddressBook(); // the address may have been deleted on another device
    await makeSelectedPrimary();
  }
}
