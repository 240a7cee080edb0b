/*
 * Checks that dates are rounded to whole steps without falling before the minimum, and that day
 * arithmetic follows the calendar.
 */
import {addDays, daysBetween, notBefore} from './days';

/**
 * Without an offset, the text is parsed as local time, which the day functions also use.
 */
const at = (text: string) => new Date(`${text}:00`);

test.each([
  ['keeps a time after the minimum', '2026-03-05T19:10', '2026-03-05T18:07', '2026-03-05T19:10'],
  [
    'moves an earlier time to the first step after the minimum',
    '2026-03-05T12:00',
    '2026-03-05T18:07',
    '2026-03-05T18:10',
  ],
  ['rolls over to the next day', '2026-03-04T23:55', '2026-03-04T23:58', '2026-03-05T00:00'],
])('notBefore %s', (_, input, minimum, expected) => {
  expect(notBefore(at(input), at(minimum), 5)).toEqual(at(expected));
});

test('counts calendar days across daylight saving changes', () => {
  // A full year includes a 23-hour day in every time zone with daylight saving time.
  const start = at('2026-01-01T00:00');
  for (let days = 0; days < 366; days++) expect(daysBetween(start, addDays(start, days))).toBe(days);
});
