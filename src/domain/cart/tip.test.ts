import {keepTip, nextTip, tipNumber, type Tip, type TipOffer} from './tip';

const five = {label: '5%', value: '2.50'};
const ten = {label: '10%', value: '5.00'};
const own = (amount: string): Tip => ({offer: 'custom', amount});

test.each<[string, Tip, TipOffer | 'custom', Tip]>([
  ['an offer counts at once', null, five, {offer: five, amount: '2.50'}],
  ['a second tap takes it back', {offer: five, amount: '2.50'}, {...five}, null],
  ['another offer replaces it', {offer: five, amount: '2.50'}, ten, {offer: ten, amount: '5.00'}],
  ['an offer replaces a typed amount', own('7'), ten, {offer: ten, amount: '5.00'}],
  ['an own amount starts empty', {offer: five, amount: '2.50'}, 'custom', own('')],
  ['and is emptied by a second tap', own('7'), 'custom', own('')],
])('%s', (_, tip, tapped, next) => expect(nextTip(tip, tapped)).toEqual(next));

test.each([
  ['', 0],
  ['abc', 0],
  ['-5', 0],
  ['1e999', 0],
  ['4', 4],
  ['2,50', 2.5],
  ['1.999', 2],
])('the typed tip "%s" counts as %d', (text, amount) => expect(tipNumber(own(text))).toBe(amount));

test('a chosen share follows the bill and goes with its offer', () => {
  const tip = {offer: five, amount: '2.50'};
  expect(keepTip(tip, [{label: '5%', value: '3.10'}, ten])).toEqual({
    offer: {label: '5%', value: '3.10'},
    amount: '3.10',
  });
  expect(keepTip(tip, [ten])).toBeNull();
  expect(keepTip(own('7'), [])).toEqual(own('7'));
});
