import type {Page} from '@playwright/test';
import {enterCard} from './support/Checkout';
import {expect, test} from './support/fixtures';
import type {SandboxClient} from './support/SandboxClient';

const chooseMethod = (page: Page, name: string) => page.getByRole('radio', {name}).click();

const pressOnPage = (page: Page, name: 'Pay' | 'Cancel') =>
  page.frameLocator('iframe').getByRole('button', {name, exact: true}).click();

const paidAmounts = async (sandbox: SandboxClient) =>
  (await sandbox.ledger()).payments.filter(({state}) => state === 'paid').map(({amount}) => amount);

test('tops up the wallet by card, in the checkout sheet and on a hosted page', async ({
  phone,
  page,
  sandbox,
}) => {
  async function topUp(amount: string, method: string) {
    await phone.press('Add Money');
    await phone.fill('Enter amount', amount);
    await chooseMethod(page, method);
    if (method === 'Credit/Debit Card') await enterCard(page);
    await phone.press('ADD');
  }
  await phone.launch({as: 'new', open: 'wallet'});

  await topUp('10', 'Credit/Debit Card');
  await phone.press('Ok');
  await expect(phone.text('€ 10.00')).toBeVisible();

  await topUp('19,99', 'Razorpay');
  await phone.press('Close');
  await expect(phone.text('Payment cancelled')).toBeVisible();
  await phone.press('ADD');
  await phone.press('Pay');
  await phone.press('Ok');
  await expect(phone.text('€ 29.99')).toBeVisible();

  await topUp('5', 'Online payment');
  await pressOnPage(page, 'Cancel');
  await expect(phone.text('The payment did not go through.')).toBeVisible();
  await topUp('5', 'Online payment');
  await pressOnPage(page, 'Pay');
  await expect(phone.text('€ 34.99')).toBeVisible();
  await expect(phone.text('+€19.99')).toBeVisible();
  expect(await paidAmounts(sandbox)).toEqual([1000, 1999, 500]);
});

for (const method of ['Credit/Debit Card', 'Online payment']) {
  test(`tips a delivered order: ${method}`, async ({phone, page, sandbox}) => {
    await phone.launch({as: 'customer', open: 'myOrders'});
    await page.getByRole('tab', {name: 'Past Orders'}).click();
    await phone.text(/1011000/).click();
    await phone.press(/^Custom/);
    await phone.fill('Enter Custom Amount', '3.5');
    await phone.press('Add Tip');
    await chooseMethod(page, method);
    if (method === 'Credit/Debit Card') {
      await enterCard(page);
      await page.getByLabel('Postal code').fill('8001');
    }
    await phone.press('Select');
    await (method === 'Online payment' ? pressOnPage(page, 'Pay') : phone.press('Ok'));

    await expect(phone.text('Payment Summary')).toBeVisible();
    await expect(phone.text('€3.50')).toBeVisible();
    await expect(phone.button('Add Tip')).toBeHidden();
    expect(await paidAmounts(sandbox)).toEqual([350]);
  });
}

test('buys a plan by card, cancels it, and pays for it again on a hosted page', async ({
  phone,
  page,
  sandbox,
}) => {
  await phone.launch({as: 'new', open: 'subscriptions'});
  await phone.press('Subscribe: Regular');
  await chooseMethod(page, 'Credit/Debit Card');
  await phone.press('Pay');
  await expect(phone.text(/You have not added the cart detail/)).toBeVisible();
  await enterCard(page);
  await phone.press('Pay');
  await expect(phone.text('July 1, 2026')).toBeVisible();

  await expect(page.getByRole('radio')).toHaveCount(0);
  await phone.press('Cancel');
  await expect(phone.text('Cancels at')).toBeVisible();

  await phone.press(/^Pay \(€4\.90\)/);
  await chooseMethod(page, 'Online payment');
  await phone.press('Pay');
  await sandbox.fail('/user/subscription/purchase', 'refusal');
  await pressOnPage(page, 'Pay');
  await expect(phone.text('We cannot do this at the moment.')).toBeVisible();
  await phone.press('Back');
  await expect(phone.text(/€4\.90 · Transaction ID: pay_/)).toBeVisible();
  await phone.press('Try again');
  await expect(phone.text('July 31, 2026')).toBeVisible();
  expect(await paidAmounts(sandbox)).toEqual([490, 490]);
});

test('sends a referral', async ({phone}) => {
  await phone.launch({as: 'customer', open: 'sendRefferal'});
  await phone.fill('Your email', 'sam@example.com');
  await phone.press('Submit');
  await expect(phone.text(/sam@example\.com/)).toBeVisible();
  await expect(phone.button('Submit')).toBeHidden();
});
