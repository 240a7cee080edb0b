import {useState} from 'react';
import {addressRequest, draftOf, pinnedAddressRequest} from '@/domain/place/addressForm';
import {getAddressComponent, type PlaceResult} from '@/domain/place/googlePlace';
import {isSamePlace} from '@/domain/place/label';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {Strings} from '@/languages/strings';
import {useForm} from '@/models/forms/useForm';
import {showError} from '@/utils/feedback/messages';
import {createRequestTracker} from '@/utils/requestTracker';
import {fetchCurrentPlace, fetchPlace} from './fetchPlace';
import {pickPlaceOnMap} from './pickPlaceOnMap';

type Options = {
  /** The address to edit. Omit it to add a new one. */
  entry?: AddressRecord;
  /** Resolves to true if the address was saved. */
  save: (address: AddressRequest) => Promise<boolean>;
  /** Builds the request body from the form. */
  toRequest?: typeof addressRequest;
};

/**
 * The form for adding or editing an address. Input survives closing the sheet and a failed save; the form resets only
 * after a new address is saved or when `entry` changes.
 */
export function useAddressForm({entry, save, toRequest = addressRequest}: Options) {
  const [initial] = useState(() => draftOf(entry));
  const form = useForm(initial.values);
  const detailsForm = useForm(initial.details);
  const [selected, setSelected] = useState(initial);
  const [type, setType] = useState(initial.type);
  const [isResolvingPlace, setResolvingPlace] = useState(false);
  const [isSaving, setSaving] = useState(false);
  const [isPinning, setPinning] = useState(false);
  const [tracker] = useState(createRequestTracker);
  // A retyped address must not be saved with the coordinates of the previous one.
  const place = (isSamePlace(form.values.address, selected.values.address) ? selected : draftOf()).place;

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

  /** Fills the form from a place. Saving is blocked while it loads, or the previous coordinates would be sent. */
  async function selectPlace(pendingPlace: Promise<PlaceResult | undefined>, onFailure?: () => void) {
    const isLatest = tracker.start();
    setResolvingPlace(true);
    const result = await pendingPlace;
    if (!isLatest()) return;
    setResolvingPlace(false);
    if (!result) return onFailure?.();
    const {states: state, ...parts} = getAddressComponent(result);
    const draft = draftOf({...parts, state});
    form.reset(draft.values);
    setSelected(draft);
  }

  /** The user chose another place, so the old fields and coordinates must not be saved with the new text. */
  function clearPreviousPlace() {
    for (const field of ['street', 'city', 'states', 'country', 'pincode'] as const) form.setValue(field, '');
    setSelected(draftOf());
  }

  function cancelPlaceLookup() {
    tracker.invalidate();
    setResolvingPlace(false);
  }

  async function savePinnedPlace() {
    const placeId = (await pickPlaceOnMap(place))?.place_id;
    const pinned = placeId ? await fetchPlace(placeId) : undefined;
    if (!pinned) return;
    const request = pinnedAddressRequest(getAddressComponent(pinned), entry);
    if (request) await save(request);
    else showError(Strings.NO_ADDRESS_HERE);
  }

  return {
    form,
    detailsForm,
    type,
    setType,
    isResolvingPlace,
    isSaving,
    /** True from opening the map until the pinned address is saved or abandoned. The sheet is hidden meanwhile. */
    isPinning,

    addressField: {
      ...form.field('address', 'street'),
      onChangeText(text: string) {
        cancelPlaceLookup(); // further typing overrides the selected place
        form.setValue('address', text);
      },
      onPick: (pendingPlace: Promise<PlaceResult | undefined>) =>
        selectPlace(pendingPlace, clearPreviousPlace),
    },

    /** Fills the form with the address at the device's position. */
    locate: () => selectPlace(fetchCurrentPlace()),

    /** Saves the address that the user pins on the map, without the form's input. */
    async pinOnMap() {
      cancelPlaceLookup();
      setPinning(true);
      await savePinnedPlace();
      setPinning(false);
    },

    /** Call on close: the sheet may reopen for another address before a pending lookup resolves. */
    cancelPlaceLookup,

    async submit() {
      const {address, street, city, states, country} = form.values;
      if (!form.validate({address, street, city, states, country})) return;
      setSaving(true);
      const isSaved = await save(
        toRequest({values: form.values, details: detailsForm.values, place, type}, entry),
      );
      setSaving(false);
      if (isSaved && !entry) reset(); // after an edit, the next `entry` resets it
    },
  };
}

export type AddressFormModel = ReturnType<typeof useAddressForm>;
