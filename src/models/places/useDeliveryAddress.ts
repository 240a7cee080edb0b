import {useState} from 'react';
import {lockText} from '@/actions/unlessPaying';
import {deliveryAddress} from '@/domain/place/deliveryAddress';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {openRoute} from '@/routing/navigate';
import {useAttempt} from '@/store/attempt';
import {selectAddressBook, selectDeliveryAddress, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showInfo, showSuccess} from '@/utils/feedback/messages';
import {addDeliveryAddress, deliverTo} from './deliveryAddress';

type Options = {
  /** Runs what the screen waits for; true when it went well. */
  run: (job: () => Promise<unknown>) => Promise<boolean>;
  /** The address is another one now: fees and reach have changed. */
  onChange: () => Promise<void>;
};

/** Where the order goes, and the two sheets that change it: the address book, and the form for a new entry. */
export function useDeliveryAddress({run, onChange}: Options) {
  const isSignedIn = useAppSelector(selectSignedIn);
  const book = useAppSelector(selectAddressBook);
  const chosen = useAppSelector(selectDeliveryAddress);
  const attempt = useAttempt();
  const [sheet, setSheet] = useState<'book' | 'form'>();

  function pick() {
    if (!isSignedIn) openRoute('outerScreen');
    else if (attempt) showInfo(lockText(attempt));
    else setSheet('book');
  }

  return {
    /** What is being paid goes where it was to go then. */
    address: isSignedIn ? deliveryAddress(book, attempt ? {id: attempt.addressId} : chosen) : null,
    isPicking: sheet === 'book',
    isAdding: sheet === 'form',
    pick,
    add: () => setSheet('form'),
    close: () => setSheet(undefined),
    async choose(address: AddressRecord) {
      const isDone = await run(async () => {
        await deliverTo(address);
        await onChange();
      });
      if (isDone) setSheet(undefined);
    },
    /** True when it is saved: only then may the form forget what was typed. */
    async save(entry: AddressRequest): Promise<boolean> {
      const isSaved = await run(async () => showSuccess(await addDeliveryAddress(entry)));
      if (!isSaved) return false;
      setSheet(undefined);
      void run(onChange); // whatever comes of it, the address is saved
      return true;
    },
  };
}

export type DeliveryAddressModel = ReturnType<typeof useDeliveryAddress>;
