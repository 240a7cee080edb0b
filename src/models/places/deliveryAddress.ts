import {Actions} from '@/actions/actions';
import {isSet} from '@/domain/flag';
import {deliveryAddress, withPrimary} from '@/domain/place/deliveryAddress';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {selectAddressBook, selectDeliveryAddress, selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {createRequestTracker} from '@/utils/requestTracker';
import {rejectIfSessionChanged} from '@/models/requests/rejectIfSessionChanged';

const reads = createRequestTracker();

/** Book and chosen address are stored together: no screen may ever see one without the other. */
function keep(book: AddressRecord[], chosen: AddressRecord | null) {
  reads.invalidate(); // what was asked before knows less
  Actions.saveAllUserAddress(book);
  Actions.saveAddress(deliveryAddress(book, chosen));
}

export async function readAddressBook() {
  const isLatest = reads.start();
  const {data} = await rejectIfSessionChanged(Actions.getAddress());
  if (isLatest()) keep(data ?? [], selectDeliveryAddress(AppStore.getState()));
}

/** Fees and reach are the back end's business, and it goes by the primary address. Answers what it says to that. */
export async function deliverTo(address: AddressRecord): Promise<string | undefined> {
  const {message} = await rejectIfSessionChanged(Actions.setPrimaryAddress([address.id]));
  keep(withPrimary(selectAddressBook(AppStore.getState()), address), address);
  return message;
}

/** Adds an address and chooses it, once the book that holds it is here. Answers what the back end says to that. */
export async function addDeliveryAddress(entry: AddressRequest): Promise<string | undefined> {
  const {data: added, message} = await rejectIfSessionChanged(Actions.addAddress(entry));
  // It is saved, whatever happens next: whoever heard of a failure would add it again.
  const read = Actions.getAddress().then(
    ({data}) => data,
    () => [...selectAddressBook(AppStore.getState()), added],
  );
  const book = await rejectIfSessionChanged(read);
  keep(withPrimary(book ?? [], added), added);
  return message;
}

/** Before a cart is priced: what is shown as the address must be what the back end goes by. */
export async function agreeOnAddress() {
  const state = AppStore.getState();
  if (!selectSignedIn(state)) return;
  const book = selectAddressBook(state);
  const address = deliveryAddress(book, selectDeliveryAddress(state));
  if (!address) await readAddressBook();
  else if (!isSet(address.is_primary)) await deliverTo(address);
  else if (address !== selectDeliveryAddress(state)) Actions.saveAddress(address);
}
