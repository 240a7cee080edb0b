/*
 * Checks the frame around the screens: the tabs of each tenant, push messages, and the alert that
 * overlays the header. The tab tests are generated from a table, and the other two launch the
 * default tenant.
 */
import {expect, test} from './support/fixtures';

test.describe('each tenant has its own tabs, and Back returns to the first', () => {
  const tenants = [
    {tenant: 1, tabs: ['Home', 'Cart', 'Brands', 'Accounts']},
    {tenant: 2, tabs: ['Home', 'Cart', 'Brands', 'Celebrity', 'Accounts'], hasIntro: true},
    {tenant: 3, tabs: ['Home', 'Cart', 'Brands', 'Celebrity', 'Accounts']},
    {tenant: 4, tabs: ['Home', 'My Rides', 'Accounts']},
    {tenant: 5, tabs: ['Home', 'Cart', 'Accounts']},
    {tenant: 6, tabs: ['Home', 'Cart', 'Accounts']},
    {tenant: 7, tabs: ['الرئيسية', 'السلة', 'حسابي']},
  ];
  for (const {tenant, tabs, hasIntro} of tenants) {
    test(`tenant ${tenant}: ${tabs.join(', ')}`, async ({phone, page}) => {
      const expectSelected = (tab: string) =>
        expect(phone.button(tab)).toHaveAttribute('aria-current', 'page');
      await phone.launch({tenant, as: 'customer'});
      if (hasIntro) await phone.press('START');
      for (const tab of tabs) {
        await phone.press(tab);
        await expectSelected(tab);
      }
      // Matches tabs whether selected or not, since the attribute only has to be present. A tab
      // that is missing from the table would make the count too high.
      await expect(page.locator('[role=button][aria-current]')).toHaveCount(tabs.length);
      // One step back has to skip the tabs visited in between: for tenant 4, from Accounts
      // straight to Home and not to My Rides.
      await page.goBack();
      await expectSelected(tabs[0]!);
      await page.reload();
      await expectSelected(tabs[0]!);
    });
  }
});

test('shows a push message on any screen', async ({phone, sandbox}) => {
  // The browser build polls for messages, and ignores those that were sent before its first poll.
  const firstPoll = await sandbox.hold('/push/messages', {when: 'after'});
  await phone.launch();
  await phone.press('Accounts');
  await firstPoll.received;
  await firstPoll.release();
  await sandbox.sendPush({title: 'Almost there', body: 'Your driver is around the corner.'});
  await expect(phone.text(/Your driver is around the corner\./)).toBeVisible();
});

test('a message lets taps through to the header that it covers', async ({phone, page}) => {
  await phone.launch({open: 'login'});
  await phone.press('Forgot Password ?');
  // The e-mail input is still empty, and submitting it like this brings up the alert.
  await phone.press('Forgot Password');
  await expect(page.getByRole('alert')).toBeInViewport({ratio: 1});
  // A forced click goes to the button's position, and the browser decides which element gets it.
  // If the message caught taps, the login screen would not return.
  await phone.button('Back').click({force: true}); // Playwright would wait until the message is gone
  await expect(phone.text('Log in to your account')).toBeVisible();
});
