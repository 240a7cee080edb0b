import type {ZodType, z} from 'zod';
import type {Tenant, User, World} from '../world/records';

/**
 * `none`: pages and pictures, which a browser asks for by itself; `code`: the tenant alone; `base`: also currency and
 * language; `device`: also the device, which ties a guest to a cart.
 */
export type HeaderSet = 'none' | 'code' | 'base' | 'device';

export type Call<Body = unknown, Query = unknown> = {
  world: World;
  tenant: Tenant;
  /** Absent for a guest. */
  user: User | undefined;
  /** The device's id, empty where the call does not send it. */
  device: string;
  /** Parts of the path, decoded. */
  params: Record<string, string>;
  query: Query;
  body: Body;
  headers: Headers;
  /** The world's own clock, in milliseconds. */
  now: number;
  /** Where this sandbox is reached, without a slash at the end: addresses in replies begin with it. */
  origin: string;
};

/** A plain record is the reply's envelope; a `Response` is sent as it is (pictures, pages). */
export type Answer = Envelope | Response;
export type Envelope = {
  status?: unknown;
  message?: unknown;
  data?: unknown;
  error?: string;
  [field: string]: unknown;
};

export type Route<Body extends ZodType = ZodType, Query extends ZodType = ZodType> = {
  method: 'GET' | 'POST';
  /** Below the API's base, with `:name` for the parts that vary. */
  path: string;
  headers: HeaderSet;
  /** Further headers that must be there (their value may be empty). */
  also?: readonly string[];
  /** Guests are refused. */
  signedIn?: boolean;
  body?: Body;
  query?: Query;
  answer(call: Call<z.infer<Body>, z.infer<Query>>): Answer | Promise<Answer>;
};

/** Ties the types of body and query to the handler; the value stays as it is. */
export function route<Body extends ZodType, Query extends ZodType>(definition: Route<Body, Query>): Route {
  return definition as unknown as Route;
}

export const done = (data?: unknown, message?: string): Envelope => ({
  status: 'Success',
  ...(message === undefined ? {} : {message}),
  ...(data === undefined ? {} : {data}),
});

/** A refusal that a person could cause: a wrong code, a closed shop. Faults of the app are thrown by the engine instead. */
export const refused = (message: unknown, data?: unknown): Envelope => ({status: false, message, data});
