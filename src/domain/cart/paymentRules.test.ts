/*
 * Runs both payment rules on the same method, total and tip, so each row shows where they agree
 * and where they part: Razorpay, gateways paid after the order, and the amount of a page.
 */
import {payBeforeOrder, payByProvider} from './paymentRules';

const option = (id: number, off_site: 0 | 1) => ({id, off_site, code: '', title: ''});

/** What the first two carts and the third one do with a method. The amount matters only to a card and a page. */
test.each([
  ['cash', option(1, 0), '5.10', 2, {way: 'direct'}, {way: 'direct'}],
  ['a card', option(4, 0), '5.10', 2, {way: 'card', amount: '5.10'}, {way: 'card', amount: '5.10'}],
  ['a card, for the tip alone', option(4, 0), '0.00', 2, {way: 'card', amount: 2}, {way: 'card', amount: 2}],
  ['a card, with nothing due', option(4, 0), '0.00', 0, {way: 'direct'}, {way: 'direct'}],
  ['a page', option(3, 1), 5.1, 0.2, {way: 'page', amount: 5.1}, {way: 'page', amount: '5.30'}],
  ['a page, for the tip alone', option(3, 1), 0, 2, {way: 'page', amount: 2}, {way: 'page', amount: '2.00'}],
  ['a page, with nothing due', option(3, 1), '0.00', 0, {way: 'direct'}, {way: 'direct'}],
  ['a page, without a total', option(3, 1), undefined, 0, {way: 'page'}, {way: 'page'}],
  ['an unknown page', option(99, 1), '5.10', 0, {way: 'page'}, {way: 'page'}],
  ['an unknown method in the app', option(99, 0), '5.10', 0, {way: 'card'}, {way: 'card'}],
  ['Razorpay', option(10, 0), '5.10', 0, {way: 'card'}, {way: 'sheet'}],
  ['Razorpay, with nothing due', option(10, 0), 0, 0, {way: 'direct'}, {way: 'direct'}],
  ['a gateway', option(6, 1), '5.10', 2, {way: 'page'}, {way: 'direct'}],
])('%s', (_, method, total, tip, before, byProvider) => {
  // `toMatchObject` ignores properties that a row leaves out, so rows without an `amount` don't
  // check it.
  expect(payBeforeOrder(method, total, tip)).toMatchObject(before);
  // For a page with 5.1 due and a tip of 0.2, this rule adds 510 and 20 cents and gives '5.30',
  // where the other keeps 5.1.
  expect(payByProvider(method, total, tip)).toMatchObject(byProvider);
});
