import {attachPhoto} from './support/files';
import {expect, test} from './support/fixtures';

test('adds addresses by search, location and typing, and keeps the input after an error', async ({
  phone,
  page,
  sandbox,
}) => {
  const address = (name: string) => page.getByRole('radio', {name});
  const pressInRow = (name: string, button: string) =>
    address(name).locator('..').getByRole('button', {name: button}).click();

  await phone.launch({as: 'customer', open: 'accounts'});
  await phone.press('My Profile');
  await page.getByRole('tab', {name: 'Address'}).click();

  await phone.press('Add new address');
  await phone.input('Search Location').pressSequentially('opera');
  await phone.press('Opera House, Theaterstrasse 131, 8001 Limmatstadt, Switzerland');
  await expect(phone.input('Street (Building, Street area)')).toHaveValue('Theaterstrasse');
  await expect(phone.input('Pincode/Zipcode')).toHaveValue('8001');
  await page.getByRole('radio', {name: 'Work'}).click();

  await sandbox.setNetwork({offline: true});
  await phone.press('SAVE ADDRESS');
  await expect(phone.text('Network Error')).toBeVisible();
  await sandbox.setNetwork({offline: false});
  await phone.press('SAVE ADDRESS');
  await expect(address('Theaterstrasse 131')).toBeChecked();

  await phone.press('Add new address');
  await expect(phone.input('City')).toHaveValue('');
  await phone.press('Use Current Location');
  await expect(page.locator('input[value="Switzerland"]')).toBeVisible();
  await phone.fill('Search Location', 'The red door behind the fountain');
  await phone.fill('City', ' ');
  await phone.press('SAVE ADDRESS');
  await expect(phone.text('Please enter your City')).toBeVisible();
  await phone.fill('City', 'Limmatstadt');
  await phone.press('SAVE ADDRESS');
  await expect(address('The red door')).toBeVisible();

  // Editing keeps the address type. It cannot be saved until the details of the new place have loaded.
  await pressInRow('Theaterstrasse 131', 'Edit');
  await expect(page.getByRole('radio', {name: 'Work', checked: true})).toBeVisible();
  await phone.fill('Search Location', 'Gartenstrasse 152');
  const details = await sandbox.hold('/maps/api/place/details');
  await phone.press('Gartenstrasse 152, 8002 Limmatstadt, Switzerland');
  await details.received;
  await expect(phone.button('SAVE ADDRESS')).toBeDisabled();
  await details.release();
  await phone.press('SAVE ADDRESS');
  await pressInRow('Gartenstrasse 152', 'Edit');
  await expect(phone.input('Street (Building, Street area)')).toHaveValue('Gartenstrasse');
  await phone.press('Back');

  await pressInRow('The red door', 'Delete');
  await expect(address('The red door')).toHaveCount(0);
  await address('Lindenstrasse 187').click();
  await expect(address('Lindenstrasse 187')).toBeChecked();
});

test('changes name, e-mail, photo and password, then logs in with the new credentials', async ({
  phone,
  page,
}) => {
  await phone.launch({as: 'lena', open: 'accounts'});
  await phone.press('My Profile');
  await phone.fill('Your name', 'Lena Rossi');
  await phone.fill('Your email', 'mia@example.com');
  await phone.press('SAVE CHANGES');
  await expect(phone.text('This e-mail address belongs to another account.')).toBeVisible();
  await expect(phone.input('Your name')).toHaveValue('Lena Rossi');
  await phone.fill('Your email', 'lena.rossi@example.com');
  await phone.press('SAVE CHANGES');
  await expect(phone.text('lena.rossi@example.com')).toBeVisible();

  await attachPhoto(phone, 'Change picture', 'me.png');
  await expect(page.locator('img[src*="/uploads/"]').filter({visible: true})).toBeVisible();

  await page.getByRole('tab', {name: 'Change Password'}).click();
  await phone.fill('Enter Current Password *', 'wrong one');
  await phone.fill('Enter New Password *', 'new secret');
  await phone.fill('Confirm New Password *', 'new secrets');
  await phone.press('CHANGE PASSWORD');
  await expect(phone.text('New Password and Confirm Password did not matched')).toBeVisible();
  await phone.fill('Confirm New Password *', 'new secret');
  await phone.press('CHANGE PASSWORD');
  await expect(phone.text('Your current password is not right.')).toBeVisible();
  await expect(phone.input('Enter New Password *')).toHaveValue('new secret');
  await phone.fill('Enter Current Password *', 'secret1');
  await phone.press('CHANGE PASSWORD');
  await expect(phone.text('Your password is changed.')).toBeVisible();
  await expect(phone.input('Enter New Password *')).toHaveValue('');

  await phone.press('Back');
  await phone.press('Logout');
  await phone.press('Confirm');
  await phone.press('Login');
  await phone.fill('Your e-mail or phone number', 'lena.rossi@example.com');
  await phone.fill('Enter password', 'new secret');
  await phone.press('LOGIN');
  await phone.press('Accounts');
  await phone.press('My Profile');
  await expect(phone.text('Lena Rossi')).toBeVisible();
});

test('going back after the session has expired asks first, and then shows nothing typed or saved in the profile', async ({
  phone,
  page,
  sandbox,
}) => {
  await phone.launch({as: 'customer', open: 'myProfile'});
  await phone.fill('Your name', 'Mia Frei');
  await phone.press('Country CH +41');
  await phone.fill('Search', 'Germany');
  await phone.press(/^Germany/);
  await sandbox.fail('/update/profile', 'sessionExpired');
  await phone.press('SAVE CHANGES');
  await phone.press('Ok');
  await expect(phone.text('Create Your Account')).toBeVisible();
  await page.evaluate(() => history.back());
  await phone.press('Cancel');
  await expect(phone.text('Create Your Account')).toBeVisible();
  await page.evaluate(() => history.back());
  await phone.press('SKIP');
  await expect(phone.text('Restaurants')).toBeVisible();
  await expect(page.getByPlaceholder('Your name')).toHaveCount(0);
});

test('a message whose sending ended with an expired session is still there after signing in', async ({
  phone,
  sandbox,
}) => {
  await phone.launch({as: 'customer', open: 'contactus'});
  await phone.fill('Message for us', 'My order of Monday came without the soup.');
  await sandbox.fail('/contact-us', 'sessionExpired');
  await phone.press('Submit');
  await phone.press('Ok');
  await phone.press('Login');
  await phone.fill('Your e-mail or phone number', 'mia@example.com');
  await phone.fill('Enter password', 'secret1');
  await phone.press('LOGIN');
  await expect(phone.input('Message for us')).toHaveValue('My order of Monday came without the soup.');
  await expect(phone.input('Your name')).toHaveValue('Mia Baumann');
});

test('a guest changes location, appearance, currency and language, and the settings persist', async ({
  phone,
  page,
}) => {
  await phone.launch();
  await phone.text(/Limmatstadt, Switzerland$/).click();
  await phone.input('Search Location').pressSequentially('botanical');
  await page.getByText('Botanical Garden').click();
  await expect(phone.text('Brunnengasse 190, 8002 Limmatstadt, Switzerland')).toBeVisible();

  await phone.press('Accounts');
  await phone.press('Settings');
  await page.getByRole('radio', {name: 'Dark'}).click();
  await phone.press('Currency: Euro');
  await phone.press('US Dollar');
  await expect(phone.button('Currency: US Dollar')).toBeVisible();
  await phone.press('Language: English');
  await phone.press('Deutsch');

  await phone.press('Konto');
  await phone.press('Einstellungen');
  await expect(phone.button('Währung: US Dollar')).toBeVisible();
  await expect(page.getByRole('radio', {name: 'Dunkel'})).toBeChecked();
});

test("the profile's tabs have one line on a narrow phone", async ({phone, page}) => {
  await page.setViewportSize({width: 344, height: 882});
  await phone.launch({as: 'customer', open: 'myProfile'});
  const heightOf = async (text: string) => (await phone.text(text).boundingBox())?.height;
  expect(await heightOf('Change Password')).toBe(await heightOf('Address'));
});
