/*
 * Drives the cart screen of several tenants in a browser and checks the outcome in the sandbox's
 * ledger. CartPage fills the cart through the API, opens the screen and remembers which orders
 * existed by then, so that later checks count just what the test ordered. The usual order of calls
 * is open, selectMethod, placeOrder or pay, then expectOneOrder, which compares the order with the
 * total that placeOrder read from the screen. The guest's test launches the phone itself and so
 * takes the newest order from the ledger instead.
 */
import {createApiClient} from '../sandbox/apiClient';
import {enterCard} from './support/Checkout';
import {expect, test as base} from './support/fixtures';
import type {Phone} from './support/Phone';
import type {SandboxClient} from './support/SandboxClient';

/**
 * Both the radio's label and the value that selectMethod and pay branch on, so it must match the
 * screen's text exactly.
 */
const CARD = 'Credit/Debit Card';
const QUATTRO_STAGIONI = 10004;
const SPAGHETTI = 10006;
const TIRAMISU = 10011;
const SUIT = 310004;

/** The cart screen of any design, and the sandbox's record of what it has ordered. */
class CartPage {
  /**
   * Empty until open has run. Without that, newOrders would also return the seeded order history.
   */
  private existingOrderIds = new Set<number>();
  /**
   * The total as bare digits, as read by the latest placeOrder. It must be set before
   * expectOneOrder, which expects the order's due amount to equal it.
   */
  private displayedTotal = 0;

  constructor(
    private readonly phone: Phone,
    private readonly sandbox: SandboxClient,
  ) {}

  /** Adds two of each product from another device. */
  async add(tenant: number, productIds: number[]) {
    // This client signs in by itself and shares no session with the phone, so the app learns of
    // the added items only when it loads the cart again.
    const api = createApiClient({fetch}, tenant, this.sandbox.origin);
    await api.signIn();
    for (const productId of productIds) {
      // The cart takes the sku and id of a variant rather than the product's id. The first variant
      // stands for the product.
      const {sku, id} = (await api.get(`/product/${productId}`)).data.products.variant[0];
      await api.post('/cart/add', {sku, quantity: 2, product_variant_id: id, type: 'delivery'});
    }
    // Returned signed in, so that open can send further requests as the same customer.
    return api;
  }

  /**
   * Fills the cart before the launch, so that the screen finds the items when it first loads, and
   * returns once an order can be placed.
   */
  async open(tenant: number, productIds: number[]) {
    const api = await this.add(tenant, productIds);
    await api.get('/orders?limit=1&page=1&type=active'); // the first request seeds the order history
    // Has to follow the request above: an earlier snapshot would lack the seeded orders, and
    // newOrders would report them as new.
    this.existingOrderIds = new Set((await this.sandbox.ledger()).orders.map(order => order.id));
    await this.phone.launch({tenant, as: 'customer', open: 'Cart'});
    await expect(this.phone.button('PLACE ORDER')).toBeEnabled();
  }

  async selectMethod(method: string, cardNumber?: string) {
    const {page} = this.phone;
    // The button is labelled with the current method, so the pattern lists the labels it may have
    // here. 'Online payment' is not among them, so the method cannot be changed with this call
    // once that one is selected.
    await this.phone.press(/^(Select payment method|Cash on delivery|Credit\/Debit Card)$/);
    await page.getByRole('radio', {name: method}).click();
    // The number matters for the card alone. Callers may pass it with any method, as the test of
    // failed payments does.
    if (method === CARD) await enterCard(page, cardNumber);
    await this.phone.press('Select');
    // Waits until the list has closed, so that the caller's next press lands on the cart.
    await expect(page.getByRole('radio')).toHaveCount(0);
  }

  async placeOrder() {
    await expect(this.phone.button('PLACE ORDER')).toBeEnabled();
    // The amount has no label of its own and is found as the element beside its caption. The
    // caption must have exactly one following sibling, or reading the text fails.
    const amount = this.phone.text('Amount Payable').locator('xpath=following-sibling::*');
    // Keeps the digits only, so '€33.80' becomes 3380, the same unit as the order's due amount. It
    // is read before the press because the cart may be gone afterwards.
    this.displayedTotal = Number((await amount.innerText()).replace(/\D/g, ''));
    await this.phone.press('PLACE ORDER');
  }

  /** Orders, and answers the provider's sheet or page if the method has one. */
  async pay(method: string, outcome: 'paid' | 'failed') {
    await this.placeOrder();
    // Neither method has a provider's page to answer. The outcome is ignored here: for a card, the
    // number entered in selectMethod decides it.
    if (method === CARD || method === 'Cash On Delivery') return;
    // This provider's sheet belongs to the page itself, while the pages of the remaining methods
    // are in an iframe.
    if (method === 'Razorpay') return this.phone.press(outcome === 'paid' ? 'Pay' : 'Fail');
    // On a page in the iframe, 'failed' means that the customer cancels. The exact match below
    // keeps 'Pay' from also matching longer names that contain it.
    const name = outcome === 'paid' ? 'Pay' : 'Cancel';
    await this.phone.page.frameLocator('iframe').getByRole('button', {name, exact: true}).click();
  }

  /**
   * Reads the ledger once and does not wait for an order. Callers first wait for something on the
   * screen, or poll.
   */
  async newOrders() {
    return (await this.sandbox.ledger()).orders.filter(order => !this.existingOrderIds.has(order.id));
  }

  /** Asserts one new order for the amount on screen, paid once unless it is cash. Returns it. */
  async expectOneOrder() {
    // Reading the text waits for the confirmation to appear, so the ledger is not read before the
    // order is complete.
    const confirmation = await this.phone.text(/Your order number is/).innerText();
    const orders = await this.newOrders();
    // Matching against an array also compares its length, so a second order fails here. The number
    // is what remains of the confirmation without its other characters, so the text may contain no
    // further digits.
    expect(orders).toMatchObject([{number: confirmation.replace(/\D/g, ''), due: this.displayedTotal}]);
    expect((await this.sandbox.ledger()).discrepancies).toEqual([]);
    return orders[0]!;
  }
}

/**
 * Each test gets its own CartPage, so recorded ids and totals do not leak between tests. Nothing
 * is launched here; the test has to do that.
 */
const test = base.extend<{cart: CartPage}>({
  cart: ({phone, sandbox}, use) => use(new CartPage(phone, sandbox)),
});

for (const tenant of [1, 2, 3]) {
  test(`tenant ${tenant}: the customer leaves the payment page, and goes back for one more dish`, async ({
    cart,
    phone,
    page,
  }) => {
    // Locators are resolved at each use, so this one finds the button in whichever payment page is
    // open at the time.
    const payButton = page.frameLocator('iframe').getByRole('button', {name: 'Pay', exact: true});
    const frameUrl = () => page.locator('iframe').getAttribute('src');
    const question = phone.text(/on the page that you left/);
    await cart.open(tenant, [SPAGHETTI]);
    await cart.selectMethod('Online payment');
    await cart.placeOrder();
    await expect(payButton).toBeVisible();
    const firstUrl = await frameUrl();
    await phone.press('Back');
    await cart.placeOrder();
    await expect(payButton).toBeVisible();
    // With the cart unchanged, the customer returns to the same payment page instead of starting a
    // second payment.
    expect(await frameUrl()).toBe(firstUrl);
    await phone.press('Back');

    await page.getByRole('button', {name: '+'}).first().click();
    // The cart started with two, so one press gives three. Waiting for it keeps placeOrder from
    // reading the old total.
    await expect(phone.text('3')).toBeVisible();
    await cart.placeOrder();
    // The first page was left without a result and is for the old amount, so the app asks before
    // it opens another one.
    await expect(question).toBeVisible();
    await phone.press('Confirm');
    await expect(payButton).toBeVisible();
    expect(await frameUrl()).not.toBe(firstUrl);
    await page.frameLocator('iframe').getByRole('button', {name: 'Cancel'}).click();
    await expect(page.frameLocator('iframe').getByText('Nothing was charged')).toBeVisible();
    await phone.press('Back');

    // After a cancelled payment no question comes up: the Pay button is there at once. The total
    // read here is the one the order must have.
    await cart.placeOrder();
    await payButton.click();
    await cart.expectOneOrder();
  });
}

for (const {tenant, method, failure} of [
  {tenant: 2, method: CARD, failure: /card was declined/},
  {tenant: 3, method: 'Razorpay', failure: /bank declined/},
  {tenant: 3, method: 'Payfast', failure: /did not go through/},
]) {
  test(`tenant ${tenant}, ${method}: a failed payment keeps the cart, and the next one orders it`, async ({
    cart,
    phone,
  }) => {
    await cart.open(tenant, [SPAGHETTI]);
    await phone.text('10%').click();
    // Only the card form uses this number, which leads to the declined payment in the table above.
    await cart.selectMethod(method, '4000000000000002');
    await cart.pay(method, 'failed');
    await expect(phone.text(failure)).toBeVisible();
    await expect(phone.text('Spaghetti al pomodoro')).toBeVisible();
    // The error on the screen is not enough: the ledger must not have gained an order either.
    expect(await cart.newOrders()).toEqual([]);

    // The declined card has to be replaced before the next try. The other methods can be paid
    // again as they are.
    if (method === CARD) await cart.selectMethod(method);
    await cart.pay(method, 'paid');
    await cart.expectOneOrder();
  });
}

test('second design: a price stays on the screen with text at twice its size', async ({cart, page}) => {
  // Font sizes are set through the DevTools protocol, which Playwright offers for Chromium only.
  const browser = await page.context().newCDPSession(page);
  // Chromium's standard size is 16. It is set before the cart opens, so the screen is laid out
  // with large text from the start.
  await browser.send('Page.setFontSizes', {fontSizes: {standard: 32}});
  await cart.open(2, [QUATTRO_STAGIONI]);
  const {x, width} = (await page.getByText('€33.80', {exact: true}).first().boundingBox())!;
  // The price's right edge must lie within the viewport. With a width of 390, for example, x = 300
  // and width = 80 end at 380 and pass.
  expect(x + width).toBeLessThanOrEqual(page.viewportSize()!.width);
});

test('third design: swipes a line away, and orders with a promo code, time, tip, gift and note', async ({
  cart,
  phone,
  page,
}) => {
  await cart.open(3, [SPAGHETTI, TIRAMISU]);
  const row = phone.text('Tiramisù');
  // The row can be swiped once the gesture library has loaded.
  await expect(async () => {
    // Measured again in each try, because the row may have moved since the last one.
    const {y} = (await row.boundingBox())!;
    await page.mouse.move(350, y + 8);
    await page.mouse.down();
    // Moves left in 20 steps, since a gesture is recognised from a series of movements and not
    // from one jump.
    await page.mouse.move(10, y + 8, {steps: 20});
    await page.mouse.up();
    // The short timeout ends a failed try early, so that toPass can swipe again.
    await expect(phone.text('Removed from your cart.')).toBeVisible({timeout: 3000});
  }).toPass();
  await expect(phone.button('Remove Tiramisù')).toBeHidden();

  await phone.press('Apply Promo Coupons');
  await phone.press(/WELCOME10/);
  await expect(phone.text('Coupon Discount')).toBeVisible();
  await phone.fill('Special Instructions', 'No basil');
  await phone.text('10%').click();
  await page.getByRole('checkbox', {name: 'Does this include a gift?'}).click();
  await phone.press('Schedule Order');
  // Accepts the time that the picker proposes, which the order is checked against below.
  await phone.press('Select');
  await expect(phone.button('Clear Schedule Date')).toBeVisible();
  await cart.selectMethod('Online payment');
  await cart.pay('Online payment', 'paid');

  const order = await cart.expectOneOrder();
  // Two of each product were added, so a quantity of 2 shows that the swiped line was not ordered.
  expect(order).toMatchObject({
    quantity: 2,
    isGift: true,
    note: 'No basil',
    time: expect.stringMatching(/^2026-06-01T13:0/),
  });
  expect(order.tip).toBeGreaterThan(0);
});

test('keeps what was entered while another tab is open, until it has been ordered', async ({
  cart,
  phone,
  page,
  sandbox,
}) => {
  const gift = page.getByRole('checkbox', {name: 'Does this include a gift?'});
  await cart.open(3, [SPAGHETTI]);
  await phone.fill('Special Instructions', 'Allergic to nuts');
  await phone.text('10%').click();
  await gift.click();
  await cart.selectMethod('Cash On Delivery');
  await phone.press('Home');
  // Added from outside while the cart's tab is in the background, so the cart has to load the new
  // line without losing what was entered.
  await cart.add(3, [TIRAMISU]);
  await phone.press(/^Cart/);
  await expect(phone.text('Tiramisù')).toBeVisible();
  await cart.placeOrder();
  const order = await cart.expectOneOrder();
  // Two of each product make 4.
  expect(order).toMatchObject({quantity: 4, isGift: true, note: 'Allergic to nuts'});
  expect(order.tip).toBeGreaterThan(0);

  await cart.add(3, [SPAGHETTI]);
  await phone.press('Home');
  await phone.press(/^Cart/);
  // The first order has used up the gift, tip and note, so the next cart must start without them.
  await expect(gift).not.toBeChecked();
  await cart.placeOrder();
  // The count covers everything since open, so the second order makes it 2. It is polled because
  // newOrders does not wait.
  await expect.poll(async () => (await cart.newOrders()).length).toBe(2);
  expect((await sandbox.ledger()).orders.at(-1)).toMatchObject({isGift: false, note: '', tip: 0});
});

test('a guest who has to sign in to order keeps the tip and the note', async ({cart, phone, sandbox}) => {
  // open is not used here, so no earlier orders are recorded. The test therefore looks at the last
  // order in the ledger and does not call expectOneOrder.
  await phone.launch({tenant: 3, as: 'guest', open: 'productDetail', with: {data: {id: TIRAMISU}}});
  await phone.press(/^ADD/);
  await expect(phone.text('Product successfully added in your cart')).toBeVisible();
  await phone.press(/^Cart/);
  await phone.text('10%').click();
  await phone.fill('Special Instructions', 'Please ring twice');
  await phone.press('PLACE ORDER');
  await phone.press('Login');
  await phone.fill('Your e-mail or phone number', 'mia@example.com');
  await phone.fill('Enter password', 'secret1');
  await phone.press('LOGIN');

  await cart.selectMethod('Cash On Delivery');
  await cart.placeOrder();
  await expect(phone.text(/Your order number is/)).toBeVisible();
  const order = (await sandbox.ledger()).orders.at(-1)!;
  expect(order.note).toBe('Please ring twice');
  expect(order.tip).toBeGreaterThan(0);
});

test('laundry: orders only with a pick-up and a drop-off time in the future', async ({
  cart,
  phone,
  advanceTime,
}) => {
  await cart.open(8, [SUIT]);
  await phone.press('Schedule Pickup');
  await phone.press('Select');
  // Only the pick-up has been chosen, so this attempt is refused and opens the picker for the
  // drop-off.
  await cart.placeOrder();
  await expect(phone.text('Schedule date time is required')).toBeVisible();
  await phone.press('Select'); // in the drop-off's picker, which has opened

  await phone.press('Accounts');
  await phone.press(/^Cart/);
  await cart.selectMethod('Cash On Delivery');
  // Three hours later the chosen pick-up lies in the past, while the drop-off on the next day is
  // still ahead.
  await advanceTime(3 * 3_600_000);
  await cart.placeOrder();
  await expect(phone.text(/Invalid\s+Scheduled Date/)).toBeVisible();
  await phone.press('Select'); // in the pick-up's picker
  await cart.placeOrder();
  // The pick-up has the newly selected time, and the drop-off still has the one chosen before the
  // clock moved.
  expect(await cart.expectOneOrder()).toMatchObject({
    pickupTime: expect.stringMatching(/^2026-06-01T15:/),
    dropoffTime: '2026-06-02T14:00:00.000Z',
  });
});

test('third design: orders by itself although the user was in another tab when the page arrived', async ({
  cart,
  phone,
  page,
  sandbox,
}) => {
  await cart.open(3, [SPAGHETTI]);
  await cart.selectMethod('Online payment');
  // The hold has to be in place before the order is placed, or the request could pass before the
  // user changes tabs.
  const pageRequest = await sandbox.hold('/payment/checkout');
  await cart.placeOrder();
  await pageRequest.received;
  await phone.press('Accounts');
  await pageRequest.release();

  const pay = page.frameLocator('iframe').getByRole('button', {name: 'Pay', exact: true});
  await expect(pay).toBeVisible();
  // The payment page has come to the front by itself and covers the tabs.
  await expect(phone.button('Accounts')).toBeHidden();
  await pay.click();
  await cart.expectOneOrder();

  await phone.press('Accounts');
  await phone.press(/^Cart/);
  await expect(phone.text(/Your cart is empty/)).toBeVisible();
  // The finished payment page must not be left behind the empty cart.
  await expect(page.locator('iframe')).toHaveCount(0);
});
