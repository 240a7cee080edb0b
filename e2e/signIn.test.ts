/*
 * Covers the ways into an account (password, code and provider) and the errors on the way, then
 * the language choice of a guest. `logOut` and `expectSignedInAs` fit together: one ends on the
 * landing screen, where the next login starts, and the other ends back at the accounts, where
 * logging out starts. The tests read codes from the sandbox instead of a mailbox or phone.
 */
import {expect, test} from './support/fixtures';
import type {Phone} from './support/Phone';

async function logOut(phone: Phone) {
  await phone.press('Accounts');
  await phone.press('Logout');
  await phone.press('Confirm');
  await expect(phone.text('Create Your Account')).toBeVisible();
}

/**
 * Opens the profile to see whose session it is, because a login that ended in another account
 * would look the same from outside. Going back at the end makes the tabs reachable for `logOut`.
 */
async function expectSignedInAs(phone: Phone, name: string) {
  await phone.press('Accounts');
  await phone.press('My Profile');
  await expect(phone.text(name)).toBeVisible();
  await phone.press('Back');
}

test('signs up, verifies e-mail and phone, then logs in by password, code and provider', async ({
  phone,
  page,
  sandbox,
}) => {
  await phone.launch({phone: 'ios', open: 'outerScreen'});
  await phone.press('CREATE NEW ACCOUNT');
  await phone.fill('Your name', 'Jona Weber');
  await phone.fill('Your email', 'jona@example.com');
  // Typed with country code and spaces, but the code below is sent to `785551122`, so the app has
  // to separate the prefix from the number.
  await phone.input('Your phone number').pressSequentially('+41 78 555 11 22');
  await phone.fill('Enter password', 'my secret');
  await phone.fill('Referral code (optional)', 'MIA11');
  await phone.press('Sign up');

  await expect(phone.button('VERIFY')).toBeVisible();
  // Both verifications are on one screen, e-mail first. Each is tried with a wrong code before the
  // right one.
  for (const recipient of ['jona@example.com', '785551122']) {
    const code = await sandbox.codeSentTo(recipient);
    const cells = page.getByLabel('Enter the code').first();
    const verify = page.getByRole('button', {name: 'VERIFY', exact: true}).first();
    await cells.fill('000000');
    await verify.click();
    await expect(phone.text('This code is not right. Please try again.')).toBeVisible();
    await cells.click();
    // The browser selects the old code a moment after the focus, and would then replace the first new digit.
    await expect
      .poll(() =>
        cells.evaluate(({selectionStart, selectionEnd}: HTMLInputElement) => selectionEnd! - selectionStart!),
      )
      .toBe(6);
    await page.keyboard.type(code);
    await verify.click();
    // Waits until the verified recipient is gone. Otherwise `first()` could still find the
    // e-mail's cells in the second round, and the phone's code would be typed there.
    await expect(page.locator(`input[value="${recipient}"]`)).toHaveCount(0);
  }
  await expectSignedInAs(phone, 'Jona Weber');

  await logOut(phone);
  await phone.press('Login');
  await phone.fill('Your e-mail or phone number', 'jona@example.com');
  await phone.fill('Enter password', 'my secret');
  await phone.press('LOGIN');
  await expectSignedInAs(phone, 'Jona Weber');

  await logOut(phone);
  await phone.press('Login');
  // Key by key: the first digit turns the input into a phone input, which must not lose the rest.
  await phone.input('Your e-mail or phone number').pressSequentially('785551122\n');
  await expect(phone.input('Enter the code')).toBeVisible();
  await phone.fill('Enter the code', await sandbox.codeSentTo('785551122'));
  await phone.press('Verify phone');
  await expectSignedInAs(phone, 'Jona Weber');

  for (const provider of ['Google', 'Facebook', 'Twitter', 'Apple']) {
    await logOut(phone);
    await phone.press(`Continue with ${provider}`);
    // Cancelling once first shows that an abandoned attempt doesn't block the next.
    await phone.press('Cancel');
    await phone.press(`Continue with ${provider}`);
    await page.getByText('Mia Baumann (mia@example.com)').click();
    await expectSignedInAs(phone, 'Mia Baumann');
  }
});

test('shows each login error and keeps what was typed', async ({phone, page, sandbox, advanceTime}) => {
  await phone.launch({open: 'login'});
  await phone.press('Forgot Password ?');
  await phone.fill('Your email', 'lena@example.com');
  await phone.press('Forgot Password');
  await expect(phone.text('We have sent you a code to set a new password.')).toBeVisible();
  await expect(phone.text('Log in to your account')).toBeVisible();

  await phone.fill('Your e-mail or phone number', 'lena@example.com');
  await phone.fill('Enter password', 'wrong password');
  await phone.press('LOGIN');
  await expect(phone.text('E-mail address or password is not right.')).toBeVisible();

  await sandbox.setNetwork({offline: true});
  // Pressed without filling anything in again, so the request depends on the inputs having kept
  // their values.
  await phone.press('LOGIN');
  await expect(phone.text('Network Error')).toBeVisible();
  await sandbox.setNetwork({offline: false});

  // Set up only after the network is back, and before the press, so that it catches this login.
  // While the response is held, the loader stays long enough to be seen.
  const login = await sandbox.hold('/auth/');
  // Only the password is replaced. The login as Lena succeeds only if the e-mail address is still
  // there.
  await phone.fill('Enter password', 'secret1');
  await phone.press('LOGIN');
  await login.received;
  await expect(page.getByRole('progressbar')).toBeVisible();
  await login.release();
  await expectSignedInAs(phone, 'Lena Ferrari');

  await logOut(phone);
  await phone.press('Login');
  await phone.fill('Your e-mail or phone number', '794567890');
  await phone.press('LOGIN');
  await expect(phone.input('Enter the code')).toBeVisible();
  // Read before the clocks move, so that the code is 15 minutes old when it is entered: 15 ×
  // 60,000 ms is 900,000 ms, which `advanceTime` passes to the sandbox as 15 minutes.
  const code = await sandbox.codeSentTo('794567890');
  await advanceTime(15 * 60_000);
  await phone.fill('Enter the code', code);
  await phone.press('Verify phone');
  await expect(phone.text('This code has expired. Please ask for a new one.')).toBeVisible();
  await expect(phone.input('Enter the code')).toHaveValue(code);

  // Starts listening before the press, because a quick response could otherwise be missed.
  // Awaiting it keeps `codeSentTo` from returning the expired code, which was sent to the same
  // number.
  const response = page.waitForResponse(/loginViaUsername/);
  await phone.press('Resend Code');
  await response;
  await phone.fill('Enter the code', await sandbox.codeSentTo('794567890'));
  // `count` doesn't wait, so this looks at the screen as it is now, before the next press.
  expect(await phone.text(/Something went wrong/).count()).toBe(0);
  await phone.press('Verify phone');
  await expectSignedInAs(phone, 'Lena Ferrari');
});

test('a guest changes the language on the landing screen', async ({phone, page}) => {
  await phone.launch({open: 'outerScreen'});
  await phone.press('Change language');
  await page.getByText('العربية').click();
  await phone.press('Continue in العربية');
  // The direction belongs to the whole document, so it shows that the layout has turned and not
  // just the texts.
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
  await phone.press('تخطي');
  await phone.press('حسابي');
  await expect(page.getByRole('button', {name: 'تسجيل الدخول'})).toBeVisible();
});
