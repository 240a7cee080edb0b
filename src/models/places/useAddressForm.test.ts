import {act, renderHook} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import * as places from '@/api/places';
import type {PlaceResult} from '@/domain/place/googlePlace';
import type {AddressRecord} from '@/domain/place/records';
import {actionSheets, type ActionSheet} from '@/utils/feedback/dialogs';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {useAddressForm} from './useAddressForm';

/** Pinned on the map, a few metres from where its address is found. */
const entry: AddressRecord = {
  id: 7,
  address: 'Lindenstrasse 187, Limmatstadt',
  street: 'Lindenstrasse',
  city: 'Limmatstadt',
  state: 'LV',
  pincode: 8001,
  country: 'Austria',
  country_code: 'AT',
  phonecode: 43,
  latitude: '47.3708',
  longitude: '8.5481',
  is_primary: 0,
  type: 1,
};
const kept = {latitude: '47.3708', longitude: '8.5481', country_code: 'AT', phonecode: '43'};
const inOberwald = {latitude: expect.closeTo(47.29, 2), country_code: 'CH', phonecode: '41'};
const foundInOberwald = 'Lindenstrasse 187, 8499 Oberwald, Switzerland';

const FOUND = 0;
const AS_BEFORE = 1;
const CANCEL = 2;

let sandbox: TestSandbox;
let lookUp: jest.SpyInstance;
let question: jest.Mock<number, [ActionSheet]>;
const lookedUp = () => lookUp.mock.calls.map(([address]) => address);
/** The places that the user was asked about. */
const found = () => question.mock.calls.map(([{options}]) => options[FOUND]);

beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  lookUp = jest.spyOn(places, 'findAddress');
  question = jest.fn<number, [ActionSheet]>(() => FOUND);
  actionSheets.listen(sheet => sheet.onPick(question(sheet)));
});
afterEach(() => jest.restoreAllMocks());

type Typed = {address?: string; city?: string; street?: string; pincode?: string; houseNo?: string};

function openForm(saved?: AddressRecord) {
  const save = jest.fn(async () => true);
  const {result} = renderHook(() => useAddressForm({entry: saved, save}));
  return {
    save,
    model: () => result.current,
    type: ({houseNo, ...typed}: Typed) =>
      act(() => {
        for (const [field, text] of Object.entries(typed))
          result.current.form.setValue(field as keyof typeof typed, text);
        if (houseNo) result.current.detailsForm.setValue('houseNo', houseNo);
      }),
    pick: (place: PlaceResult) =>
      act(async () => void result.current.addressField.onPick(Promise.resolve(place))),
    submit: () => act(() => result.current.submit()),
  };
}

test.each<[string, Typed, string[], string[], object]>([
  ['nothing', {}, [], [], kept],
  ['no postal code any more', {pincode: ''}, [], [], kept],
  [
    'a note',
    {address: 'Flat 3, Lindenstrasse 187, Limmatstadt (ring twice)'},
    ['Flat 3, Lindenstrasse 187, Limmatstadt (ring twice)'],
    [],
    kept,
  ],
  ['the next house', {address: 'Lindenstrasse 185'}, ['Lindenstrasse 185'], [], kept],
  ['an unknown address', {address: 'SCO 50-51, Sector 17C'}, ['SCO 50-51, Sector 17C'], [], kept],
  [
    'another city',
    {address: 'Lindenstrasse 187, Oberwald'},
    ['Lindenstrasse 187, Oberwald'],
    [foundInOberwald],
    inOberwald,
  ],
  [
    'another city in its own input',
    {address: 'Lindenstrasse 187', city: 'Oberwald'},
    ['Lindenstrasse 187, Oberwald'],
    [foundInOberwald],
    inOberwald,
  ],
])('typing %s', async (_, typed, queries, questions, place) => {
  const form = openForm(entry);
  form.type(typed);
  await form.submit();
  expect(lookedUp()).toEqual(queries);
  expect(found()).toEqual(questions);
  expect(form.save).toHaveBeenCalledWith(expect.objectContaining({...typed, ...place}));
});

const component = (type: string, name: string) => ({types: [type], long_name: name, short_name: name});
const town: PlaceResult = {
  formatted_address: 'Limmatstadt, Switzerland',
  geometry: {location: {lat: 47.3769, lng: 8.5417}},
  address_components: [
    component('locality', 'Limmatstadt'),
    component('administrative_area_level_1', 'LV'),
    component('country', 'Switzerland'),
  ],
};

test.each<Typed>([{street: 'Lindenstrasse 187'}, {street: 'Lindenstrasse', houseNo: '187'}])(
  'an address that is typed after selecting its town gets its own position: %p',
  async typed => {
    const form = openForm();
    await form.pick(town);
    form.type(typed);
    await form.submit();
    expect(found()).toEqual(['Lindenstrasse 187, 8001 Limmatstadt, Switzerland']);
    expect(form.save).toHaveBeenCalledWith(expect.objectContaining({latitude: expect.closeTo(47.3706, 4)}));
  },
);

test.each([
  ['Lindenstrasse', 'Lindenstrasse, 3rd floor', undefined],
  ['Lindenstrasse', 'Flat 3, Lindenstrasse', undefined],
  ['Lindenstrasse, 3rd floor', 'Lindenstrasse، الطابق 4', undefined],
  ['Lindenstrasse, 3rd floor', 'Lindenstrasse ', undefined],
  ['Lindenstrasse, 3rd floor', 'Bahnhofstrasse, 3rd floor', /^Bahnhofstrasse /],
  ['Lindenstrasse', '12, Lindenstrasse', /^Lindenstrasse 12, /],
  ['Lindenstrasse', 'Lindenstrasse 12', /^Lindenstrasse 12, /],
])('changing the street "%s" to "%s"', async (street, edited, place) => {
  const form = openForm({...entry, street});
  form.type({street: edited});
  await form.submit();
  expect(found()).toEqual(place ? [expect.stringMatching(place)] : []);
  expect(form.save).toHaveBeenCalledWith(expect.objectContaining({street: edited, ...(place ? {} : kept)}));
});

test('a house number that loses a digit causes a question', async () => {
  const address = '12 Main St, Limmatstadt';
  lookUp.mockResolvedValue({
    status: 'OK',
    results: [{formatted_address: address, geometry: {location: {lat: 47.38, lng: 8.54}}}],
  });
  const form = openForm({...entry, address: `1${address}`});
  form.type({address});
  await form.submit();
  expect(found()).toEqual([address]);
});

test('a place that was selected after typing the house number is not looked up', async () => {
  const form = openForm();
  form.type({houseNo: '3'});
  await form.pick({
    ...town,
    address_components: [component('route', 'Lindenstrasse'), ...town.address_components!],
  });
  await form.submit();
  expect(lookedUp()).toEqual([]);
  expect(form.save).toHaveBeenCalledWith(expect.objectContaining({latitude: 47.3769}));
});

test.each([
  ['the found place', FOUND, inOberwald],
  ['the previous place', AS_BEFORE, kept],
])(
  'after a failed save, the answer "%s" still holds, but only for that address',
  async (_, answer, place) => {
    question.mockReturnValue(answer);
    const form = openForm(entry);
    form.save.mockResolvedValue(false);
    form.type({city: 'Oberwald'});
    await form.submit();
    await form.submit();
    expect(question).toHaveBeenCalledTimes(1);
    expect(lookUp).toHaveBeenCalledTimes(1);
    expect(form.save).toHaveBeenCalledTimes(2);
    expect(form.save).toHaveBeenLastCalledWith(expect.objectContaining(place));

    form.type({city: entry.city!});
    await form.submit();
    expect(form.save).toHaveBeenLastCalledWith(expect.objectContaining({city: entry.city, ...kept}));
  },
);

test('if the found place fails to load, nothing is saved until the next attempt', async () => {
  sandbox.network.rules.push({path: '/maps/api/place/details', kind: 'dropRequest', times: 1});
  const form = openForm(entry);
  form.type({city: 'Oberwald'});
  await form.submit();
  expect(form.save).not.toHaveBeenCalled();
  await form.submit();
  expect(form.save).toHaveBeenCalledWith(expect.objectContaining({city: 'Oberwald', ...inOberwald}));
});

test.each([
  ['can’t be reached', undefined],
  ['refuses', {results: [], status: 'OVER_QUERY_LIMIT'}],
])('if the map service %s, the user decides whether the position stays', async (_, response) => {
  lookUp.mockResolvedValue(response);
  question.mockImplementation(({cancelIndex}) => cancelIndex!);
  const form = openForm(entry);
  form.type({city: 'Oberwald'});
  await form.submit();
  expect(form.save).not.toHaveBeenCalled();

  question.mockImplementation(({options}) => options.findIndex(option => option.includes(entry.address)));
  await form.submit();
  expect(form.save).toHaveBeenCalledWith(expect.objectContaining({city: 'Oberwald', ...kept}));
});

test('a flat number at a door that was pinned far from any known address causes no question', async () => {
  const address = foundInOberwald;
  const form = openForm({...entry, address});
  form.type({houseNo: '3b'});
  await form.submit();
  expect(lookedUp()).toEqual([`3b, ${address}`]);
  expect(found()).toEqual([]);
  expect(form.save).toHaveBeenCalledWith(expect.objectContaining(kept));
});

test('an address that was only typed is not looked up', async () => {
  const form = openForm({...entry, latitude: '0.0000', longitude: '0.0000'});
  form.type({city: 'Oberwald'});
  await form.submit();
  expect(lookedUp()).toEqual([]);
  expect(form.save).toHaveBeenCalledWith(expect.objectContaining({latitude: '', longitude: ''}));
});

test('cancelling the question saves nothing', async () => {
  question.mockReturnValue(CANCEL);
  const form = openForm(entry);
  form.type({city: 'Oberwald'});
  await form.submit();
  expect(form.save).not.toHaveBeenCalled();
  expect(form.model().isResolvingPlace).toBe(false);
});

test('closing the form during the lookup asks and saves nothing', async () => {
  const search = sandbox.hold('/maps/api/place/textsearch');
  const form = openForm(entry);
  form.type({city: 'Oberwald'});
  let submission: Promise<void> | undefined;
  await act(async () => {
    submission = form.model().submit();
    await search.received;
  });
  expect(form.model().isResolvingPlace).toBe(true);
  act(() => form.model().cancelPlaceLookup());
  search.release();
  await act(async () => submission);
  expect(question).not.toHaveBeenCalled();
  expect(form.save).not.toHaveBeenCalled();
});
