import assert from 'node:assert/strict';
import {after, before, test} from 'node:test';
import type {Page} from 'playwright-core';
import {press, World} from './phone';

// Looking around: the home page, its place and its modes.

let world: World;
before(async () => {
  world = await World.start();
});
after(() => world.stop());

const see = async (phone: Page, text: string | RegExp) => {
  const found = phone.getByText(text, {exact: true}).filter({visible: true}).first();
  await found.waitFor();
  return found;
};

async function goTo(phone: Page, place: string) {
  await phone.getByRole('button', {name: /Limmatstadt/}).click();
  await phone.getByPlaceholder('Search Location').fill(place);
  await phone.getByRole('button', {name: place}).last().click();
}

test('a first start asks twice, and a later one shows the shops of the town without a network', async () => {
  const phone = await world.phone('/sandbox');
  const asked: string[] = [];
  phone.on('request', request => {
    const path = new URL(request.url()).pathname;
    // Asking for push messages is how a browser stands in for the phone's own service.
    if (path.startsWith('/api/') && !path.includes('/push/')) asked.push(path.replace('/api/v1', ''));
  });
  await phone.goto(`${world.origin}/?tenant=1`);
  await see(phone, 'Restaurants');
  await see(phone, /8001 Limmatstadt/);
  assert.deepEqual(asked, ['/header', '/homepage']);

  await world.control('trouble', {offline: true});
  await phone.reload();
  await (await see(phone, 'Restaurants')).click();
  await phone.getByRole('heading', {name: 'Restaurants'}).waitFor();
  await world.control('trouble', {offline: false});
  await press(phone, 'Try again');
  await see(phone, 'Forno Pepe');
  await world.nobodyComplains();
});

test('another place or another service asks before it costs the cart', async () => {
  const phone = await world.phone('/?tenant=1&open=productDetail&with={"data":{"id":180001}}');
  await phone.getByRole('button', {name: /^ADD/}).click();
  await press(phone, 'Home');

  await goTo(phone, 'Opera House');
  await press(phone, 'Cancel');
  await goTo(phone, 'Opera House');
  await press(phone, 'Clear Cart');
  await see(phone, /Theaterstrasse/);

  await phone.getByRole('tab', {name: 'Dine-In'}).click();
  await (await see(phone, 'Restaurants')).click();
  await see(phone, 'Forno Pepe');
  await world.nobodyComplains();
});

test('a list stands where it was left when a product is closed', async () => {
  const phone = await world.phone('/?tenant=1');
  await (await see(phone, 'Dishes of the day')).click();
  const dish = await see(phone, 'Tiramisù');
  await dish.scrollIntoViewIfNeeded();
  const before = await dish.boundingBox();
  await dish.click();
  await see(phone, 'You may also like this');
  await press(phone, 'Back');
  await see(phone, 'Tiramisù');
  assert.deepEqual(await dish.boundingBox(), before);
});
