import {de} from '../src/languages/de';
import {expect, test} from './support/fixtures';

test.beforeEach(async ({page}) => {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Page.setFontSizes', {fontSizes: {standard: 32}});
});

const ride = {orderId: 41046, orderDetail: {order_number: '1041046'}};

// German has longer words than English.
for (const {text, ...screen} of [
  {text: de.ADDRESS, tenant: 1, open: 'myProfile'},
  {text: de.CANCEL_ORDER, tenant: 4, open: 'PickupTaxiOrderDetails', with: ride},
]) {
  test(`${screen.open}: "${text}" is on the screen with text at twice its size`, async ({phone}) => {
    await phone.launch({...screen, as: 'customer', language: 'de'});
    await expect(phone.text(text)).toBeInViewport({ratio: 1});
  });
}

test('a bill shows a short label and its amount on one line with text at twice its size', async ({phone}) => {
  await phone.launch({open: 'orderDetail', with: {orderId: 11040}, as: 'customer', language: 'de'});
  const topOf = async (text: string) => (await phone.text(text).boundingBox())?.y ?? NaN;
  await expect.poll(async () => (await topOf('€24.81')) - (await topOf(de.TOTAL))).toBeCloseTo(0, 0);
});
