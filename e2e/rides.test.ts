import {en} from '../src/languages/en';
import {attachPhoto, sentParts} from './support/files';
import {expect, test} from './support/fixtures';
import type {Phone} from './support/Phone';

async function choosePlace(phone: Phone, placeholder: string, text: string, option: RegExp) {
  await phone.fill(placeholder, text);
  await phone.press(option);
  await expect(phone.input(placeholder)).not.toHaveValue(text);
}

async function pinPlace(phone: Phone, confirmLabel: string) {
  const {page} = phone;
  const confirm = phone.button(confirmLabel);
  await expect(page.locator('.leaflet-container').filter({visible: true})).toHaveCount(1);
  await expect(confirm).toBeEnabled();
  await phone.waitUntilTouchable();
  await page.mouse.move(180, 300);
  await page.mouse.down();
  await page.mouse.move(240, 380, {steps: 5});
  await expect(confirm).toBeDisabled();
  await page.mouse.up();
  await confirm.click();
}

test('books a ride by Razorpay and rates it, then schedules one in cash and cancels it', async ({
  phone,
  page,
  sandbox,
  advanceTime,
}) => {
  await phone.launch({tenant: 4, as: 'customer'});
  await phone.press(/^Lindenstrasse/);
  await choosePlace(phone, en.WHERETO, 'oper', /^Opera House Theaterstrasse 131, 8001/);
  await phone.press(en.ADD_A_STOP);
  await phone.press(en.SETLOCATIONONMAP);
  await pinPlace(phone, en.DONE);
  await expect(phone.input(en.ADD_A_STOP)).toHaveValue(/Limmatstadt/);
  await phone.press(en.DONE);

  await phone.press('Confirm City');
  await page.getByLabel('How many people are coming?').fill('Two');
  await phone.fill(en.INSTRUCTION, 'Ring twice');
  await attachPhoto(phone, en.ADDIMAGE1, 'door.png');
  await expect(phone.button(RegExp(`^${en.REMOVE}`))).toBeVisible();
  await phone.press(en.SUBMIT);
  await phone.press(en.APPLY_PROMO_CODE);
  await phone.fill(en.ENTER_PROMOCODE, 'welcome10');
  await phone.press(en.APPLY);
  await phone.press(en.SELECT_PAYMENT_METHOD);
  await page.getByRole('radio', {name: 'Razorpay'}).click();
  await phone.press(en.BOOK_NOW);
  await phone.text(/^Pay\b/).click();

  await expect(phone.text(en.CONNECTING_YOU_TO_NEARBY_DERIVER)).toBeVisible();
  const paidOrderId = await phone.text(/^Order ID: #/).innerText();
  await advanceTime(60_000);
  await expect(phone.text(en.ARRIVED)).toBeVisible();
  await expect(phone.text('Two')).toBeAttached();
  await advanceTime(120_000);
  await page.getByRole('radio', {name: '5 / 5'}).click();
  await phone.press(en.WRITE_A_REVIEW);
  await page.getByRole('textbox', {name: en.REVIEW}).fill('Smooth ride');
  expect((await sentParts(phone, en.SUBMIT)).slice(3)).toEqual([
    expect.stringMatching(/^rating_for_dispatch=\d+$/),
    'rating=5',
    'review=Smooth ride',
  ]);
  await expect(phone.text('Thank you for your rating.')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await phone.press('Back');

  await phone.press(en.NOW);
  const day = page.getByRole('dialog').getByText('Wed, Jun 3', {exact: true});
  // While the sheet is opening, Playwright scrolls the wheel to reach the day, which selects another one.
  await expect(day).toBeInViewport({ratio: 1});
  await day.click();
  await expect(page.getByRole('dialog').getByRole('slider').first()).toHaveAttribute(
    'aria-valuetext',
    'Wed, Jun 3',
  );
  await phone.press(en.SET);
  await expect(phone.input(en.PICKUP_LOCATION.trim())).toHaveValue(/Limmatstadt/);
  await choosePlace(phone, en.WHERETO, 'botan', /^Botanical Garden Brunnengasse 190, 8/);
  await phone.press(en.DONE);
  const comfort = page.getByRole('radio', {name: /^Comfort/});
  // Otherwise Playwright scrolls the sheet's container, which leaves the sheet too high.
  await expect(comfort).toBeInViewport({ratio: 1});
  await comfort.click();
  await phone.press('Confirm Comfort');
  await phone.fill(en.INSTRUCTION, 'At the gate');
  await phone.press(en.SUBMIT);
  await phone.press(en.SELECT_PAYMENT_METHOD);
  await page.getByRole('radio', {name: /^Cash/}).click();
  await phone.press(/^Schedule ride for 03 Jun/);
  const orderId = await phone.text(/^Order ID: #/).innerText();
  await phone.press(en.CANCEL_ORDER);
  await phone.fill(en.WRITE_YOUR_REASON_HERE, 'Plans changed');
  await phone.press(en.CANCEL);
  // The form is open again, and books another ride for the same trip.
  await phone.press(/^Schedule ride for 03 Jun/);
  await expect(phone.text(/^Order ID: #/)).toBeVisible();
  await expect(phone.text(orderId)).toBeHidden();
  await phone.press('Back');
  await expect(phone.button(en.WHERETO)).toBeVisible();

  await phone.text(en.MYRIDES).click();
  await phone.text(en.PASTRIDES).click();
  for (const id of [orderId, paidOrderId]) await expect(page.getByRole('button', {name: id})).toBeVisible();
  expect((await sandbox.ledger()).discrepancies).toEqual([]);
});

test('a stop that was only typed gets the focus and suggestions, in every stops form', async ({phone}) => {
  const forms = [
    {
      screen: {tenant: 4, open: 'addAddress', with: {data: {id: 215}, pickUpTimeType: 'now'}},
      inputs: [en.PICKUP_LOCATION.trim(), en.WHERETO],
      pickUp: /Limmatstadt/,
      submit: en.DONE,
    },
    {
      screen: {tenant: 5, open: 'multiselectcategory', with: {data: {id: 210}}},
      inputs: [en.PICKUPADDRESS, en.DROPOFFADDRESS],
      pickUp: '',
      submit: en.DONE,
    },
    {
      screen: {tenant: 5, open: 'sendProduct', with: {data: {id: 211}}},
      inputs: [en.PICKUPADDRESS, en.DROPOFFADDRESS],
      pickUp: '',
      submit: en.CONTINUE,
    },
  ] as const;
  for (const {screen, inputs, pickUp, submit} of forms) {
    await phone.launch({...screen, as: 'customer'});
    await expect(phone.input(inputs[0])).toHaveValue(pickUp);
    await phone.fill(inputs[0], 'Opera House');
    await phone.fill(inputs[1], 'Boat Pier');
    await phone.press(submit);
    await expect(phone.input(inputs[0])).toBeFocused();
    await phone.press(/^Opera House/);
    await expect(phone.input(inputs[0])).not.toBeFocused();
    await phone.press(submit);
    await expect(phone.input(inputs[1])).toBeFocused();
    await expect(phone.button(/^Boat Pier/)).toBeVisible();
  }
});

test('books a courier job with two drop-offs and sends a parcel, and tracks both to the end', async ({
  phone,
  page,
  sandbox,
  advanceTime,
}) => {
  async function trackToEnd() {
    await expect(phone.text(en.CONNECTING_YOU_TO_NEARBY_DERIVER)).toBeVisible();
    await advanceTime(30_000);
    await expect(phone.button(en.CALL)).toBeVisible();
    await advanceTime(120_000);
    await expect(phone.text('Completed')).toBeVisible();
  }

  await phone.launch({tenant: 5, as: 'customer', open: 'delivery', with: {data: {id: 210}}});
  await phone.press(en.CONTINUE);
  await phone.press(/^Lindenstrasse 187/);
  await choosePlace(phone, en.DROPOFFADDRESS, 'oper', /^Opera House/);
  await phone.press(en.ADD_A_STOP);
  await phone.press(en.SETLOCATIONONMAP);
  await pinPlace(phone, en.CONFIRMADDRESS);
  await sandbox.fail('/maps/api/directions', 'serverError'); // booking works without a route
  await phone.press(en.DONE);
  await page.getByRole('tab', {name: 'Eilfuchs'}).click();
  await page.getByRole('radio', {name: /^Van/}).click();
  await phone.press(en.PICKUPNOW);
  const order = page.waitForRequest('**/create-order');
  await phone.press(en.CONFRIMANDPAY);
  expect((await order).postDataJSON()).toMatchObject({
    payment_method: 1,
    tasks: [{task_type_id: 1, post_code: '8001'}, {task_type_id: 2}, {task_type_id: 2, short_name: 'LV'}],
  });
  await trackToEnd();

  await phone.launch({
    tenant: 5,
    as: 'customer',
    open: 'homeScreenCourier',
    with: {data: {id: 211, template_type_id: 1}},
  });
  await phone.press(en.sendPackage);
  await choosePlace(phone, en.PICKUPADDRESS, 'town', /^Town Hall/);
  await choosePlace(phone, en.DROPOFFADDRESS, 'boat', /^Boat Pier/);
  await phone.press(en.CONTINUE);
  await phone.fill(en.RECIPIENT_NAME, 'Lena');
  await phone.fill(`${en.EMAIL} *`, 'lena@example.com');
  await phone.fill(en.RECEIVER_PHONE_NUMBER, '79 456 78 90');
  await phone.fill(en.MESSSAGE_FOR_US, 'Ring twice');
  await phone.press(en.CONTINUE);
  await page.goBack();
  await expect(phone.input(en.RECIPIENT_NAME)).toHaveValue('Lena');
  await phone.press(en.CONTINUE);
  await phone.press(en.APPLY_PROMO_CODE);
  await phone.fill(en.ENTER_PROMOCODE, 'firsttrip');
  await phone.press(en.APPLY);
  await expect(phone.text('Code FIRSTTRIP applied')).toBeVisible();
  const parcel = page.waitForRequest('**/create-order');
  await phone.press(en.PAY_SEND_ITEM);
  expect((await parcel).postDataJSON()).toMatchObject({
    recipient_phone: '41794567890',
    task_description: 'Lena: Ring twice',
    coupon_id: 20,
  });
  await trackToEnd();
  await phone.press('Back');
  await expect(phone.text('Send a parcel')).toBeVisible();
  await expect(phone.button(en.CALL)).toBeHidden();
  await expect(phone.button(en.PAY_SEND_ITEM)).toBeHidden();
});
