/*
 * Lets the session expire in the middle of a task and checks what is still there after signing in
 * again. Each test enters something, makes the sandbox reject the next request as expired,
 * confirms the dialog with Ok and signs in through logIn. The same user has to get back to the
 * interrupted screen with the entries kept, while another user must not see them. The failure is
 * set up right before the step that should meet it, so that earlier requests pass.
 */
import {createApiClient} from '../sandbox/apiClient';
import {sampleBooking} from '../src/domain/booking/sampleBooking';
import {en} from '../src/languages/en';
import {expect, test} from './support/fixtures';
import type {Phone} from './support/Phone';

/**
 * Expects the sign-in prompt to be open already. The default address belongs to the customer whom
 * the tests launch as; another one stands for a different user.
 */
async function logIn(phone: Phone, email = 'mia@example.com') {
  await phone.press('Login');
  await phone.fill('Your e-mail or phone number', email);
  await phone.fill('Enter password', 'secret1');
  await phone.press('LOGIN');
}

test('a cart keeps its note and tip', async ({phone, page, sandbox}) => {
  // Fills the cart before the launch, through a separate client, so that the phone opens with an
  // item in it.
  const api = createApiClient({fetch}, 3, sandbox.origin);
  await api.signIn();
  const {sku, id} = (await api.get('/product/10011')).data.products.variant[0];
  await api.post('/cart/add', {sku, quantity: 2, product_variant_id: id, type: 'delivery'});
  await phone.launch({tenant: 3, as: 'customer', open: 'Cart'});
  await phone.press(en.CUSTOM);
  await phone.fill(en.ENTER_CUSTOM_AMOUNT, '3');
  await phone.fill('Special Instructions', 'Please ring twice');
  // The cart has loaded by now, so the failure hits the request for the payment methods.
  await sandbox.fail('/payment/options', 'sessionExpired');
  await phone.press(/^(Select payment method|Cash on delivery)$/);
  await phone.press('Ok');
  await logIn(phone);
  // Signing in leads on to the list that was being opened, not to the start screen.
  await expect(page.getByRole('radio', {name: 'Cash On Delivery'})).toBeVisible();
  // The cart lies beneath that list and has to have kept its entries through the sign-in.
  await page.evaluate(() => history.back());
  await expect(phone.input('Special Instructions')).toHaveValue('Please ring twice');
  await expect(phone.input(en.ENTER_CUSTOM_AMOUNT)).toHaveValue('3');
});

test('a ride is still there on the payment methods screen', async ({phone, page, sandbox}) => {
  await phone.launch({
    tenant: 4,
    as: 'customer',
    open: 'ChooseCarTypeAndTimeTaxi',
    with: sampleBooking('ride'),
  });
  await phone.press('Confirm City');
  await page.getByLabel('How many people are coming?').fill('Two');
  await phone.fill(en.INSTRUCTION, 'Ring twice');
  await phone.press(en.SUBMIT);
  await sandbox.fail('/payment/options', 'sessionExpired');
  await phone.press(en.SELECT_PAYMENT_METHOD);
  await phone.press('Ok');
  await logIn(phone);
  // The booking can be completed with the chosen method only if the ride has outlasted the
  // sign-in.
  await page.getByRole('radio', {name: 'Razorpay'}).click();
  await expect(phone.button(en.BOOK_NOW)).toBeEnabled();
});

test.describe('a filled vendor registration', () => {
  // Leaves each test with the dialog about the expired session still open, so both begin by
  // pressing Ok.
  test.beforeEach(async ({phone, sandbox}) => {
    await phone.launch({as: 'customer', open: 'weblinks', with: {id: 4, title: 'Sell with us'}});
    await phone.fill('Vendor name', 'Crumbs');
    await sandbox.fail('/vendor/register', 'sessionExpired');
    await phone.press('Submit');
  });

  test('stays for the same user, however often the session expires', async ({phone, sandbox}) => {
    await phone.press('Ok');
    await logIn(phone);
    await expect(phone.input('Vendor name')).toHaveValue('Crumbs');
    // The second round shows that the entries are kept each time and not just restored once.
    await sandbox.fail('/vendor/register', 'sessionExpired');
    await phone.press('Submit');
    await phone.press('Ok');
    await logIn(phone);
    await expect(phone.input('Vendor name')).toHaveValue('Crumbs');
  });

  test('is gone for another user', async ({phone}) => {
    await phone.press('Ok');
    await logIn(phone, 'lena@example.com');
    // Waiting for the start screen matters: the count below would also be 0 while the next screen
    // is still loading.
    await expect(phone.text('Restaurants')).toBeVisible();
    await expect(phone.input('Vendor name')).toHaveCount(0);
  });
});

test('a table’s link opens the menu only once somebody has signed in', async ({phone, page, sandbox}) => {
  await phone.launch({as: 'customer', open: 'myProfile'});
  await sandbox.fail('/update/profile', 'sessionExpired');
  await phone.press('SAVE CHANGES');
  await phone.press('Ok');
  const link = 'https://order.example/restaurants?id=1&name=Pizzeria&table=1';
  // Delivers the link as an event inside the page while nobody is signed in. The address is passed
  // as an argument because the function runs in the browser and cannot see the test's variables.
  await page.evaluate(detail => window.dispatchEvent(new CustomEvent('link', {detail})), link);
  await logIn(phone);
  // Signing in continues to the menu from the link instead of returning to the profile.
  await expect(page.locator('body')).toHaveAttribute('data-route', 'productList');
});
