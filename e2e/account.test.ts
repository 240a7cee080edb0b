import assert from 'node:assert/strict';
import {after, before, test} from 'node:test';
import type {Page} from 'playwright-core';
import {press, type, World} from './phone';

let world: World;
before(async () => {
  world = await World.start();
});
after(() => world.stop());

const sees = (phone: Page, text: string) => phone.getByText(text, {exact: true}).last().waitFor();
const holds = (phone: Page, field: string) =>
  phone.getByPlaceholder(field, {exact: true}).last().inputValue();

const entry = (phone: Page, address: string) => phone.getByRole('radio', {name: address});

test('an address book is filled by search, position and typing, and no trouble loses what was typed', async () => {
  const phone = await world.phone('/?tenant=1&as=customer&open=accounts');
  await press(phone, 'My Profile');
  await phone.getByRole('tab', {name: 'Address'}).click();

  await press(phone, 'Add new address');
  await phone.getByPlaceholder('Search Location').pressSequentially('opera');
  await press(phone, 'Opera House, Theaterstrasse 131, 8001 Limmatstadt, Switzerland');
  await phone.locator('input[value="Theaterstrasse"]').waitFor();
  assert.equal(await holds(phone, 'Pincode/Zipcode'), '8001');
  await phone.getByRole('radio', {name: 'Work'}).click();

  await world.control('trouble', {offline: true});
  await press(phone, 'SAVE ADDRESS');
  await sees(phone, 'Network Error');
  await world.control('trouble', {offline: false});
  await press(phone, 'SAVE ADDRESS');
  await entry(phone, 'Theaterstrasse 131')
    .and(phone.getByRole('radio', {checked: true}))
    .waitFor();

  await press(phone, 'Add new address');
  assert.equal(await holds(phone, 'City'), '');
  await press(phone, 'Use Current Location');
  await phone.locator('input[value="Switzerland"]').waitFor();
  await type(phone, 'Search Location', 'The red door behind the fountain');
  await type(phone, 'City', ' ');
  await press(phone, 'SAVE ADDRESS');
  await sees(phone, 'Please enter your City');
  await type(phone, 'City', 'Limmatstadt');
  await press(phone, 'SAVE ADDRESS');
  await entry(phone, 'The red door').waitFor();

  // The one at work moves on, and stays the one at work. Who saves in haste still saves all of the new place.
  await entry(phone, 'Theaterstrasse 131').locator('..').getByRole('button', {name: 'Edit'}).click();
  await phone.getByRole('radio', {name: 'Work', checked: true}).waitFor();
  await phone.getByPlaceholder('Search Location').fill('Gartenstrasse 152');
  await world.control('fail', {path: '/maps/api/place/details', kind: 'slow', delay: 1500});
  await press(phone, 'Gartenstrasse 152, 8002 Limmatstadt, Switzerland');
  await press(phone, 'SAVE ADDRESS');
  await entry(phone, 'Gartenstrasse 152').locator('..').getByRole('button', {name: 'Edit'}).click();
  assert.equal(await holds(phone, 'Street (Building, Street area)'), 'Gartenstrasse');
  await press(phone, 'Back');

  await entry(phone, 'The red door').locator('..').getByRole('button', {name: 'Delete'}).click();
  await entry(phone, 'The red door').waitFor({state: 'detached'});
  await entry(phone, 'Lindenstrasse 187').click();
  await entry(phone, 'Lindenstrasse 187')
    .and(phone.getByRole('radio', {checked: true}))
    .waitFor();
  await world.nobodyComplains();
});

test('a customer changes name, picture and password, and comes back with the new one', async () => {
  const phone = await world.phone('/?tenant=1&as=lena&open=accounts');
  await press(phone, 'My Profile');
  await type(phone, 'Your name', 'Lena Rossi');
  await type(phone, 'Your email', 'mia@example.com');
  await press(phone, 'SAVE CHANGES');
  await sees(phone, 'This e-mail address belongs to another account.');
  assert.equal(await holds(phone, 'Your name'), 'Lena Rossi');
  await type(phone, 'Your email', 'lena.rossi@example.com');
  await press(phone, 'SAVE CHANGES');
  await sees(phone, 'lena.rossi@example.com');

  const picker = phone.waitForEvent('filechooser');
  await press(phone, 'Change picture');
  await press(phone, 'Gallery');
  await (await picker).setFiles('config/example/icon.png');
  await phone.locator('img[src*="/uploads/"]').waitFor();

  await phone.getByRole('tab', {name: 'Change Password'}).click();
  await type(phone, 'Enter Current Password *', 'wrong one');
  await type(phone, 'Enter New Password *', 'new secret');
  await type(phone, 'Confirm New Password *', 'new secrets');
  await press(phone, 'CHANGE PASSWORD');
  await sees(phone, 'New Password and Confirm Password did not matched');
  await type(phone, 'Confirm New Password *', 'new secret');
  await press(phone, 'CHANGE PASSWORD');
  await sees(phone, 'Your current password is not right.');
  assert.equal(await holds(phone, 'Enter New Password *'), 'new secret');
  await type(phone, 'Enter Current Password *', 'secret1');
  await press(phone, 'CHANGE PASSWORD');
  await sees(phone, 'Your password is changed.');
  assert.equal(await holds(phone, 'Enter New Password *'), '');

  await press(phone, 'Back');
  await press(phone, 'Logout');
  await press(phone, 'Confirm');
  await press(phone, 'Login');
  await type(phone, 'Your e-mail or phone number', 'lena.rossi@example.com');
  await type(phone, 'Enter password', 'new secret');
  await press(phone, 'LOGIN');
  await press(phone, 'Accounts');
  await press(phone, 'My Profile');
  await sees(phone, 'Lena Rossi');
  await world.nobodyComplains();
});

test('a guest looks around another place, and chooses currency, appearance and language for good', async () => {
  const phone = await world.phone();
  await phone.getByText(/Limmatstadt, Switzerland$/).click();
  await phone.getByPlaceholder('Search Location').pressSequentially('botanical');
  await phone.getByText('Botanical Garden').click();
  await sees(phone, 'Brunnengasse 190, 8002 Limmatstadt, Switzerland');

  await press(phone, 'Accounts');
  await press(phone, 'Settings');
  await phone.getByRole('radio', {name: 'Dark'}).click();
  await press(phone, 'Currency: Euro');
  await press(phone, 'US Dollar');
  await phone.getByRole('button', {name: 'Currency: US Dollar'}).waitFor();
  await press(phone, 'Language: English');
  await press(phone, 'Deutsch');

  await press(phone, 'Konto');
  await press(phone, 'Einstellungen');
  await phone.getByRole('button', {name: 'Währung: US Dollar'}).waitFor();
  await phone.getByRole('radio', {name: 'Dunkel', checked: true}).waitFor();
  await world.nobodyComplains();
});
