import {z, type ZodType} from 'zod';
import {InvalidRequestError} from './invalidRequest';
import type {HeaderSet, Route} from './route';
import type {Database} from '../db/types';

const REQUIRED_HEADERS: Record<HeaderSet, readonly string[]> = {
  none: [],
  code: ['code'],
  base: ['code', 'currency', 'language'],
  device: ['code', 'currency', 'language', 'systemuser'],
};

/** Headers that the back end reads. Browsers add others. */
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

/** Validates the headers and returns the tenant that they name. */
export function checkHeaders(route: Route, headers: Headers, db: Database) {
  for (const name of [...REQUIRED_HEADERS[route.headers], ...(route.extraHeaders ?? [])]) {
    if (!headers.has(name)) throw new InvalidRequestError(`the header ${name} is missing`);
  }
  for (const name of KNOWN_HEADERS) {
    const value = headers.get(name);
    if (value === 'undefined' || value === 'null' || value === 'NaN')
      throw new InvalidRequestError(`the header ${name} is "${value}"`);
  }
  if (!route.acceptsPosition) refusePosition(headers);
  const tenant =
    route.headers === 'none' ? db.tenants[0] : db.tenants.find(t => t.code === headers.get('code'));
  if (!tenant) throw new InvalidRequestError('the header code matches no tenant');
  return tenant;
}

export function refusePosition(headers: Headers) {
  if (headers.has('latitude') || headers.has('longitude'))
    throw new InvalidRequestError('this request takes no position headers');
}

export function checkShape(label: string, schema: ZodType | undefined, value: unknown): unknown {
  const result = (schema ?? z.strictObject({})).safeParse(value);
  if (result.success) return result.data;
  const first = result.error.issues[0];
  throw new InvalidRequestError(
    `${label}${first?.path.length ? ` ${first.path.join('.')}` : ''}: ${first?.message ?? 'invalid'}`,
  );
}

/**
 * The back end accepts both numbers and numeric strings. The app returns an id as it was sent, and untidy responses
 * send ids as text.
 */
export const numeric = z.union([z.number(), z.string().regex(/^-?\d+(\.\d+)?$/)]).transform(Number);

export const mode = z.enum(['delivery', 'dine_in', 'takeaway']);

/** A latitude or longitude; empty while the location is unknown. */
export const coordinate = z.union([numeric, z.literal('')]);
