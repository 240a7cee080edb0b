/*
 * Takes one prepared cart through checkout and checks that it ends in one order, even when
 * requests fail, are slow or are cut off by a restart. The fixture starts a Checkout before each
 * test, whose helpers then drive the screens while the sandbox drops, holds or rejects chosen
 * requests. Most tests are generated from a table of payment methods and the requests they send,
 * and the undisturbed run checks that table against the real traffic. A hold or failure has to be
 * set up before the step that sends the request.
 */
import {Checkout, type PaymentMethod} from './support/Checkout';
import {test as base, expect} from './support/fixtures';

const DAY_MS = 86_400_000;

const test = base.extend<{checkout: Checkout}>({
  // start runs before the test's body, so a test begins with the checkout ready for its first
  // action.
  checkout: async ({phone, sandbox}, use) => {
    const checkout = new Checkout(phone, sandbox);
    await checkout.start();
    await use(checkout);
  },
});

test('the order has the quantity, address, time and tip selected in the cart', async ({
  checkout,
  phone,
  page,
  startTime,
}) => {
  await page.getByRole('button', {name: '+'}).first().click();
  await phone.text('Apply Promo Coupons').click();
  await page.getByText('COUPON WELCOME10').click();
  await expect(page.getByText('Code WELCOME10 applied')).toBeVisible();
  // A coupon that was applied and removed again must leave no trace, so the order is then
  // completed without it.
  await phone.text('Remove').click();
  await expect(page.getByText('Code WELCOME10 applied')).toBeHidden();

  await page.getByText('Delivery at:').click();
  await phone.text(/Universitätsstrasse/).click();
  await expect(page.getByText('Select an address')).toBeHidden();

  await phone.text('Schedule Order').click();
  const dayWheel = page.locator('[aria-valuetext]').first();
  const initialDay = await dayWheel.getAttribute('aria-valuetext');
  // Wheel events go to the element under the pointer, so the pointer has to be on the day wheel
  // first.
  await dayWheel.hover();
  await page.mouse.wheel(0, 40); // one row
  // Pressing Select before the wheel has moved on would schedule the initial day.
  await expect(dayWheel).not.toHaveAttribute('aria-valuetext', initialDay!);
  await phone.press('Select');
  // Matches a label such as '02 Jun,2026 13:05'.
  await expect(phone.text(/^\d\d \w{3},\d{4} \d\d:\d\d$/)).toBeVisible();
  await page.getByText('10%').click();

  await checkout.complete('Credit/Debit Card');
  const order = await checkout.expectOneOrder('Credit/Debit Card');
  expect(order.address).toMatch(/^Universitätsstrasse/);
  // Includes the one added with the + button at the start.
  expect(order.quantity).toBe(5);
  expect(order.tip).toBeGreaterThan(0);
  // One row on the wheel is one day. An order 24 hours and 40 minutes after the start gives
  // 88,800,000 / 86,400,000 = 1.03, which rounds to 1. A missing time parses to NaN and fails.
  expect(Math.round((Date.parse(order.time ?? '') - startTime) / DAY_MS)).toBe(1);
});

test('asks before paying another way while a payment page has reported no result', async ({
  checkout,
  phone,
  page,
  sandbox,
}) => {
  // The button that opens the list carries the current method's name, so the caller has to say
  // which one that is.
  async function selectMethod(currentLabel: string, method: PaymentMethod) {
    await phone.text(currentLabel).click();
    await page.getByRole('radio', {name: method}).click();
    await phone.press('Select');
  }

  await selectMethod('Select payment method', 'Online payment');
  await phone.press('PLACE ORDER');
  await expect(checkout.payButton).toBeVisible();
  // More than once, because the browser resends a request whose connection was closed.
  await sandbox.setNetwork({rules: [{path: '/pages/', kind: 'dropResponse', times: 100}]});
  await checkout.payButton.click();
  await expect(phone.button('Try again')).toBeVisible();
  // Uses the browser's own history rather than the app's Back button, and leaves the page with its
  // outcome still unknown.
  await page.evaluate(() => history.back());
  await expect(phone.button('PLACE ORDER')).toBeVisible();
  await sandbox.setNetwork({rules: []});

  await phone.press('PLACE ORDER');
  // The same method leads back to the earlier page, which can no longer be paid.
  await expect(page.frameLocator('iframe').getByText('This page has expired')).toBeVisible();
  await phone.press('Back');
  await selectMethod('Online payment', 'Cash On Delivery');
  await phone.press('PLACE ORDER');
  // The app has had no result from that page, so a change to cash needs the customer's
  // confirmation.
  await expect(phone.text(/on the page that you left/)).toBeVisible();
  await phone.press('Confirm');
  await expect(phone.text('successfully!')).toBeVisible();
});

/** These are the same for every method, so they are disrupted for cash only. */
const COMMON_REQUESTS = ['/payment/options/cart', '/cart/list/'];

/** Each method's further requests, from the cart to the order. The undisturbed test keeps this table complete. */
const REQUESTS: Record<PaymentMethod, string[]> = {
  'Cash On Delivery': ['/place/order'],
  'Credit/Debit Card': ['/payment/stripe'],
  'Online payment': ['/payment/checkout', '/pages/pay/:id', '/place/order'],
};

/** The provider's own requests. If one fails after the money was taken, only the user can tell: see the test above. */
const PROVIDER_REQUESTS = /\/answer$|\/checkoutSuccess\//;

// Object.keys is typed as string[], hence the cast back to the table's keys.
for (const method of Object.keys(REQUESTS) as PaymentMethod[]) {
  test.describe(`${method}: orders once and pays once`, () => {
    test('when nothing goes wrong', async ({checkout, page}) => {
      const paths: string[] = [];
      // Registered before the checkout goes on, so that no request is missed.
      page.on('request', request => {
        // Brings paths into the table's form: '/api/v1/place/order' becomes '/place/order', and
        // '/pages/pay/pay_17' becomes '/pages/pay/:id'.
        const path = new URL(request.url()).pathname.replace('/api/v1', '').replace(/pay_\d+/, ':id');
        if (/^\/(cart|payment|place|pages)\//.test(path) && !PROVIDER_REQUESTS.test(path)) paths.push(path);
      });
      await checkout.complete(method);
      await checkout.expectOneOrder(method);
      // Sets ignore order and repetition. A request that is new to the app or no longer sent fails
      // here, which is the signal to update the table and with it the tests below.
      expect(new Set(paths)).toEqual(new Set([...COMMON_REQUESTS, ...REQUESTS[method]]));
      // The last request in the table has to finish the checkout, with no other request of these
      // kinds after it.
      expect(paths.at(-1)).toBe(REQUESTS[method].at(-1));
    });

    // Each path gets its own tests. Cash covers three paths, the two common ones and its own.
    for (const path of [...(method === 'Cash On Delivery' ? COMMON_REQUESTS : []), ...REQUESTS[method]]) {
      for (const kind of ['dropRequest', 'dropResponse', 'serverError', 'sessionExpired'] as const) {
        if (kind === 'sessionExpired' && path.startsWith('/pages/')) continue; // the provider's pages have no session

        test(`when ${path} fails with ${kind}`, async ({checkout, sandbox}) => {
          await sandbox.fail(path, kind);
          await checkout.complete(method);
          await checkout.expectOneOrder(method);
          // A rule is used up when its failure happens. One that is left over means that the
          // request was never disturbed and the test proved nothing.
          expect((await sandbox.state()).network.rules, 'failures that never happened').toEqual([]);
        });
      }

      test(`when ${path} is slow and the customer presses again`, async ({checkout, sandbox}) => {
        const request = await sandbox.hold(path);
        // Stops while the request is in flight, so that the second press comes before the app has
        // an answer.
        await checkout.proceedUntil(method, request.isReceived);
        await checkout.pressAgain();
        await request.release();
        await checkout.complete(method);
        await checkout.expectOneOrder(method);
      });

      // Held 'before', the request has not yet taken effect when the app restarts. Held 'after',
      // it has, but the app never sees the answer.
      for (const when of ['before', 'after'] as const) {
        test(`when the app restarts ${when} ${path} is handled`, async ({checkout, page, sandbox}) => {
          const request = await sandbox.hold(path, {when});
          await checkout.proceedUntil(method, request.isReceived);

          // Leaving the page ends the running app without giving it a chance to finish.
          await page.goto('about:blank');
          // The restarted app reads the cart before the held request continues.
          const cart = await sandbox.hold('/cart/list', {when: 'after'});
          await checkout.openCart();
          await cart.received;
          // The order of these steps matters: the cart's answer is already fixed when the held
          // request goes on, so the restarted app may show a cart that is being ordered at that
          // moment.
          await request.release();
          await cart.release();

          await checkout.complete(method);
          await checkout.expectOneOrder(method);
        });
      }
    }
  });
}

test.describe('on the provider’s page', () => {
  // The request by which the provider's page sends the customer's choice. It is not in the table
  // above, so it is disrupted here.
  const ANSWER = '/pages/pay/:id/answer';

  test('pays on a new page after the first was cancelled', async ({checkout, phone, page}) => {
    // The condition is a function because proceedUntil has to check it repeatedly.
    await checkout.proceedUntil('Online payment', () => checkout.payButton.isVisible());
    const frame = page.frameLocator('iframe');
    await frame.getByRole('button', {name: 'Cancel'}).click();
    await expect(frame.getByText('Nothing was charged')).toBeVisible();
    await phone.press('Back');
    await phone.press('PLACE ORDER');
    await expect(checkout.payButton).toBeVisible();
    await checkout.complete('Online payment');
    await checkout.expectOneOrder('Online payment');
  });

  // dropResponse is left out: the money may then have been taken without the page knowing, and
  // only the customer can tell.
  for (const kind of ['dropRequest', 'serverError'] as const) {
    test(`pays once when the first try fails with ${kind}`, async ({checkout, sandbox}) => {
      await sandbox.fail(ANSWER, kind);
      await checkout.complete('Online payment');
      await checkout.expectOneOrder('Online payment');
      expect((await sandbox.state()).network.rules, 'failures that never happened').toEqual([]);
    });
  }

  for (const path of [ANSWER, '/pages/payment/checkoutSuccess/:id']) {
    test(`pays once when ${path} is slow`, async ({checkout, sandbox}) => {
      const request = await sandbox.hold(path);
      // Once the request is in, it is released and the checkout completed, which must not lead to
      // a second payment.
      await checkout.proceedUntil('Online payment', request.isReceived);
      await request.release();
      await checkout.complete('Online payment');
      await checkout.expectOneOrder('Online payment');
    });
  }
});

// The checkout fixture is requested only for its setup, which opens the cart; its object is not
// used.
test('going back after the session has expired shows nothing of the cart', async ({
  checkout: _,
  phone,
  page,
  sandbox,
}) => {
  await sandbox.fail('/cart/', 'sessionExpired');
  // Changing the quantity sends the request that finds the session expired.
  await page.getByRole('button', {name: '+'}).first().click();
  await phone.press('Ok');
  await expect(phone.text('Create Your Account')).toBeVisible();
  // Going back from the sign-in screen must not bring the previous customer's cart into view.
  await page.evaluate(() => history.back());
  await phone.press('SKIP');
  await expect(phone.text('Restaurants')).toBeVisible();
  // With the list failing, the screen can show a cart only if the app has kept it. 'Try again'
  // proves that it has not.
  await sandbox.fail('/cart/list', 'serverError');
  await phone.press('Cart');
  await expect(phone.button('Try again')).toBeVisible();
});
