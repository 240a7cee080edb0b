import dayjs from 'dayjs';
import type {LaundryDetails, StoredDetails} from './records';
import type {CartScheduleRequest, LaundryScheduleRequest} from './requests';

/** The time of an order, or null for "now". Empty if the server holds a schedule without a time. */
export type Schedule = string | null;

const toIsoString = (time: string | null | undefined) =>
  time && dayjs(time).isValid() ? dayjs(time).toISOString() : null;

export const scheduleRequest = (schedule: Schedule, comment?: string): CartScheduleRequest => ({
  task_type: schedule === null ? 'now' : 'schedule',
  schedule_dt: toIsoString(schedule),
  ...(comment === undefined ? {} : {comment_for_vendor: comment}),
});

/** Returns what the user has entered and, for the other fields, what the server has stored with the cart. */
export const laundryDetails = (stored: StoredDetails, entered: Partial<LaundryDetails>): LaundryDetails => ({
  comment_for_pickup_driver: stored.comment_for_pickup_driver || null,
  comment_for_dropoff_driver: stored.comment_for_dropoff_driver || null,
  comment_for_vendor: stored.comment_for_vendor || null,
  schedule_pickup: stored.schedule_pickup || null,
  schedule_dropoff: stored.schedule_dropoff || null,
  ...entered,
});

/** The request has no field for the special instruction, so that stands in for an empty vendor comment. */
export const laundryRequest = (details: LaundryDetails, instruction: string): LaundryScheduleRequest => ({
  ...details,
  comment_for_vendor: details.comment_for_vendor || instruction || details.comment_for_vendor,
  schedule_pickup: toIsoString(details.schedule_pickup),
  schedule_dropoff: toIsoString(details.schedule_dropoff),
});

const TIME_FIELDS = ['scheduled_date_time', 'schedule_pickup', 'schedule_dropoff'] as const;
export type TimeField = (typeof TIME_FIELDS)[number];
type OrderTime = {selected: Schedule; earliest?: string | null};
type OrderTimes = Record<TimeField, OrderTime>;

export const orderTimes = (stored: StoredDetails, laundry: LaundryDetails): OrderTimes => ({
  scheduled_date_time: {
    selected: stored.schedule_type === 'schedule' ? (stored.scheduled_date_time ?? '') : null,
    earliest: stored.delay_date,
  },
  schedule_pickup: {selected: laundry.schedule_pickup, earliest: stored.pickup_delay_date},
  schedule_dropoff: {selected: laundry.schedule_dropoff, earliest: stored.dropoff_delay_date},
});

/** A time has to be selected if the cart has an earliest one. */
export const missingTime = (times: OrderTimes) =>
  TIME_FIELDS.find(field => times[field].earliest && !times[field].selected);

/** A schedule without a time counts as past. */
export const pastTime = (times: OrderTimes, now: number) =>
  TIME_FIELDS.find(field => times[field].selected !== null && !dayjs(times[field].selected).isAfter(now));

/** Returns what a picker offers: times from the earliest possible one on, and first the selected one or in an hour. */
export function pickerDates({selected, earliest}: OrderTime, now: dayjs.Dayjs) {
  const isDelayed = Boolean(earliest) && dayjs(earliest).isAfter(now);
  const minimum = isDelayed ? dayjs(earliest) : now;
  const date = selected ? dayjs(selected) : isDelayed ? minimum : now.add(1, 'hour');
  return {date: date.toDate(), minimumDate: minimum.toDate()};
}
