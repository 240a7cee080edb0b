import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {goBack, pushRoute} from '@/routing/navigate';
import {front, openScreen} from '../../../../tools/jest/openScreen';
import {startSandbox, type TestSandbox} from '../../../../tools/jest/sandbox';
import {Filter} from '../filter/Filter';
import {ProductList} from './ProductList';

const LIST = 'GET /vendor/25';
const FILTERED = 'POST /vendor/filters/25';

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  sandbox.calls.length = 0;
});

const open = () =>
  openScreen({productList: () => ProductList, filter: () => Filter}, 'productList', {
    data: {id: 25, vendor: true},
  });
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));

test('opening asks once, and coming back asks again behind the rows', async () => {
  await open();
  await screen.findByText('Linen shirt');
  expect(sandbox.calls).toEqual([LIST]);
  act(() => pushRoute('home'));
  act(() => goBack());
  expect(screen.getByText('Linen shirt')).toBeOnTheScreen();
  await waitFor(() => expect(sandbox.calls).toEqual([LIST, LIST]));
});

test('what is chosen to filter by is asked for at once, shown again, and can be cleared', async () => {
  await open();
  await screen.findByText('Wool socks');
  press(Strings.FILTER);
  fireEvent.press(screen.getByText('Size'));
  fireEvent.press(screen.getByText('M'));
  press(Strings.APPLY);
  await waitFor(() => expect(sandbox.calls.at(-1)).toBe(FILTERED));
  await waitFor(() => expect(front()).toBe('productList'), {timeout: 2000});
  expect(screen.getByText('Linen shirt')).toBeOnTheScreen();
  expect(screen.queryByText('Wool socks')).toBeNull();

  press(Strings.FILTER);
  fireEvent.press(screen.getByText('Size'));
  expect(screen.getByRole('checkbox', {name: 'M'})).toBeChecked();
  press(Strings.CLEAR);
  await screen.findByText('Wool socks', {}, {timeout: 2000});
  expect(sandbox.calls.at(-1)).toBe(LIST);
  expect(sandbox.complaints).toEqual([]);
});

test('a list that did not come can be asked for again', async () => {
  sandbox.trouble.rules.push({path: '/vendor', kind: 'refuse', times: 1});
  await open();
  fireEvent.press(await screen.findByRole('button', {name: Strings.TRY_AGAIN}));
  await screen.findByText('Linen shirt');
});
