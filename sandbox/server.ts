import {serve} from '@hono/node-server';
import {serveStatic} from '@hono/node-server/serve-static';
import {RESPONSE_ALREADY_SENT} from '@hono/node-server/utils/response';
import {Hono, type Context} from 'hono';
import {cors} from 'hono/cors';
import {existsSync} from 'node:fs';
import {relative} from 'node:path';
import {fileURLToPath} from 'node:url';
import {controlApp} from './control/app';
import {createHost} from './control/host';
import {KNOWN_HEADERS} from './engine/check';
import {serveImage} from './images/serveImage';
import {routes} from './routes/all';

// Serves the sandbox and the browser build from one origin.

const port = Number(process.env.PORT ?? 4100);
const dist = relative(
  process.cwd(),
  process.env.DIST ?? fileURLToPath(new URL('../dist', import.meta.url).href),
);
const host = createHost();
const app = new Hono();

app.use('*', cors({origin: '*', allowHeaders: [...KNOWN_HEADERS, 'content-type'], maxAge: 86_400}));

app.route('/sandbox', controlApp(host));

/** Closes the connection without a response, which the client sees as a network error. */
function drop(c: Context) {
  (c.env as {outgoing: {destroy(): void}}).outgoing.destroy();
  return RESPONSE_ALREADY_SENT;
}

const logged = new WeakSet<object>();
const notYetLogged = <T extends object>(entries: readonly T[]) =>
  entries.filter(entry => !logged.has(entry) && logged.add(entry));

async function forwardToSandbox(c: Context) {
  const {sandbox} = host;
  const {url, method, headers} = c.req.raw;
  try {
    // Read the body now: the client may have disconnected by the time a held or delayed request is handled.
    const body = method === 'POST' ? await c.req.arrayBuffer() : undefined;
    const response = await sandbox.fetch(new Request(url, {method, headers, body}));
    for (const {to, code} of notYetLogged(sandbox.db.accounts.codes)) console.log(`Code for ${to}: ${code}`);
    for (const invalid of notYetLogged(sandbox.invalidRequests))
      console.warn(`Invalid request ${invalid.method} ${invalid.path}: ${invalid.reason}`);
    return response;
  } catch (error) {
    if (error instanceof TypeError && error.message === 'fetch failed') return drop(c);
    throw error;
  }
}

app.get('/img/*', c => (host.sandbox.network.offline ? drop(c) : serveImage(new URL(c.req.url).pathname)));
app.all('/api/v1/*', forwardToSandbox);
// Pages and images that the browser requests itself are served outside the API's base.
const pagePrefixes = new Set(
  routes.filter(route => route.headers === 'none').map(route => `/${route.path.split('/')[1]}/*`),
);
for (const path of pagePrefixes) app.all(path, forwardToSandbox);

if (existsSync(dist)) {
  // Files with a content hash in their name never change.
  const cacheControl = (path: string) =>
    /[-.][0-9a-f]{16,}\./.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache';
  app.use(
    '*',
    serveStatic({root: dist, onFound: (path, c) => c.header('cache-control', cacheControl(path))}),
  );
  // Every other URL loads the single-page app.
  app.get(
    '*',
    serveStatic({root: dist, path: 'index.html', onFound: (_, c) => c.header('cache-control', 'no-cache')}),
  );
}

// Closing an idle connection can race with a client that is reusing it, so leave that to the clients.
const serverOptions = {keepAliveTimeout: 0};
const server = serve({fetch: app.fetch, port, serverOptions}, info => {
  const origin = `http://localhost:${info.port}`;
  console.log(`Open ${origin} for the app, ${origin}/sandbox to control the sandbox.`);
  process.send?.(origin);
});
// When started as a child process, exit with the parent.
process.on('disconnect', () => process.exit());
server.on('error', (error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is in use, perhaps by another sandbox. Stop it, or set PORT.`);
  process.exit(1);
});
