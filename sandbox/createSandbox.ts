import {checkHeaders, checkShape} from './engine/check';
import {Complaint, type Reported} from './engine/complaint';
import type {Envelope, Route} from './engine/route';
import {createTurnstile, noTrouble, takeRule, type Trouble} from './engine/trouble';
import {translator, wordsFor} from './replies/language';
import {routes} from './routes/all';
import {ORIGIN} from './world/picture';
import {userOfToken} from './world/tokens';
import {createWorld} from './world/world';
import type {World} from './world/records';

export type Sandbox = {
  world: World;
  trouble: Trouble;
  /** Calls that the app should never have made. */
  complaints: Reported[];
  fetch(request: Request): Promise<Response>;
};

const API = '/api/v1';
/** The start of the app and its home page answer as to a guest: an old token must not keep anybody out. */
const FORGIVING = ['/header', '/homepage'];

/** One small world with one door. A server holds one beside the browser build; each test makes its own. */
export function createSandbox({now = Date.now}: {now?: () => number} = {}): Sandbox {
  const sandbox: Sandbox = {
    world: createWorld(now),
    trouble: noTrouble(),
    complaints: [],
    fetch: request => answer(sandbox, request),
  };
  return sandbox;
}

const lastFirst = createTurnstile();
const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

async function answer(sandbox: Sandbox, request: Request): Promise<Response> {
  const url = new URL(request.url);
  const path = url.pathname.startsWith(API) ? url.pathname.slice(API.length) : url.pathname;
  const rule = takeRule(sandbox.trouble, path, FORGIVING.includes(path));
  if (sandbox.trouble.offline || rule?.kind === 'drop') throw new TypeError('fetch failed');
  const delay = sandbox.trouble.delay + (rule?.delay ?? 0);
  if (delay) await wait(delay);
  if (rule?.kind === 'refuse')
    return reply({status: false, error: 'Something went wrong on our side. Please try again.'}, 500);
  if (rule?.kind === 'expired') return reply({message: 'Your session has ended. Please log in again.'}, 401);
  try {
    const response = await dispatch(sandbox, request, url, path);
    if (sandbox.trouble.reversed) await lastFirst();
    if (rule?.kind === 'lost') throw new TypeError('fetch failed');
    return response;
  } catch (error) {
    if (!(error instanceof Complaint)) throw error;
    const reported = {method: request.method, path, why: error.message};
    sandbox.complaints.push(reported);
    return reply({status: false, message: `Sandbox: ${error.message}`, error: 'refused'}, 422);
  }
}

async function dispatch(sandbox: Sandbox, request: Request, url: URL, path: string): Promise<Response> {
  const found = findRoute(request.method, path);
  if (!found) throw new Complaint(`there is no ${request.method} ${path}`);
  const {route, params} = found;
  const {world} = sandbox;
  const tenant = checkHeaders(route, request.headers, world);
  const token = request.headers.get('authorization');
  const user = token ? userOfToken(world, tenant, token) : undefined;
  if (token && !user && !FORGIVING.includes(path))
    return reply({message: 'Your session has ended. Please log in again.'}, 401);
  if (route.signedIn && !user) throw new Complaint('this call is for signed-in users');
  const result = await route.answer({
    world,
    tenant,
    user,
    device: request.headers.get('systemuser') ?? '',
    params,
    query: checkShape('query', route.query, fieldsOf(url.searchParams)) as Record<string, string>,
    body: request.method === 'POST' ? checkShape('body', route.body, await readBody(request)) : undefined,
    headers: request.headers,
    now: world.now(),
    origin: url.origin,
  });
  return result instanceof Response ? result : reply(result, 200, url.origin, wordsFor(request.headers));
}

/** Fields that end in `[]` are lists, as the back end reads them. */
function fieldsOf(sent: unknown): Record<string, unknown> {
  const fields: Record<string, unknown> = {};
  for (const [name, value] of sent as Iterable<[string, unknown]>) {
    fields[name] = name.endsWith('[]') ? [...((fields[name] as unknown[]) ?? []), value] : value;
  }
  return fields;
}

async function readBody(request: Request): Promise<unknown> {
  const type = request.headers.get('content-type') ?? '';
  if (!type.startsWith('multipart/')) {
    const text = await request.text();
    if (type.startsWith('application/x-www-form-urlencoded')) return fieldsOf(new URLSearchParams(text));
    return text ? parsed(text) : {};
  }
  return fieldsOf(await request.formData());
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new Complaint('the body is no JSON');
  }
}

function findRoute(method: string, path: string): {route: Route; params: Record<string, string>} | undefined {
  // `/cart/list/` and `/cart/list` are one path: the app sends both.
  const parts = path.replace(/\/$/, '').split('/');
  for (const route of routes) {
    const names = route.path.split('/');
    if (route.method !== method || names.length !== parts.length) continue;
    const params: Record<string, string> = {};
    const fits = names.every((name, i) => {
      if (!name.startsWith(':')) return name === parts[i];
      params[name.slice(1)] = decodeURIComponent(parts[i] ?? '');
      return parts[i] !== '';
    });
    if (fits) return {route, params};
  }
  return undefined;
}

function reply(
  body: Envelope,
  status: number,
  origin = ORIGIN,
  words?: ReturnType<typeof wordsFor>,
): Response {
  return new Response(JSON.stringify(body, words && translator(words)).replaceAll(ORIGIN, origin), {
    status,
    headers: {'content-type': 'application/json; charset=utf-8', 'cache-control': 'no-store'},
  });
}
