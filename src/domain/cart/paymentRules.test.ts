import {payBeforeOrder, payByProvider} from './paymentRules';

const option = (id: number, off_site: 0 | 1) => ({id, off_site, code: '', title: ''});

test.each([
  ['cash', option(1, 0), '5.10', 2, 'direct', 'direct', '7.10'],
  ['a card', option(4, 0), '5.10', 2, 'card', 'card', '5.10'],
  ['a card, for the tip alone', option(4, 0), '0.00', 2, 'card', 'card', 2],
  ['the hosted checkout', option(3, 1), 5.1, 0.2, 'page', 'page', '5.30'],
  ['the hosted checkout, with nothing due', option(3, 1), '0.00', 0, 'page', 'direct', '0.00'],
  ['Razorpay', option(10, 0), '5.10', 0, 'card', 'sheet', '5.10'],
  ['Razorpay, with nothing due', option(10, 0), 0, 0, 'card', 'direct', '0.00'],
  ['a gateway', option(6, 1), '5.10', 2, 'page', 'direct', '7.10'],
])('%s', (_, method, total, tip, wayBeforeOrder, way, amount) => {
  expect(payBeforeOrder(method, total, tip)).toEqual({way: wayBeforeOrder, amount: total});
  expect(payByProvider(method, total, tip)).toEqual({way, amount});
});
