import {act, fireEvent, screen} from '@testing-library/react-native';
import {Strings} from '@/languages/strings';
import {goBack, navigationRef} from '@/routing/navigate';
import {openScreen} from '../../../tools/jest/openScreen';
import {addressScreens} from './screens';

/** The map services answer when the test says so. */
let answers: Map<string, (reply: object) => Promise<void>>;

beforeEach(async () => {
  answers = new Map();
  globalThis.fetch = (address => {
    const {searchParams: query} = new URL(String(address));
    return new Promise<Response>(resolve => {
      answers.set(query.get('query') ?? query.get('place_id') ?? '', reply =>
        act(async () => resolve(Response.json(reply))),
      );
    });
  }) as typeof fetch;
  await openScreen({Location: addressScreens.Location}, 'Location', {type: 'Home1'});
});

const type = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(Strings.SEARCH_LOCATION), text);
const found = (name: string) => ({results: [{place_id: name, name, formatted_address: `${name} 1`}]});
const opera = {formatted_address: 'Opera 1', geometry: {location: {lat: 47, lng: 8}}};

test('a late answer to an older text does not replace the newer one', async () => {
  type('op');
  type('opera');
  await answers.get('opera')!(found('Opera'));
  await answers.get('op')!(found('Optician'));
  expect(screen.queryByText('Optician')).toBeNull();

  fireEvent.press(screen.getByText('Opera'));
  await answers.get('Opera')!({result: opera});
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'home', params: {details: opera}});
});

test('who has left is not moved when the place is known at last', async () => {
  type('opera');
  await answers.get('opera')!(found('Opera'));
  fireEvent.press(screen.getByText('Opera'));
  await act(async () => goBack());
  await answers.get('Opera')!({result: opera});
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'home', params: undefined});
});
