import {createApiClient} from './apiClient';
import {createSandbox, type Sandbox} from './createSandbox';
import {auditPayments} from './db/payments';

let sandbox: Sandbox;
let mia: ReturnType<typeof createApiClient>;
const clock = {now: Date.parse('2026-06-01T11:00:00Z')};

beforeEach(async () => {
  clock.now = Date.parse('2026-06-01T11:00:00Z');
  sandbox = createSandbox({now: () => clock.now});
  mia = createApiClient(sandbox, 3);
  await mia.signIn();
});

const sum = (amounts: unknown[]) =>
  amounts.reduce<number>((total, amount) => total + Math.round(Number(amount) * 100), 0);

async function fillCart() {
  const vendors = sandbox.db.catalogue.vendors
    .filter(vendor => vendor.kind === 'restaurant' && !vendor.singleVendorOnly && vendor.hours[1] === 24)
    .slice(0, 2);
  for (const vendor of vendors) {
    const product = sandbox.db.catalogue.products.find(
      each => each.vendorId === vendor.id && each.add_on.length,
    )!;
    const addons = product.add_on.flatMap(set => set.setoptions.slice(0, Math.max(1, set.min_select)));
    const body = {
      sku: product.sku,
      quantity: 3,
      product_variant_id: product.variant.at(-1)!.id,
      type: 'delivery',
      addon_ids: addons.map(addon => addon.addon_id),
      addon_options: addons.map(addon => addon.id),
    };
    expect(await mia.post('/cart/add', body)).toMatchObject({status: 'Success'});
  }
  return vendors;
}

test.each(['1', '2'])('cart and order totals add up to the cent (currency %s)', async currency => {
  mia.headers.currency = currency;
  const [vendor] = await fillCart();
  const before = (await mia.get('/cart/list/?type=delivery')).data;
  await mia.post('/promo-code/validate_promo_code', {
    vendor_id: vendor!.id,
    cart_id: before.id,
    promocode: ' welcome10 ',
  });
  const cart = (await mia.get('/cart/list/?type=delivery')).data;

  for (const group of cart.products) {
    const lines = sum(group.vendor_products.map((line: any) => line.variants.quantity_price));
    expect(lines - sum([group.discount_amount]) + sum([group.deliver_charge])).toBe(
      sum([group.payable_amount]),
    );
  }
  expect(sum(cart.products.map((group: any) => group.payable_amount))).toBe(sum([cart.gross_paybale_amount]));
  const due =
    sum([cart.gross_paybale_amount, cart.total_tax, cart.total_service_fee]) -
    sum([cart.total_subscription_discount, cart.loyalty_amount, cart.wallet_amount_used]);
  expect(due).toBe(sum([cart.total_payable_amount]));
  expect(due).toBeLessThan(sum([before.total_payable_amount]));

  const [address] = (await mia.get('/addressBook')).data;
  const placed = await mia.post('/place/order', {
    address_id: address.id,
    payment_option_id: 1,
    tip: cart.tip[1].value,
    type: 'delivery',
    is_gift: 0,
  });
  // The totals cover the whole order, even when only one vendor's part is requested.
  for (const vendor_id of [undefined, vendor!.id]) {
    const order = (await mia.post('/order-detail', {order_id: placed.data.id, vendor_id})).data;
    expect(
      sum([order.total_amount, order.total_delivery_fee, order.taxable_amount, order.total_service_fee]) +
        sum([order.tip_amount]) -
        sum([order.total_discount, order.wallet_amount_used, order.loyalty_amount_saved]),
    ).toBe(sum([order.payable_amount]));
    expect(sum([order.payable_amount])).toBe(due + sum([cart.tip[1].value]));
  }
  expect((await mia.get('/cart/list/?type=delivery')).data).toBeUndefined();
  expect(sandbox.invalidRequests).toEqual([]);
});

describe('payments', () => {
  const ORDER = {payment_option_id: 3, type: 'delivery', is_gift: 0};

  async function openPaymentPage(tip = 0) {
    await fillCart();
    const cart = (await mia.get('/cart/list/?type=delivery')).data;
    const [address] = (await mia.get('/addressBook')).data;
    const returnUrl = `payment/checkout/completeCheckout/${mia.headers.authorization}/cart`;
    const amount = (Number(cart.total_payable_amount) + tip).toFixed(2);
    const response = await mia.get(
      `/payment/checkout?tip=${tip}&amount=${amount}&returnUrl=${returnUrl}&cancelUrl=${returnUrl}&address_id=${address.id}&payment_option_id=3&action=cart`,
    );
    return {page: response.data as string, addressId: address.id};
  }

  const press = (page: string, button: string) =>
    sandbox.fetch(
      new Request(`${page}/answer`, {
        method: 'POST',
        headers: {'content-type': 'application/x-www-form-urlencoded'},
        body: `answer=${button}`,
      }),
    );

  test('a paid page expires, and its payment pays for one order of its amount', async () => {
    const {page, addressId} = await openPaymentPage(2);
    expect((await press(page, 'refuse')).headers.get('location')).toContain('/pages/pay/');
    const successUrl = (await press(page, 'pay')).headers.get('location')!;
    expect(successUrl).toContain('payment/checkoutSuccess/');
    expect(await (await sandbox.fetch(new Request(page))).text()).toContain('expired');
    expect(auditPayments(sandbox.db)).toHaveLength(1);

    const body = {...ORDER, address_id: addressId, tip: 2, transaction_id: successUrl.split('/').at(-1)};
    expect((await mia.post('/place/order', {...body, tip: 3})).message).toMatch(/does not match/);
    expect(await mia.post('/place/order', body)).toMatchObject({status: 'Success'});
    await fillCart();
    expect((await mia.post('/place/order', body)).message).toMatch(/used already/);
    expect(auditPayments(sandbox.db)).toEqual([]);
  });

  test('the wallet is credited only with what a checkout sheet took, once', async () => {
    const credit = async (transaction_id: string) =>
      (await mia.post('/myWallet/credit', {amount: 5, transaction_id})).status;
    const ids = ['tok_declined_1', 'tok_1', 'sheet_400_a', 'sheet_500_b', 'sheet_500_b'];
    const statuses = [];
    for (const id of ids) statuses.push(await credit(id));
    expect(statuses).toEqual([false, false, false, 'Success', false]);
  });

  test('refuses an order whose stock has run out since it was added', async () => {
    const product = sandbox.db.catalogue.products.find(
      each =>
        each.has_inventory &&
        !each.sell_when_out_of_stock &&
        !each.add_on.length &&
        each.variant[0]!.quantity > 5,
    )!;
    const variant = product.variant[0]!;
    await mia.post('/cart/add', {
      sku: variant.sku,
      quantity: 2,
      product_variant_id: variant.id,
      type: 'delivery',
    });
    variant.quantity = 1;
    const [address] = (await mia.get('/addressBook')).data;
    const {message} = await mia.post('/place/order', {payment_option_id: 1, address_id: address.id});
    expect(message).toMatch(/sold out/);
  });

  test('a card payment places the order, and a declined card is not charged', async () => {
    await fillCart();
    const cart = (await mia.get('/cart/list/?type=delivery')).data;
    const [address] = (await mia.get('/addressBook')).data;
    const pay = (token: string, amount = cart.total_payable_amount) =>
      mia.get(
        `/payment/stripe?tip=1.5&amount=${amount}&auth_token=${mia.headers.authorization}&address_id=${address.id}&payment_option_id=4&action=cart&stripe_token=${token}`,
      );

    expect(await pay('tok_declined_1')).toMatchObject({status: false});
    expect(await pay('tok_1')).toMatchObject({status: 'Success', data: {order_number: expect.any(String)}});
    expect(await pay('tok_1')).toMatchObject({status: false});
    expect(auditPayments(sandbox.db)).toEqual([]);

    await fillCart();
    await pay('tok_2', '1.00');
    expect(sandbox.invalidRequests).toEqual([
      expect.objectContaining({reason: expect.stringContaining('amount says 1')}),
    ]);
  });

  test('cancelling on the gateway page restores the cart', async () => {
    await fillCart();
    const [address] = (await mia.get('/addressBook')).data;
    const order = (await mia.post('/place/order', {...ORDER, payment_option_id: 8, address_id: address.id}))
      .data;
    const response = await mia.get(
      `/payment/yoco?amount=${order.payable_amount}&payment_option_id=8&action=cart&order_number=${order.order_number}`,
    );
    const cancelUrl = (await press(response.data, 'cancel')).headers.get('location')!;
    const cart = await mia.get(`/cart/list/?type=delivery&${cancelUrl.split('?')[1]}`);
    expect(cart.data.item_count).toBe(6);
    expect(auditPayments(sandbox.db)).toEqual([]);
    expect(sandbox.invalidRequests).toEqual([]);
  });
});
