import dayjs from 'dayjs';
import type {CabBookingParams, RideDateTime} from './routeParams';

export type PickUpTime = {
  /** The order's `task_type`. Anything but "now" is booked for `date`. */
  type: string;
  /** Undefined if the user has chosen no time, which means as soon as possible. */
  date?: Date;
};

const DAY = 'YYYY-MM-DD';
const TIME = 'HH:mm';

export const rideDateTime = (date: Date | undefined): RideDateTime => ({
  slectedDate: date ? dayjs(date).format(DAY) : null,
  selectedTime: date ? dayjs(date).format(TIME) : null,
});

export const dateTimeText = (date: Date) => dayjs(date).format(`${DAY} ${TIME}`);

/** Reads the pick-up time that a stops screen passed on. */
export function pickUpTimeOf({pickUpTimeType, selectedDateAndTime, datetime}: CabBookingParams): PickUpTime {
  const {slectedDate: day, selectedTime: time} = datetime ?? {};
  const date = dayjs(selectedDateAndTime ?? (day && time ? `${day} ${time}` : null));
  return {type: pickUpTimeType ?? '', date: date.isValid() ? date.toDate() : undefined};
}

/** Compares whole minutes, like the order's `schedule_time`. */
export const isPickUpTimePast = ({type, date}: PickUpTime, now: Date) =>
  type !== 'now' && date !== undefined && dayjs(date).isBefore(now, 'minute');

/** Replaces a time that has passed since it was chosen. */
export const updatePastTime = (time: PickUpTime, now: Date): PickUpTime =>
  isPickUpTimePast(time, now) ? {...time, date: now} : time;

export function scheduleFields({type, date}: PickUpTime, now: Date) {
  const time = date ? dateTimeText(date) : dayjs(now).format(`${DAY} h:mm A`);
  return {task_type: type, schedule_time: type === 'now' ? '' : time};
}
