import assert from 'node:assert/strict';
import {after, before, test} from 'node:test';
import type {Page} from 'playwright-core';
import {press, type, World} from './phone';

let world: World;
before(async () => {
  world = await World.start();
});
after(() => world.stop());

/** The code that was last sent to this address or number. */
async function codeFor(receiver: string): Promise<string> {
  const {codes} = await world.control<{codes: {to: string; code: string}[]}>('state');
  const sent = codes.find(({to}) => to === receiver);
  assert.ok(sent, `Nothing was sent to ${receiver}`);
  return sent.code;
}

/** From the tabs to the landing page, signing out on the way. */
async function leave(phone: Page) {
  await press(phone, 'Accounts');
  await press(phone, 'Logout');
  await press(phone, 'Confirm');
  await phone.getByText('Create Your Account').waitFor();
}

/** Whose account it is stands on its first page. */
async function isIn(phone: Page, name: string) {
  await press(phone, 'Accounts');
  await press(phone, 'My Profile');
  await phone.getByText(name, {exact: true}).last().waitFor();
  await press(phone, 'Back');
}

test('a new customer proves who they are, leaves, and comes back by every way', async () => {
  const phone = await world.phone('/?tenant=1&phone=ios&open=outerScreen');
  await press(phone, 'CREATE NEW ACCOUNT');
  await type(phone, 'Your name', 'Jona Weber');
  await type(phone, 'Your email', 'jona@example.com');
  await type(phone, 'Your phone number', '78 555 11 22');
  await type(phone, 'Enter password', 'my secret');
  await type(phone, 'Referral code (optional)', 'MIA11');
  await press(phone, 'Sign up');

  for (const receiver of ['jona@example.com', '785551122']) {
    await phone
      .getByLabel('Enter the code')
      .first()
      .fill(await codeFor(receiver));
    await phone.getByRole('button', {name: 'VERIFY', exact: true}).first().click();
    await phone.locator(`input[value="${receiver}"]`).waitFor({state: 'detached'});
  }
  await isIn(phone, 'Jona Weber');

  await leave(phone);
  await press(phone, 'Login');
  await type(phone, 'Your e-mail or phone number', 'jona@example.com');
  await type(phone, 'Enter password', 'my secret');
  await press(phone, 'LOGIN');
  await isIn(phone, 'Jona Weber');

  await leave(phone);
  await press(phone, 'Login');
  // Typed in haste: the field changes under the first digit.
  await phone.getByPlaceholder('Your e-mail or phone number').pressSequentially('785551122\n');
  await phone.getByPlaceholder('Enter the code').waitFor();
  await type(phone, 'Enter the code', await codeFor('785551122'));
  await press(phone, 'Verify phone');
  await isIn(phone, 'Jona Weber');

  for (const provider of ['Google', 'Facebook', 'Twitter', 'Apple']) {
    await leave(phone);
    await press(phone, `Continue with ${provider}`);
    await press(phone, 'Cancel');
    await press(phone, `Continue with ${provider}`);
    await phone.getByText('Mia Baumann (mia@example.com)').click();
    await isIn(phone, 'Mia Baumann');
  }
  await world.nobodyComplains();
});

test('whatever goes wrong is said, and what was typed stays', async () => {
  const phone = await world.phone('/?tenant=1&open=login');
  const says = (text: string) => phone.getByText(text).last().waitFor();

  await press(phone, 'Forgot Password ?');
  await type(phone, 'Your email', 'lena@example.com');
  await press(phone, 'Forgot Password');
  await says('We have sent you a code to set a new password.');
  await phone.getByText('Log in to your account').waitFor();

  await type(phone, 'Your e-mail or phone number', 'lena@example.com');
  await type(phone, 'Enter password', 'wrong password');
  await press(phone, 'LOGIN');
  await says('E-mail address or password is not right.');

  await world.control('trouble', {offline: true});
  await press(phone, 'LOGIN');
  await says('Network Error');
  await world.control('trouble', {offline: false, delay: 1500});
  await type(phone, 'Enter password', 'secret1');
  await press(phone, 'LOGIN');
  await phone.getByRole('progressbar').waitFor();
  await isIn(phone, 'Lena Ferrari');
  await world.control('trouble', {delay: 0});

  await leave(phone);
  await press(phone, 'Login');
  await type(phone, 'Your e-mail or phone number', '794567890');
  await press(phone, 'LOGIN');
  await phone.getByPlaceholder('Enter the code').waitFor();
  await world.control('clock', {minutes: 15});
  await type(phone, 'Enter the code', await codeFor('794567890'));
  await press(phone, 'Verify phone');
  await says('This code has expired. Please ask for a new one.');
  assert.equal(await phone.getByPlaceholder('Enter the code').inputValue(), await codeFor('794567890'));
  await world.nobodyComplains();
});

test('a guest changes the language on the way in', async () => {
  const phone = await world.phone('/?tenant=1&open=outerScreen');
  await press(phone, 'Change language');
  await phone.getByText('العربية').click();
  await press(phone, 'Continue in العربية');
  await phone.locator('html[dir=rtl]').waitFor();
  await press(phone, 'تخطي');
  await press(phone, 'حسابي');
  await phone.getByRole('button', {name: 'تسجيل الدخول'}).waitFor();
});
