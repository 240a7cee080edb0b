/*
 * Tests the location screen through its rendered inputs and buttons, and checks which route is
 * open afterwards and with which params. The stubbed `fetch` leaves each request pending until the
 * test calls its responder, so a test decides the order in which responses arrive. The last test
 * needs no such control and replaces the stub with one that answers at once.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Strings} from '@/languages/strings';
import {permissions} from '@/platform/permissions';
import {position} from '@/platform/position';
import {goBack, navigationRef} from '@/routing/navigate';
import {openScreen} from '@test/openScreen';
import {addressScreens} from './screens';

/** Resolves a pending maps request, by its query or place id. */
let responders: Map<string, (body: object) => Promise<void>>;

beforeEach(async () => {
  responders = new Map();
  globalThis.fetch = (url => {
    const {searchParams: query} = new URL(String(url));
    return new Promise<Response>(resolve => {
      // A search is stored under its text and a details request under its place id. The keys are
      // case-sensitive: 'opera' answers the search, 'Opera' the details of the place found. `act`
      // lets React process the response before the test continues.
      responders.set(query.get('query') ?? query.get('place_id') ?? '', body =>
        act(async () => resolve(Response.json(body))),
      );
    });
  }) as typeof fetch;
  await openScreen({Location: addressScreens.Location}, 'Location', {type: 'Home1'});
});

const searchInput = () => screen.getByPlaceholderText(Strings.SEARCH_LOCATION);
const type = (text: string) => fireEvent.changeText(searchInput(), text);
/**
 * The name doubles as the place id, so pressing a result makes a request that is stored under that
 * name.
 */
const searchResponse = (name: string) => ({
  results: [{place_id: name, name, formatted_address: `${name} 1`}],
});
const opera = {formatted_address: 'Opera 1', geometry: {location: {lat: 47, lng: 8}}};

test('a stale search response does not replace newer results', async () => {
  type('op');
  type('opera');
  // The newer query is answered first, so the response for 'op' arrives when its text is no longer
  // in the input.
  await responders.get('opera')!(searchResponse('Opera'));
  await responders.get('op')!(searchResponse('Optician'));
  expect(screen.queryByText('Optician')).toBeNull();

  fireEvent.press(screen.getByText('Opera'));
  await responders.get('Opera')!({result: opera});
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'home', params: {details: opera}});
});

test.each<[string, object, () => void]>([
  ['left the screen', {name: 'home', params: undefined}, () => goBack()],
  ['returned to the input', {name: 'Location'}, () => fireEvent(searchInput(), 'focus')],
])('does not pass on a place that loads after the user has %s', async (_, route, interrupt) => {
  type('opera');
  await responders.get('opera')!(searchResponse('Opera'));
  fireEvent.press(screen.getByText('Opera'));
  // The interruption has to fall between the press and the details response, because only then is
  // a selection pending that can be cancelled.
  await act(async () => interrupt());
  await responders.get('Opera')!({result: opera});
  expect(navigationRef.getCurrentRoute()).toMatchObject(route);
});

test.each([
  ['the address from the device’s geocoder', () => Promise.resolve('Opera 1'), 'Opera 1'],
  ['no address, if that fails too', () => Promise.reject(new Error('No geocoder')), ''],
])(
  'without the map service, passes on the device position with %s',
  async (_, addressAt, formatted_address) => {
    // The map service now refuses every request, so the address can only come from
    // `position.addressAt`. If that rejects too, the position must still be passed on, with an
    // empty address.
    globalThis.fetch = (async () => Response.json({status: 'REQUEST_DENIED', results: []})) as typeof fetch;
    jest.spyOn(permissions, 'checkLocation').mockResolvedValueOnce('granted');
    jest.spyOn(position, 'current').mockResolvedValueOnce({latitude: 47, longitude: 8});
    jest.spyOn(position, 'addressAt').mockImplementationOnce(addressAt);
    fireEvent.press(screen.getByRole('button', {name: Strings.USECURRENTLOACTION}));
    await waitFor(() =>
      expect(navigationRef.getCurrentRoute()).toMatchObject({
        name: 'home',
        params: {details: {...opera, formatted_address}},
      }),
    );
  },
);
