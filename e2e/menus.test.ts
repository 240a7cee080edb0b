import type {Page} from '@playwright/test';
import type {LaunchParams} from '../tools/lib/launchUrl';
import {expect, test} from './support/fixtures';
import type {Phone} from './support/Phone';

/** The row of a product. Scrolls down until the list has rendered it. */
async function findRow(page: Page, title: string) {
  const row = page.getByRole('group', {name: title, exact: true}).first();
  await page.mouse.move(150, 400);
  await expect(async () => {
    if (!(await row.isVisible())) await page.mouse.wheel(0, 400);
    await expect(row).toBeVisible({timeout: 400});
  }).toPass();
  return {
    press: (name: string) => row.getByRole('button', {name, exact: true}).click(),
    expectQuantity: (quantity: number) => expect(row).toContainText(`−${quantity}+`),
  };
}

/** Returns the quantities of the cart's lines, as the cart screen receives them. */
async function openCart(phone: Phone, button: string | RegExp) {
  type Line = {quantity: number; product: {title: string}; scheduled_date_time: string | null};
  const request = phone.page.waitForResponse(/\/cart\/list/);
  await phone.press(button);
  const {data} = (await (await request).json()) as {data: {products: {vendor_products: Line[]}[]}};
  return data.products
    .flatMap(group => group.vendor_products)
    .map(line => [line.quantity, line.product.title, line.scheduled_date_time].join(' ').trim());
}

const pizzeria = {open: 'productList', with: {data: {id: 1, vendor: true, fetchOffers: true}}} as const;

for (const as of ['guest', 'customer'] as const) {
  test(`a ${as} browses a menu and orders from its rows`, async ({phone, page, context}) => {
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await phone.launch({tenant: 3, as, ...pizzeria});
    const sheet = page.getByRole('dialog');

    await phone.press('Offers');
    await phone.press(/WELCOME10/);
    await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe('WELCOME10');
    await sheet.getByRole('button', {name: 'Back'}).click();

    await page.getByRole('switch', {name: 'Vegetarian'}).click();
    await expect(phone.text('Diavola')).toBeHidden();
    await phone.fill('Search within the menu', 'SPAG');
    const spaghetti = await findRow(page, 'Spaghetti al pomodoro');
    await spaghetti.press('ADD');
    await spaghetti.expectQuantity(1);
    await expect(phone.text('Margherita')).toBeHidden();
    await phone.press('Clear');
    await page.getByRole('switch', {name: 'Vegetarian'}).click();

    const diavola = await findRow(page, 'Diavola');
    await diavola.press('ADD');
    await phone.press('32 cm');
    await phone.press(/^Add item/);
    await diavola.press('+');
    await phone.press('Repeat last');
    await diavola.expectQuantity(2);
    await diavola.press('+');
    await phone.press('Add new');
    await page.getByRole('checkbox', {name: /Olives/}).click();
    await phone.press(/^Add item/);
    await diavola.expectQuantity(3);
    await diavola.press('+');
    await sheet.getByRole('group').filter({hasText: 'Olives'}).getByRole('button', {name: '+'}).click();
    await sheet.getByRole('button', {name: 'Back'}).click();
    await diavola.expectQuantity(4);

    await phone.press('Browse Menu');
    await sheet
      .getByRole('button', {name: /, \d+$/})
      .last()
      .click();
    await expect(phone.text('Blood orange soda')).toBeInViewport();
    await expect(page.getByRole('tablist').first().getByRole('tab').last()).toHaveAttribute(
      'aria-selected',
      'true',
    );
    await page.getByRole('tab', {name: 'Pasta'}).click();
    await expect(phone.text('Spaghetti al pomodoro')).toBeInViewport();

    // The cart opens before these taps have been sent.
    await spaghetti.press('+');
    await spaghetti.press('+');
    expect(await openCart(phone, /Items \|/)).toEqual(['3 Spaghetti al pomodoro', '2 Diavola', '2 Diavola']);
  });
}

const collections: Record<string, LaunchParams> = {
  brand: {as: 'guest', open: 'BrandProducts', with: {data: {id: 9}}},
  celebrity: {as: 'customer', open: 'celebrityDetail', with: {data: {id: 6}}},
};

for (const [name, launch] of Object.entries(collections)) {
  test(`adds, repeats, steps and books from a ${name} list`, async ({phone, page}) => {
    await phone.launch({tenant: 3, ...launch});
    await expect(phone.text('Products')).toBeVisible();

    const brush = await findRow(page, 'Hand brush');
    await brush.press('ADD');
    await page.getByRole('checkbox', {name: /Coconut/}).click();
    await phone.press(/^Add item/);
    await brush.press('+');
    await phone.press('Repeat last');
    await brush.expectQuantity(2);

    const pegs = await findRow(page, 'Clothes peg');
    await pegs.press('ADD');
    await pegs.press('+');
    await pegs.expectQuantity(12);

    const carpet = await findRow(page, 'Carpet cleaning');
    await carpet.press('ADD');
    await phone.press('Up to 15 m²');
    await page.getByRole('checkbox', {name: 'Stain guard'}).click();
    await phone.press('Countinue');
    await page.getByRole('radio', {name: /Today/}).click();
    await expect(page.getByRole('radio', {name: '00:30-1:00'})).toBeDisabled();
    await page.getByRole('radio', {name: /Jun 3$/}).click();
    const saved = page.waitForResponse(/product-schedule/);
    await page.getByRole('radio', {name: '16:00-16:30'}).click();
    await saved;
    await phone.press('Add item');
    await carpet.expectQuantity(1);

    expect(await openCart(phone, /^Cart/)).toEqual([
      '2 Hand brush',
      '12 Clothes peg',
      '1 Carpet cleaning 2026-06-03 16:00',
    ]);
  });
}

test('a slot that passes while the service modal is open is disabled', async ({phone, page, advanceTime}) => {
  await phone.launch({tenant: 3, ...collections.brand});
  await (await findRow(page, 'Lawn mowing')).press('ADD');
  await page.getByRole('radio', {name: /Today/}).click();
  const slot = page.getByRole('radio', {name: '14:30-15:00'});
  await expect(slot).toBeEnabled();
  await advanceTime(30 * 60_000);
  await expect(slot).toBeDisabled();
});

test('a booking that moves to a day on which its time has passed needs a new time', async ({phone, page}) => {
  await phone.launch({tenant: 3, ...collections.brand});
  await (await findRow(page, 'Lawn mowing')).press('ADD');
  await page.getByRole('radio', {name: /Jun 2$/}).click();
  await page.getByRole('radio', {name: '9:30-10:00'}).click();
  await page.getByRole('radio', {name: /Today/}).click();
  await phone.press('Add item');
  await expect(phone.text('Select time')).toBeVisible();
  await page.getByRole('radio', {name: '16:00-16:30'}).click();
  await phone.press('Add item');
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await openCart(phone, /^Cart/)).toEqual(['1 Lawn mowing 2026-06-01 16:00']);
});

test('the customisation sheet can be dragged shut while it loads', async ({phone, page, sandbox}) => {
  await phone.launch({tenant: 3, ...pizzeria});
  const product = await sandbox.hold('/product/');
  await (await findRow(page, 'Margherita')).press('ADD');
  await expect(page.getByRole('dialog')).toBeInViewport({ratio: 0.99}); // it has finished sliding in
  await page.getByRole('heading', {name: 'Margherita'}).hover();
  await page.mouse.down();
  await page.mouse.move(150, page.viewportSize()!.height - 10, {steps: 8});
  await page.mouse.up();
  await expect(page.getByRole('dialog')).toBeHidden();
  await product.release();
});
