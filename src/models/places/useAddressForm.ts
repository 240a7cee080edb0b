import {useState} from 'react';
import {addressRequest, draftOf} from '@/domain/place/addressForm';
import {getAddressComponent, type PlaceResult} from '@/domain/place/googlePlace';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {createRequestTracker} from '@/utils/requestTracker';
import {useForm} from '@/models/forms/useForm';
import {readPlaceHere} from './readPlace';

type Options = {
  /** The entry to change; a new address without one. */
  entry?: AddressRecord;
  /** True when it is saved. */
  save: (address: AddressRequest) => Promise<boolean>;
};

/**
 * A new address, or changes to one. What was typed outlives a closed sheet and a failed save: only a saved address, or
 * another entry, makes the form start anew.
 */
export function useAddressForm({entry, save}: Options) {
  const [start] = useState(() => draftOf(entry));
  const form = useForm(start.texts);
  const [place, setPlace] = useState(start.place);
  const [type, setType] = useState(start.type);
  const [isFinding, setFinding] = useState(false);
  const [isSaving, setSaving] = useState(false);
  const [finds] = useState(createRequestTracker);

  const [filledFrom, setFilledFrom] = useState(entry);
  if (filledFrom !== entry) {
    setFilledFrom(entry);
    begin();
  }

  function begin() {
    const draft = draftOf(entry);
    form.fill(draft.texts);
    setPlace(draft.place);
    setType(draft.type);
  }

  /** Until the place is known nothing can be saved: it would lie where the last one was. */
  async function choosePlace(coming: Promise<PlaceResult | undefined>) {
    const isLatest = finds.start();
    setFinding(true);
    const found = await coming;
    if (!isLatest()) return;
    setFinding(false);
    if (!found) return;
    const {states: state, ...parts} = getAddressComponent(found);
    const draft = draftOf({...parts, state});
    form.fill(draft.texts);
    setPlace(draft.place);
  }

  function forgetPlace() {
    finds.invalidate();
    setFinding(false);
  }

  return {
    form,
    type,
    setType,
    isFinding,
    isSaving,

    addressField: {
      ...form.field('address', 'street'),
      onChangeText(text: string) {
        forgetPlace(); // who types on does not want it
        form.change('address', text);
      },
      onPick: choosePlace,
    },

    /** The address where the phone is. */
    locate: () => choosePlace(readPlaceHere().then(found => found?.place)),

    /** An answer that is still on its way belongs to nobody: the next opening may be for another address. */
    leave: forgetPlace,

    async submit() {
      const {address, street, city, states, country} = form.texts;
      if (!form.accepts({address, street, city, states, country})) return;
      setSaving(true);
      const isSaved = await save(addressRequest({texts: form.texts, place, type}, entry));
      setSaving(false);
      if (isSaved && !entry) begin(); // after changes the next entry does
    },
  };
}

export type AddressFormModel = ReturnType<typeof useAddressForm>;
