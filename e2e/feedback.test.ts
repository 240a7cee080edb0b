/*
 * Sends a review and a product return, both with photos, and checks the submitted form parts. Both
 * tests interrupt the network on the way and then go on from the same form, so they also show that
 * entries and photos survive a failure. Each then opens the screen again to see that the app
 * reflects what was sent.
 */
import {attachPhoto, sentParts} from './support/files';
import {expect, test} from './support/fixtures';

test('writes a review with photos, then edits it and removes a photo', async ({phone, page, sandbox}) => {
  const review = page.getByRole('textbox', {name: 'Write review'});
  const photos = page.getByRole('button', {name: /^Remove: /});
  await phone.launch({as: 'customer', open: 'orderDetail', with: {orderId: 11000, showRating: true}});
  await page.getByRole('radio', {name: '3 / 5'}).first().click();
  await phone.press('Write a Review');
  await review.fill('Good bread');
  // The third photo has the name of the first and is refused, so two files are expected in the
  // submission.
  for (const name of ['a.png', 'b.png', 'a.png']) await attachPhoto(phone, 'Upload Image', name);
  await expect(phone.text('Image is already uploaded')).toBeVisible();
  await sandbox.setNetwork({offline: true});
  await phone.press('Submit');
  await expect(phone.text('Network Error')).toBeVisible();
  await sandbox.setNetwork({offline: false});
  // The first three parts are left out of the comparison, which covers the rating, the text and
  // the files.
  expect((await sentParts(phone, 'Submit')).slice(3)).toEqual([
    'rating=3',
    'review=Good bread',
    'file[]=<a.png>',
    'file[]=<b.png>',
  ]);

  // The form now opens with the saved review, so a second submission is an edit.
  await phone.press('Write a Review');
  await expect(review).toHaveValue('Good bread');
  await expect(photos).toHaveCount(2);
  await photos.first().click();
  await page.getByRole('radio', {name: '5 / 5'}).last().click();
  // An edit does not send the remaining photo again. It names the removed one by its number.
  expect((await sentParts(phone, 'Submit')).slice(3)).toEqual([
    'rating=5',
    'review=Good bread',
    expect.stringMatching(/^remove_files\[\]=\d+$/),
  ]);

  await phone.press('Write a Review');
  await expect(photos).toHaveCount(1);
});

test('returns a product with a reason and photos, one of which fails to upload at first', async ({
  phone,
  page,
  sandbox,
}) => {
  // Used again at the end, to see the same list after the return was requested.
  const openPicker = () => page.getByRole('button', {name: 'Issues / Returns'}).first().click();
  await phone.launch({tenant: 3, as: 'customer', open: 'myOrders'});
  await phone.text('Past Orders').click();
  await openPicker();
  // Pressed without a choice first, to see that a product is required.
  await phone.press('Select');
  await expect(phone.text('Please select the product to return')).toBeVisible();
  await page.getByRole('radio').first().click();
  await phone.press('Select');

  await phone.press(/^Reason for return product/);
  await phone.press('It was damaged');
  await page.getByRole('textbox').fill('Squashed');
  // Holding the upload keeps the progress bar on the screen long enough to be checked.
  const upload = await sandbox.hold('/upload-file');
  await attachPhoto(phone, 'Upload Image', 'a.png');
  await upload.received;
  await expect(page.getByRole('progressbar')).toBeVisible();
  await upload.release();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // Only the second photo meets the dead network. Its upload is repeated from the form, without
  // attaching it again.
  await sandbox.setNetwork({offline: true});
  await attachPhoto(phone, 'Upload Image', 'b.png');
  await expect(phone.button('Try again')).toBeVisible();
  await sandbox.setNetwork({offline: false});
  await phone.press('Try again');
  await attachPhoto(phone, 'Upload Image', 'c.png');
  // The third photo is taken away again, so two of the three are submitted.
  await phone.press('Remove: Picture 3');
  // Waits for all uploads to end, because the form refers to photos by the names they got when
  // uploaded.
  await expect(page.getByRole('progressbar')).toHaveCount(0);

  // These names consist of digits, such as '12.png', and not of the name of the attached file.
  const photo = expect.stringMatching(/^add_files\[\]=\d+\.png$/);
  expect((await sentParts(phone, 'Submit')).slice(1)).toEqual([
    'coments=Squashed',
    'reason=It was damaged',
    photo,
    photo,
  ]);
  await openPicker();
  // A product whose return was requested stays in the list but cannot be chosen a second time.
  await expect(page.getByRole('radio', {name: /Return requested/})).toBeDisabled();
});
