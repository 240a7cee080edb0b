import {act, renderHook, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {selectCartCount} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {alerts, type Alert} from '@/utils/feedback/dialogs';
import {startSandbox, type TestSandbox} from '../../../tools/jest/sandbox';
import {useProductChoice} from './useProductChoice';

let sandbox: TestSandbox;
let asked: Alert[];

beforeEach(async () => {
  sandbox = startSandbox();
  asked = [];
  alerts.listen(alert => asked.push(alert));
  await Actions.initApp();
});

const named = (title: string) => sandbox.world.catalogue.products.find(product => product.title === title)!;

async function open(title: string) {
  const product = named(title);
  const {result} = renderHook(() => useProductChoice(product.id));
  await act(async () => result.current.refresh());
  await waitFor(() => expect(result.current.shown).toBeDefined());
  /** Taps the options of these names, one right after the other. */
  const mark = async (...titles: string[]) => {
    for (const option of titles) {
      const found = product.variant_set.flatMap(set => set.options).find(each => each.title === option)!;
      await act(async () => result.current.toggleVariant(found));
    }
  };
  return {product, page: result, mark};
}

/** What the cart took in last. */
const line = () => sandbox.world.books.carts[0]!.lines.at(-1)!;

test('with nothing marked the variant whose price is shown is sold, and so it is again after marks are taken back', async () => {
  const {product, page, mark} = await open('Wool socks');
  const [first, second] = product.variant_set[0]!.options;
  await mark(second!.title);
  await waitFor(() => expect(page.current.lookUp).toBe('found'));
  await mark(second!.title);
  expect(page.current).toMatchObject({canAdd: true, price: Number(product.variant[0]!.price)});
  await act(async () => void (await page.current.add()));
  expect(line().variantId).toBe(product.variant.find(({options}) => options.includes(first!.id))!.id);
});

test('what is marked is what is sold, though the answers come in the wrong order', async () => {
  const {product, page, mark} = await open('Linen shirt');
  const [sizes, colours] = product.variant_set;
  const wanted = product.variant.at(-1)!;
  const [size, colour] = [sizes!, colours!].map(set =>
    set.options.find(({id}) => wanted.options.includes(id))!,
  );
  sandbox.trouble.reversed = true;
  await mark(sizes!.options[0]!.title, size!.title, colour!.title);
  expect(page.current.canAdd).toBe(false);
  await waitFor(() => expect(page.current.lookUp).toBe('found'), {timeout: 3000});
  await act(() => new Promise(resolve => setTimeout(resolve, 200))); // the two late ones
  sandbox.trouble.reversed = false;
  expect(page.current.price).toBe(Number(wanted.price));
  await act(async () => void (await page.current.add()));
  expect(line().variantId).toBe(wanted.id);
});

test('nothing is sold while the marked options have no variant for an answer', async () => {
  const {product, page, mark} = await open('Wool socks');
  sandbox.trouble.rules.push({path: '/productByVariant', kind: 'drop', times: 1});
  await mark(product.variant_set[0]!.options[1]!.title);
  await waitFor(() => expect(page.current.lookUp).toBe('failed'));
  expect(page.current.canAdd).toBe(false);
  await act(async () => void (await page.current.add()));
  expect(sandbox.calls).not.toContain('POST /cart/add');

  await act(async () => page.current.refresh());
  await waitFor(() => expect(page.current.canAdd).toBe(true));
});

test('options that do not go together are told apart from failures, and giving one up mends it', async () => {
  const {product, page, mark} = await open('Linen shirt');
  const [sizes, colours] = product.variant_set;
  const made = (...options: number[]) =>
    product.variant.some(variant => options.every(id => variant.options.includes(id)));
  const [size, colour] = sizes!.options
    .flatMap(one => colours!.options.map(other => [one, other] as const))
    .find(([one, other]) => !made(one.id, other.id))!;
  await mark(size.title, colour.title);
  await waitFor(() => expect(page.current.lookUp).toBe('none'));
  expect(page.current.canAdd).toBe(false);
  await mark(colour.title, size.title);
  await waitFor(() => expect(page.current).toMatchObject({lookUp: undefined, canAdd: true}));
});

test.each([
  ['Cancel', 'Pinot Noir from the lake', 1],
  ['Clear Cart', 'Pinot Noir from the lake', 2],
])('a cart that cannot hold both: %s', async (button, title, quantity) => {
  const bread = named('Butter croissant');
  await Actions.addProductsToCart({
    sku: bread.sku,
    quantity: 2,
    product_variant_id: bread.variant[0]!.id,
    type: 'delivery',
  });
  const {page} = await open(title);
  await act(async () => page.current.more());
  let adding: Promise<unknown>;
  await act(async () => void (adding = page.current.add()));
  await waitFor(() => expect(asked).toHaveLength(1));
  expect(page.current.isAdding).toBe(false); // the question must be in reach
  await act(async () => {
    asked[0]!.buttons.find(({text}) => text === button)!.onPress!();
    await adding;
  });
  const isBread = line().productId === bread.id;
  expect([isBread, line().quantity]).toEqual([button === 'Cancel', 2]);
  if (!isBread) expect(selectCartCount(AppStore.getState())).toBe(quantity);
});
