/*
 * Runs tenant 3 through what its design does differently: ordering from a menu to an address
 * pinned on a map, paging and searching on the home screen, the support chat, and swiping pictures
 * in Arabic. The map and the carousel need real pointer movement, which `drag` produces with the
 * mouse. Unlike locators, the mouse waits for nothing, so the tests make sure beforehand that the
 * screen is ready.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './support/fixtures';

type Point = [x: number, y: number];

async function drag(page: Page, from: Point, to: Point) {
  await page.mouse.move(...from);
  await page.mouse.down();
  // Moves in eight steps, so the page sees a movement under way and not a single jump.
  await page.mouse.move(...to, {steps: 8});
  await page.mouse.up();
}

test('goes from launch through search and menu to an order for an address pinned on the map', async ({
  phone,
  page,
  sandbox,
}) => {
  await phone.launch({tenant: 3, as: 'customer'});
  await expect(phone.button(/^Home Lindenstrasse/)).toBeVisible();
  await phone.press('View All');
  await phone.press('What are you looking for?');
  await phone.fill('Search product, vendor, item', 'forno');
  await phone.press('Forno Pepe');

  await expect(phone.text('Margherita')).toBeVisible();
  await phone.press('Browse Menu');
  await phone.press(/^Pasta, \d+$/);
  await page
    .getByRole('group', {name: 'Spaghetti al pomodoro'})
    .first()
    .getByRole('button', {name: 'ADD', exact: true})
    .click();
  await phone.press(/^1 Items? \|/);

  await phone.press(/Lindenstrasse 187/);
  await phone.press(/Add new address/i);
  await phone.press('Select on the map');
  const address = phone.text(/, \d{4} Limmatstadt, Switzerland$/);
  await expect(phone.button('Done')).toBeEnabled();
  // The map has to start at the current address. Otherwise the change after the drag would prove
  // nothing.
  await expect(address).toHaveText(/^Lindenstrasse 187/);
  await phone.waitUntilTouchable();
  await drag(page, [120, 400], [220, 250]);
  // Retries until the text has changed. Reading it right after the drag could still give the old
  // address, and the order would then be compared with that.
  await expect(address).not.toHaveText(/^Lindenstrasse 187/);
  const pinned = await address.innerText();
  await phone.press('Done');
  await expect(phone.text('Your address is saved.')).toBeVisible();

  await phone.press('PLACE ORDER');
  await page.getByRole('radio', {name: 'Cash On Delivery'}).click();
  await phone.press('Select');
  // Waits for the payment methods to close before the order is placed.
  await expect(page.getByRole('radio')).toHaveCount(0);
  await phone.press('PLACE ORDER');
  await expect(phone.text(/Your order number is/)).toBeVisible();
  expect((await sandbox.ledger()).discrepancies).toEqual([]);
  await phone.press('View Detail');
  await expect(phone.text(new RegExp(pinned))).toBeVisible();
});

test('pages the categories, returns to the top on a second tab press, and repeats a search', async ({
  phone,
  page,
}) => {
  await phone.launch({tenant: 3});
  await expect(phone.button('Restaurants')).toBeInViewport();
  // Attached but out of view means that the category is rendered further along the row, where the
  // wheel then brings it.
  await expect(phone.button('Market hall')).toBeAttached();
  await expect(phone.button('Market hall')).not.toBeInViewport();
  await phone.button('Restaurants').hover();
  await page.mouse.wheel(250, 0);
  await expect(phone.button('Market hall')).toBeInViewport({ratio: 1});
  await expect(phone.button('Restaurants')).not.toBeInViewport();

  const banner = phone.button('Forno Pepe');
  await phone.text('New Products').scrollIntoViewIfNeeded();
  await expect(banner).not.toBeInViewport();
  // Home is already the selected tab here, so this press has to scroll up instead of changing
  // screens.
  await phone.press('Home');
  await expect(banner).toBeInViewport();

  await phone.press('Search');
  await phone.fill('Search product, vendor, item', 'tiram');
  await page.getByRole('button', {name: 'Tiramisù', exact: true}).first().click();
  await expect(phone.text('Made each morning, gone most evenings.')).toBeVisible();
  // Launching loads the page anew, so the entry pressed next can't come from the previous page's
  // memory. It has the full name, although only `tiram` was typed.
  await phone.launch({tenant: 3, open: 'SearchProductVendorItem'});
  await phone.press('Tiramisù');
  await expect(phone.input('Search product, vendor, item')).toHaveValue('Tiramisù');
});

test('opens the support chat with the user’s name and phone number', async ({phone, page}) => {
  await phone.launch({tenant: 3, as: 'customer', open: 'accounts'});
  await phone.press('Support');
  // The `s` flag lets the dot match line breaks, as name and number may be on separate lines.
  await expect(page.frameLocator('iframe').getByRole('main')).toContainText(/Mia Baumann.*791234567/s);
});

test('swipes to a product’s next picture from left to right in Arabic', async ({phone, page}) => {
  await phone.launch({tenant: 3, language: 'ar', open: 'productDetail', with: {data: {id: 230001}}});
  // The carousel replaces the first picture when its code has loaded, and a press at that moment is lost.
  const pictures = page.getByRole('button', {name: 'صورة', exact: true, includeHidden: true});
  // Counts hidden pictures too, so it passes once all three are rendered, though only one is in
  // view.
  await expect(pictures).toHaveCount(3);
  await phone.press('صورة');
  await expect(phone.text('1/3')).toBeVisible();
  // A drag does nothing until the gesture code has loaded.
  await expect(async () => {
    // Drags only while the first picture is showing. If an earlier drag took effect late, another
    // one would go on to 3/3 and miss the 2/3 expected below.
    if (await phone.text('1/3').isVisible()) await drag(page, [40, 400], [330, 400]);
    await expect(phone.text('1/3')).toBeHidden({timeout: 3000});
  }).toPass();
  await expect(phone.text('2/3')).toBeVisible();
});
