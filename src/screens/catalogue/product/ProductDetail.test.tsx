/*
 * Tests both product detail designs against a sandbox that stands in for the server. Shared cases
 * run once per design, and the later ones cover a single design or the timing of requests. The
 * sandbox's database is both the source of expected values and the place where results are
 * checked. Timing cases hold a response back, act in the meantime and then release it, so the
 * order of events is fixed.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {toggleWishlist} from '@/models/catalogue/wishlist';
import {goBack, pushRoute} from '@/routing/navigate';
import {selectCartCount} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {currentRouteName, openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {ProductDetail} from './ProductDetail';
import {ProductDetail2} from './ProductDetail2';

/**
 * Replaced before each test, since tests change its products, network rules and clock.
 */
let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
});

const findProduct = (title: string) =>
  sandbox.db.catalogue.products.find(product => product.title === title)!;

/**
 * Waits until the title is on screen, so it suits only pages that load. The title may appear more
 * than once, and a query for a single match would then fail.
 */
async function open(Screen: typeof ProductDetail, title: string, showAddToCart = false) {
  const {id} = findProduct(title);
  await openScreen({productDetail: () => Screen}, 'productDetail', {data: {id, showAddToCart}});
  await screen.findAllByText(title);
}
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', {name}));
/**
 * The page itself can have a button of the same name, so the last match is taken as the one in the
 * add-on sheet.
 */
const confirmAddons = () => fireEvent.press(screen.getAllByRole('button', {name: Strings.ADDTOCART}).at(-1)!);

// Each entry is a name and a component. The name fills the test title and is ignored as an
// argument.
describe.each(Object.entries({ProductDetail, ProductDetail2}))('%s', (_, Screen) => {
  test('adds a product once its required add-ons are selected, then closes the screen', async () => {
    await open(Screen, 'Shoyu ramen');
    press(/^ADD/);
    // Confirms with nothing ticked first, which must leave the sheet open with a warning for each
    // of the two required groups.
    confirmAddons();
    expect(screen.getAllByText(`${Strings.MIN} 1 ${Strings.REQUIRED}`)).toHaveLength(2);
    const [noodles, topping] = findProduct('Shoyu ramen').add_on;
    for (const set of [noodles!, topping!]) {
      fireEvent.press(screen.getByRole('checkbox', {name: new RegExp(set.setoptions[0]!.title, 'i')}));
    }
    confirmAddons();
    // The page was opened on top of home, so being back there shows that it closed itself after
    // the add.
    await waitFor(() => expect(currentRouteName()).toBe('home'));
    expect(selectCartCount(AppStore.getState())).toBe(1);
    expect(sandbox.invalidRequests).toEqual([]);
  });

  test('a product opened from the related products has no add button', async () => {
    // The third argument sets showAddToCart, and both designs treat a true value as read-only.
    await open(Screen, 'Wool socks', true);
    expect(screen.queryByRole('button', {name: /^ADD/})).toBeNull();
  });

  test('a response without the product is a failure with a retry', async () => {
    // Applies to one request only, so the retry gets the real product. The shared open helper is
    // not used because it would wait for a title that cannot appear yet.
    sandbox.network.rules.push({path: '/product', kind: 'noData', times: 1});
    const {id, title} = sandbox.db.catalogue.products[0]!;
    await openScreen({productDetail: () => Screen}, 'productDetail', {data: {id}});
    fireEvent.press(await screen.findByRole('button', {name: Strings.TRY_AGAIN}));
    await screen.findAllByText(title);
  });

  test('shows a product whose option lists are null or absent', async () => {
    sandbox.network.untidy = 'innerLists';
    // Picks a product with variant sets, because only there do the inner option lists matter.
    const {id} = sandbox.db.catalogue.products.find(({variant_set}) => variant_set.length)!;
    await openScreen({productDetail: () => Screen}, 'productDetail', {data: {id}});
    await screen.findByRole('button', {name: /^ADD/});
  });

  test('an add that finishes after the user has moved on closes no screen', async () => {
    await open(Screen, 'Tiramisù');
    press(/^ADD/);
    // Leaves the page without waiting for the add. The success message then proves that the add
    // finished while home was on top.
    act(() => pushRoute('home'));
    await screen.findByText(Strings.PRODUCT_ADDED_SUCCESS);
    // Going back once must reveal the product page. Had the late add closed a screen, another
    // route would be current.
    act(() => goBack());
    expect(currentRouteName()).toBe('productDetail');
  });
});

test('a wishlist response keeps the variant that was selected while it was in flight', async () => {
  await signInAs('mia@example.com');
  await open(ProductDetail, 'Wool socks');
  const {variant_set, variant} = findProduct('Wool socks');
  const [first, second] = variant_set[0]!.options;
  press(first!.title);
  // The first option's lookup has to finish before the holds below are set, or its request could
  // be the one that is caught.
  await waitFor(() => expect(screen.getByRole('button', {name: /^ADD/})).toBeEnabled());
  const wishlistUpdate = sandbox.hold('/wishlist/update');
  const lookup = sandbox.hold('/productByVariant');
  press(Strings.WISHLIST);
  press(second!.title);
  // Makes sure that the second option's lookup is on its way before the wishlist response arrives.
  // The response thus lands between selection and lookup result, where it could overwrite the
  // selection.
  await lookup.received;
  wishlistUpdate.release();
  await waitFor(() => expect(screen.getByRole('button', {name: Strings.WISHLIST})).toBeSelected());
  lookup.release();
  await waitFor(() => expect(screen.getByRole('button', {name: /^ADD/})).toBeEnabled());
  await act(async () => press(/^ADD/));
  // The cart line must carry the variant of the second option. The first variant's id here would
  // mean that the wishlist response had brought the old selection back.
  const selected = variant.find(({options}) => options.includes(second!.id))!;
  expect(sandbox.db.sales.carts.flatMap(({lines}) => lines).at(-1)?.variantId).toBe(selected.id);
});

test('a heart that was tapped before the page opened does not stop it from loading', async () => {
  await signInAs('mia@example.com');
  const {id, title} = findProduct('Wool socks');
  const load = sandbox.hold('/product/');
  // Not awaited on purpose: the toggle has to be still running when the page opens.
  const toggled = toggleWishlist({id});
  await openScreen({productDetail: () => ProductDetail}, 'productDetail', {data: {id}});
  await load.received;
  // Lets the toggle finish while the product request is held, so the wishlist change arrives
  // before there is a product to apply it to.
  await act(() => toggled);
  load.release();
  await screen.findAllByText(title);
});

test('in the first design, a closed vendor disables the add button and shows a notice', async () => {
  // Moves the sandbox clock to a time at which the vendor is closed.
  sandbox.clock.now = Date.parse('2026-06-01T20:00:00Z');
  await open(ProductDetail, 'Flat white');
  expect(screen.getByText(Strings.VENDOR_NOT_ACCEPTING_ORDERS)).toBeOnTheScreen();
  expect(screen.getByRole('button', {name: /^ADD/})).toBeDisabled();
});

test('the second design starts at 1 and steps by 1 up to the stock, whatever the batch size', async () => {
  // Object.assign changes the sandbox's own product, so the page loads these values. A minimum and
  // batch of 2 would show up in the quantity if this design used them.
  const product = Object.assign(findProduct('Tiramisù'), {minimum_order_count: 2, batch_count: 2});
  product.variant[0]!.quantity = 3;
  const add = jest.spyOn(Actions, 'addProductsToCart');
  await open(ProductDetail2, product.title);
  // Starting at 1 with a stock of 3, the first two taps lead to 2 and 3. The third goes past the
  // stock and brings up the message instead.
  for (let taps = 0; taps < 3; taps++) press('+');
  await screen.findByText(Strings.MAXIMUM_LIMIT_REACHED);
  await act(async () => press(Strings.ADDTOCART));
  expect(add.mock.calls[0]![0]).toMatchObject({quantity: 3});
});
