import {cents, currencyNumberFormatter, money} from './money';

test.each([
  [7, '7.00'],
  [0.5, '0.50'],
  ['0', '0.00'],
  [999.999, '1,000.00'],
  [1234567.891, '1,234,567.89'],
  [-1234.5, '-1,234.50'],
  ['abc', 'NaN'],
])('formats %p as %s', (amount, text) => {
  expect(currencyNumberFormatter(amount)).toBe(text);
});

test.each([
  ['a currency without a symbol shows its code', {id: 1, iso_code: 'CHF'}, 12, 'CHF12.00'],
  ['a missing amount gives an empty string', {id: 1, symbol: '€'}, undefined, ''],
  ['a non-numeric amount gives an empty string', {id: 1, symbol: '€'}, 'free', ''],
])('%s', (_, currency, amount, text) => {
  expect(money(currency, amount)).toBe(text);
});

test('sums in cents have no floating-point error', () => {
  expect(cents(0.1) + cents('0.20')).toBe(cents(0.3));
});
