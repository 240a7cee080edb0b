import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {finishPickingPlace} from '@/models/places/pickPlaceOnMap';
import {goBack, navigationRef} from '@/routing/navigate';
import {openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {waitForCalls} from '@test/waitForCalls';
import {accountScreens} from './screens';

jest.mock('@/platform/position', () => ({position: {current: () => new Promise(() => undefined)}}));

const press = (name: string, role = 'button') =>
  act(async () => void fireEvent.press(screen.getByRole(role, {name})));

let sandbox: TestSandbox;
let writes: {path: string; language: string | null; body: unknown}[];

beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  writes = [];
  const send = globalThis.fetch;
  globalThis.fetch = (url, init) => {
    const [path] = /\/(user|delete)\/address.*/.exec(String(url)) ?? [];
    const language = new Headers(init?.headers).get('language');
    if (path) writes.push({path, language, body: init?.body && JSON.parse(String(init.body))});
    return send(url, init);
  };
});
afterEach(() => expect(sandbox.invalidRequests).toEqual([]));

type Design = 'MyProfile' | 'MyProfile2' | 'MyProfile3';

async function openAddresses(design: Design) {
  await openScreen(
    {myProfile: accountScreens[design], pinAddressOnMap: () => () => null},
    'myProfile',
    undefined,
  );
  await press(Strings.ADDRESS, 'tab');
}

/** Opens the form for Mia's third address, which is of type "other". Returns that address. */
async function editOtherAddress(design: Design) {
  const address = (await Actions.getAddress()).data![2]!;
  await openAddresses(design);
  fireEvent.press((await screen.findAllByRole('button', {name: Strings.EDIT}))[2]!);
  return address;
}

test.each([
  ['MyProfile', null, undefined],
  ['MyProfile2', null, undefined],
  ['MyProfile3', expect.any(String), 'Grandma’s garden'],
] as const)('%s: an edited address keeps its type and name', async (design, language, name) => {
  const {id} = await editOtherAddress(design);
  fireEvent.changeText(screen.getByDisplayValue('Oberwald'), 'Unterwald');
  await press(Strings.SAVE_ADDRESS);
  await screen.findByText('Your address is saved.');
  expect(writes).toMatchObject([
    {path: `/user/address/${id}`, language, body: {city: 'Unterwald', address_type: 3}},
  ]);
  expect((writes[0]!.body as {type_name?: string}).type_name).toBe(name);
});

test('an address moved to another city gets the position there, also if the first attempt to save it fails', async () => {
  const {id, latitude} = (await Actions.getAddress()).data![0]!;
  await openAddresses('MyProfile');
  fireEvent.press((await screen.findAllByRole('button', {name: Strings.EDIT}))[0]!);
  const address = 'Flat 3, Lindenstrasse 187, Oberwald';
  fireEvent.changeText(screen.getByPlaceholderText(Strings.SEARCH_LOCATION), address);
  sandbox.network.rules.push({path: `/user/address/${id}`, kind: 'dropRequest', times: 1});
  await press(Strings.SAVE_ADDRESS);
  await screen.findByText(Strings.WHERE_IS_ADDRESS);
  await press('Lindenstrasse 187, 8499 Oberwald, Switzerland');
  await screen.findByText(Strings.NETWORK_ERROR);
  await press(Strings.SAVE_ADDRESS);
  await screen.findByText('Your address is saved.');
  const there = {latitude: Number(latitude) - 0.08, country_code: 'CH', phonecode: '41'};
  expect(writes).toMatchObject([{body: {address, ...there}}, {body: {address, ...there}}]);
});

test('sends the house number, and no name for a work address', async () => {
  await editOtherAddress('MyProfile3');
  fireEvent.changeText(screen.getByPlaceholderText(Strings.HOUSE_NO), '12b');
  await press(Strings.WORK, 'radio');
  await press(Strings.SAVE_ADDRESS);
  await screen.findByText('Your address is saved.');
  expect(writes).toMatchObject([{body: {house_number: '12b', address_type: 2, type_name: false}}]);
});

describe('pinning an address', () => {
  const stop = {
    address: '',
    latitude: 47.3651,
    longitude: 8.5466,
    task_type_id: 1,
    place_id: 'Opera House~',
  } as const;
  const leaveMap = (result: typeof stop | undefined) =>
    act(async () => {
      finishPickingPlace(result);
      goBack();
    });

  test('starts at the address, and updates it with the point of the pin and the typed details', async () => {
    const {id, latitude, longitude} = await editOtherAddress('MyProfile3');
    fireEvent.changeText(screen.getByPlaceholderText(Strings.HOUSE_NO), '12b');
    await press(Strings.SELECT_VIA_MAP);
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
      pickUpLocationLatLng: {latitude, longitude},
    });
    await leaveMap(stop);
    await screen.findByText(/^Theaterstrasse 131/);
    const details = {house_number: '12b', address_type: 3, type_name: 'Grandma’s garden'};
    const point = {latitude: stop.latitude, longitude: stop.longitude};
    expect(writes).toMatchObject([
      {path: `/user/address/${id}`, body: {street: 'Theaterstrasse', is_primary: '', ...point, ...details}},
    ]);
  });

  test('shows the form while a new address loads and is saved, and then empties it', async () => {
    await openAddresses('MyProfile3');
    await press(Strings.ADD_NEW_ADDRESS);
    fireEvent.changeText(screen.getByPlaceholderText(Strings.HOUSE_NO), '12b');
    await press(Strings.SELECT_VIA_MAP);
    const details = sandbox.hold('/maps/api/place/details');
    await leaveMap(stop);
    await act(() => details.received);
    expect(screen.getByDisplayValue('12b')).toBeOnTheScreen();
    details.release();
    await screen.findByText('Your address is saved.');
    await press(Strings.ADD_NEW_ADDRESS);
    expect(screen.getByPlaceholderText(Strings.HOUSE_NO)).toHaveDisplayValue('');
    expect(writes).toMatchObject([{body: {is_primary: 1, house_number: '12b', address_type: 1}}]);
  });

  test.each([
    ['going back', undefined],
    ['a failed details request', stop],
  ])('%s saves nothing and keeps the input', async (_, result) => {
    await editOtherAddress('MyProfile3');
    fireEvent.changeText(screen.getByPlaceholderText(Strings.HOUSE_NO), '12b');
    await press(Strings.SELECT_VIA_MAP);
    sandbox.network.rules.push({path: '/maps/api/place/details', kind: 'dropRequest', times: 1});
    await leaveMap(result);
    if (result) await screen.findByText(Strings.NETWORK_ERROR);
    await waitFor(() => expect(screen.getByDisplayValue('12b')).toBeOnTheScreen());
    expect(writes).toEqual([]);
  });
});

test('a load of the address book leaves the form open', async () => {
  const getAddress = jest.spyOn(Actions, 'getAddress');
  const load = sandbox.hold('/addressBook');
  await openAddresses('MyProfile2');
  await press(Strings.ADD_NEW_ADDRESS);
  load.release();
  await waitForCalls(getAddress);
  fireEvent.changeText(screen.getByPlaceholderText(Strings.SEARCH_LOCATION), ' ');
  await press(Strings.SAVE_ADDRESS);
  expect(screen.getAllByText(/Please enter your new address/)).not.toEqual([]);
});
