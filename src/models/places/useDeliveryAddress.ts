import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {isSet} from '@/domain/flag';
import {deliveryAddress, isSameAddress} from '@/domain/place/deliveryAddress';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {getCartAttempt, useCartAttempt} from '@/store/attempt';
import {selectAddressBook, selectDeliveryAddress, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showInfo, showSuccess} from '@/utils/feedback/messages';
import {
  addDeliveryAddress,
  fetchAddressBook,
  setDeliveryAddress,
  syncPrimaryAddress,
} from './deliveryAddress';

/**
 * `primary`: the selected address becomes the primary one. `local`: the selection is only stored, and until there is
 * one only the primary address counts. That is for a screen that does not show the address.
 */
export type AddressChoice = 'primary' | 'local';

type Options = {
  choice: AddressChoice;
  /** Runs a task behind the screen's loading indicator. Resolves to true on success. */
  run: (task: () => Promise<unknown>) => Promise<boolean>;
  /** Called after the address has changed, which affects fees and delivery range. */
  onChange: () => Promise<void>;
};

/** The order's delivery address, and the two sheets that change it: the address book and the new-address form. */
export function useDeliveryAddress({choice, run, onChange}: Options) {
  const isSignedIn = useAppSelector(selectSignedIn);
  const addressBook = useAppSelector(selectAddressBook);
  const selected = useAppSelector(selectDeliveryAddress);
  const attempt = useCartAttempt();
  const [sheet, setSheet] = useState<'addressBook' | 'form'>();
  const [picked, setPicked] = useState<AddressRecord | null>(null);

  function currentAddress() {
    if (attempt) return deliveryAddress(addressBook, {id: attempt.request.addressId});
    if (choice === 'primary' || (selected && isSameAddress(picked, selected)))
      return deliveryAddress(addressBook, selected);
    return addressBook.find(address => isSet(address.is_primary)) ?? null;
  }

  function openPicker() {
    if (!isSignedIn) openRoute('outerScreen');
    else if (getCartAttempt()) showInfo(Strings.CART_LOCKED);
    else setSheet('addressBook');
  }

  return {
    /** During a payment, this is the address that the payment was started with. */
    address: isSignedIn ? currentAddress() : null,
    /** Call it before the cart is priced. */
    async sync() {
      if (choice === 'primary') await syncPrimaryAddress();
      else if (isSignedIn && !addressBook.length) await fetchAddressBook();
    },
    isPicking: sheet === 'addressBook',
    isAdding: sheet === 'form',
    openPicker,
    add: () => setSheet('form'),
    close: () => setSheet(undefined),
    async select(address: AddressRecord) {
      const isSelected = await run(async () => {
        if (choice === 'primary') await setDeliveryAddress(address);
        else Actions.saveAddress(address);
      });
      if (!isSelected) return;
      setPicked(address);
      setSheet(undefined);
      void run(onChange); // the address is selected even if this fails
    },
    /** Resolves to true if the address was saved. Only then may the form reset. */
    async save(request: AddressRequest): Promise<boolean> {
      const isSaved = await run(async () => showSuccess(await addDeliveryAddress(request)));
      if (!isSaved) return false;
      setSheet(undefined);
      void run(onChange); // the address is saved even if this fails
      return true;
    },
  };
}

export type DeliveryAddressModel = ReturnType<typeof useDeliveryAddress>;
