import dayjs from 'dayjs';
import type {CartLine} from '@/domain/cart/records';
import {isScheduled} from './menuItem';

type ServiceTimeSlot = {
  id: number;
  /** The label, e.g. "9:30-10:00". */
  time: string;
  /** The start as it is sent, e.g. "09:30". */
  selectedTime: string;
};

const clockTime = (halfHours: number) =>
  `${String(Math.floor(halfHours / 2) % 24).padStart(2, '0')}:${halfHours % 2 ? '30' : '00'}`;
const label = (halfHours: number) => clockTime(halfHours).replace(/^0(?!0)/, '');

/** The half-hour slots in which a service can start, from 00:30 to midnight. */
export const timeforMarkedQuestion: readonly ServiceTimeSlot[] = Array.from({length: 47}, (_, index) => ({
  id: index < 3 ? index : index + 1,
  time: `${label(index + 1)}-${label(index + 2)}`,
  selectedTime: clockTime(index + 1),
}));

/** When a service starts, in the device's time zone: a day as "YYYY-MM-DD" and a time as "HH:mm". */
export type ServiceStart = {day?: string; time?: string};

export const formatDay = (date: Date) => dayjs(date).format('YYYY-MM-DD');

export const isStartPast = ({day, time}: ServiceStart, now: Date) =>
  day !== undefined && `${day} ${time ?? '24:00'}` <= dayjs(now).format('YYYY-MM-DD HH:mm');

/** Reads a cart line's stored start. One that has passed must be chosen again. */
export function storedStart(dateTime: string | null | undefined, now: Date): ServiceStart {
  const [day, time] = dateTime ? dateTime.split(' ') : [];
  const start = {day, time: time?.slice(0, 5)};
  return isStartPast(start, now) ? {} : start;
}

/** True for a scheduled service that has no day and time yet, or whose time has passed. */
export const needsStart = ({product, scheduled_date_time}: CartLine, now: Date): boolean =>
  Boolean(product && isScheduled(product)) && !storedStart(scheduled_date_time, now).time;

/** Moves the start to another day. The time stays, unless it has passed on that day. */
export const withDay = ({time}: ServiceStart, day: string, now: Date): ServiceStart =>
  isStartPast({day, time}, now) ? {day} : {day, time};
