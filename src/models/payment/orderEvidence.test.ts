import {Actions} from '@/actions/actions';
import type {Payment} from '@/domain/payment/attempt';
import {OPTIONS} from '@test/payments';
import {orderEvidence} from './orderEvidence';

const payment: Payment<object> = {
  option: OPTIONS.direct,
  way: 'direct',
  cents: 100,
  currency: {id: 1, symbol: '€'},
  request: {},
};
const row = (order_id: number, vendor_id: number) => ({order_id, vendor_id, order_number: order_id});
const newOrder = [row(8, 1), row(8, 2)];

afterEach(() => jest.restoreAllMocks());

test.each([
  {lists: 'scheduled orders', active: [row(7, 1)], schedule: newOrder},
  {lists: 'active and scheduled orders', active: newOrder, schedule: newOrder},
])('finds a new order among the $lists, with one row per vendor', async ({active, schedule}) => {
  const lists = {active, past: [], schedule};
  jest
    .spyOn(Actions, 'getOrderListing')
    .mockImplementation(async query => ({data: {data: lists[query!.type]}}));
  const vendors = orderEvidence(rows => rows.map(({vendor_id}) => vendor_id));
  expect(await vendors.find(payment, 7)).toEqual([1, 2]);
});
