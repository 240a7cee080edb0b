import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {unlessPaying} from '@/actions/unlessPaying';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {Strings} from '@/languages/strings';
import {selectAddressBook, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showError, showSuccess} from '@/utils/feedback/messages';
import {tapGuard} from '@/utils/tapGuard';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {addDeliveryAddress, deliverTo, readAddressBook} from './deliveryAddress';
import {useBusy} from '@/models/requests/useBusy';

type Run = (job: () => Promise<unknown>) => Promise<boolean>;

/** The user's saved addresses, and the sheet in which one is added or changed. */
export function useAddressBook(run: Run) {
  const isSignedIn = useAppSelector(selectSignedIn);
  const book = useAppSelector(selectAddressBook);
  const [sheet, setSheet] = useState<{entry?: AddressRecord}>();
  const {run: runBehind} = useBusy();
  const refresh = () => runBehind(readAddressBook);

  useOnFocus(() => {
    if (isSignedIn) void refresh();
  });

  /** What is being paid goes where it was to go then: until it is ordered the book rests. */
  const change = (job: () => Promise<string | undefined>) =>
    run(unlessPaying(async () => showSuccess(await job())));

  const open = (entry?: AddressRecord) =>
    isSignedIn ? setSheet({entry}) : showError(Strings.UNAUTHORIZED_MESSAGE);

  return {
    book,
    isOpen: sheet !== undefined,
    entry: sheet?.entry,
    add: () => open(),
    edit: open,
    close: () => setSheet(undefined),

    async save(address: AddressRequest): Promise<boolean> {
      const id = sheet?.entry?.id;
      const isSaved = await change(async () => {
        if (id === undefined) return addDeliveryAddress(address);
        return (await Actions.updateAddress([id], address)).message;
      });
      if (!isSaved) return false;
      setSheet(undefined);
      if (id !== undefined) void refresh();
      return true;
    },
    async remove({id}: AddressRecord) {
      await change(async () => {
        const {message} = await Actions.deleteAddress([id]);
        await refresh();
        tapGuard.begin(); // the next address has moved up under the finger
        return message;
      });
    },
    makePrimary: (address: AddressRecord) => change(() => deliverTo(address)),
  };
}

export type AddressBookModel = ReturnType<typeof useAddressBook>;
