import {useState} from 'react';
import {
  addressRequest,
  addressToLookUp,
  draftOf,
  type AddressDraft,
  type AddressPlace,
} from '@/domain/place/addressForm';
import {getAddressComponent, type PlaceResult} from '@/domain/place/googlePlace';
import type {PinnedStop} from '@/domain/place/pin';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {useForm} from '@/models/forms/useForm';
import {createRequestTracker} from '@/utils/requestTracker';
import {fetchCurrentPlace, fetchPlace} from './fetchPlace';
import {pickPlaceOnMap} from './pickPlaceOnMap';
import {choosePlace, findElsewhere} from './typedPlace';

type Options = {
  /** The address to edit. Omit it to add a new one. */
  entry?: AddressRecord;
  /** Resolves to true if the address was saved. */
  save: (address: AddressRequest) => Promise<boolean>;
  /** Builds the request body from the form. */
  toRequest?: typeof addressRequest;
};

type Selection = AddressDraft & {
  /** Where the user said that a typed address is. If saving it fails, the question isn't repeated. */
  answer?: {address: string; place: AddressPlace};
};

/** The address nearest to the pin, with the coordinates of the pin itself. */
async function fetchPinnedPlace({place_id = '', latitude, longitude}: PinnedStop) {
  const place = await fetchPlace(place_id);
  return place && {...place, geometry: {location: {lat: Number(latitude), lng: Number(longitude)}}};
}

/**
 * The form for adding or editing an address. Input survives closing the sheet and a failed save; the form resets only
 * after a new address is saved or when `entry` changes.
 */
export function useAddressForm({entry, save, toRequest = addressRequest}: Options) {
  const [initial] = useState(() => draftOf(entry));
  const form = useForm(initial.values);
  const detailsForm = useForm(initial.details);
  const [selected, setSelected] = useState<Selection>(initial);
  const [type, setType] = useState(initial.type);
  const [isResolvingPlace, setResolvingPlace] = useState(false);
  const [isSaving, setSaving] = useState(false);
  const [isPinning, setPinning] = useState(false);
  const [tracker] = useState(createRequestTracker);

  function reset() {
    const draft = draftOf(entry);
    form.reset(draft.values);
    detailsForm.reset(draft.details);
    setSelected(draft);
    setType(draft.type);
  }

  const [previousEntry, setPreviousEntry] = useState(entry);
  if (previousEntry !== entry) {
    setPreviousEntry(entry);
    reset();
  }

  /**
   * Waits for a lookup or for the user's answer to it. Saving is blocked meanwhile, or the previous coordinates would be
   * sent. Returns undefined if the lookup was cancelled.
   */
  async function awaitLookup<Result>(lookup: Promise<Result>): Promise<Result | undefined> {
    const isLatest = tracker.start();
    setResolvingPlace(true);
    const result = await lookup;
    if (!isLatest()) return undefined;
    setResolvingPlace(false);
    return result;
  }

  /** Fills the form from a place and returns the new values. */
  async function selectPlace(
    pendingPlace: Promise<PlaceResult | undefined>,
  ): Promise<AddressDraft | undefined> {
    const result = await awaitLookup(pendingPlace);
    if (!result) return undefined;
    const draft = draftOf(getAddressComponent(result));
    form.reset(draft.values);
    setSelected({...draft, details: detailsForm.values});
    return draft;
  }

  /** Returns the place of the address in the form, or undefined if a lookup fails or the user cancels. */
  async function locateTyped(): Promise<AddressPlace | undefined> {
    const address = addressToLookUp({values: form.values, details: detailsForm.values}, selected);
    if (!address) return selected.place;
    if (address === selected.answer?.address) return selected.answer.place;
    const found = await awaitLookup(findElsewhere(address, selected));
    if (!found) return found === null ? selected.place : undefined;
    const place = await awaitLookup(choosePlace(found, selected));
    if (place) setSelected({...selected, answer: {address, place}});
    return place;
  }

  function cancelPlaceLookup() {
    tracker.invalidate();
    setResolvingPlace(false);
  }

  async function saveDraft({values, place}: Pick<AddressDraft, 'values' | 'place'>) {
    setSaving(true);
    const isSaved = await save(toRequest({values, details: detailsForm.values, place, type}, entry));
    setSaving(false);
    if (isSaved && !entry) reset(); // after an edit, the next `entry` resets it
  }

  return {
    form,
    detailsForm,
    type,
    setType,
    isResolvingPlace,
    isSaving,
    /** True while the map is open. The sheet is hidden meanwhile. */
    isPinning,

    addressField: {
      ...form.field('address', 'street'),
      onChangeText(text: string) {
        cancelPlaceLookup(); // further typing overrides the selected place
        form.setValue('address', text);
      },
      onPick: selectPlace,
    },

    /** Fills the form with the address at the device's position. */
    locate: () => void selectPlace(fetchCurrentPlace()),

    /** Lets the user pin the address on the map and saves it, with the house number, type and name from the form. */
    async pinOnMap() {
      cancelPlaceLookup();
      setPinning(true);
      const pin = await pickPlaceOnMap(selected.place);
      setPinning(false);
      const draft = pin && (await selectPlace(fetchPinnedPlace(pin)));
      if (draft) await saveDraft(draft);
    },

    /** Call on close: the sheet may reopen for another address before a pending lookup resolves. */
    cancelPlaceLookup,

    async submit() {
      const {values} = form;
      const {address, street, city, states, country} = values;
      if (!form.validate({address, street, city, states, country})) return;
      const place = await locateTyped();
      if (place) await saveDraft({values, place});
    },
  };
}

export type AddressFormModel = ReturnType<typeof useAddressForm>;
