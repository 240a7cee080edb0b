import {getColorCodeWithOpactiyNumber} from './colour';
import {getParameterByName, normalizeInput, otpTimerCounter, parseJson} from './text';

test.each([
  [getColorCodeWithOpactiyNumber('41A2E6', 20), '#41A2E633'],
  [getColorCodeWithOpactiyNumber('41A2E6', '70'), '#41A2E6B3'],
  [getColorCodeWithOpactiyNumber('41A2E6', 45), undefined],
  [otpTimerCounter(0), '00:00'],
  [otpTimerCounter(75), '01:15'],
  [otpTimerCounter(600), '10:00'],
  [getParameterByName('table', 'app://h/p?vendor=5&table='), ''],
  [getParameterByName('table', 'app://h/p?vendor=5'), undefined],
  [getParameterByName('name', 'app://h/p?name=a+b%20c#end'), 'a b c'],
  [parseJson('{broken'), null],
  [normalizeInput('٠١٩ ۰۱۹ 019 ٢٫٥'), '019 019 019 2.5'],
  [normalizeInput('\u202D791234567\u202C'), '791234567'],
])('%p', (value, expected) => expect(value).toBe(expected));
