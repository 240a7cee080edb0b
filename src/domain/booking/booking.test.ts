/*
 * Checks the steps of a booking in turn: the fare, the pick-up time, the order body, the stops,
 * and what is read back from a job. The tables share the fixtures `vehicle`, `now` and `chosen`,
 * and their rows vary the input around these. The current time is passed in as `now`, so the
 * results don't depend on the clock.
 */
import type {DispatchTracking} from '@/domain/order/records';
import {fareOf} from './fare';
import {answersOf, invoiceRows, proofImages} from './job';
import {orderRequest} from './order';
import {isPickUpTimePast, pickUpTimeOf, scheduleFields} from './pickUpTime';
import {bookingParams} from './routeParams';
import {findMissingStop, isUnchosen, tasksOf, withPlace, type Stop} from './stops';
import {durationText} from './tripText';

/**
 * The two prices differ so that a result shows which one was used: `tags_price` gives 1999 cents,
 * and the variant gives 10.00 * 1.5 = 1500.
 */
const vehicle = {id: 7, vendor_id: 3, tags_price: '19.99', variant: [{price: '10.00', multiplier: '1.5'}]};
const coupon = (new_amount?: string | number) => ({id: 1, name: 'CODE', new_amount});

// Results are in cents. The code of 2.09 gives 1999 - 209 = 1790, and the code of 25 would give
// -501 but stops at 0. Loyalty is converted to 2 * 1.5 = 300 and leaves `due` alone. Without a
// variant, the multiplier is 1 and a courier job falls back to `tags_price`.
test.each([
  ['a ride', 'tagsPrice', {}, {price: 1999, due: 1999, loyalty: 0}],
  ['a courier job', 'variantPrice', {}, {price: 1500, due: 1500, loyalty: 0}],
  ['a code', 'tagsPrice', {coupon: coupon('2.09')}, {price: 1999, discounted: 1790, due: 1790, loyalty: 0}],
  [
    'a code above the fare',
    'tagsPrice',
    {coupon: coupon(25)},
    {price: 1999, discounted: 0, due: 0, loyalty: 0},
  ],
  ['a code worth nothing', 'tagsPrice', {coupon: coupon('0.00')}, {price: 1999, due: 1999, loyalty: 0}],
  ['loyalty, which is only shown', 'tagsPrice', {loyaltyAmount: '2'}, {price: 1999, due: 1999, loyalty: 300}],
  ['no variant', 'tagsPrice', {vehicle: {...vehicle, variant: null}}, {price: 1999, due: 1999, loyalty: 0}],
  [
    'a courier job without a variant',
    'variantPrice',
    {vehicle: {...vehicle, variant: null}},
    {price: 1999, due: 1999, loyalty: 0},
  ],
] as const)('fare: %s', (_, basis, input, expected) => {
  // Without a discount, fareOf returns `discounted` as undefined. toEqual ignores that key, so
  // those rows leave it out.
  expect(fareOf({vehicle, ...input}, basis)).toEqual(expected);
});

// Below 60 the minutes appear as given; from 60 on they become hours with two decimals, as in 135
// / 60 = 2.25.
test.each([
  [0, '0 mins'],
  ['59.99', '59.99 mins'],
  [60, '1.00 hrs'],
  ['135.00', '2.25 hrs'],
])('a duration of %s minutes reads %s', (minutes, text) => expect(durationText(minutes)).toBe(text));

/**
 * Months count from 0, so the 2 means March. The 40 seconds matter: 21:05 has already begun, yet a
 * pick-up at 21:05 must not count as past.
 */
const now = new Date(2026, 2, 3, 21, 5, 40);
const on = (slectedDate: string, selectedTime: string) => ({datetime: {slectedDate, selectedTime}});

// After the parameters come the expected `task_type`, `schedule_time` and whether the time is
// past. A pick-up now ignores the time left on the wheel, while a ride without a time gets the
// current one in 12-hour form.
test.each([
  [
    'now, with a time left on the wheel',
    {pickUpTimeType: 'now', ...on('2026-03-01', '18:07')},
    'now',
    '',
    false,
  ],
  ['a ride for later', {pickUpTimeType: '', ...on('2026-03-05', '18:07')}, '', '2026-03-05 18:07', false],
  [
    'a ride without a time',
    {datetime: {slectedDate: null, selectedTime: null}},
    '',
    '2026-03-03 9:05 PM',
    false,
  ],
  [
    'a parcel this minute',
    {pickUpTimeType: 'schedule', selectedDateAndTime: '2026-03-03 21:05'},
    'schedule',
    '2026-03-03 21:05',
    false,
  ],
  [
    'a parcel a minute ago',
    {pickUpTimeType: 'schedule', selectedDateAndTime: '2026-03-03 21:04'},
    'schedule',
    '2026-03-03 21:04',
    true,
  ],
])('pick-up time: %s', (_, params, task_type, schedule_time, isPast) => {
  const time = pickUpTimeOf(bookingParams(params));
  expect(scheduleFields(time, now)).toEqual({task_type, schedule_time});
  expect(isPickUpTimePast(time, now)).toBe(isPast);
});

test.each([
  ['courier job', {fields: {payment_method: 1 as const}}, {payment_method: 1}],
  [
    'parcel with a code',
    {
      coupon: coupon(5),
      fields: {payment_method: 1 as const, recipient_phone: '41791', recipient_email: 'a@b.ch'},
    },
    {payment_method: 1, recipient_phone: '41791', recipient_email: 'a@b.ch', coupon_id: 1},
  ],
  [
    'ride',
    {fields: {payment_option_id: 10, images_array: [], user_product_order_form: []}},
    {payment_option_id: 10, images_array: [], user_product_order_form: []},
  ],
])('the order of a %s carries the full fare and only its own fields', (_, booking, expected) => {
  // The bookings share everything but their coupon and `fields`, so a difference between the
  // bodies comes from these two.
  const body = orderRequest(
    {vehicle, tasks: [], time: {type: 'now'}, ...booking},
    {currencyId: 2, timeZone: 'UTC', now},
  );
  // The JSON round trip drops undefined keys, as sending the body would. `expected` is spread
  // last, so the parcel's recipient replaces the empty defaults. The amount stays 19.99 despite
  // the code, which appears only as `coupon_id`.
  expect(JSON.parse(JSON.stringify(body))).toEqual({
    ...{task_type: 'now', schedule_time: '', recipient_phone: '', recipient_email: '', task_description: ''},
    ...{amount: '19.99', vendor_id: 3, product_id: 7, currency_id: 2, tasks: [], order_time_zone: 'UTC'},
    ...expected,
  });
});

const place = {address: 'Theaterstrasse 131', latitude: 47.3, longitude: 8.5};
const empty: Stop = {key: 0, text: ''};
const chosen = withPlace(empty, place, 'Opera House');

/**
 * A stop chosen by its address `from`, whose text is then edited to `to`. The other fields stay as
 * chosen, so only the text can reveal the change.
 */
const renamed = (from: string, to: string): Stop => ({
  ...withPlace(empty, {...place, address: from}),
  text: to,
});

// True means that the customer still has to choose a place. A note before or after the name keeps
// the place, but a changed name or number, such as 131 to 1312, does not. Scripts without spaces
// between words need their own rows: a gate added directly to a Chinese name is a note, while 1 to
// 12号 continues the house number.
test.each([
  ['an empty row', empty, false],
  ['text without a place', {...empty, text: 'Town'}, true],
  ['a note after a place', {...chosen, text: 'Opera House, second floor'}, false],
  ['a note before a place', {...chosen, text: 'Gate 2, Opera House'}, false],
  ['other text over a place', {...chosen, text: 'Town Hall'}, true],
  ['a longer house number', renamed('Theaterstrasse 131', 'Theaterstrasse 1312'), true],
  ['a shorter house number', renamed('Theaterstrasse 131', 'Theaterstrasse 13'), true],
  ['a longer street name', renamed('Bahnhof', 'Bahnhofstrasse 5'), true],
  ['a floor in Chinese', renamed('苏黎世火车站', '苏黎世火车站3楼'), false],
  ['a gate in Chinese', renamed('苏黎世火车站', '苏黎世火车站东门'), false],
  ['a floor in Chinese after a Latin name', renamed('Opera House', 'Opera House3楼'), false],
  ['another house number in Chinese', renamed('中山路1', '中山路12号'), true],
  ['a note in Japanese', renamed('すみだセンター', 'すみだセンター入口'), false],
  ['a floor in Japanese after a long vowel', renamed('東京タワー', '東京タワーB1'), false],
  ['a note in Thai', renamed('สถานีสยาม', 'สถานีสยามทางออก'), false],
  ['a saved address without coordinates', withPlace(empty, {...place, latitude: ''}), true],
])('stops: %s', (_, stop, expected) => expect(isUnchosen(stop)).toBe(expected));

// A later drop-off makes up for an empty row before it, unless `true` is passed, which makes the
// same rows incomplete. The tasks get type 1 for the pick-up and 2 for the drop-off, and the empty
// row yields none.
test('a ride needs its first drop-off, and leaves out later empty rows', () => {
  expect(findMissingStop([empty, chosen])).toBe('pickUp');
  expect(findMissingStop([chosen, empty])).toBe('dropOff');
  expect(findMissingStop([chosen, empty, chosen])).toBeUndefined();
  expect(findMissingStop([chosen, empty, chosen], true)).toBe('dropOff');
  expect(tasksOf([chosen, chosen, empty], true)).toEqual(
    [1, 2].map(task_type_id => ({task_type_id, ...place, pre_address: 'Opera House'})),
  );
});

// Only a JSON array counts. A lone object, broken JSON and null give an empty list instead of an
// error, and a null entry within the array is dropped.
test.each([
  ['[null,{"question":"Seats?","answer":""}]', [{question: 'Seats?', answer: ''}]],
  ['{"question":"Seats?"}', []],
  ['not JSON', []],
  [null, []],
])('reads the answers %s', (user_product_order_form, expected) => {
  expect(answersOf({id: 1, order_id: 1, product_id: 1, vendor_id: 1, user_product_order_form})).toEqual(
    expected,
  );
});

test('shows proof photos only once the pick-up has one, and invoice rows only for amounts', () => {
  // Builds a job with one task per argument, the pick-up first; null is a task without a photo.
  const job = (...images: (string | null)[]): DispatchTracking => ({
    base_url: 'b',
    tasks: images.map(proof_image => ({proof_image})),
  });
  // The photo of the second task stays hidden while the pick-up has none. Once it has one, tasks
  // without a photo are skipped and the others are joined to `base_url` with a slash.
  expect(proofImages(job(null, 'two'))).toEqual([]);
  expect(proofImages(job('one', null, 'three'))).toEqual(['b/one', 'b/three']);
  const order_details = {
    delivery_fee: '0.00',
    discount_amount: '',
    taxable_amount: null,
    payable_amount: '7.50',
  };
  // The zero, empty and null amounts give no row, which leaves the total alone.
  expect(invoiceRows({order_details})).toEqual([{label: 'TOTAL', amount: '7.50'}]);
});
