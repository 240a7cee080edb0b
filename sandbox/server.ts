import {serve} from '@hono/node-server';
import {serveStatic} from '@hono/node-server/serve-static';
import {RESPONSE_ALREADY_SENT} from '@hono/node-server/utils/response';
import {Hono, type Context} from 'hono';
import {cors} from 'hono/cors';
import {existsSync} from 'node:fs';
import {relative} from 'node:path';
import {fileURLToPath} from 'node:url';
import {controlApp} from './control/app';
import {KNOWN_HEADERS} from './engine/check';
import {createSandbox} from './createSandbox';
import {pictureAnswer} from './pictures/answer';
import {routes} from './routes/all';

/** The sandbox and the browser build behind one address. */
const port = Number(process.env.PORT ?? 4100);
const dist = relative(
  process.cwd(),
  process.env.DIST ?? fileURLToPath(new URL('../dist', import.meta.url).href),
);
const clock = {ahead: 0};
const sandbox = createSandbox({now: () => Date.now() + clock.ahead});
const app = new Hono();

app.use('*', cors({origin: '*', allowHeaders: [...KNOWN_HEADERS, 'content-type'], maxAge: 86_400}));

app.route('/sandbox', controlApp(sandbox, clock));

/** A call that "never arrives" ends without an answer, as it would on a train. */
function drop(c: Context) {
  (c.env as {outgoing: {destroy(): void}}).outgoing.destroy();
  return RESPONSE_ALREADY_SENT;
}

const told = new WeakSet<object>();
const untold = <T extends object>(entries: readonly T[]) =>
  entries.filter(entry => !told.has(entry) && told.add(entry));

async function answer(c: Context) {
  try {
    const response = await sandbox.fetch(c.req.raw);
    for (const {to, code} of untold(sandbox.world.accounts.codes)) console.log(`Code for ${to}: ${code}`);
    for (const {method, path, why} of untold(sandbox.complaints))
      console.warn(`Refused ${method} ${path}: ${why}`);
    return response;
  } catch (error) {
    if (error instanceof TypeError && error.message === 'fetch failed') return drop(c);
    throw error;
  }
}

app.get('/img/*', c => (sandbox.trouble.offline ? drop(c) : pictureAnswer(new URL(c.req.url).pathname)));
app.all('/api/v1/*', answer);
// Pages and pictures that people open by themselves stand beside the API.
const besides = new Set(
  routes.filter(route => route.headers === 'none').map(route => `/${route.path.split('/')[1]}/*`),
);
for (const path of besides) app.all(path, answer);

if (existsSync(dist)) {
  // The bundler puts a file's fingerprint into its name.
  const age = (path: string) =>
    /[-.][0-9a-f]{16,}\./.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache';
  app.use('*', serveStatic({root: dist, onFound: (path, c) => c.header('cache-control', age(path))}));
  // Any other address is a screen of the app.
  app.get(
    '*',
    serveStatic({root: dist, path: 'index.html', onFound: (_, c) => c.header('cache-control', 'no-cache')}),
  );
}

const server = serve({fetch: app.fetch, port}, ({port: open}) => {
  const address = `http://localhost:${open}`;
  console.log(`Open ${address} for the app, ${address}/sandbox to control the sandbox.`);
  process.send?.(address);
});
// Whoever started it for himself is gone.
process.on('disconnect', () => process.exit());
server.on('error', (error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(
    `Port ${port} is taken, perhaps by a sandbox that still runs. End it, or name another in PORT.`,
  );
  process.exit(1);
});
