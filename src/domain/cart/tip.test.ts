/*
 * Checks the life of a tip: tapping it, reading its amount, and carrying it over to new options
 * once the cart's total has changed.
 */
import {updateTip, nextTip, tipAmount, type Tip, type TipOption} from './tip';

const five = {label: '5%', value: '2.50'};
const ten = {label: '10%', value: '5.00'};
const custom = (amount: string): Tip => ({option: 'custom', amount});

// The second tap passes a copy, `{...five}`, because options are compared by value and not by
// identity.
test.each<[string, Tip, TipOption | 'custom', Tip]>([
  ['selects an option', null, five, {option: five, amount: '2.50'}],
  ['deselects it on a second tap', {option: five, amount: '2.50'}, {...five}, null],
  ['switches to another option', {option: five, amount: '2.50'}, ten, {option: ten, amount: '5.00'}],
  ['replaces a custom amount with an option', custom('7'), ten, {option: ten, amount: '5.00'}],
  ['starts a custom amount empty', {option: five, amount: '2.50'}, 'custom', custom('')],
  ['clears the custom amount on a second tap', custom('7'), 'custom', custom('')],
])('%s', (_, tip, tapped, next) => expect(nextTip(tip, tapped)).toEqual(next));

// "1e999" parses to Infinity and counts as 0, while 1.999 is rounded to cents and gives 2.
test.each([
  ['', 0],
  ['abc', 0],
  ['-5', 0],
  ['1e999', 0],
  ['4', 4],
  ['2,50', 2.5],
  ['١٢', 12],
  ['1.999', 2],
])('the typed tip "%s" counts as %d', (text, amount) => expect(tipAmount(custom(text))).toBe(amount));

test('keeps the selected percentage when the total changes, and drops it when it is no longer offered', () => {
  const tip = {option: five, amount: '2.50'};
  expect(updateTip(tip, [{label: '5%', value: '3.10'}, ten])).toEqual({
    option: {label: '5%', value: '3.10'},
    amount: '3.10',
  });
  // The old amount of 2.50 now belongs to the 2.5% option. The label is compared first, so 5%
  // stays selected and its amount becomes 5.00.
  const doubled = [
    {label: '2.5%', value: '2.50'},
    {label: '5%', value: '5.00'},
  ];
  expect(updateTip(tip, doubled)).toEqual({option: doubled[1], amount: '5.00'});
  expect(updateTip(tip, [ten])).toBeNull();
  // A custom amount doesn't depend on the options, so it survives even an empty list.
  expect(updateTip(custom('7'), [])).toEqual(custom('7'));
});
