import type {Locator, Page} from '@playwright/test';
import {Strings} from '../src/languages/strings';
import {expect, test} from './support/fixtures';

/** The browser polls for push messages, and skips those sent before its first response. */
const pushIsReady = (page: Page) => page.waitForResponse(/push\/messages/);

/** Taps a second time as soon as `next` has taken the button's place. */
async function doubleTap(button: Locator, next: Locator) {
  const page = button.page();
  const {x, y, width, height} = (await button.boundingBox())!;
  const tap = () => page.mouse.click(x + width / 2, y + height / 2);
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000); // however long the rest takes
  await tap();
  await next.waitFor();
  await tap();
  await page.clock.resume();
}

test('an owner answers new orders from any screen and takes one to delivered', async ({
  page,
  phone,
  sandbox,
}) => {
  await Promise.all([pushIsReady(page), phone.launch({as: 'owner', open: 'settings'})]);
  const prompt = page.getByRole('dialog');
  for (const answer of [Strings.REJECT, Strings.ACCEPT]) {
    const {number} = await sandbox.placeStoreOrder();
    await expect(prompt.getByText(`#${number}`)).toBeVisible({timeout: 15_000});
    await prompt.getByRole('button', {name: answer}).first().click();
    await expect(prompt).toBeHidden();
  }

  await phone.launch({as: 'owner', open: 'tabRoutesVendor'});
  await expect(phone.text('Rejected')).toBeVisible();
  await doubleTap(phone.button('Processing'), phone.button('Out For Delivery'));
  for (const step of ['Out For Delivery', 'Delivered']) await phone.press(step);
  await expect(phone.button('Delivered')).toBeHidden();
  await page.getByRole('button', {name: /#\d+/}).first().click();
  await expect(page.locator('body')).toHaveAttribute('data-route', 'orderDetail');
  await expect(phone.text('Forno Pepe')).toBeVisible();
  await expect(page.getByTestId('skeleton').filter({visible: true})).toHaveCount(0);
});

test('an owner changes the store, which then applies to products and revenue', async ({page, phone}) => {
  await phone.launch({as: 'owner', open: 'tabRoutesVendor'});
  await phone.press('Forno Pepe');
  const name = 'Kumo Ramen Bar';
  await phone.press(name);
  await expect(page.getByRole('heading', {name})).toBeVisible();

  await phone.text(Strings.REVENUE).click();
  const request = page.waitForRequest(
    r => r.url().endsWith('/store/revenue') && /monthly/.test(r.postData()!),
  );
  await phone.press('Monthly');
  expect((await request).postDataJSON().vendor_id).toEqual(expect.any(Number));
  await expect(page.getByRole('img', {name: /^May 5: Total Sale/})).toBeVisible();

  await phone.text(Strings.PRODUCTS).click();
  await expect(page.getByRole('heading', {name})).toBeVisible();
  await page
    .getByRole('button', {name: /\d\.\d\d/})
    .first()
    .click();
  await expect(page.getByRole('heading', {name: Strings.DESCRIPTION})).toBeVisible();
});

test('receipts print by hand and by themselves, and wait for a printer that was switched off', async ({
  page,
  phone,
  sandbox,
  advanceTime,
}) => {
  test.slow();
  await Promise.all([pushIsReady(page), phone.launch({as: 'owner', open: 'accounts'})]);
  const receipts = page.locator('article[aria-label=Receipt]');
  const connect = async () => {
    await phone.press(/^Receipt printer/i);
    await expect(phone.text('Connected:Receipt printer')).toBeVisible();
  };
  const setPower = async (isOn: boolean) => {
    await page.locator('summary').click();
    await page.getByRole('switch', {name: 'Power'}).setChecked(isOn);
    await page.locator('summary').click();
  };
  await phone.press(Strings.ATTACH_PRINTER);
  await connect();

  const first = await sandbox.placeStoreOrder({isAutoAccepted: true});
  await expect(receipts).toContainText([first.number], {timeout: 15_000});
  await expect(receipts.locator('canvas')).toHaveCount(1);
  await phone.press(Strings.LATER);
  await advanceTime(3000); // a printer lost sooner would print the receipt again

  await setPower(false);
  await expect(phone.text('Connected: No Devices')).toBeVisible();
  const second = await sandbox.placeStoreOrder({isAutoAccepted: true});
  await expect(phone.text(Strings.SOMETHING_WENT_WRONG_PRINTER_MSG)).toBeVisible({timeout: 15_000});
  await phone.press(Strings.OK);
  await phone.press(Strings.LATER);
  await setPower(true);
  await connect();
  await expect(receipts).toContainText([second.number, first.number]);

  await phone.press(Strings.BACK);
  await phone.press(Strings.MYSTORES);
  await page.getByRole('button', {name: Strings.PRINT, exact: true}).first().click();
  await expect(receipts).toHaveCount(3, {timeout: 15_000});

  await advanceTime(3000);
  await sandbox.fail('/order/orderDetails_for_notification', 'sessionExpired');
  await page.getByRole('button', {name: Strings.PRINT, exact: true}).first().click();
  await phone.press(Strings.OK);
  const third = await sandbox.placeStoreOrder({isAutoAccepted: true});
  await page.waitForResponse(
    async response =>
      response.url().includes('push/messages') && (await response.text()).includes(third.number),
  );
  await phone.press('Login');
  await phone.fill('Your e-mail or phone number', 'omar@example.com');
  await phone.fill('Enter password', 'secret1');
  await phone.press('LOGIN');
  await phone.press(Strings.LATER); // what is pending shows again
  await expect(receipts).toHaveCount(5, {timeout: 15_000});
});
