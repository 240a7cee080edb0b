/*
 * Tests orders, the wallet and account verification through the API client, with a fresh sandbox
 * for each test. Time is a plain object that the sandbox reads through a callback, so a test moves
 * it by hand and needs no real waiting. The order tests that need a new order share one helper,
 * which returns the signed-in customer, the order and a function that reads it again.
 */
import {createApiClient} from './apiClient';
import {createSandbox, type Sandbox} from './createSandbox';
import {codeFor} from './db/accounts';

const clock = {now: 0};
let sandbox: Sandbox;

beforeEach(() => {
  // Reset before the sandbox is built, since an earlier test may have moved the clock.
  clock.now = Date.parse('2026-06-01T11:00:00Z');
  sandbox = createSandbox({now: () => clock.now});
});
// Acts as part of each test: a request that the sandbox records as invalid fails it, even if the
// responses looked right.
afterEach(() => expect(sandbox.invalidRequests).toEqual([]));

/** Places an order as Mia with the first vendor, which Omar owns. */
async function placeOrderWithOmar() {
  const mia = createApiClient(sandbox);
  await mia.signIn();
  const [product] = sandbox.db.catalogue.products;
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
  const fetchOrder = async () =>
    (await mia.post('/order-detail', {order_id: data.id, new_dispatch_traking_url: null})).data;
  return {mia, order: data, fetchOrder};
}

test('an order advances to Delivered over time while the driver position changes', async () => {
  const {mia, order, fetchOrder} = await placeOrderWithOmar();
  const seen: string[] = [];
  const positions = new Set<string>();
  // Reads at 0, 5 and so on up to 150 seconds, 31 times in all; the clock moves only after a read,
  // so the first one sees the order as just placed.
  for (let second = 0; second <= 150; second += 5) {
    const {vendors, order_data: tracking} = await fetchOrder();
    const {title} = vendors[0].order_status.current_status;
    // Notes a title only when it changes, so a skipped status or a step back would show in the
    // list.
    if (title !== seen.at(-1)) seen.push(title);
    if (tracking.agent_location)
      positions.add(`${tracking.agent_location.lat} ${tracking.agent_location.long}`);
    clock.now += 5000;
  }
  expect(seen).toEqual(['Placed', 'Accepted', 'Processing', 'Out For Delivery', 'Delivered']);
  expect(positions.size).toBeGreaterThan(20);
  const past = await mia.get('/orders?limit=10&page=1&type=past');
  expect(past.data.data[0].order_id).toBe(order.id);
});

test('the seeded order history fills three pages, and the fourth is empty', async () => {
  const mia = createApiClient(sandbox);
  await mia.signIn();
  // Promise.all keeps the order of the pages, whichever answer comes first; 10 + 10 + 5 makes 25
  // past orders.
  const pages = await Promise.all(
    [1, 2, 3, 4].map(page => mia.get(`/orders?limit=10&page=${page}&type=past`)),
  );
  expect(pages.map(page => page.data.data.length)).toEqual([10, 10, 5, 0]);
});

test('a vendor can accept an order, and rejecting it refunds the wallet', async () => {
  const {mia, order, fetchOrder} = await placeOrderWithOmar();
  const omar = createApiClient(sandbox);
  await omar.signIn('omar@example.com');
  const updateStatus = (status: number) =>
    omar.post('/update/order/status', {
      order_id: order.id,
      vendor_id: order.vendors[0].vendor_id,
      order_status_option_id: status,
      reject_reason: 'Sold out',
    });
  expect((await omar.get('/my_pending_orders?limit=10&page=1')).data.order_list.data).toHaveLength(2);

  const accepted = await updateStatus(7);
  expect(accepted).toMatchObject({status: 'success', order_status: {upcoming_status: {title: 'Processing'}}});
  // Read after the order was placed and accepted, so that the difference to the later reading is
  // the refund alone.
  const before = Number((await mia.get('/myWallet?page=1&limit=12')).data.wallet_amount);
  await updateStatus(8);
  expect((await fetchOrder()).vendors[0].order_status.current_status.title).toBe('Rejected');
  const after = Number((await mia.get('/myWallet?page=1&limit=12')).data.wallet_amount);
  expect(after - before).toBeCloseTo(Number(order.wallet_amount_used));
  // Without this, an order that used no wallet money would pass with a refund of 0.
  expect(after).toBeGreaterThan(before);
});

test('only the correct code verifies a phone number, and the e-mail stays unverified', async () => {
  const nova = createApiClient(sandbox);
  const {client_preference: required, verify_details: verified} = await nova.signIn('nova@example.com');
  expect([required, verified]).toEqual([
    {verify_email: 1, verify_phone: 1},
    {is_email_verified: 0, is_phone_verified: 0},
  ]);
  const verify = (otp: string) =>
    nova.post('/auth/verifyAccount', {type: 'phone', otp, phone_number: '793456789'});
  // Tried first, while the phone is still unverified; it relies on codeFor not giving 000000 for
  // this number.
  expect(await verify('000000')).toMatchObject({status: false});
  expect(await verify(codeFor('793456789'))).toMatchObject({
    status: 'Success',
    data: {auth_token: expect.any(String), verify_details: {is_email_verified: 0, is_phone_verified: 1}},
  });
});
