import {caller} from './caller';
import {createSandbox, type Sandbox} from './createSandbox';
import {auditPayments} from './world/payments';

let sandbox: Sandbox;
let mia: ReturnType<typeof caller>;
const clock = {now: Date.parse('2026-06-01T11:00:00Z')};

beforeEach(async () => {
  clock.now = Date.parse('2026-06-01T11:00:00Z');
  sandbox = createSandbox({now: () => clock.now});
  mia = caller(sandbox, 3);
  await mia.signIn();
});

const sum = (amounts: unknown[]) =>
  amounts.reduce<number>((total, amount) => total + Math.round(Number(amount) * 100), 0);

async function fillCart() {
  const shops = sandbox.world.catalogue.vendors
    .filter(vendor => vendor.kind === 'restaurant' && !vendor.sellsAlone && vendor.hours[1] === 24)
    .slice(0, 2);
  for (const shop of shops) {
    const product = sandbox.world.catalogue.products.find(
      each => each.vendorId === shop.id && each.add_on.length,
    )!;
    const extras = product.add_on.flatMap(set => set.setoptions.slice(0, Math.max(1, set.min_select)));
    const body = {
      sku: product.sku,
      quantity: 3,
      product_variant_id: product.variant.at(-1)!.id,
      type: 'delivery',
      addon_ids: extras.map(extra => extra.addon_id),
      addon_options: extras.map(extra => extra.id),
    };
    expect(await mia.post('/cart/add', body)).toMatchObject({status: 'Success'});
  }
  return shops;
}

test.each(['1', '2'])('a cart adds up to the cent until it is an order (currency %s)', async currency => {
  mia.headers.currency = currency;
  const [shop] = await fillCart();
  const before = (await mia.get('/cart/list/?type=delivery')).data;
  await mia.post('/promo-code/validate_promo_code', {
    vendor_id: shop!.id,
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
  // The whole bill, also of somebody who looks at one shop's part.
  for (const vendor_id of [undefined, shop!.id]) {
    const order = (await mia.post('/order-detail', {order_id: placed.data.id, vendor_id})).data;
    expect(
      sum([order.total_amount, order.total_delivery_fee, order.taxable_amount, order.total_service_fee]) +
        sum([order.tip_amount]) -
        sum([order.total_discount, order.wallet_amount_used, order.loyalty_amount_saved]),
    ).toBe(sum([order.payable_amount]));
    expect(sum([order.payable_amount])).toBe(due + sum([cart.tip[1].value]));
  }
  expect((await mia.get('/cart/list/?type=delivery')).data).toBeUndefined();
  expect(sandbox.complaints).toEqual([]);
});

describe('a payment', () => {
  const ORDER = {payment_option_id: 3, type: 'delivery', is_gift: 0};

  async function openPage(tip = 0) {
    await fillCart();
    const cart = (await mia.get('/cart/list/?type=delivery')).data;
    const [address] = (await mia.get('/addressBook')).data;
    const back = `payment/checkout/completeCheckout/${mia.headers.authorization}/cart`;
    const amount = (Number(cart.total_payable_amount) + tip).toFixed(2);
    const reply = await mia.get(
      `/payment/checkout?tip=${tip}&amount=${amount}&returnUrl=${back}&cancelUrl=${back}&address_id=${address.id}&payment_option_id=3&action=cart`,
    );
    return {page: reply.data as string, addressId: address.id};
  }

  const press = (page: string, answer: string) =>
    sandbox.fetch(
      new Request(`${page}/answer`, {
        method: 'POST',
        headers: {'content-type': 'application/x-www-form-urlencoded'},
        body: `answer=${answer}`,
      }),
    );

  test('buys one order, also when its answer is lost and the app asks again', async () => {
    const {page, addressId} = await openPage(2);
    expect((await press(page, 'refuse')).headers.get('location')).toContain('/pages/pay/');
    const success = (await press(page, 'pay')).headers.get('location')!;
    expect(success).toContain('payment/checkoutSuccess/');
    expect((await sandbox.fetch(new Request(page))).headers.get('location')).toBe(success);
    expect(auditPayments(sandbox.world)).toHaveLength(1);

    const body = {...ORDER, address_id: addressId, tip: 2, transaction_id: success.split('/').at(-1)};
    sandbox.trouble.rules.push({path: '/place/order', kind: 'lost', times: 1});
    await expect(mia.post('/place/order', body)).rejects.toThrow('fetch failed');
    const first = await mia.post('/place/order', body);
    const second = await mia.post('/place/order', body);
    expect(second.data.id).toBe(first.data.id);
    expect(auditPayments(sandbox.world)).toEqual([]);
  });

  test('by card places the order itself, and takes nothing when the card is refused', async () => {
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
    expect(auditPayments(sandbox.world)).toEqual([]);

    await fillCart();
    await pay('tok_2', '1.00');
    expect(sandbox.complaints).toEqual([
      expect.objectContaining({why: expect.stringContaining('amount says 1')}),
    ]);
  });

  test('that is left at a gateway gives the cart back', async () => {
    await fillCart();
    const [address] = (await mia.get('/addressBook')).data;
    const order = (await mia.post('/place/order', {...ORDER, payment_option_id: 8, address_id: address.id}))
      .data;
    const reply = await mia.get(
      `/payment/yoco?amount=${order.payable_amount}&payment_option_id=8&action=cart&order_number=${order.order_number}`,
    );
    const left = (await press(reply.data, 'cancel')).headers.get('location')!;
    const cart = await mia.get(`/cart/list/?type=delivery&${left.split('?')[1]}`);
    expect(cart.data.item_count).toBe(6);
    expect(auditPayments(sandbox.world)).toEqual([]);
    expect(sandbox.complaints).toEqual([]);
  });
});
