/*
 * Takes tenant 2 through two journeys: an order placed from a first launch, and a sign-up followed
 * by a password reset. The steps build on each other within a test, and the expectations between
 * them wait for the next screen. The sandbox supplies what the screen can't: the ledger to compare
 * the order with, and the codes sent by e-mail.
 */
import {expect, test} from './support/fixtures';
import type {Phone} from './support/Phone';

/** The second design's inputs have a floating label instead of a placeholder. */
const fillLabelled = (phone: Phone, label: string, value: string) =>
  phone.page.getByLabel(label, {exact: true}).filter({visible: true}).last().fill(value);

test('goes from launch through login, vendors and product to an order', async ({phone, page, sandbox}) => {
  await phone.launch({tenant: 2});
  for (const name of ['START', 'Accounts', 'Login']) await phone.press(name);
  await expect(phone.text('Connect social')).toBeVisible();
  await phone.press('Login');
  await fillLabelled(phone, 'Your email', 'mia@example.com');
  await fillLabelled(phone, 'Enter password', 'secret1');
  await phone.press('LOGIN');
  await expect(phone.text('Hey Mia Baumann,')).toBeVisible();

  for (const text of ['Restaurants', 'Forno Pepe', 'Margherita']) await phone.text(text).click();
  await phone.press('32 cm');
  // The total has an invisible left-to-right mark before the euro sign. The pattern is anchored at
  // both ends, so it has to include the mark.
  await expect(phone.text(/^Total: \u200E€16\.40$/)).toBeVisible();
  await phone.press('+');
  await phone.press('ADD TO CART');
  await page.getByRole('checkbox', {name: /Burrata/}).click();
  await phone.press('ADD TO CART');
  await expect(phone.text('Product successfully added in your cart')).toBeVisible();

  await phone.press('Back');
  await phone.press(/^Cart/);
  // €41.80 is 2 × €16.40 plus €9.00, so a cart with just one pizza at €16.40 would not pass.
  for (const text of [/32 cm/, /Burrata/, '€41.80']) await expect(phone.text(text)).toBeVisible();
  await phone.press('PLACE ORDER');
  const confirmation = await phone.text(/Your order number is/).innerText();
  const {orders, discrepancies} = await sandbox.ledger();
  // Keeps only the digits of the sentence and compares them as a string. Other orders may be in
  // the ledger too.
  expect(orders.map(({number}) => number)).toContain(confirmation.replace(/\D/g, ''));
  expect(discrepancies).toEqual([]);
  await phone.press('View Detail');
  await expect(phone.text('Margherita')).toBeVisible();
});

test('signs up, resets the password and logs in with the new one', async ({phone, page, sandbox}) => {
  const email = 'jona@example.com';
  await phone.launch({tenant: 2, open: 'outerScreen'});
  await phone.press('CREATE NEW ACCOUNT');
  await fillLabelled(phone, 'Your name', 'Jona Weber');
  await fillLabelled(phone, 'Your email', email);
  await fillLabelled(phone, 'Your phone number', '785551122');
  await fillLabelled(phone, 'Enter password', 'my secret');
  await phone.press('Sign up');
  await expect(phone.button('VERIFY')).toBeVisible();
  await page.getByLabel('Enter the code').fill(await sandbox.codeSentTo(email));
  await phone.press('VERIFY');
  await expect(phone.text('Hey Jona Weber,')).toBeVisible();

  for (const name of ['Accounts', 'Logout', 'Confirm', 'Login', 'Forgot Password ?']) await phone.press(name);
  await fillLabelled(phone, 'Your email', email);
  await phone.press('Forgot Password');
  // `codeSentTo` returns at once if the address has any code, and the one from signing up is still
  // there. Waiting for this form first keeps the test from asking too early.
  await expect(phone.button('Reset Password')).toBeVisible();
  await phone.fill('Enter OTP sent on your email ID', await sandbox.codeSentTo(email));
  await phone.fill('Enter New Password *', 'new secret');
  await phone.fill('Confirm New Password *', 'new secret');
  await phone.press('Reset Password');

  await expect(phone.button('LOGIN')).toBeVisible();
  await fillLabelled(phone, 'Your email', email);
  // Differs from the password chosen at sign-up, so this login works only if the reset was stored.
  await fillLabelled(phone, 'Enter password', 'new secret');
  await phone.press('LOGIN');
  await expect(phone.text('Hey Jona Weber,')).toBeVisible();
});
