import {expect, type Frame, type Locator, type Page} from '@playwright/test';
import type {Phone} from './Phone';
import type {SandboxClient} from './SandboxClient';

export type PaymentMethod = 'Cash On Delivery' | 'Credit/Debit Card' | 'Online payment';

/** For controls that can disappear when a response arrives: give up soon and look at the screen again. */
const ATTEMPT = {timeout: 3000};

export async function enterCard(page: Page, number = '4242424242424242') {
  await page.getByLabel('Card number').fill(number);
  await page.getByLabel('Expiry date').fill('1230');
  await page.getByLabel('Security code').fill('123');
}

/** Drives the checkout as a persistent customer would, and checks the resulting orders and payments. */
export class Checkout {
  /** The amount payable that was on screen when the order was last submitted, in cents. */
  private displayedTotal = 0;
  private existingOrderIds = new Set<number>();
  private submittedFrame?: Frame;

  constructor(
    private readonly phone: Phone,
    private readonly sandbox: SandboxClient,
  ) {}

  get payButton(): Locator {
    return this.phone.page.frameLocator('iframe').getByRole('button', {name: 'Pay', exact: true});
  }

  /** Adds two of one product from each of two vendors, and opens the cart. */
  async start() {
    const api = this.sandbox.apiClient();
    await api.signIn();
    let vendorCount = 0;
    for (let vendorId = 1; vendorCount < 2 && vendorId < 60; vendorId++) {
      const {data: menu} = await api.get(`/vendor/${vendorId}?limit=12&page=1`);
      if (!menu?.vendor || menu.vendor.is_vendor_closed) continue;
      const product = menu.products?.data.find((each: {add_on?: unknown[]}) => !each.add_on?.length);
      if (!product) continue;
      const {sku, id} = product.variant[0];
      const {data} = await api.post('/cart/add', {
        sku,
        quantity: 2,
        product_variant_id: id,
        type: 'delivery',
      });
      if (data) vendorCount++;
    }
    expect(vendorCount).toBe(2);

    await api.get('/orders?limit=1&page=1&type=active'); // the first request seeds the order history
    this.existingOrderIds = new Set((await this.sandbox.ledger()).orders.map(order => order.id));
    await this.openCart();
    await expect(this.phone.button('PLACE ORDER')).toBeVisible();
  }

  openCart() {
    return this.phone.launch({as: 'customer', open: 'Cart'});
  }

  /** Takes step after step, retrying whatever failed, until `isDone` returns true. */
  async proceedUntil(method: PaymentMethod, isDone: () => Promise<boolean>) {
    await expect(async () => {
      if (await isDone()) return;
      await this.takeNextStep(method);
      throw new Error(`The checkout is stuck on:\n${await this.phone.page.locator('#root').innerText()}`);
    }).toPass({intervals: [100], timeout: 120_000});
  }

  async complete(method: PaymentMethod) {
    await this.proceedUntil(method, () => this.phone.text('successfully!').isVisible());
  }

  /** Taps the screen's submit button, if it has one, even while a loader covers it. */
  async pressAgain() {
    if (this.paymentFrame && (await this.payButton.isVisible())) await this.payButton.click();
    else if (await this.phone.text('PLACE ORDER').isVisible()) await this.placeOrder({force: true});
  }

  /** Asserts that there is exactly one new order, as shown on screen, and one payment unless it is cash. Returns it. */
  async expectOneOrder(paidBy: PaymentMethod) {
    const confirmation = await this.phone.text(/Your order number is/).innerText();
    const {orders, payments, discrepancies} = await this.sandbox.ledger();
    const newOrders = orders.filter(order => !this.existingOrderIds.has(order.id));
    expect(newOrders).toMatchObject([{number: confirmation.replace(/\D/g, ''), due: this.displayedTotal}]);
    const order = newOrders[0]!;
    expect(payments.filter(payment => payment.state === 'paid')).toMatchObject(
      paidBy === 'Cash On Delivery' ? [] : [{usedFor: order.id, amount: this.displayedTotal}],
    );
    expect(discrepancies).toEqual([]);
    return order;
  }

  /** The provider's page, once it has loaded. Locators block on a frame that has no document yet. */
  private get paymentFrame(): Frame | undefined {
    return this.phone.page
      .mainFrame()
      .childFrames()
      .find(frame => !['', 'about:blank'].includes(frame.url()));
  }

  /** Does the one thing that the current screen calls for, or nothing while it is loading. */
  private async takeNextStep(method: PaymentMethod) {
    const {phone} = this;
    const {page} = phone;
    const methodOption = page.getByRole('radio', {name: method});

    // This customer never risks ordering twice, and waits out the minute in which the app keeps checking.
    if (await phone.text(/may have gone through/).isVisible()) return phone.press('Cancel');
    // Opening the provider's page again is safe: it can only be paid once.
    if (await phone.text(/on the page that you left/).isVisible()) return phone.press('Confirm');
    if (await page.getByRole('progressbar').last().isVisible()) return;
    if (await phone.text(/We are checking/).isVisible()) {
      await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 61_000);
    }
    if (await page.locator('iframe').isVisible()) {
      await this.takeStepOnPaymentPage();
    } else if (await phone.text('Ok').isVisible()) {
      // The session has expired. Launching again signs the customer back in.
      await phone.text('Ok').click();
      await this.openCart();
    } else if (await phone.button('Try again').isVisible()) {
      await phone.button('Try again').click(ATTEMPT);
    } else if (await methodOption.isVisible()) {
      await methodOption.click(ATTEMPT);
      if (method === 'Credit/Debit Card') await enterCard(page);
      await phone.press('Select');
    } else if (await phone.text('Select payment method').isVisible()) {
      await phone.text('Select payment method').click(ATTEMPT);
    } else if (await phone.text('PLACE ORDER').isVisible()) {
      await this.placeOrder(ATTEMPT);
    }
  }

  private async takeStepOnPaymentPage() {
    const frame = this.paymentFrame;
    if (await this.hasPaymentPageFailed()) {
      await this.phone.press('Back');
    } else if (frame && frame !== this.submittedFrame && (await this.payButton.isVisible())) {
      // Submit each page once: a second request would overtake one that the test is holding.
      this.submittedFrame = frame;
      await this.payButton.click();
    }
  }

  /** Checks whether the frame shows the browser's error page or the sandbox's server error. */
  private async hasPaymentPageFailed(): Promise<boolean> {
    const frame = this.paymentFrame;
    if (!frame) return false;
    return frame.url().startsWith('chrome-error:') || frame.getByText('Something went wrong').isVisible();
  }

  private async placeOrder({timeout, force}: {timeout?: number; force?: boolean}) {
    const amount = this.phone.page.getByText('Amount Payable').locator('xpath=following-sibling::*');
    this.displayedTotal = Math.round(
      Number((await amount.innerText({timeout})).replace(/[^\d.]/g, '')) * 100,
    );
    await this.phone.text('PLACE ORDER').dblclick({timeout, force}); // a double tap must not order twice
  }
}
