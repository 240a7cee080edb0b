import {Actions} from '@/actions/actions';
import type {CartLineRequest} from '@/domain/cart/requests';
import {selectCartCount} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {addCartLine, clearCart, fetchCart, setCartLineQuantity} from './cartRequests';
import {changeOrderEntries, getOrderEntries} from './orderEntries';
import {selectTable} from './table';

let sandbox: TestSandbox;
let line: CartLineRequest;

const badge = () => selectCartCount(AppStore.getState());

function addTwoUnits() {
  const {products} = sandbox.db.catalogue;
  const {id, sku} = products.find(product => !product.add_on.length && !product.has_inventory)!.variant[0]!;
  return addCartLine({sku, quantity: 2, product_variant_id: id, type: 'delivery'});
}

beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  await addTwoUnits();
  const {id, cart_id} = (await fetchCart({type: 'delivery'})).data!.products![0]!.vendor_products![0]!;
  line = {cart_id, cart_product_id: id, type: 'delivery'};
});

describe.each<{path: string; send: () => Promise<unknown>; count: number}>([
  {path: '/cart/add', send: addTwoUnits, count: 4},
  {path: '/cart/updateQuantity', send: () => setCartLineQuantity(line, 5), count: 5},
  {path: '/cart/remove', send: () => setCartLineQuantity(line, 0), count: 0},
  {path: '/cart/empty', send: clearCart, count: 0},
])('$path', ({path, send, count}) => {
  test('updates the badge', async () => {
    await send();
    expect(badge()).toBe(count);
  });

  test('is not undone on the badge by a cart that was requested earlier', async () => {
    const hold = sandbox.hold('/cart/list', {when: 'after'});
    const read = fetchCart({type: 'delivery'});
    await hold.received;
    await send();
    hold.release();
    await read;
    expect(badge()).toBe(count);
  });

  test('does not change the next user’s badge', async () => {
    const hold = sandbox.hold(path, {when: 'after'});
    const response = send();
    await hold.received;
    Actions.userLogout();
    await signInAs('omar@example.com');
    Actions.cartItemQty({data: {item_count: 9}});
    hold.release();
    await expect(response).rejects.toMatchObject({kind: 'session'});
    expect(badge()).toBe(9);
  });
});

test('a table whose response arrives after logout is not stored for the next user', async () => {
  const hold = sandbox.hold('/add/vendorTable/cart', {when: 'after'});
  const response = selectTable({id: 1}, {id: 150, vendorId: 1, table_number: 1, label: ''});
  await hold.received;
  Actions.userLogout();
  hold.release();
  await expect(response).rejects.toMatchObject({kind: 'session'});
  expect(getOrderEntries({id: 1})).toEqual({});
});

test('what a guest has entered goes on with their cart when they sign in', async () => {
  Actions.userLogout();
  await addTwoUnits();
  changeOrderEntries((await fetchCart()).data!, {note: 'Ring twice'});
  await signInAs('mia@example.com');
  const {data: cart} = await fetchCart();
  expect(getOrderEntries(cart)).toMatchObject({note: 'Ring twice'});
  await clearCart();
  expect(getOrderEntries(cart)).toEqual({});
});

test.each([
  {path: '/cart/add', send: addTwoUnits, count: 4},
  {path: '/cart/updateQuantity', send: () => setCartLineQuantity(line, 5), count: 5},
])('keeps badge and table if the response of $path has no data', async ({path, send, count}) => {
  const cart = {id: line.cart_id};
  changeOrderEntries(cart, {tableId: 4});
  sandbox.network.rules.push({path, kind: 'noData', times: 1});
  await send();
  expect([badge(), getOrderEntries(cart).tableId]).toEqual([count, 4]);
});
