import {caller} from './caller';
import {createSandbox, type Sandbox} from './createSandbox';
import {codeFor} from './world/accounts';

const clock = {now: 0};
let sandbox: Sandbox;

beforeEach(() => {
  clock.now = Date.parse('2026-06-01T11:00:00Z');
  sandbox = createSandbox({now: () => clock.now});
});
afterEach(() => expect(sandbox.complaints).toEqual([]));

/** Somebody orders at the first shop, which belongs to Omar. */
async function orderAtOmars() {
  const mia = caller(sandbox);
  await mia.signIn();
  const [product] = sandbox.world.catalogue.products;
  await mia.post('/cart/add', {
    sku: product!.sku,
    quantity: 1,
    product_variant_id: product!.variant[0]!.id,
    type: 'delivery',
    addon_ids: [],
    addon_options: [],
  });
  const [address] = (await mia.get('/addressBook')).data;
  const {data} = await mia.post('/place/order', {address_id: address.id, payment_option_id: 1});
  const follow = async () =>
    (await mia.post('/order-detail', {order_id: data.id, new_dispatch_traking_url: null})).data;
  return {mia, order: data, follow};
}

test('an order comes to the door by the clock, on a driver who moves', async () => {
  const {mia, order, follow} = await orderAtOmars();
  const seen: string[] = [];
  const places = new Set<string>();
  for (let second = 0; second <= 150; second += 5) {
    const {vendors, order_data: tracking} = await follow();
    const {title} = vendors[0].order_status.current_status;
    if (title !== seen.at(-1)) seen.push(title);
    if (tracking.agent_location) places.add(`${tracking.agent_location.lat} ${tracking.agent_location.long}`);
    clock.now += 5000;
  }
  expect(seen).toEqual(['Placed', 'Accepted', 'Processing', 'Out For Delivery', 'Delivered']);
  expect(places.size).toBeGreaterThan(20);
  const past = await mia.get('/orders?limit=10&page=1&type=past');
  expect(past.data.data[0].order_id).toBe(order.id);
});

test('a customer finds three pages of earlier orders, and an empty fourth', async () => {
  const mia = caller(sandbox);
  await mia.signIn();
  const pages = await Promise.all(
    [1, 2, 3, 4].map(page => mia.get(`/orders?limit=10&page=${page}&type=past`)),
  );
  expect(pages.map(page => page.data.data.length)).toEqual([10, 10, 5, 0]);
});

test('a shop answers its orders itself, and what was paid comes back when it says no', async () => {
  const {mia, order, follow} = await orderAtOmars();
  const omar = caller(sandbox);
  await omar.signIn('omar@example.com');
  const answer = (status: number) =>
    omar.post('/update/order/status', {
      order_id: order.id,
      vendor_id: order.vendors[0].vendor_id,
      order_status_option_id: status,
      reject_reason: 'Sold out',
    });
  expect((await omar.get('/my_pending_orders?limit=10&page=1')).data.order_list.data).toHaveLength(2);

  const accepted = await answer(7);
  expect(accepted).toMatchObject({status: 'success', order_status: {upcoming_status: {title: 'Processing'}}});
  const before = Number((await mia.get('/myWallet?page=1&limit=12')).data.wallet_amount);
  await answer(8);
  expect((await follow()).vendors[0].order_status.current_status.title).toBe('Rejected');
  const after = Number((await mia.get('/myWallet?page=1&limit=12')).data.wallet_amount);
  expect(after - before).toBeCloseTo(Number(order.wallet_amount_used));
  expect(after).toBeGreaterThan(before);
});

test('codes prove phone and e-mail, and only the right ones', async () => {
  const nova = caller(sandbox);
  const {client_preference: asks, verify_details: proven} = await nova.signIn('nova@example.com');
  expect([asks, proven]).toEqual([
    {verify_email: 1, verify_phone: 1},
    {is_email_verified: 0, is_phone_verified: 0},
  ]);
  const verify = (otp: string) =>
    nova.post('/auth/verifyAccount', {type: 'phone', otp, phone_number: '793456789'});
  expect(await verify('000000')).toMatchObject({status: false});
  expect(await verify(codeFor('793456789'))).toMatchObject({
    status: 'Success',
    data: {auth_token: expect.any(String), verify_details: {is_email_verified: 0, is_phone_verified: 1}},
  });
});
