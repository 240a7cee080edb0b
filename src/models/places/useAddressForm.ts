import {useState} from 'react';
import {NETWORK_ERROR} from '@/api/failure';
import {placesGeoCoding} from '@/api/places';
import {addressRequest, draftOf} from '@/domain/place/addressForm';
import {getAddressComponent, type PlaceResult} from '@/domain/place/googlePlace';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {createLatest} from '@/utils/latest';
import {showError} from '@/utils/messages';
import {useForm} from '../useForm';
import {whereIsPhone} from '../whereabouts';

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
  const [busy, setBusy] = useState<'locating' | 'saving'>();
  const [finds] = useState(createLatest);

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

  function choosePlace(found: PlaceResult | undefined) {
    const {states: state, ...parts} = getAddressComponent(found);
    const draft = draftOf({...parts, state});
    form.fill(draft.texts);
    setPlace(draft.place);
  }

  return {
    form,
    type,
    setType,
    choosePlace,
    isLocating: busy === 'locating',
    isSaving: busy === 'saving',

    /** The address where the phone is. */
    async locate() {
      const isLatest = finds.take();
      setBusy('locating');
      const here = await whereIsPhone({asked: true});
      const found = here && (await placesGeoCoding(here));
      setBusy(undefined);
      if (here && !found) showError(NETWORK_ERROR);
      if (found?.results && isLatest()) choosePlace(found.results[0]);
    },

    /** An answer that is still on its way belongs to nobody: the next opening may be for another address. */
    leave: finds.drop,

    async submit() {
      const {address, street, city, states, country} = form.texts;
      if (!form.accepts({address, street, city, states, country})) return;
      setBusy('saving');
      const isSaved = await save(addressRequest({texts: form.texts, place, type}, entry));
      setBusy(undefined);
      if (isSaved && !entry) begin(); // after changes the next entry does
    },
  };
}

export type AddressFormModel = ReturnType<typeof useAddressForm>;
