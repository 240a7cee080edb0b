import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {Locator, Page} from 'playwright-core';
import {PATIENCE, World} from './phone';

// Money and orders under trouble. A customer orders by each payment method while the network dies at one step after
// the other, answers get lost, and the app is reloaded in the middle. People press again; nobody may pay twice.

const CART = '/?tenant=1&as=customer&open=Cart';

type Method = 'Cash On Delivery' | 'Credit/Debit Card' | 'Online payment';
type Books = {
  orders: {
    id: number;
    number: string;
    due: number;
    tip: number;
    quantity: number;
    address: string;
    time: string | null;
  }[];
  payments: {id: string; state: string; amount: number; usedFor: unknown}[];
  discrepancies: unknown[];
};

/** Begins afresh, with dinner for the customer from two shops in the cart. */
async function fillCart(world: World) {
  await world.control('reset', {});
  const call = async (path: string, body?: object, authorization = '') => {
    const response = await fetch(`${world.origin}/api/v1${path}`, {
      method: body ? 'POST' : 'GET',
      headers: {
        'content-type': 'application/json',
        code: 'a00001',
        currency: '1',
        language: '1',
        systemuser: 'test',
        timezone: 'Europe/Zurich',
        latitude: '',
        longitude: '',
        ...(authorization ? {authorization} : {}),
      },
      body: body && JSON.stringify(body),
    });
    return (await response.json()).data;
  };
  const device = {device_type: 'android', device_token: 'test', fcm_token: 'test'};
  const {auth_token: token} = await call('/auth/login', {
    email: 'mia@example.com',
    password: 'secret1',
    ...device,
  });
  let shops = 0;
  for (let vendor = 1; shops < 2 && vendor < 60; vendor++) {
    const menu = await call(`/vendor/${vendor}?limit=12&page=1`);
    if (!menu?.vendor || menu.vendor.is_vendor_closed) continue;
    const dish = menu.products?.data.find((each: {add_on: unknown[]}) => !each.add_on?.length);
    if (!dish) continue;
    const {sku, id} = dish.variant[0];
    const added = await call(
      '/cart/add',
      {sku, quantity: 2, product_variant_id: id, type: 'delivery'},
      token,
    );
    if (added) shops++;
  }
  assert.equal(shops, 2);
  await call('/orders?limit=1&page=1&type=active', undefined, token); // earlier orders are there from the start
  const {orders} = await world.control<Books>('books');
  return new Set(orders.map(order => order.id));
}

const seen = (locator: Locator) => locator.isVisible().catch(() => false);

/** Does what people do: looks at the screen, takes the next step, and tries again when something went wrong. */
async function orderAtLast(phone: Page, method: Method): Promise<{number: string; shown: number}> {
  const text = (label: string) => phone.getByText(label, {exact: true}).last();
  const radio = phone.getByRole('radio', {name: method});
  const pay = phone.frameLocator('iframe').getByRole('button', {name: 'Pay', exact: true});
  let shown = 0;
  let stuck = 0;

  async function step() {
    if (await seen(phone.getByRole('progressbar').last())) return;
    if (await seen(phone.locator('iframe'))) {
      if (await seen(pay)) await pay.click();
      // Nothing moves any more: back to the cart.
      else if (++stuck > 15) await phone.getByRole('button', {name: 'Back'}).last().click();
      return;
    }
    stuck = 0;
    if (await seen(text('Ok'))) {
      // The session is over. Whoever signs in again finds the cart as it was.
      await text('Ok').click();
      await phone.goto(new URL(CART, phone.url()).href);
    } else if (await seen(text('Try again'))) await text('Try again').click();
    else if (await seen(radio)) {
      await radio.click();
      if (method === 'Credit/Debit Card') await typeCard(phone, '4242424242424242');
      await phone.getByRole('button', {name: 'Select', exact: true}).click();
    } else if (await seen(text('Select payment method'))) await text('Select payment method').click();
    else if (await seen(text('PLACE ORDER'))) {
      const line = phone.getByText('Amount Payable').locator('xpath=following-sibling::*');
      shown = Math.round(Number((await line.innerText()).replace(/[^\d.]/g, '')) * 100);
      await text('PLACE ORDER').click({clickCount: 2}); // a nervous thumb
    }
  }

  phone.setDefaultTimeout(3000);
  for (const end = Date.now() + 60_000; Date.now() < end; await phone.waitForTimeout(150)) {
    if (await seen(text('successfully!'))) {
      const line = await phone.getByText('Your order number is').last().innerText();
      return {number: line.replace(/\D/g, ''), shown};
    }
    await step().catch(() => undefined); // what was to be tapped has gone: the next look shows why
  }
  throw new Error(`Never placed. The screen says: ${await phone.locator('#root').innerText()}`);
}

async function typeCard(phone: Page, number: string) {
  await phone.getByLabel('Card number').fill(number);
  await phone.getByLabel('Expiry date').fill('1230');
  await phone.getByLabel('Security code').fill('123');
}

/** One order came of it, paid once where it was paid, and at the price that was on the screen. */
async function check(
  world: World,
  known: Set<number>,
  method: Method,
  {number, shown}: {number: string; shown: number},
) {
  const books = await world.control<Books>('books');
  const orders = books.orders.filter(order => !known.has(order.id));
  assert.deepEqual(
    orders.map(order => order.number),
    [number],
  );
  assert.equal(orders[0]!.due, shown);
  const paid = books.payments.filter(payment => payment.state === 'paid');
  assert.deepEqual(
    paid.map(payment => [payment.usedFor, payment.amount]),
    method === 'Cash On Delivery' ? [] : [[orders[0]!.id, shown]],
  );
  assert.deepEqual(books.discrepancies, []);
  const {complaints} = await world.control<{complaints: unknown[]}>('state');
  assert.deepEqual(complaints, []);
}

const troubles = {
  'never sent': {kind: 'drop'},
  'never answered': {kind: 'lost'},
  broken: {kind: 'refuse'},
  'session over': {kind: 'expired'},
  late: {kind: 'slow', delay: 2500},
  'app started anew': {kind: 'slow', delay: 1200},
};
type Trouble = keyof typeof troubles;

/** Reading the cart and the methods is the same whatever comes after. */
const READS = ['/payment/options/cart', '/cart/list/'];

/** The phone has never seen the app again. To open another one would take three times as long. */
async function forget(world: World, phone: Page) {
  phone.removeAllListeners('request');
  phone.setDefaultTimeout(PATIENCE);
  await phone.goto(`${world.origin}/sandbox/state`); // the app no longer runs, and writes nothing down
  await phone.evaluate(() => localStorage.clear());
}

/** Orders with one trouble at one step, or with none; answers the steps from the cart to the order. */
async function walk(
  world: World,
  phone: Page,
  method: Method,
  at?: {step: string; trouble: Trouble},
): Promise<string[]> {
  await forget(world, phone);
  const known = await fillCart(world);
  await phone.goto(world.origin + CART);
  await phone.getByText('PLACE ORDER').waitFor();
  const steps: string[] = [];
  let isDue = at?.trouble === 'app started anew';
  phone.on('request', request => {
    const step = new URL(request.url()).pathname.replace('/api/v1', '');
    if (/^\/(cart|payment|place|pages)\//.test(step)) steps.push(step);
    if (!isDue || step !== at?.step) return;
    isDue = false;
    // The call goes its way all the same, and its answer comes to nobody. Any later, and a second press on the pay
    // page, which nothing slows, could have brought the order through.
    setTimeout(() => void phone.reload().catch(() => undefined), 50);
  });
  if (at) await world.control('fail', {path: at.step, ...troubles[at.trouble]});
  await check(world, known, method, await orderAtLast(phone, method));
  return steps;
}

const methods: Method[] = ['Cash On Delivery', 'Credit/Debit Card', 'Online payment'];

test('what was chosen in the cart is what is ordered', async t => {
  const world = await World.start();
  t.after(() => world.stop());
  const known = await fillCart(world);
  const phone = await world.phone(CART);
  const tap = (label: string) => phone.getByText(label, {exact: true}).last().click();

  await phone.getByRole('button', {name: '+'}).first().click();
  await tap('Apply Promo Coupons');
  await phone.getByText('COUPON WELCOME10').click();
  await phone.getByText('Code WELCOME10 applied').waitFor();
  await tap('Remove');
  await phone.getByText('Code WELCOME10 applied').waitFor({state: 'hidden'});
  await phone.getByText('Delivery at:').click();
  await phone.getByText('Universitätsstrasse').last().click();
  await phone.getByText('Select an address').waitFor({state: 'hidden'});
  await tap('Schedule Order');
  const day = phone.locator('[aria-valuetext]').first();
  const offered = await day.getAttribute('aria-valuetext');
  await day.hover();
  await phone.mouse.wheel(0, 40); // one row on
  await phone.locator(`[aria-valuetext="${offered}"]`).waitFor({state: 'detached'});
  await phone.getByRole('button', {name: 'Select', exact: true}).click();
  await phone.getByText(/^\d\d \w{3},\d{4} \d\d:\d\d$/).waitFor();
  await phone.getByText('10%').click();

  await check(world, known, 'Credit/Debit Card', await orderAtLast(phone, 'Credit/Debit Card'));
  const {orders} = await world.control<Books>('books');
  const order = orders.find(each => !known.has(each.id))!;
  assert.match(order.address, /^Universitätsstrasse/);
  assert.equal(order.quantity, 5);
  assert.ok(order.tip > 0);
  assert.equal(Math.round((Date.parse(order.time ?? '') - Date.now()) / 86_400_000), 1);
});

test('a payment that nobody heard of is found before another method takes its place', async t => {
  const world = await World.start();
  t.after(() => world.stop());
  const known = await fillCart(world);
  const phone = await world.phone(CART);
  const choose = async (now: string, next: Method) => {
    await phone.getByText(now, {exact: true}).last().click();
    await phone.getByRole('radio', {name: next}).click();
    await phone.getByRole('button', {name: 'Select', exact: true}).click();
  };
  await choose('Select payment method', 'Online payment');
  await phone.getByText('PLACE ORDER').click();
  const pay = phone.frameLocator('iframe').getByRole('button', {name: 'Pay', exact: true});
  await pay.waitFor();
  await world.control('fail', {path: '/pages/', kind: 'lost', times: 100});
  await pay.click();
  await phone.waitForTimeout(1000);
  await phone.goBack(); // leaves the page, whatever was opened in it
  await world.control('trouble', {rules: []});

  await choose('Online payment', 'Cash On Delivery');
  await phone.getByText('This order is paid.', {exact: false}).waitFor();
  await check(world, known, 'Online payment', await orderAtLast(phone, 'Cash On Delivery'));
});

test('an order arrives once and is paid once, whatever happens at any step of the checkout', async t => {
  const worlds = await Promise.all(methods.map(() => World.start()));
  t.after(() => Promise.all(worlds.map(world => world.stop())));
  const phones = await Promise.all(worlds.map(world => world.phone()));

  const steps = await Promise.all(methods.map((method, i) => walk(worlds[i]!, phones[i]!, method)));
  assert.deepEqual(
    steps.map(each => each.at(-1)),
    ['/place/order', '/payment/stripe', '/place/order'],
  );
  const cases = methods.flatMap((method, i) =>
    [...new Set(steps[i])]
      .filter(step => i === 0 || !READS.includes(step))
      .flatMap(step =>
        (Object.keys(troubles) as Trouble[])
          .filter(trouble => trouble !== 'session over' || !step.startsWith('/pages/')) // nobody is signed in there
          .map(trouble => ({method, step, trouble})),
      ),
  );

  const failures: string[] = [];
  const workThrough = async (world: World, i: number) => {
    for (let next = cases.shift(); next; next = cases.shift()) {
      const {method, step, trouble} = next;
      await walk(world, phones[i]!, method, next).catch(error =>
        failures.push(`${method}, ${step} ${trouble}: ${error}`),
      );
    }
  };
  await Promise.all(worlds.map(workThrough));
  assert.deepEqual(failures, []);
});
