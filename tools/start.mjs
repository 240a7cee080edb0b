// npm start: from a fresh clone to the running app.
import {fail, say} from './lib/run.mjs';
import {ensurePackages} from './lib/setup.mjs';
import {buildWeb} from './lib/web.mjs';

try {
  await ensurePackages();
  say('Building the browser app');
  await buildWeb();
  say('Starting the sandbox');
  // In this very process, so that it ends with it and leaves its port.
  const {tsImport} = await import('tsx/esm/api');
  await tsImport('../sandbox/server.ts', import.meta.url);
} catch (error) {
  fail(error);
}
