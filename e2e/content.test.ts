/*
 * Fills in the public forms, for vendors, drivers and messages, and reads the linked pages as
 * guests and customers. For the two registrations the tests first provoke the refusals for missing
 * entries, then compare every part of the submitted form, in order, through sentParts. That
 * comparison also shows that the entries survived what happened in between, so a field that is
 * added or renamed has to be changed in the expected list too.
 */
import type {Locator} from '@playwright/test';
import {en} from '../src/languages/en';
import {expect, test} from './support/fixtures';
import {attachFile, attachPhoto, sentParts} from './support/files';

test('a guest reads the terms and the privacy policy, and applies as a vendor', async ({
  phone,
  page,
  sandbox,
}) => {
  await phone.launch({tenant: 2, open: 'accounts'});
  await phone.press('Links');
  await phone.press('4. Sell with us');
  // Keyed by placeholder, which is how phone.fill finds the field. The phone number has brackets
  // and spaces on purpose: it must be sent as 7955501.
  const typed = {
    'Your name': 'Ada Baker',
    'Your email': 'ada@example.com',
    'Your phone number': '(79) 555 01',
    'Enter password': 'secret1',
    'Confirm Password': 'secret1',
    'Vendor name': 'Crumbs',
    Description: 'Bread',
    'Enter Tax number': 'CHE-1',
  };
  for (const [placeholder, text] of Object.entries(typed)) await phone.fill(placeholder, text);
  await attachPhoto(phone, 'Upload Logo', 'logo.png');
  await attachPhoto(phone, 'Upload Banner', 'banner.png');
  await page.getByRole('switch', {name: 'Takeaway'}).click();
  await page.getByRole('checkbox').click();

  // Both documents are opened with the form half filled. The parts sent at the end show that
  // coming back from them lost nothing.
  await page.getByRole('link', {name: 'Terms & Conditions'}).click();
  await expect(page.frameLocator('iframe').getByText('An order is binding')).toBeVisible();
  await phone.press('Back');
  await page.getByRole('link', {name: 'Privacy Policy.'}).click();
  await expect(phone.text('What we keep')).toBeVisible();
  await phone.press('Back');

  // The file is the one requirement still missing, so the message has to name it.
  await phone.press('Submit');
  await expect(phone.text('Trade licence is required.')).toBeVisible();
  await attachFile(phone, 'Choose File: Trade licence', {
    name: 'licence.pdf',
    mimeType: 'application/pdf',
    buffer: Buffer.from('%PDF-1.4'),
  });
  // A submission that fails for lack of a network has to leave the form as it was, so that the
  // next one can send it.
  await sandbox.setNetwork({offline: true});
  await phone.press('Submit');
  await expect(phone.text('Network Error')).toBeVisible();
  await sandbox.setNetwork({offline: false});

  // Fields left empty are sent as empty strings, and switches as 0 or 1: only Takeaway was turned
  // on.
  expect(await sentParts(phone, 'Submit')).toEqual([
    'full_name=Ada Baker',
    'email=ada@example.com',
    'phone_number=7955501',
    'title=',
    'dialCode=41',
    'password=secret1',
    'confirm_password=secret1',
    'name=Crumbs',
    'vendor_description=Bread',
    'address=',
    'website=',
    'delivery=0',
    'dine_in=0',
    'takeaway=1',
    'countryData=CH',
    'check_conditions=1',
    'upload_logo=<logo.png>',
    'upload_banner=<banner.png>',
    'trade_licence=<licence.pdf>',
    'tax_number=CHE-1',
  ]);
  await expect(phone.text(/^Thank you!/)).toBeVisible();
  // After the submission the user is back on the list of links.
  await expect(phone.button('4. Sell with us')).toBeVisible();
});

test('applies as a driver, once the required document and the fields are there', async ({phone, page}) => {
  // Takes a locator rather than a text, so each message is looked up after the press.
  const submitAndSee = async (message: Locator) => {
    await phone.press('Submit');
    await expect(message).toBeVisible();
  };
  await phone.launch({tenant: 4, open: 'cmslinks'});
  await phone.press('5. Drive with us');
  // The document is asked for before the driver type, so the first message goes away only once a
  // licence is attached.
  await submitAndSee(phone.text('Please upload Driving licence'));
  await attachPhoto(phone, 'Driving licence', 'licence.png');
  const typed = {
    'Your name': 'Rui Costa',
    'Your phone number': '7955502',
    'Transport Details': '2020 cargo bike',
    UID: 'U1',
    'Licence Plate': 'ZH 1',
    Color: 'Red',
  };
  // Found by accessible name, unlike the vendor's fields, which are found by placeholder.
  for (const [name, text] of Object.entries(typed)) await page.getByRole('textbox', {name}).fill(text);
  await submitAndSee(phone.text('Please select valid driver type'));

  // Alternates between opening a list and choosing from it: Type, then Freelancer; Teams, then
  // Harbour.
  for (const name of ['Type', 'Freelancer', 'Teams', 'Harbour']) await phone.press(name);
  await phone.input('Tags').click();
  for (const name of ['Nights', 'Groceries', 'Hot food']) await page.getByRole('checkbox', {name}).click();
  // Three tags are selected and one is taken away, so two tags[] parts are expected below.
  await phone.press('Remove: Groceries');
  await phone.fill('Tags', 'HO');
  // The search ignores case: 'HO' finds 'Hot food' and hides the tags that do not match.
  await expect(page.getByRole('checkbox')).toHaveText(['Hot food']);
  await page.getByRole('radio', {name: 'Transport Type 2'}).click();
  // Choosing something outside the tags closes their list.
  await expect(page.getByRole('checkbox', {name: 'Hot food'})).toBeHidden();

  expect(await sentParts(phone, 'Submit')).toEqual([
    'name=Rui Costa',
    'phone_number=7955502',
    'dialCode=41',
    'countryData=CH',
    'type=2',
    'team=3',
    'tags[]=4',
    'tags[]=2',
    'transport_details=2020 cargo bike',
    'uid=U1',
    'licence_plate=ZH 1',
    'color=Red',
    'transport_type=2',
    'driving_licence=<licence.png>',
  ]);
  await expect(phone.text(/^Thank you!/)).toBeVisible();
});

// Guests and customers alternate over the tenants, so each tenant is tested in one role. An
// undefined role launches the app as a guest.
for (const [tenant, as] of [
  [1, undefined],
  [2, 'customer'],
  [3, undefined],
  [4, 'customer'],
] as const) {
  test(`a ${as ?? 'guest'} of tenant ${tenant} reads a page and sends a message`, async ({phone}) => {
    await phone.launch({tenant, as, open: 'accounts'});
    await phone.press(en.LINKS);
    await phone.press(/Privacy/);
    await expect(phone.text('What we keep')).toBeVisible();
    await phone.press('Back');
    await expect(phone.text('What we keep')).toBeHidden();
    // The first Back leaves the page for the list of links, the second leaves that list for the
    // accounts screen.
    await phone.press('Back');

    await phone.press(en.CONTACT_US);
    // Only a guest is asked who they are; for a customer the form has just the message.
    if (!as) {
      await phone.fill(en.YOUR_NAME, 'Ada Baker');
      await phone.fill(en.YOUR_EMAIL, 'ada@example.com');
      await phone.fill(en.YOUR_PHONE_NUMBER, '7955501');
    }
    await phone.fill(en.MESSSAGE_FOR_US, 'Do you deliver on Sundays?');
    await phone.press(en.SUBMIT);
    await expect(phone.text(/^Thank you for your message/)).toBeVisible();
    await expect(phone.button(en.CONTACT_US)).toBeVisible();
  });
}
