import {useState} from 'react';
import {addressRequest, draftOf} from '@/domain/place/addressForm';
import {getAddressComponent, type PlaceResult} from '@/domain/place/googlePlace';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {useForm} from '@/models/forms/useForm';
import {createRequestTracker} from '@/utils/requestTracker';
import {fetchCurrentPlace} from './fetchPlace';

type Options = {
  /** The address to edit. Omit it to add a new one. */
  entry?: AddressRecord;
  /** Resolves to true if the address was saved. */
  save: (address: AddressRequest) => Promise<boolean>;
};

/**
 * The form for adding or editing an address. Input survives closing the sheet and a failed save; the form resets only
 * after a new address is saved or when `entry` changes.
 */
export function useAddressForm({entry, save}: Options) {
  const [initial] = useState(() => draftOf(entry));
  const form = useForm(initial.values);
  const [place, setPlace] = useState(initial.place);
  const [type, setType] = useState(initial.type);
  const [isResolvingPlace, setResolvingPlace] = useState(false);
  const [isSaving, setSaving] = useState(false);
  const [tracker] = useState(createRequestTracker);

  const [previousEntry, setPreviousEntry] = useState(entry);
  if (previousEntry !== entry) {
    setPreviousEntry(entry);
    reset();
  }

  function reset() {
    const draft = draftOf(entry);
    form.reset(draft.values);
    setPlace(draft.place);
    setType(draft.type);
  }

  /** Fills the form from a place. Saving is blocked while it loads, or the previous coordinates would be sent. */
  async function selectPlace(pendingPlace: Promise<PlaceResult | undefined>) {
    const isLatest = tracker.start();
    setResolvingPlace(true);
    const result = await pendingPlace;
    if (!isLatest()) return;
    setResolvingPlace(false);
    if (!result) return;
    const {states: state, ...parts} = getAddressComponent(result);
    const draft = draftOf({...parts, state});
    form.reset(draft.values);
    setPlace(draft.place);
  }

  function cancelPlaceLookup() {
    tracker.invalidate();
    setResolvingPlace(false);
  }

  return {
    form,
    type,
    setType,
    isResolvingPlace,
    isSaving,

    addressField: {
      ...form.field('address', 'street'),
      onChangeText(text: string) {
        cancelPlaceLookup(); // further typing overrides the selected place
        form.setValue('address', text);
      },
      onPick: selectPlace,
    },

    /** Fills the form with the address at the device's position. */
    locate: () => selectPlace(fetchCurrentPlace().then(result => result?.place)),

    /** Call on close: the sheet may reopen for another address before a pending lookup resolves. */
    cancelPlaceLookup,

    async submit() {
      const {address, street, city, states, country} = form.values;
      if (!form.validate({address, street, city, states, country})) return;
      setSaving(true);
      const isSaved = await save(addressRequest({values: form.values, place, type}, entry));
      setSaving(false);
      if (isSaved && !entry) reset(); // after an edit, the next `entry` resets it
    },
  };
}

export type AddressFormModel = ReturnType<typeof useAddressForm>;
