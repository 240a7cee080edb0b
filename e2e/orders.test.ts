import assert from 'node:assert/strict';
import {after, before, test} from 'node:test';
import type {Page} from 'playwright-core';
import {press, World} from './phone';

let world: World;
before(async () => {
  world = await World.start();
});
after(() => world.stop());

const shown = (phone: Page, text: string) =>
  phone.getByText(text, {exact: true}).filter({visible: true}).first();
const sees = (phone: Page, text: string) => shown(phone, text).waitFor();

test('an order is followed from the shop to the door', async () => {
  const phone = await world.phone('/?tenant=1&as=customer&open=productDetail&with={"data":{"id":180001}}');
  await phone.getByRole('button', {name: /^ADD/}).click();
  await press(phone, 'Cart');
  await press(phone, 'Select payment method');
  await phone.getByRole('radio', {name: 'Cash On Delivery'}).click();
  await press(phone, 'Select');
  await press(phone, 'PLACE ORDER');
  await press(phone, 'View Detail');

  await sees(phone, 'Waiting for the order to be accepted');
  await world.control('order/next', {});
  await sees(phone, 'Your order is confirmed');
  await sees(phone, 'Driver');
  // Nobody told the screen where the dispatcher follows this order: it has learnt it from the first answer.
  await phone.waitForRequest(request => request.postData()?.includes('/order-details/') ?? false);
  await world.control('order/next', {});
  await world.control('order/next', {});
  await sees(phone, 'Your order is on its way');

  const driver = phone.locator('.leaflet-marker-icon').nth(2);
  const places = new Set<string>();
  for (let i = 0; i < 14; i++) {
    places.add(JSON.stringify(await driver.boundingBox()));
    await phone.waitForTimeout(500);
  }
  assert.ok(places.size > 3, 'the driver moves between two reports');

  await world.control('order/next', {});
  await sees(phone, 'Your order has arrived');
  await shown(phone, 'Driver').waitFor({state: 'detached'});
  await world.nobodyComplains();
});

test('an order is cancelled with a reason, whatever happens to the list meanwhile', async () => {
  const phone = await world.phone('/?tenant=1&as=customer&open=accounts');
  await press(phone, 'My Orders');
  const row = shown(phone, 'Order ID: #1011040');
  await row.waitFor();

  await phone.getByRole('button', {name: 'Cancel Order'}).last().click();
  await press(phone, 'Cancel');
  await sees(phone, 'required*');
  const reason = phone.getByPlaceholder('Write your reason here......');
  await reason.fill('We eat at my mother’s.');
  await phone.waitForResponse(/\/orders\?/); // the list below is read again
  await phone.waitForTimeout(300);
  assert.equal(await reason.inputValue(), 'We eat at my mother’s.');

  await world.control('fail', {path: '/return-order', kind: 'refuse'});
  await press(phone, 'Cancel');
  await press(phone, 'Ok');
  assert.equal(await reason.inputValue(), 'We eat at my mother’s.');
  await press(phone, 'Cancel');
  await row.waitFor({state: 'detached'});
  await reason.waitFor({state: 'detached'});

  await phone.getByRole('tab', {name: 'Past Orders'}).click();
  await row.click();
  await sees(phone, 'Order #1011040');
  await world.nobodyComplains();
});
