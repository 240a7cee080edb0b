import {useState} from 'react';
import {Actions, type HeaderOptions} from '@/actions/actions';
import {withCartLock} from '@/actions/cartLock';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {Strings} from '@/languages/strings';
import {useBusy} from '@/models/requests/useBusy';
import {selectAddressBook, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showError, showSuccess} from '@/utils/feedback/messages';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {tapGuard} from '@/utils/tapGuard';
import {addDeliveryAddress, setDeliveryAddress, fetchAddressBook} from './deliveryAddress';

type RunTask = (task: () => Promise<unknown>) => Promise<boolean>;

/**
 * The user's saved addresses, and the state of the sheet that adds or edits one. `headers` apply to adding, editing and
 * deleting.
 */
export function useAddressBook(run: RunTask, headers?: HeaderOptions) {
  const isSignedIn = useAppSelector(selectSignedIn);
  const addresses = useAppSelector(selectAddressBook);
  const [sheet, setSheet] = useState<{entry?: AddressRecord}>();
  const {run: runInBackground} = useBusy();
  const refresh = () => runInBackground(fetchAddressBook);

  useOnFocus(() => {
    if (isSignedIn) void refresh();
  });

  /** Runs an address book mutation. Blocked during a payment, whose delivery address must not change. */
  const mutate = (task: () => Promise<string | undefined>) =>
    run(withCartLock(async () => showSuccess(await task())));

  const open = (entry?: AddressRecord) =>
    isSignedIn ? setSheet({entry}) : showError(Strings.UNAUTHORIZED_MESSAGE);

  return {
    addresses,
    isOpen: sheet !== undefined,
    entry: sheet?.entry,
    add: () => open(),
    edit: open,
    close: () => setSheet(undefined),

    async save(address: AddressRequest): Promise<boolean> {
      const id = sheet?.entry?.id;
      const isSaved = await mutate(async () => {
        if (id === undefined) return addDeliveryAddress(address, headers);
        return (await Actions.updateAddress([id], address, undefined, headers)).message;
      });
      if (!isSaved) return false;
      setSheet(undefined);
      if (id !== undefined) void refresh();
      return true;
    },
    async remove({id}: AddressRecord) {
      await mutate(async () => {
        const {message} = await Actions.deleteAddress([id], undefined, headers);
        await refresh();
        tapGuard.begin(); // the next row is now under the user's finger
        return message;
      });
    },
    makePrimary: (address: AddressRecord) => mutate(() => setDeliveryAddress(address)),
  };
}

export type AddressBookModel = ReturnType<typeof useAddressBook>;
