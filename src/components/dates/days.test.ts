import {addDays, daysBetween, notBefore} from './days';

const at = (text: string) => new Date(`${text}:00`);

test.each([
  ['later than the earliest', '2026-03-05T19:10', '2026-03-05T18:07', '2026-03-05T19:10'],
  ['too early', '2026-03-05T12:00', '2026-03-05T18:07', '2026-03-05T18:10'],
  ['too early, the day before', '2026-03-04T23:55', '2026-03-04T23:58', '2026-03-05T00:00'],
])('%s', (_, wanted, earliest, chosen) => {
  expect(notBefore(at(wanted), at(earliest), 5)).toEqual(at(chosen));
});

test('a day stays a day when clocks change', () => {
  // Somewhere in a year every zone with summer time has a day of 23 hours.
  const start = at('2026-01-01T00:00');
  for (let days = 0; days < 366; days++) expect(daysBetween(start, addDays(start, days))).toBe(days);
});
