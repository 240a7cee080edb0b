import {act, fireEvent, screen} from '@testing-library/react-native';
import {Strings} from '@/languages/strings';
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
      responders.set(query.get('query') ?? query.get('place_id') ?? '', body =>
        act(async () => resolve(Response.json(body))),
      );
    });
  }) as typeof fetch;
  await openScreen({Location: addressScreens.Location}, 'Location', {type: 'Home1'});
});

const type = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(Strings.SEARCH_LOCATION), text);
const searchResponse = (name: string) => ({
  results: [{place_id: name, name, formatted_address: `${name} 1`}],
});
const opera = {formatted_address: 'Opera 1', geometry: {location: {lat: 47, lng: 8}}};

test('a stale search response does not replace newer results', async () => {
  type('op');
  type('opera');
  await responders.get('opera')!(searchResponse('Opera'));
  await responders.get('op')!(searchResponse('Optician'));
  expect(screen.queryByText('Optician')).toBeNull();

  fireEvent.press(screen.getByText('Opera'));
  await responders.get('Opera')!({result: opera});
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'home', params: {details: opera}});
});

test('does not pass on a place that loads after the user has left the screen', async () => {
  type('opera');
  await responders.get('opera')!(searchResponse('Opera'));
  fireEvent.press(screen.getByText('Opera'));
  await act(async () => goBack());
  await responders.get('Opera')!({result: opera});
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'home', params: undefined});
});
