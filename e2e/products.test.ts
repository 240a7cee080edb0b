import {after, before, test} from 'node:test';
import {press, World} from './phone';

// From the home tab to a dinner in the cart, as hungry people tap: fast, and twice where nothing seems to happen.

let world: World;
before(async () => {
  world = await World.start();
});
after(() => world.stop());

for (const {why, trouble} of [
  {why: 'on a good day', trouble: {}},
  {why: 'with slow answers in the wrong order', trouble: {delay: 300, reversed: true}},
  {
    why: 'when every step fails once',
    trouble: {
      rules: ['/category', '/vendor/1', '/product/', '/productByVariant'].map(path => ({
        path,
        kind: 'refuse',
        times: 1,
      })),
    },
  },
]) {
  test(`what is marked is what stands in the cart, ${why}`, async () => {
    await world.control('reset', {});
    const phone = await world.phone('/?tenant=1');
    const again = phone.getByRole('button', {name: 'Try again'}).filter({visible: true});
    /** Waits for a text, and asks again where the app offers it. */
    const see = async (text: string | RegExp) => {
      const wanted = phone
        .getByText(text, typeof text === 'string' ? {exact: true} : undefined)
        .filter({visible: true});
      await wanted.or(again).first().waitFor();
      if (await again.isVisible()) await again.first().click();
      await wanted.first().waitFor();
      return wanted.first();
    };
    await see('Restaurants');
    await world.control('trouble', trouble);
    await (await see('Restaurants')).click();
    await (await see('Forno Pepe')).click();
    await (await see('Margherita')).click();
    await see('You may also like this');
    await press(phone, '40 cm, for two');
    await press(phone, '32 cm');
    await see(/^ADD .*16\.40/);
    await press(phone, '+');
    await (await see(/^ADD .*32\.80/)).click();
    await phone.getByRole('checkbox', {name: /Burrata/}).click();
    await press(phone, 'ADD TO CART');
    await see('Product successfully added in your cart');
    await world.control('trouble', {delay: 0, reversed: false, rules: []});
    await press(phone, 'Back');
    await press(phone, 'Back');
    await press(phone, 'Cart');
    for (const text of ['Margherita', 'Size (32 cm)', 'extra topping (Burrata)', '€41.80']) await see(text);
    await phone.context().close();
  });
}
