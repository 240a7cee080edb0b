import {Actions} from '@/actions/actions';
import type {Product} from '@/domain/catalogue/product';
import {minQuantity} from '@/domain/catalogue/quantity';
import {rowQuantity} from '@/domain/menu/inlineLines';
import {needsChoices} from '@/domain/menu/menuItem';
import {Strings} from '@/languages/strings';
import {addToCart} from '@/models/cart/addToCart';
import {clearCart, fetchCart} from '@/models/cart/cartRequests';
import {changeOrderEntries, getOrderEntries} from '@/models/cart/orderEntries';
import {loadProducts} from '@/models/catalogue/productSource';
import {selectCartCount} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {alerts, type Alert} from '@/utils/feedback/dialogs';
import {flashes} from '@/utils/feedback/messages';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import type {Cart} from '../../../../sandbox/db/types';
import type {FailureRule} from '../../../../sandbox/engine/network';
import {createInlineCart, type InlineCartController} from './createInlineCart';

const [UPDATE, REMOVE, LOOKUP] = [
  '/cart/updateQuantity',
  '/cart/remove',
  '/cart/product/variant/different-addons',
];

let sandbox: TestSandbox;
let cart: InlineCartController;
let shownAlerts: Alert[];
let errors: string[];

beforeEach(async () => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate']});
  sandbox = startSandbox();
  [shownAlerts, errors] = [[], []];
  alerts.listen(alert => shownAlerts.push(alert));
  flashes.listen(({kind, text}) => kind === 'danger' && errors.push(text));
  await Actions.initApp();
  cart = createInlineCart({checksVendor: true});
});

afterEach(async () => {
  await elapse(10_000);
  jest.useRealTimers();
  expect(sandbox.invalidRequests).toEqual([]);
});

/** Moves the clock in small steps, and lets the responses that are due arrive. */
async function elapse(ms: number) {
  for (let left = ms; left >= 0; left -= 100) {
    for (let turn = 0; turn < 4; turn++) await new Promise(resolve => setImmediate(resolve));
    jest.advanceTimersByTime(Math.min(left, 100));
  }
}

/** Waits until no timer is left, and so no delayed request either. */
async function settle() {
  do await elapse(500);
  while (jest.getTimerCount());
}

const loadVendor = (name: string) => {
  const {id} = sandbox.db.catalogue.vendors.find(vendor => vendor.name === name)!;
  return cart.loadPage(() => loadProducts({id, vendor: true}, undefined, 1, {headers: {groups: ['device']}}));
};
const listed = async (title: string, vendor = 'Besenkammer') =>
  (await loadVendor(vendor)).rows.find(row => row.translation_title === title)!;

const shown = ({id}: Product) => rowQuantity(cart.lines.get(), id);
const stored = ({id}: Product) =>
  (sandbox.db.sales.carts[0]?.lines ?? []).filter(line => line.productId === id).map(line => line.quantity);
const storedTotal = (product: Product) => stored(product).reduce((sum, quantity) => sum + quantity, 0);
const countOf = (path: string) => sandbox.calls.filter(call => call.endsWith(path)).length;
const failOnce = (path: string, kind: FailureRule['kind'] = 'serverError') =>
  sandbox.network.rules.push({path, kind, times: 1});

async function added(title: string, vendor?: string) {
  const product = await listed(title, vendor);
  await cart.add(product);
  return product;
}

async function addBrush(option: number, quantity: number) {
  const brush = await listed('Hand brush');
  const {id, addon_id} = brush.add_on![0]!.setoptions![option]!;
  const request = {sku: brush.sku, quantity, product_variant_id: brush.variant![0]!.id};
  await cart.addLine(brush, {...request, addon_ids: [addon_id], addon_options: [id]}, () => undefined);
  return brush;
}

test('sends one update per product for a burst of taps', async () => {
  const [cloth, pegs] = [await added('Dishcloth'), await added('Clothes peg')];
  for (const product of [cloth, pegs, cloth, pegs, cloth]) void cart.step(product, 1);
  expect([shown(cloth), shown(pegs)]).toEqual([6, 18]);
  await elapse(699);
  expect(countOf(UPDATE)).toBe(0);
  await elapse(100);
  expect([countOf(UPDATE), stored(cloth), stored(pegs)]).toEqual([2, [6], [18]]);
});

test.each([
  ['a refused update returns to the confirmed quantity', [1, 1, 1, 1, -1], undefined, 1],
  ['a failed removal restores the row', [-1], [REMOVE, 'serverError'], 1],
  ['an update whose response is lost ends as the cart has it', [1], [UPDATE, 'dropResponse'], 2],
] as const)('%s', async (_, taps, failure, expected) => {
  const bucket = await added('Zinc bucket');
  if (failure) failOnce(failure[0], failure[1]);
  for (const direction of taps) void cart.step(bucket, direction);
  await elapse(1000);
  expect([shown(bucket), stored(bucket), errors.length]).toEqual([expected, [expected], 1]);
});

test.each(['serverError', 'dropResponse'] as const)(
  'taps during an update that fails (%s) are sent after it',
  async kind => {
    const cloth = await added('Dishcloth');
    const tap = (times: number) => Array.from({length: times}, () => void cart.step(cloth, 1));
    const hold = sandbox.hold(UPDATE);
    failOnce(UPDATE, kind);
    tap(5);
    await elapse(800);
    tap(5);
    hold.release();
    await elapse(1000);
    expect([shown(cloth), stored(cloth), errors]).toEqual([13, [13], []]);
  },
);

test.each([
  ['adds the product again after a removal', undefined, 3, 2],
  ['restores the row if the removal has failed', 'serverError', 4, 1],
] as const)('ADD %s', async (_, failure, quantity, adds) => {
  const cloth = await added('Dishcloth');
  void cart.step(cloth, 1);
  await cart.flush();
  void cart.step(cloth, -1);
  void cart.step(cloth, -1);
  if (failure) failOnce(REMOVE, failure);
  await cart.add(cloth);
  expect([shown(cloth), stored(cloth), countOf('/cart/add')]).toEqual([quantity, [quantity], adds]);
});

test('ADD on a customisable product sends its pending removal first', async () => {
  const brush = await addBrush(0, 1);
  await cart.step(brush, -1);
  await cart.add(brush);
  expect([stored(brush), cart.prompt.get()?.type]).toEqual([[], 'customise']);
});

test('an add whose response is lost is not repeated', async () => {
  failOnce('/cart/add', 'dropResponse');
  failOnce('/cart/list');
  const product = await added('Dishcloth');
  expect(shown(product)).toBe(0); // the user has seen an error, and tries again
  await cart.add(product);
  expect([shown(product), stored(product), countOf('/cart/add')]).toEqual([3, [3], 1]);
});

test('a removal keeps the table until the cart is empty', async () => {
  const products = [await added('Dustpan'), await added('Dishcloth')];
  const [{id}] = sandbox.db.sales.carts as [Cart];
  changeOrderEntries({id}, {tableId: 4});
  const tables = [];
  for (const product of products) {
    void cart.step(product, -1);
    await cart.flush();
    tables.push(getOrderEntries({id}).tableId);
  }
  expect(tables).toEqual([4, undefined]);
});

test('loading the cart waits for pending updates', async () => {
  void cart.step(await added('Dustpan'), 1);
  expect((await fetchCart({type: 'delivery'})).data?.products?.[0]?.vendor_products?.[0]?.quantity).toBe(2);
});

test.each([
  ['an add', '/checkIsolateSingleVendor', async () => void cart.add(await listed('Dishcloth')), 3],
  ['a step that waits for its lookup', LOOKUP, async () => void cart.step(await addBrush(0, 2), -1), 1],
])('loading the cart waits for %s', async (_, path, tap, quantity) => {
  const hold = sandbox.hold(path);
  await tap();
  const response = fetchCart({type: 'delivery'});
  await elapse(100);
  hold.release();
  expect((await response).data?.products?.[0]?.vendor_products?.[0]?.quantity).toBe(quantity);
});

test('a sheet is not replaced by that of another tap that waited for the server', async () => {
  const [brush, apron] = [await addBrush(0, 1), await listed('Apron')];
  await Promise.all([cart.step(brush, 1), cart.add(apron)]);
  expect(cart.prompt.get()).toMatchObject({type: 'repeat', product: brush});
});

test('+ on a service without a time asks for that first', async () => {
  const mowing = await listed('Lawn mowing', 'Glanzwerk');
  const request = {sku: mowing.sku, quantity: 1, product_variant_id: mowing.variant![0]!.id};
  await cart.addLine(mowing, request, () => undefined);
  await cart.step(mowing, 1);
  expect([cart.prompt.get()?.type, shown(mowing)]).toEqual(['schedule', 1]);

  cart.dismiss();
  sandbox.db.sales.carts[0]!.lines[0]!.scheduledAt = '2099-06-02 09:30';
  await cart.step(mowing, 1);
  expect([cart.prompt.get(), shown(mowing)]).toEqual([undefined, 2]);
});

test('a page requested before a change does not undo it', async () => {
  const dustpan = await added('Dustpan');
  const hold = sandbox.hold('/vendor', {when: 'after'});
  const page = loadVendor('Besenkammer');
  await hold.received;
  void cart.step(dustpan, 1);
  await cart.flush();
  hold.release();
  await page;
  expect(shown(dustpan)).toBe(2);
});

test('the badge is right although the first of two responses is slow', async () => {
  const [dustpan, cloth] = [await added('Dustpan'), await added('Dishcloth')];
  const hold = sandbox.hold(UPDATE, {when: 'after'});
  void cart.step(dustpan, 1);
  await elapse(800);
  void cart.step(cloth, 1);
  await elapse(800);
  hold.release();
  await elapse(100);
  expect(selectCartCount(AppStore.getState())).toBe(6);
});

test('a failed lookup of lines shows the error and changes nothing', async () => {
  const brush = await addBrush(0, 2);
  failOnce(LOOKUP);
  await cart.step(brush, -1);
  await elapse(1000);
  expect([shown(brush), stored(brush), errors.length]).toEqual([2, [2], 1]);
});

test('steps the line that the lookup names, not the one the row knew', async () => {
  const brush = await addBrush(0, 1);
  Object.assign(sandbox.db.sales.carts[0]!.lines[0]!, {id: 777, quantity: 5});
  await cart.step(brush, -1);
  await cart.flush();
  expect([shown(brush), stored(brush)]).toEqual([4, [4]]);
});

test.each([
  ['the single-vendor check', true, Strings.CONFIRM],
  ['a refused add', false, Strings.CLEAR_CART2],
])('emptying the cart after %s resets the other rows', async (_, namesVendor, button) => {
  const dustpan = await added('Dustpan');
  const wine = await listed('Chasselas', 'Traubenblick Cellar');
  if (!namesVendor) Object.assign(wine, {vendor: undefined, vendor_id: undefined});
  const adding = cart.add(wine);
  await elapse(100);
  expect(shown(dustpan)).toBe(1);
  shownAlerts[0]!.buttons.find(({text}) => text === button)!.onPress!();
  await adding;
  expect([shown(dustpan), shown(wine), stored(dustpan), stored(wine)]).toEqual([0, 1, [], [1]]);
});

test('a list of several vendors takes two products of a vendor that allows no other', async () => {
  cart = createInlineCart({checksVendor: false});
  const {rows} = await loadVendor('Traubenblick Cellar');
  const wines = rows.filter(row => !needsChoices(row)).slice(0, 2);
  for (const wine of wines) {
    void cart.add(wine);
    await elapse(100);
  }
  expect([shownAlerts, wines.map(wine => stored(wine).length)]).toEqual([[], [1, 1]]);
});

test('a closed vendor is refused on every path, unless it takes pre-orders', async () => {
  const [dustpan, brush, cloth] = [await added('Dustpan'), await addBrush(0, 1), await listed('Dishcloth')];
  const closed = (product: Product, show_slot = 0) => ({
    ...product,
    vendor: {...product.vendor!, is_vendor_closed: 1, show_slot},
  });
  sandbox.calls.length = 0;
  await cart.add(closed(cloth));
  await cart.step(closed(dustpan), -1);
  await cart.step(closed(brush), 1);
  await elapse(1000);
  expect([shownAlerts.length, sandbox.calls]).toEqual([3, []]);
  await cart.add(closed(cloth, 1));
  expect(stored(cloth)).toEqual([3]);
});

test('on a slow line, loading the cart waits until all taps have arrived', async () => {
  const products = [await listed('Dustpan'), await listed('Dishcloth'), await listed('Zinc bucket')];
  sandbox.network.delay = 4000;
  for (const product of products) void cart.add(product);
  const read = fetchCart({type: 'delivery'});
  await settle();
  expect((await read).data?.item_count).toBe(selectCartCount(AppStore.getState()));
  expect(products.map(shown)).toEqual(products.map(storedTotal));
});

const CART_CHANGE = /cart\/(add|updateQuantity|remove|empty)/;

test.each<{name: string; path?: string; tap: (dustpan: Product, brush: Product) => unknown}>([
  {name: 'a + that is delayed', tap: dustpan => void cart.step(dustpan, 1)},
  {
    name: 'a + behind another update',
    path: UPDATE,
    async tap(dustpan) {
      for (let taps = 0; taps < 2; taps++) {
        await cart.step(dustpan, 1);
        void cart.flush();
      }
    },
  },
  {name: 'a − during its lookup', path: LOOKUP, tap: (_, brush) => void cart.step(brush, -1)},
  {
    name: 'an ADD during the vendor check',
    path: '/checkIsolateSingleVendor',
    tap: async () => void cart.add(await listed('Dishcloth')),
  },
  {
    name: 'an ADD behind an update',
    path: UPDATE,
    async tap(dustpan) {
      const cloth = await listed('Dishcloth');
      void cart.step(dustpan, 1);
      void cart.add(cloth);
    },
  },
])('$name is not sent for the next user if the session ends', async ({path, tap}) => {
  await signInAs('mia@example.com');
  const products = [await added('Dustpan'), await addBrush(0, 2)] as const;
  const hold = path ? sandbox.hold(path) : undefined;
  await tap(...products);
  await hold?.received;
  Actions.userLogout();
  await signInAs('omar@example.com');
  sandbox.calls.length = 0;
  const read = fetchCart({type: 'delivery'});
  hold?.release();
  await read;
  await settle();
  expect(sandbox.calls.filter(call => CART_CHANGE.test(call))).toEqual([]);

  await signInAs('mia@example.com'); // she comes back to the same list, which then loads again
  await loadVendor('Besenkammer');
  expect([products.map(shown), errors]).toEqual([products.map(storedTotal), []]);
});

const seeds = Array.from({length: 10}, (_, index) => index + 1);

test.each(seeds)('rows and badge show the cart after random taps and failures (seed %i)', async seed => {
  let state = seed * 7919;
  const random = (below: number) => (state = (state * 48271) % 2147483647) % below;
  const pick = <Item>(items: readonly Item[]) => items[random(items.length)]!;

  await addBrush(0, 3);
  await addBrush(1, 2);
  const titles = ['Dustpan', 'Hand brush', 'Dishcloth', 'Rubber glove', 'Zinc bucket'];
  const products = (await loadVendor('Besenkammer')).rows.filter(row =>
    titles.includes(row.translation_title!),
  );
  products.push(await listed('Chasselas', 'Traubenblick Cellar')); // this vendor allows no other in the cart

  const send = globalThis.fetch;
  const delay = () => new Promise(resolve => setTimeout(resolve, random(900)));
  globalThis.fetch = async (...request) => {
    await delay();
    const response = await send(...request);
    await delay();
    return response;
  };
  alerts.listen(({buttons}) => setTimeout(() => pick(buttons).onPress?.(), random(900)));

  function tapAtRandom() {
    const [product, prompt] = [pick(products), cart.prompt.get()];
    const direction = pick([1, 1, -1, -1, -1] as const);
    if (prompt?.type === 'repeat') cart.repeatLast(prompt.product, prompt.lineId);
    else if (prompt?.type === 'lines' && random(3))
      cart.stepDifferingLine(prompt.product, pick(prompt.lines).id, direction);
    else if (prompt) {
      cart.dismiss();
      if (prompt.type === 'customise') void addBrush(random(2), 1);
    } else void (shown(product) ? cart.step(product, direction) : cart.add(product));
  }

  async function changeCartElsewhere() {
    const {sku, variant} = products[0]!;
    const request = {sku, quantity: 1, product_variant_id: variant![0]!.id};
    await (random(3) ? addToCart(request, () => undefined) : clearCart());
    await cart.reload();
  }

  // Checked after every round, because a later response would repair a wrong row.
  for (let round = 0; round < 15; round++) {
    /** The quantities that the user has seen or asked for. */
    const known = products.map(product => new Set([0, minQuantity(product), shown(product)]));
    for (let tap = 0; tap < 12; tap++) {
      if (random(6) === 0)
        failOnce(
          pick([
            UPDATE,
            REMOVE,
            LOOKUP,
            '/cart/add',
            '/cart/empty',
            '/cart/list',
            '/checkIsolateSingleVendor',
          ]),
          pick(['serverError', 'dropRequest', 'dropResponse', 'dropResponse']),
        );
      if (random(25) === 0) void loadVendor('Besenkammer');
      tapAtRandom();
      products.forEach((product, index) => known[index]!.add(shown(product)));
      await elapse(pick([0, 0, 100, 400, 900]));
    }
    await settle();
    sandbox.network.rules.length = 0;
    void cart.refresh(); // as on returning to the list
    await settle();
    const totals = products.map(storedTotal);
    expect(products.map(shown)).toEqual(totals);
    expect(selectCartCount(AppStore.getState())).toBe(totals.reduce((sum, total) => sum + total));
    products.forEach((product, index) => {
      if (!needsChoices(product)) expect([...known[index]!]).toContain(totals[index]);
    });
    if (random(4) === 0) {
      void changeCartElsewhere();
      await settle();
      expect(products.map(shown)).toEqual(products.map(storedTotal));
    }
  }
  expect(errors).not.toEqual([]);
});
