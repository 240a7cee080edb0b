import type {Vendor} from './catalogue/records';

const HOUR = 3_600_000;
/** The town keeps winter time all year. */
const ZONE = 1;

const hourOfDay = (now: number) => (now / HOUR + ZONE) % 24;

/** `hours` may run over midnight: 18 to 2. */
export function isOpen({hours: [opens, closes]}: Pick<Vendor, 'hours'>, now: number): boolean {
  const hour = hourOfDay(now);
  return opens < closes ? hour >= opens && hour < closes : hour >= opens || hour < closes;
}

/** When a closed shop opens again, in milliseconds. */
export function nextOpening({hours: [opens]}: Pick<Vendor, 'hours'>, now: number): number {
  const wait = (opens - hourOfDay(now) + 24) % 24;
  return Math.round((now + wait * HOUR) / 60_000) * 60_000;
}
