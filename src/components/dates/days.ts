import {toLatinDigits} from '@/utils/text';

/** Returns a localised date format with Latin digits, like all numbers in the app. */
export function createDateFormat(language: string, options: Intl.DateTimeFormatOptions) {
  const format = new Intl.DateTimeFormat(`${language}-u-nu-latn`, options);
  // Hermes on iOS ignores the locale's numbering system.
  return {format: (date: Date) => toLatinDigits(format.format(date))};
}

/** Returns the formats for the date and time wheels. */
export function getDateFormats(language: string) {
  const hourFormat = createDateFormat(language, {hour: 'numeric'});
  const is12Hour = !/13/.test(hourFormat.format(new Date(2000, 0, 1, 13)));
  const hour12Format = createDateFormat(language, {hour: 'numeric', hour12: true});
  const dayFormat = createDateFormat(language, {weekday: 'short', day: 'numeric', month: 'short'});
  return {
    formatDay: (date: Date) => dayFormat.format(date),
    /** The AM and PM labels, or undefined if the locale uses a 24-hour clock. */
    dayPeriods: is12Hour
      ? [9, 21].map(h => hour12Format.format(new Date(2000, 0, 1, h)).replace(/[\d\s]/g, ''))
      : undefined,
  };
}

export const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

/** Adds calendar days rather than multiples of 24 hours, which differ across daylight saving changes. */
export const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, date.getHours(), date.getMinutes());

export const daysBetween = (from: Date, to: Date) =>
  Math.round((startOfDay(to).getTime() - startOfDay(from).getTime()) / 86_400_000);

/** Rounds `date` down to a whole step. If that is before `minimum`, returns `minimum` rounded up instead. */
export function notBefore(date: Date, minimum: Date | undefined, stepMinutes: number): Date {
  const step = stepMinutes * 60_000;
  const rounded = new Date(Math.floor(date.getTime() / step) * step);
  return minimum && rounded < minimum ? new Date(Math.ceil(minimum.getTime() / step) * step) : rounded;
}
