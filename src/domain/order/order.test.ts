import {ratingRequest, withRating} from './rating';
import type {OrderVendorProduct} from './records';
import {arrivalTime} from './status';
import {driverLocation, stopsOf, trackingDetailUrl} from './tracking';

test.each([
  [4, 'tomorrow', 'at noon', 'tomorrow'],
  [4, '', 'at noon', 'at noon'],
  [4, null, undefined, ''],
  [6, 'tomorrow', 'at noon', ''],
  [3, 'tomorrow', 'at noon', ''],
])(
  'status %s, booked for %p, expected %p: the arrival time is %p',
  (id, scheduled_date_time, ETA, expected) => {
    const order_status = {current_status: {id, title: ''}};
    expect(arrivalTime({order_status, scheduled_date_time, ETA})).toBe(expected);
  },
);

test.each([
  ['https://d/order/7/order/x', 'https://d/order-details/7/order/x'],
  ['https://d/track/7', 'https://d/track/7'],
  ['', null],
  [undefined, null],
])('tracking page %p has the data URL %p', (page, expected) =>
  expect(trackingDetailUrl(page)).toBe(expected),
);

test.each([
  [
    {lat: '47.37', long: '8.54'},
    {latitude: 47.37, longitude: 8.54},
  ],
  [{lat: 0, long: 0}, undefined],
  [{lat: '47.37', long: ''}, undefined],
  [{lat: 'unknown', long: '8.54'}, undefined],
  [null, undefined],
])('a driver at %p is shown at %p', (agent_location, expected) => {
  expect(driverLocation({agent_location})).toEqual(expected);
});

test('a route needs at least two stops, or one if it starts at the driver', () => {
  const [pickUp, dropOff] = [
    {latitude: '47.37', longitude: '8.54'},
    {latitude: 47.38, longitude: 8.55},
  ];
  expect(stopsOf({tasks: [pickUp, dropOff]})).toHaveLength(2);
  expect(stopsOf({tasks: [dropOff]})).toEqual([]);
  expect(stopsOf({tasks: [dropOff]}, 1)).toHaveLength(1);
  expect(stopsOf(null)).toEqual([]);
});

test('a star rating keeps the existing review and updates every line of the product', () => {
  const line = (id: number, product_id: number): OrderVendorProduct => ({
    id,
    product_id,
    order_id: 7,
    vendor_id: 3,
    product_rating: {id: 1, rating: 2, review: 'Fine'},
  });
  expect(ratingRequest(line(5, 50), 4)).toMatchObject({
    order_vendor_product_id: 5,
    rating: 4,
    review: 'Fine',
  });
  const order = {id: 7, vendors: [{vendor_id: 3, products: [line(5, 50), line(6, 60), line(7, 50)]}]};
  const rated = withRating(order, 50, {id: 1, rating: 4});
  expect(rated.vendors?.[0]?.products?.map(each => each.product_rating?.rating)).toEqual([4, 2, 4]);
});
