import type {NetworkConditions} from '../sandbox/engine/network';
import {expect, test} from './support/fixtures';

const networks: Record<string, Partial<NetworkConditions>> = {
  'on a good network': {},
  'with slow responses in reverse order': {delay: 300, reversed: true},
  'when every step fails once': {
    rules: ['/category', '/vendor/1', '/product/', '/productByVariant'].map(path => ({
      path,
      kind: 'serverError',
      times: 1,
    })),
  },
};

for (const [name, network] of Object.entries(networks)) {
  test(`the cart contains the selected variant and add-on ${name}`, async ({phone, page, sandbox}) => {
    const retry = phone.button('Try again');
    /** Waits for a text, pressing "Try again" once if the app offers it. */
    async function find(text: string | RegExp) {
      const target = phone.text(text);
      await expect(target.or(retry).first()).toBeVisible();
      if (await retry.isVisible()) await retry.click();
      await expect(target).toBeVisible();
      return target;
    }

    await phone.launch();
    await expect(phone.text('Restaurants')).toBeVisible();
    await sandbox.setNetwork(network);
    for (const text of ['Restaurants', 'Forno Pepe', 'Margherita']) await (await find(text)).click();
    await find('You may also like this');
    await phone.press('40 cm, for two');
    await phone.press('32 cm');
    await find(/^ADD .*16\.40/);
    await phone.press('+');
    await (await find(/^ADD .*32\.80/)).click();
    await page.getByRole('checkbox', {name: /Burrata/}).click();
    await phone.press('ADD TO CART');
    await expect(phone.text('Product successfully added in your cart')).toBeVisible();

    await sandbox.setNetwork({delay: 0, reversed: false, rules: []});
    await phone.press('Back');
    await phone.press('Back');
    await phone.press('Cart');
    for (const text of ['Margherita', 'Size (32 cm)', 'extra topping (Burrata)', '€41.80']) {
      await expect(phone.text(text)).toBeVisible();
    }
  });
}
