import {expect, test} from './support/fixtures';

test('tracks an order from placement to delivery', async ({phone, page, sandbox, advanceTime}) => {
  await phone.launch({as: 'customer', open: 'productDetail', with: {data: {id: 180001}}});
  await phone.press(/^ADD/);
  await expect(phone.text('Product successfully added in your cart')).toBeVisible();
  await phone.press('Cart');
  await phone.press('Select payment method');
  await page.getByRole('radio', {name: 'Cash On Delivery'}).click();
  await phone.press('Select');
  await phone.press('PLACE ORDER');
  await phone.press('View Detail');
  await expect(phone.text('Waiting for the order to be accepted')).toBeVisible();

  // The screen was opened without the dispatcher's tracking URL, so it must take it from a response.
  const pollWithTrackingUrl = page.waitForRequest(
    request => !!request.postData()?.includes('/order-details/'),
    {timeout: 0},
  );
  await sandbox.advanceOrder();
  await expect(phone.text('Your order is confirmed')).toBeVisible();
  await expect(phone.text('Driver')).toBeVisible();
  await pollWithTrackingUrl;
  await sandbox.advanceOrder();
  await sandbox.advanceOrder();
  await expect(phone.text('Your order is on its way')).toBeVisible();

  // Advancing the clock reports one new position. The marker must glide there instead of jumping.
  const positions = await page
    .locator('.leaflet-marker-icon')
    .nth(2)
    .evaluateHandle((marker: HTMLElement) => {
      const seen = new Set<string>();
      new MutationObserver(() => seen.add(marker.style.transform)).observe(marker, {
        attributeFilter: ['style'],
      });
      return seen;
    });
  await advanceTime(20_000);
  await expect.poll(() => positions.evaluate(seen => seen.size), 'marker positions').toBeGreaterThan(3);

  await sandbox.advanceOrder();
  await expect(phone.text('Your order has arrived')).toBeVisible();
  await expect(phone.text('Driver')).toBeHidden();
});

test('cancels an order, keeping the typed reason through a list refresh and a server error', async ({
  phone,
  page,
  sandbox,
}) => {
  await phone.launch({as: 'customer', open: 'accounts'});
  await phone.press('My Orders');
  const order = phone.text('Order ID: #1011040');
  await expect(order).toBeVisible();

  await phone.press('Cancel Order');
  await phone.press('Cancel');
  await expect(phone.text('required*')).toBeVisible();
  const reason = page.getByPlaceholder('Write your reason here......');
  await reason.fill('We eat at my mother’s.');
  // Polls never overlap, so the start of the second proves that the first response has been applied.
  await page.waitForRequest(/\/orders\?/);
  await page.waitForRequest(/\/orders\?/);
  await expect(reason).toHaveValue('We eat at my mother’s.');

  await sandbox.fail('/return-order', 'serverError');
  await phone.press('Cancel');
  await phone.press('Ok');
  await expect(reason).toHaveValue('We eat at my mother’s.');
  await phone.press('Cancel');
  await expect(order).toBeHidden();
  await expect(reason).toHaveCount(0);

  await page.getByRole('tab', {name: 'Past Orders'}).click();
  await order.click();
  await expect(phone.text('Order #1011040')).toBeVisible();
});
