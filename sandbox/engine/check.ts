import {z, type ZodType} from 'zod';
import {Complaint} from './complaint';
import type {HeaderSet, Route} from './route';
import type {World} from '../world/records';

const SETS: Record<HeaderSet, readonly string[]> = {
  none: [],
  code: ['code'],
  base: ['code', 'currency', 'language'],
  device: ['code', 'currency', 'language', 'systemuser'],
};

/** Headers that the back end knows; a browser adds others of its own. */
export const KNOWN_HEADERS = [
  'code',
  'currency',
  'language',
  'systemuser',
  'timezone',
  'latitude',
  'longitude',
  'device_token',
  'authorization',
];

export function checkHeaders(route: Route, headers: Headers, world: World) {
  for (const name of [...SETS[route.headers], ...(route.also ?? [])]) {
    if (!headers.has(name)) throw new Complaint(`the header ${name} is missing`);
  }
  for (const name of KNOWN_HEADERS) {
    const value = headers.get(name);
    if (value === 'undefined' || value === 'null' || value === 'NaN')
      throw new Complaint(`the header ${name} says ${value}`);
  }
  const tenant =
    route.headers === 'none' ? world.tenants[0] : world.tenants.find(t => t.code === headers.get('code'));
  if (!tenant) throw new Complaint('the header code names no tenant');
  return tenant;
}

export function checkShape(what: string, shape: ZodType | undefined, value: unknown): unknown {
  const result = (shape ?? z.strictObject({})).safeParse(value);
  if (result.success) return result.data;
  const first = result.error.issues[0];
  throw new Complaint(
    `${what}${first?.path.length ? ` ${first.path.join('.')}` : ''}: ${first?.message ?? 'not as expected'}`,
  );
}

/** A number, or a text that reads as one: the back end takes both. */
export const numeric = z.union([z.number(), z.string().regex(/^-?\d+(\.\d+)?$/)]).transform(Number);

export const mode = z.enum(['delivery', 'dine_in', 'takeaway']);

/** A latitude or longitude; empty while the place is unknown. */
export const coordinate = z.union([numeric, z.literal('')]);
