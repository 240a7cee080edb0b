/*
 * Answers `Request` objects from an in-memory database. A request loses the API base from its
 * path, passes the holds, then the simulated network conditions, and finally reaches `dispatch`,
 * which finds the route, checks headers, token and fields, and runs the handler. A request that
 * breaks the API's rules raises `InvalidRequestError`, which the network layer records in
 * `invalidRequests` and answers with a 422. Database, network settings and that list belong to one
 * sandbox, but the queue behind `waitInReverseOrder` is shared by all sandboxes in the process.
 */
import {checkHeaders, checkShape} from './engine/check';
import {InvalidRequestError, type InvalidRequest} from './engine/invalidRequest';
import {createHolds, type Hold, type HoldOptions} from './engine/hold';
import {failure, success, type Envelope, type Route} from './engine/route';
import {createReverser, normalNetwork, takeRule, type NetworkConditions} from './engine/network';
import {makeUntidy} from './engine/untidy';
import {createTranslator, translationsFor} from './responses/translation';
import {routes} from './routes/all';
import {ORIGIN} from './db/imageRef';
import {userFromToken} from './db/tokens';
import {createDatabase} from './db/createDatabase';
import type {Database} from './db/types';

export type Sandbox = {
  db: Database;
  /**
   * Changed in place while the sandbox runs; `simulateNetwork` reads the current values for each
   * request.
   */
  network: NetworkConditions;
  /** Requests that the app should never have sent. */
  invalidRequests: InvalidRequest[];
  fetch(request: Request): Promise<Response>;
  /** Holds the next request whose path (below the API's base) starts with `path`, until it is released. */
  hold(path: string, options?: HoldOptions): Hold;
};

const API_BASE = '/api/v1';
/** These treat an invalid token as a guest, so that a stale token cannot stop the app from starting. */
const ACCEPTS_ANY_TOKEN = ['/header', '/homepage'];

/** Creates an in-memory back end with the interface of `fetch`. `server.ts` serves one over HTTP. */
export function createSandbox({now = Date.now}: {now?: () => number} = {}): Sandbox {
  const holds = createHolds();
  const sandbox: Sandbox = {
    db: createDatabase(now),
    network: normalNetwork(),
    invalidRequests: [],
    // Refers to `sandbox` rather than `this`, so it can be passed around as a bare function, like
    // the global `fetch`.
    fetch(request) {
      const url = new URL(request.url);
      // `/api/v1/homepage` becomes `/homepage`. A path outside the base stays whole and can still
      // match a route.
      const path = url.pathname.startsWith(API_BASE) ? url.pathname.slice(API_BASE.length) : url.pathname;
      // The work is passed as a function, not as a started promise, so that a hold can keep it
      // from starting.
      return holds.run(path, () => simulateNetwork(sandbox, request, url, path));
    },
    hold: holds.add,
  };
  return sandbox;
}

const waitInReverseOrder = createReverser();
const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/**
 * The order of the steps decides what a failure leaves behind. Server errors, refusals, empty
 * successes, expired sessions and dropped requests end before `dispatch`, so no handler runs.
 * `dropResponse` and `noData` act after it, so an order may have been placed although the app sees
 * no usable answer.
 */
async function simulateNetwork(
  sandbox: Sandbox,
  request: Request,
  url: URL,
  path: string,
): Promise<Response> {
  const rule = takeRule(sandbox.network, path, ACCEPTS_ANY_TOKEN.includes(path));
  // `fetch` rejects with a `TypeError` when the connection fails. This comes before the delay, so
  // an offline request fails at once.
  if (sandbox.network.offline || rule?.kind === 'dropRequest') throw new TypeError('fetch failed');
  // The two delays add up: 200 ms for the network and 300 ms for the rule make 500 ms.
  const delay = sandbox.network.delay + (rule?.delay ?? 0);
  if (delay) await wait(delay);
  if (rule?.kind === 'serverError')
    return jsonResponse({status: false, error: 'Something went wrong on our side. Please try again.'}, 500);
  // A refusal travels with status 200, so the app has to read the envelope to notice it.
  if (rule?.kind === 'refusal') return jsonResponse(failure('We cannot do this at the moment.'), 200);
  if (rule?.kind === 'emptySuccess') return jsonResponse(success(), 200);
  if (rule?.kind === 'sessionExpired') return sessionExpired();
  try {
    const response = await dispatch(sandbox, request, url, path);
    // The handler has already run, so this affects when responses arrive, not the order of
    // database changes.
    if (sandbox.network.reversed) await waitInReverseOrder();
    if (rule?.kind === 'dropResponse') throw new TypeError('fetch failed');
    if (rule?.kind === 'noData') return await replaceData(response, () => null);
    const {untidy} = sandbox.network;
    return untidy ? await replaceData(response, data => makeUntidy(data, untidy)) : response;
  } catch (error) {
    // Other errors, including the `TypeError` of a dropped response, must reach the caller as a
    // rejected promise.
    if (!(error instanceof InvalidRequestError)) throw error;
    sandbox.invalidRequests.push({method: request.method, path, reason: error.message});
    return jsonResponse({status: false, message: `Sandbox: ${error.message}`, error: 'refused'}, 422);
  }
}

async function dispatch(sandbox: Sandbox, request: Request, url: URL, path: string): Promise<Response> {
  const found = findRoute(request.method, path);
  if (!found) throw new InvalidRequestError(`there is no ${request.method} ${path}`);
  const {route, params} = found;
  const {db} = sandbox;
  // The tenant has to be known before the token, because tokens are looked up within a tenant.
  const tenant = checkHeaders(route, request.headers, db);
  const token = request.headers.get('authorization');
  const user = token ? userFromToken(db, tenant, token) : undefined;
  // No token means a guest, and a known token means its user. An unknown one gives a 401, except
  // on the paths that accept any token, where the request continues as a guest.
  if (token && !user && !ACCEPTS_ANY_TOKEN.includes(path)) return sessionExpired();
  // Calling a protected endpoint without a token is recorded as a mistake of the app, unlike an
  // ended session.
  if (route.requiresAuth && !user) throw new InvalidRequestError('this endpoint requires a signed-in user');
  const result = await route.handler({
    db,
    tenant,
    user,
    device: request.headers.get('systemuser') ?? '',
    params,
    query: checkShape('query', route.query, parseFields(url.searchParams)) as Record<string, string>,
    body: request.method === 'POST' ? checkShape('body', route.body, await readBody(request)) : undefined,
    headers: request.headers,
    now: db.now(),
    origin: url.origin,
  });
  // A handler that returns its own `Response` bypasses both the translation and the replacement of
  // `ORIGIN`.
  return result instanceof Response
    ? result
    : jsonResponse(result, 200, url.origin, translationsFor(request.headers));
}

/** Collects repeated fields whose name ends in `[]` into arrays, as the back end does. */
function parseFields(entries: unknown): Record<string, unknown> {
  // `a[]=1&a[]=2&b=3` gives `{'a[]': ['1', '2'], b: '3'}`. The brackets stay in the name, and a
  // repeated plain name keeps its last value.
  const fields: Record<string, unknown> = {};
  for (const [name, value] of entries as Iterable<[string, unknown]>) {
    fields[name] = name.endsWith('[]') ? [...((fields[name] as unknown[]) ?? []), value] : value;
  }
  return fields;
}

async function readBody(request: Request): Promise<unknown> {
  // A body without a content type is treated as JSON, and an empty one as `{}`.
  const type = request.headers.get('content-type') ?? '';
  if (!type.startsWith('multipart/')) {
    const text = await request.text();
    if (type.startsWith('application/x-www-form-urlencoded')) return parseFields(new URLSearchParams(text));
    return text ? parseJson(text) : {};
  }
  return parseFields(await request.formData());
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // Converting the syntax error makes a malformed body end as a recorded 422 instead of a
    // rejected `fetch`.
    throw new InvalidRequestError('the body is not valid JSON');
  }
}

function findRoute(method: string, path: string): {route: Route; params: Record<string, string>} | undefined {
  // The app sends some paths both with and without a trailing slash.
  const segments = path.replace(/\/$/, '').split('/');
  // The first match wins, so a literal path must come before a pattern of the same length that
  // would also fit it.
  for (const route of routes) {
    const pattern = route.path.split('/');
    if (route.method !== method || pattern.length !== segments.length) continue;
    const params: Record<string, string> = {};
    const matches = pattern.every((name, i) => {
      // `/a/:id` matches `/a/12` with `{id: '12'}`. Decoding happens after the split, so an
      // encoded slash stays inside its value.
      if (!name.startsWith(':')) return name === segments[i];
      params[name.slice(1)] = decodeURIComponent(segments[i] ?? '');
      // An empty segment does not satisfy a parameter.
      return segments[i] !== '';
    });
    if (matches) return {route, params};
  }
  return undefined;
}

/** Responses without an envelope, such as images, pages and those of the map services, stay as they are. */
async function replaceData(response: Response, replace: (data: unknown) => unknown): Promise<Response> {
  if (!response.headers.get('content-type')?.startsWith('application/json')) return response;
  // Reading a clone leaves the original body unread, so the original can still be returned when
  // there is no `data`.
  const body = (await response.clone().json()) as Envelope;
  return 'data' in body ? jsonResponse({...body, data: replace(body.data)}, response.status) : response;
}

const sessionExpired = () => jsonResponse({message: 'Your session has ended. Please log in again.'}, 401);

/**
 * Stored URLs use the fixed `ORIGIN`. Swapping it in the serialised text catches every occurrence,
 * however deeply nested, and points it to the address the request came in on. With the default
 * origin the swap changes nothing.
 */
function jsonResponse(
  body: Envelope,
  status: number,
  origin = ORIGIN,
  translations?: ReturnType<typeof translationsFor>,
): Response {
  return new Response(
    JSON.stringify(body, translations && createTranslator(translations)).replaceAll(ORIGIN, origin),
    {
      status,
      headers: {'content-type': 'application/json; charset=utf-8', 'cache-control': 'no-store'},
    },
  );
}
