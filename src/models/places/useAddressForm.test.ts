import {act, renderHook} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import * as places from '@/api/places';
import type {AddressRecord} from '@/domain/place/records';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {useAddressForm} from './useAddressForm';

const entry: AddressRecord = {
  id: 7,
  address: 'Lindenstrasse 187, Limmatstadt',
  street: 'Lindenstrasse',
  city: 'Limmatstadt',
  state: 'LV',
  country: 'Austria',
  country_code: 'AT',
  phonecode: 43,
  latitude: '47.37',
  longitude: '8.54',
  is_primary: 0,
  type: 1,
};
const kept = {latitude: '47.37', longitude: '8.54', country_code: 'AT', phonecode: '43'};
const moved = {latitude: expect.closeTo(47.29, 2), country_code: 'CH', phonecode: '41'};

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
});
afterEach(() => jest.restoreAllMocks());

type Typed = {address?: string; city?: string; street?: string};

/** Edits the entry, saves it, and returns the address that was looked up and the one that was saved. */
async function edit(typed: Typed, saved = entry) {
  const lookUp = jest.spyOn(places, 'googlePlacesApi');
  const save = jest.fn(async () => true);
  const {result} = renderHook(() => useAddressForm({entry: saved, save}));
  for (const [field, text] of Object.entries(typed))
    act(() => result.current.form.setValue(field as keyof Typed, text));
  await act(() => result.current.submit());
  return {lookedUp: lookUp.mock.calls.map(([address]) => address), save};
}

test.each<[string, Typed, string[], object]>([
  ['nothing', {}, [], kept],
  [
    'a note',
    {address: 'Flat 3, Lindenstrasse 187, Limmatstadt (gate 2)', street: 'Lindenstrasse, back door'},
    [],
    kept,
  ],
  ['another city', {address: 'Lindenstrasse 187, Oberwald'}, ['Lindenstrasse 187, Oberwald'], moved],
  [
    'another city in its own input',
    {address: 'Lindenstrasse 187', city: 'Oberwald'},
    ['Lindenstrasse 187, Oberwald'],
    moved,
  ],
  ['an unknown address', {address: 'SCO 50-51, Sector 17C'}, ['SCO 50-51, Sector 17C'], kept],
])('after typing %s, the address is saved as typed with its position', async (_, typed, lookedUp, place) => {
  const edited = await edit(typed);
  expect(edited.lookedUp).toEqual(lookedUp);
  expect(edited.save).toHaveBeenCalledWith(expect.objectContaining({...typed, ...place}));
});

test('after a failed save, typing the old address again restores its position', async () => {
  const save = jest.fn(async () => false);
  const {result} = renderHook(() => useAddressForm({entry, save}));
  for (const address of ['Lindenstrasse 187, Oberwald', entry.address]) {
    act(() => result.current.form.setValue('address', address));
    await act(() => result.current.submit());
  }
  expect(save).toHaveBeenCalledTimes(2);
  expect(save).toHaveBeenLastCalledWith(expect.objectContaining({address: entry.address, ...kept}));
});

test('without a connection to the map service, the position stays', async () => {
  sandbox.network.rules.push({path: '/maps/api/place/details', kind: 'dropRequest', times: 1});
  const {save} = await edit({city: 'Oberwald'});
  expect(save).toHaveBeenCalledWith(expect.objectContaining({city: 'Oberwald', ...kept}));
});

test('an address that was only typed is not looked up', async () => {
  const {lookedUp, save} = await edit(
    {city: 'Oberwald'},
    {...entry, latitude: '0.0000', longitude: '0.0000'},
  );
  expect(lookedUp).toEqual([]);
  expect(save).toHaveBeenCalledWith(expect.objectContaining({latitude: '', longitude: ''}));
});

test('closing the form during the lookup saves nothing', async () => {
  const search = sandbox.hold('/maps/api/place/textsearch');
  const save = jest.fn(async () => true);
  const {result} = renderHook(() => useAddressForm({entry, save}));
  act(() => result.current.form.setValue('city', 'Oberwald'));
  let submission: Promise<void> | undefined;
  await act(async () => {
    submission = result.current.submit();
    await search.received;
  });
  expect(result.current.isResolvingPlace).toBe(true);
  act(() => result.current.cancelPlaceLookup());
  search.release();
  await act(async () => submission);
  expect(save).not.toHaveBeenCalled();
});
