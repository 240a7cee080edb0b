import dayjs from 'dayjs';
import type {CartDetail, LaundryDetails} from './records';
import type {CartScheduleRequest, LaundryScheduleRequest} from './requests';

/** `time` is empty if the server holds the type without a time. */
export type Schedule = {type: 'now'} | {type: 'schedule'; time: string};

export const scheduleOf = ({schedule_type, scheduled_date_time}: Partial<CartDetail>): Schedule =>
  schedule_type === 'schedule' ? {type: 'schedule', time: scheduled_date_time ?? ''} : {type: 'now'};

const TIMES = [
  'scheduled_date_time',
  'delay_date',
  'schedule_pickup',
  'schedule_dropoff',
  'pickup_delay_date',
  'dropoff_delay_date',
] as const;

/**
 * Keeps the times of the loaded cart when a line has changed. A server writes times in the zone of the request, and
 * only the load names one.
 */
export const withLoadedTimes = (changed: CartDetail, loaded: CartDetail): CartDetail => ({
  ...changed,
  ...Object.fromEntries(
    TIMES.filter(field => changed[field] && loaded[field]).map(field => [field, loaded[field]]),
  ),
});

export const scheduledTime = (schedule: Schedule | undefined): string | undefined =>
  schedule?.type === 'schedule' && schedule.time ? schedule.time : undefined;

const toIsoString = (time: string | null | undefined) =>
  time && dayjs(time).isValid() ? dayjs(time).toISOString() : null;

export const scheduleRequest = (schedule: Schedule, comment?: string): CartScheduleRequest => ({
  task_type: schedule.type,
  schedule_dt: toIsoString(scheduledTime(schedule)),
  ...(comment === undefined ? {} : {comment_for_vendor: comment}),
});

/** Returns what the user has entered and, for the other fields, what the server has stored with the cart. */
export const laundryDetails = (
  cart: Partial<CartDetail>,
  entered: Partial<LaundryDetails>,
): LaundryDetails => ({
  comment_for_pickup_driver: cart.comment_for_pickup_driver || null,
  comment_for_dropoff_driver: cart.comment_for_dropoff_driver || null,
  comment_for_vendor: cart.comment_for_vendor || null,
  schedule_pickup: cart.schedule_pickup || null,
  schedule_dropoff: cart.schedule_dropoff || null,
  ...entered,
});

/** The request has no field for the special instruction, so that stands in for an empty vendor comment. */
export const laundryRequest = (details: LaundryDetails, instruction: string): LaundryScheduleRequest => ({
  ...details,
  comment_for_vendor: details.comment_for_vendor || instruction || details.comment_for_vendor,
  schedule_pickup: toIsoString(details.schedule_pickup),
  schedule_dropoff: toIsoString(details.schedule_dropoff),
});

/** True if the cart has an earliest order, pick-up or drop-off time, and that time has not been selected. */
export const isTimeMissing = (cart: Partial<CartDetail>, laundry: LaundryDetails): boolean =>
  Boolean(
    (cart.delay_date && !scheduledTime(scheduleOf(cart))) ||
    (cart.pickup_delay_date && !laundry.schedule_pickup) ||
    (cart.dropoff_delay_date && !laundry.schedule_dropoff),
  );
