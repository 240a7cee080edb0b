import type {ZodType, z} from 'zod';
import type {Tenant, User, Database} from '../db/types';

/**
 * The headers that a route requires.
 * - `none`: pages and images, which the browser requests itself
 * - `code`: the tenant code
 * - `base`: also currency and language
 * - `device`: also the device id, which links a guest to a cart
 */
export type HeaderSet = 'none' | 'code' | 'base' | 'device';

export type RequestContext<Body = unknown, Query = unknown> = {
  db: Database;
  tenant: Tenant;
  /** Undefined for a guest. */
  user: User | undefined;
  /** The device id; empty if the request has none. */
  device: string;
  /** Decoded path parameters. */
  params: Record<string, string>;
  query: Query;
  body: Body;
  headers: Headers;
  /** The sandbox's clock, in epoch milliseconds. */
  now: number;
  /** The sandbox's origin, without a trailing slash, for URLs in responses. */
  origin: string;
};

/** An envelope is sent as JSON; a `Response` (an image or a page) is sent unchanged. */
export type HandlerResult = Envelope | Response;
export type Envelope = {
  status?: unknown;
  message?: unknown;
  data?: unknown;
  error?: string;
  [field: string]: unknown;
};

export type Route<Body extends ZodType = ZodType, Query extends ZodType = ZodType> = {
  method: 'GET' | 'POST';
  /** Relative to the API's base, with `:name` for parameters. */
  path: string;
  headers: HeaderSet;
  /** Required in addition to the header set. Their values may be empty. */
  extraHeaders?: readonly string[];
  /** Allows the `latitude` and `longitude` headers. Other routes refuse them: a back end may filter by them. */
  acceptsPosition?: boolean;
  requiresAuth?: boolean;
  body?: Body;
  query?: Query;
  handler(context: RequestContext<z.infer<Body>, z.infer<Query>>): HandlerResult | Promise<HandlerResult>;
};

/** Infers the handler's `body` and `query` types from the schemas. */
export function route<Body extends ZodType, Query extends ZodType>(definition: Route<Body, Query>): Route {
  return definition as unknown as Route;
}

export const success = (data?: unknown, message?: string): Envelope => ({
  status: 'Success',
  ...(message === undefined ? {} : {message}),
  ...(data === undefined ? {} : {data}),
});

/** A failure that a user can cause, such as a wrong code. For bugs in the app, throw `InvalidRequestError`. */
export const failure = (message: unknown, data?: unknown): Envelope => ({status: false, message, data});
