import {payableAmount} from './amount';
import {subscriptionState} from './subscription';

test.each<[string | number, string | number | undefined]>([
  ['150', '150'],
  [300, 300],
  [' 19,99 ', '19.99'],
  ['١٢٫٥', '12.5'],
  ...['', '0', '.', '-5', '1e3', 'Infinity', '1,000', '0.001', '1.2.3'].map((text): [string, undefined] => [
    text,
    undefined,
  ]),
])('the amount %p is sent as %p', (typed, sent) => expect(payableAmount(typed)).toBe(sent));

const [PAST, FUTURE] = ['2026-05-01 10:00:00', '2026-07-01 10:00:00'];

test.each([
  [FUTURE, null, 'active'],
  [undefined, '', 'active'],
  [PAST, null, 'expired'],
  [null, null, 'expired'],
  [FUTURE, FUTURE, 'ending'],
  [FUTURE, 'soon', 'ending'],
  [FUTURE, PAST, 'cancelled'],
])('a subscription that ends %p and is cancelled %p is %s', (end_date, cancelled_at, state) =>
  expect(
    subscriptionState({subscription_id: 1, slug: 's', end_date, cancelled_at}, Date.parse('2026-06-01')),
  ).toBe(state),
);
