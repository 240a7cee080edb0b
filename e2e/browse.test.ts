import {expect, test} from './support/fixtures';
import type {Phone} from './support/Phone';

async function changeLocation(phone: Phone, place: string) {
  await phone.press(/Limmatstadt/);
  await phone.fill('Search Location', place);
  await phone.press(new RegExp(place));
}

test('the first launch makes two requests, and a later one shows the home screen offline', async ({
  phone,
  page,
  sandbox,
}) => {
  const requests: string[] = [];
  page.on('request', request => {
    const {pathname} = new URL(request.url());
    // Only the browser build polls for push messages.
    if (pathname.startsWith('/api/') && !pathname.includes('/push/'))
      requests.push(pathname.replace('/api/v1', ''));
  });
  await phone.launch();
  await expect(phone.text('Restaurants')).toBeVisible();
  await expect(phone.text(/8001 Limmatstadt/)).toBeVisible();
  expect(requests).toEqual(['/header', '/homepage']);

  await sandbox.setNetwork({offline: true});
  await page.reload();
  await phone.text('Restaurants').click();
  await expect(page.getByRole('heading', {name: 'Restaurants'})).toBeVisible();
  await expect(phone.button('Try again')).toBeVisible();
  await sandbox.setNetwork({offline: false});
  await phone.press('Try again');
  await expect(phone.text('Forno Pepe')).toBeVisible();
});

test('asks before a new location clears the cart, then switches to dine-in', async ({phone, page}) => {
  await phone.launch({open: 'productDetail', with: {data: {id: 180001}}});
  await phone.press(/^ADD/);
  await expect(phone.text('Product successfully added in your cart')).toBeVisible();
  await phone.press('Home');

  await changeLocation(phone, 'Opera House');
  await phone.press('Cancel');
  await expect(phone.button('Cart')).toContainText('1');
  await changeLocation(phone, 'Opera House');
  await phone.press('Clear Cart');
  await expect(phone.text(/Theaterstrasse/)).toBeVisible();
  await expect(phone.button('Cart')).not.toContainText('1');

  await page.getByRole('tab', {name: 'Dine-In'}).click();
  await phone.text('Groceries').click();
  await expect(phone.text('No Data Found')).toBeVisible(); // groceries are only delivered or collected
  await phone.press('Back');
  await phone.text('Restaurants').click();
  await expect(phone.text('Forno Pepe')).toBeVisible();
});

test('a list keeps its scroll position after returning from a product', async ({phone, page}) => {
  await phone.launch();
  await phone.text('Dishes of the day').click();
  await expect(page.getByRole('heading', {name: 'Dishes of the day'})).toBeVisible();
  const product = phone.text('Tiramisù');
  await product.click({trial: true}); // scrolls it into view and waits until it stops moving
  const position = await product.boundingBox();
  await product.click();
  await expect(phone.text('You may also like this')).toBeVisible();
  await phone.press('Back');
  await expect.poll(() => product.boundingBox()).toEqual(position);
});

test('returning to a long list shows a changed heart without a request', async ({phone, page}) => {
  await phone.launch({as: 'customer', open: 'productList', with: {data: {id: 39, vendor: true}}});
  const product = phone.text('Fig candle'); // on the third page
  const end = page.waitForResponse(/\/vendor\/39\?.*page=4/);
  await page.mouse.move(150, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(product).toBeVisible({timeout: 400});
  }).toPass();
  await product.click({trial: true}); // scrolls it into view
  await end;

  const pages: (string | null)[] = [];
  page.on('request', request => {
    const {pathname, searchParams} = new URL(request.url());
    if (pathname.endsWith('/vendor/39')) pages.push(searchParams.get('page'));
  });
  const isSaved = page.getByRole('button', {name: 'Wishlist', pressed: true}).filter({visible: true});
  await product.click();
  await expect(phone.text('You may also like this')).toBeVisible();
  await phone.press('Back');
  await expect(isSaved).toHaveCount(0);
  await product.click();
  await phone.press('Wishlist');
  await expect(isSaved).toHaveCount(1);
  await phone.press('Back');
  await expect(product).toBeInViewport();
  await expect(isSaved).toHaveCount(1);
  expect(pages).toEqual([]);
});
