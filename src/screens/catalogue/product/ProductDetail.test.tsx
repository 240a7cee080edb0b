import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {selectCartCount} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {currentRouteName, openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {ProductDetail} from './ProductDetail';

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
});

async function open(title: string, showAddToCart = false) {
  const {id} = sandbox.db.catalogue.products.find(product => product.title === title)!;
  await openScreen({productDetail: () => ProductDetail}, 'productDetail', {data: {id, showAddToCart}});
  await screen.findAllByText(title);
}
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', {name}));

test('adds a product once its required add-ons are selected, then closes the screen', async () => {
  await open('Shoyu ramen');
  press(/^ADD/);
  press(Strings.ADDTOCART);
  expect(screen.getAllByText(`${Strings.MIN} 1 ${Strings.REQUIRED}`)).toHaveLength(2);
  const [noodles, topping] = sandbox.db.catalogue.products.find(({title}) => title === 'Shoyu ramen')!.add_on;
  for (const set of [noodles!, topping!]) {
    fireEvent.press(screen.getByRole('checkbox', {name: new RegExp(set.setoptions[0]!.title, 'i')}));
  }
  press(Strings.ADDTOCART);
  await waitFor(() => expect(currentRouteName()).toBe('home'));
  expect(selectCartCount(AppStore.getState())).toBe(1);
  expect(sandbox.invalidRequests).toEqual([]);
});

test('a product opened from the related products has no add button', async () => {
  await open('Wool socks', true);
  expect(screen.queryByRole('button', {name: /^ADD/})).toBeNull();
});

test('a closed vendor disables the add button and shows a notice', async () => {
  sandbox.clock.now = Date.parse('2026-06-01T20:00:00Z');
  await open('Flat white');
  expect(screen.getByText(Strings.VENDOR_NOT_ACCEPTING_ORDERS)).toBeOnTheScreen();
  expect(screen.getByRole('button', {name: /^ADD/})).toBeDisabled();
});

test('a response without the product is a failure with a retry', async () => {
  sandbox.network.rules.push({path: '/product', kind: 'noData', times: 1});
  const {id, title} = sandbox.db.catalogue.products[0]!;
  await openScreen({productDetail: () => ProductDetail}, 'productDetail', {data: {id}});
  fireEvent.press(await screen.findByRole('button', {name: Strings.TRY_AGAIN}));
  await screen.findAllByText(title);
});

test('shows a product whose option lists are null or absent', async () => {
  sandbox.network.untidy = 'innerLists';
  const {id} = sandbox.db.catalogue.products.find(({variant_set}) => variant_set.length)!;
  await openScreen({productDetail: () => ProductDetail}, 'productDetail', {data: {id}});
  await screen.findByRole('button', {name: /^ADD/});
});
