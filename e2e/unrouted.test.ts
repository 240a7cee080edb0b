import {enterCard} from './support/Checkout';
import {expect, test} from './support/fixtures';

test("a typed code starts another tenant without the previous tenant's user", async ({phone, page}) => {
  await phone.launch({as: 'customer', preview: 'ManualShortCode'});
  const input = page.getByRole('textbox', {name: 'Enter Short Code'});
  await input.fill('a0000');
  await expect(phone.button(/submit/i)).toBeDisabled();

  const request = page.waitForRequest(each => each.headers().code === 'a00003');
  await input.fill('a00003');
  expect((await request).headers().authorization).toBeUndefined();
  await expect(phone.text(/^Explore/)).toBeVisible();
});

test('the drawer opens its items and closes', async ({phone, page}) => {
  await phone.launch({as: 'customer', preview: 'DrawerNavigator'});
  await phone.press('Browse Menu');
  await phone.press('Accounts');
  await expect(page.locator('body')).toHaveAttribute('data-route', 'accounts');
  await phone.press('Wallet');
  await expect(page.locator('body')).toHaveAttribute('data-route', 'wallet');
});

test('dragging turns the circle of categories without opening one', async ({phone, page}) => {
  await phone.launch({preview: 'DashBoardTwo'});
  const category = phone.button('Restaurants');
  await expect(phone.text('Search product...')).toBeVisible();
  await category.hover();
  const start = (await category.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(start.x + 160, start.y + 120, {steps: 8});
  await page.mouse.up();
  await expect.poll(async () => (await category.boundingBox())?.x).toBeGreaterThan(start.x + 50);
  await expect(page.locator('body')).toHaveAttribute('data-route', 'preview');
  await category.click();
  await expect(page.locator('body')).toHaveAttribute('data-route', 'vendor');
});

test('the card-only subscriptions screen buys a plan', async ({phone, page}) => {
  await phone.launch({as: 'new', preview: 'Subscriptions'});
  await phone.press(/subscribe/i);
  await page.getByRole('radio', {name: 'Credit/Debit Card'}).click();
  await enterCard(page);
  await page.getByLabel('Postal code').fill('8001');
  await phone.press(/^pay$/i);
  await expect(phone.text('Upcoming Billing Date')).toBeVisible();
});

test('the schedule sheet takes a day of the next month only once it is confirmed', async ({phone, page}) => {
  await phone.launch({tenant: 4, preview: 'RideScheduleSheet'});
  const field = page.getByRole('textbox', {name: 'Pickup date', includeHidden: true});
  const today = await field.inputValue();
  await phone.press(/pickup date/i);
  const arrows = page.getByRole('dialog').getByRole('button', {name: /^\D+ \d{4}$/});
  await arrows.first().click();
  await expect(phone.button(/^15 /)).toBeDisabled();
  await arrows.last().click();
  await arrows.last().click();
  await phone.press(/^15 /);
  await expect(field).toHaveValue(today);
  await phone.press(/^ok$/i);
  await expect(field).not.toHaveValue(today);
  await expect(field).toHaveValue(/-15$/);
});
