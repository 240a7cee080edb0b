import {de} from '../src/languages/de';
import {expect, test} from './support/fixtures';

const ride = {orderId: 41046, orderDetail: {order_number: '1041046'}};

// German has longer words than English.
for (const {text, ...screen} of [
  {text: de.ADDRESS, tenant: 1, open: 'myProfile'},
  {text: de.CANCEL_ORDER, tenant: 4, open: 'PickupTaxiOrderDetails', with: ride},
]) {
  test(`${screen.open}: "${text}" is on the screen with text at twice its size`, async ({phone, page}) => {
    const browser = await page.context().newCDPSession(page);
    await browser.send('Page.setFontSizes', {fontSizes: {standard: 32}});
    await phone.launch({...screen, as: 'customer', language: 'de'});
    await expect(phone.text(text)).toBeInViewport({ratio: 1});
  });
}
