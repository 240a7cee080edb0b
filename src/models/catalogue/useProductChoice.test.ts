import {act, renderHook, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {selectCartCount} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {alerts, type Alert} from '@/utils/feedback/dialogs';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {waitForCalls} from '@test/waitForCalls';
import {useProductChoice, type ProductChoiceOptions} from './useProductChoice';

let sandbox: TestSandbox;
let shownAlerts: Alert[];

beforeEach(async () => {
  sandbox = startSandbox();
  shownAlerts = [];
  alerts.listen(alert => shownAlerts.push(alert));
  await Actions.initApp();
});

const findProduct = (title: string) =>
  sandbox.db.catalogue.products.find(product => product.title === title)!;

async function open(title: string, options?: ProductChoiceOptions) {
  const product = findProduct(title);
  const {result} = renderHook(() => useProductChoice(product.id, options));
  await act(async () => result.current.refresh());
  await waitFor(() => expect(result.current.details).toBeDefined());
  /** Toggles the options with these titles in quick succession. */
  const toggle = async (...titles: string[]) => {
    for (const option of titles) {
      const found = product.variant_set.flatMap(set => set.options).find(each => each.title === option)!;
      await act(async () => result.current.toggleVariant(found));
    }
  };
  return {product, result, toggle};
}

/** Returns the line most recently added to the cart. */
const lastLine = () => sandbox.db.sales.carts[0]!.lines.at(-1)!;

test('adds the default variant, whose price is shown, after all options are deselected', async () => {
  const {product, result, toggle} = await open('Wool socks');
  const [first, second] = product.variant_set[0]!.options;
  await toggle(second!.title);
  await waitFor(() => expect(result.current.lookupStatus).toBe('found'));
  await toggle(second!.title);
  expect(result.current).toMatchObject({canAdd: true, price: Number(product.variant[0]!.price)});
  await act(async () => void (await result.current.add()));
  expect(lastLine().variantId).toBe(product.variant.find(({options}) => options.includes(first!.id))!.id);
});

test.each([
  {resetsAddons: false, remaining: 1},
  {resetsAddons: true, remaining: 0},
])('with resetsAddons $resetsAddons, deselecting the options leaves $remaining add-on', async options => {
  findProduct('Wool socks').add_on = findProduct('Shoyu ramen').add_on;
  const {product, result, toggle} = await open('Wool socks', options);
  const [set] = product.add_on;
  await act(async () => result.current.toggleAddon(set!, set!.setoptions[0]!));
  const {title} = product.variant_set[0]!.options[0]!;
  await toggle(title, title);
  expect(Object.keys(result.current.addons)).toHaveLength(options.remaining);
});

test('adds the selected variant even if lookup responses arrive out of order', async () => {
  const {product, result, toggle} = await open('Linen shirt');
  const [sizes, colours] = product.variant_set;
  const expected = product.variant.at(-1)!;
  const [size, colour] = [sizes!, colours!].map(set =>
    set.options.find(({id}) => expected.options.includes(id))!,
  );
  const lookUpVariant = jest.spyOn(Actions, 'getProductDetailByVariants');
  const holdLookup = () => sandbox.hold('/productByVariant', {when: 'after'});
  const [first, second, last] = [holdLookup(), holdLookup(), holdLookup()];
  await toggle(sizes!.options[0]!.title, size!.title, colour!.title);
  expect(result.current.canAdd).toBe(false);
  last.release();
  await waitFor(() => expect(result.current.lookupStatus).toBe('found'));
  second.release();
  first.release();
  await waitForCalls(lookUpVariant);
  expect(result.current.price).toBe(Number(expected.price));
  await act(async () => void (await result.current.add()));
  expect(lastLine().variantId).toBe(expected.id);
});

test('cannot add after a failed variant lookup until a retry succeeds', async () => {
  const {product, result, toggle} = await open('Wool socks');
  sandbox.network.rules.push({path: '/productByVariant', kind: 'dropRequest', times: 1});
  await toggle(product.variant_set[0]!.options[1]!.title);
  await waitFor(() => expect(result.current.lookupStatus).toBe('failed'));
  expect(result.current).toMatchObject({canAdd: false, price: Number(product.variant[0]!.price)});
  await act(async () => void (await result.current.add()));
  expect(sandbox.calls).not.toContain('POST /cart/add');

  await act(async () => result.current.refresh());
  await waitFor(() => expect(result.current.canAdd).toBe(true));
});

test('distinguishes an unavailable combination from a failure, and recovers when it is deselected', async () => {
  const {product, result, toggle} = await open('Linen shirt');
  const [sizes, colours] = product.variant_set;
  const hasVariant = (...options: number[]) =>
    product.variant.some(variant => options.every(id => variant.options.includes(id)));
  const [size, colour] = sizes!.options
    .flatMap(one => colours!.options.map(other => [one, other] as const))
    .find(([one, other]) => !hasVariant(one.id, other.id))!;
  await toggle(size.title, colour.title);
  await waitFor(() => expect(result.current.lookupStatus).toBe('unavailable'));
  expect(result.current.canAdd).toBe(false);
  await toggle(colour.title, size.title);
  await waitFor(() => expect(result.current).toMatchObject({lookupStatus: undefined, canAdd: true}));
});

test.each([
  ['Cancel', 'Pinot Noir from the lake', 1],
  ['Clear Cart', 'Pinot Noir from the lake', 2],
])('on a cart conflict, the user presses %s', async (button, title, quantity) => {
  const bread = findProduct('Butter croissant');
  await Actions.addProductsToCart({
    sku: bread.sku,
    quantity: 2,
    product_variant_id: bread.variant[0]!.id,
    type: 'delivery',
  });
  const {result} = await open(title);
  await act(async () => result.current.increase());
  let adding: Promise<unknown>;
  await act(async () => void (adding = result.current.add()));
  await waitFor(() => expect(shownAlerts).toHaveLength(1));
  expect(result.current.isAdding).toBe(false); // the loader must not cover the dialog
  await act(async () => {
    shownAlerts[0]!.buttons.find(({text}) => text === button)!.onPress!();
    await adding;
  });
  const isBread = lastLine().productId === bread.id;
  expect([isBread, lastLine().quantity]).toEqual([button === 'Cancel', 2]);
  if (!isBread) expect(selectCartCount(AppStore.getState())).toBe(quantity);
});

test('the badge counts a product whose response was lost', async () => {
  const {result} = await open('Wool socks');
  sandbox.network.rules.push({path: '/cart/add', kind: 'dropResponse', times: 1});
  await act(async () => void (await result.current.add()));
  await waitFor(() => expect(selectCartCount(AppStore.getState())).toBe(lastLine().quantity));
});
