/*
 * Checks who may read or cancel an order, by sending requests from two signed-in clients to one
 * sandbox. The sandbox's own records supply an order that is foreign to the shop owner, so that
 * each refusal can be set against a request that succeeds.
 */
import {createApiClient} from './apiClient';
import {createSandbox} from './createSandbox';

test('an owner can read only their own stores’ share of an order, and cancel none', async () => {
  const sandbox = createSandbox();
  const [customer, owner] = [createApiClient(sandbox), createApiClient(sandbox)];
  await customer.signIn();
  await owner.signIn('omar@example.com');
  const {order_list, vendor_list} = (await owner.get('/mystore?limit=1&page=1&selected_vendor_id=')).data;
  const own = {order_id: order_list.data[0].id, vendor_id: vendor_list[0].id};
  // Picks an order with no part from the owner's stores; if there were none, destructuring would
  // throw and fail the test.
  const {id, parts} = sandbox.db.sales.orders.find(order =>
    order.parts.every(part => !vendor_list.some((store: {id: number}) => store.id === part.group.vendor.id)),
  )!;
  const bill = (orderId: number) => `/order/orderDetails_for_notification/${orderId}`;

  const allowed = [await owner.post('/order-detail', own), await owner.get(bill(own.order_id))];
  // Covers a foreign order with its own vendor, the same order with the owner's vendor, cancelling
  // an own order, a foreign bill, and a customer asking for the owner's bill.
  const refused = [
    await owner.post('/order-detail', {order_id: id, vendor_id: parts[0]!.group.vendor.id}),
    await owner.post('/order-detail', {...own, order_id: id}),
    await owner.post('/return-order/vendor-order-for-cancel', {...own, reject_reason: 'No'}),
    await owner.get(bill(id)),
    await customer.get(bill(own.order_id)),
  ];
  expect(allowed.map(({data}) => data.id)).toEqual([own.order_id, own.order_id]);
  expect(refused.map(({message}) => message)).toEqual(refused.map(() => 'We can’t find this order.'));
});
