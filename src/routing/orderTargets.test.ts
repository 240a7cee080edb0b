import type {OrderSummary} from '@/domain/order/records';
import {orderTarget} from './orderTargets';

const row = (category_type: string | undefined, link: string | null, status = 4): OrderSummary => ({
  order_id: 7,
  order_number: '1007',
  vendor_id: 3,
  product_details: category_type === undefined ? [] : [{category_type}, {category_type: 'Pickup/Delivery'}],
  dispatch_traking_url: link,
  order_status: {current_status: {id: status, title: ''}},
});

test.each([
  ['Pickup/Delivery', 'https://d/order/7', 'PickupTaxiOrderDetails'],
  ['On Demand Service', 'https://d/order/7', 'PickupTaxiOrderDetails'],
  ['On Demand Service', null, 'orderDetail'],
  ['Laundry', 'https://d/order/7', 'orderDetail'],
  [undefined, 'https://d/order/7', 'orderDetail'],
])('%s with the link %s opens %s', (kind, link, route) => {
  expect(orderTarget(row(kind, link)).route).toBe(route);
});

test('only delivered orders can be rated', () => {
  expect([1, 3, 4, 6].map(status => orderTarget(row('Vendor', null, status)).params.showRating)).toEqual([
    false,
    false,
    false,
    true,
  ]);
});
