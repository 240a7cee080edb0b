/*
 * Checks which time field of an order, if any, is reported as passed, going from the stored cart
 * details through `laundryDetails` and `orderTimes` to `pastTime`.
 */
import type {StoredDetails} from './records';
import {laundryDetails, orderTimes, pastTime, type TimeField} from './schedule';

/**
 * One minute before and after the noon used as `now`, so the outcome doesn't depend on the real
 * clock.
 */
const PAST = '2026-06-01T11:59:00Z';
const FUTURE = '2026-06-01T12:01:00Z';

// With `now`, a leftover stored time is ignored; a schedule without a time becomes an empty
// string, which counts as past.
test.each<[string, StoredDetails, TimeField | undefined]>([
  ['no time', {schedule_type: 'now', scheduled_date_time: PAST}, undefined],
  ['a time in the past', {schedule_type: 'schedule', scheduled_date_time: PAST}, 'scheduled_date_time'],
  ['a schedule without a time', {schedule_type: 'schedule'}, 'scheduled_date_time'],
  ['a time in the future', {schedule_type: 'schedule', scheduled_date_time: FUTURE}, undefined],
  ['a pick-up in the past', {schedule_pickup: PAST, schedule_dropoff: FUTURE}, 'schedule_pickup'],
  ['a drop-off alone, in the future', {schedule_dropoff: FUTURE}, undefined],
])('finds the selected time that has passed: %s', (_, stored, field) => {
  const times = orderTimes(stored, laundryDetails(stored, {}));
  expect(pastTime(times, Date.parse('2026-06-01T12:00:00Z'))).toBe(field);
});
