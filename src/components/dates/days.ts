/** Texts and steps of the date and time wheels, in a language's own way and in Latin digits. */
export function timeTexts(language: string) {
  const locale = `${language}-u-nu-latn`;
  const write = (options: Intl.DateTimeFormatOptions) => new Intl.DateTimeFormat(locale, options);
  const hour = write({hour: 'numeric'});
  const halfDays = !/13/.test(hour.format(new Date(2000, 0, 1, 13)));
  const half = write({hour: 'numeric', hour12: true});
  const day = write({weekday: 'short', day: 'numeric', month: 'short'});
  return {
    day: (date: Date) => day.format(date),
    /** The names of morning and afternoon where people count to twelve. */
    halves: halfDays
      ? [9, 21].map(h => half.format(new Date(2000, 0, 1, h)).replace(/[\d\s]/g, ''))
      : undefined,
  };
}

export const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

/** Calendar days, not spans of 24 hours: clocks change twice a year. */
export const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, date.getHours(), date.getMinutes());

export const daysBetween = (from: Date, to: Date) =>
  Math.round((startOfDay(to).getTime() - startOfDay(from).getTime()) / 86_400_000);

/** The moment as the wheels show it, or the next whole step after the earliest one. */
export function notBefore(date: Date, earliest: Date | undefined, minutes: number): Date {
  const step = minutes * 60_000;
  const shown = Math.floor(date.getTime() / step) * step;
  const isEarly = earliest !== undefined && shown < earliest.getTime();
  return new Date(isEarly ? Math.ceil(earliest.getTime() / step) * step : shown);
}
