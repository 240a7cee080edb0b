// npm start: installs, builds and serves the app, also on a fresh clone.
import {fail, logStep} from './lib/run.mjs';
import {ensurePackages} from './lib/setup.mjs';
import {buildWeb} from './lib/web.mjs';

try {
  await ensurePackages();
  logStep('Building the browser app');
  await buildWeb();
  logStep('Starting the sandbox');
  // Run it in this process, so that stopping the script also frees the port.
  const {tsImport} = await import('tsx/esm/api');
  await tsImport('../sandbox/server.ts', import.meta.url);
} catch (error) {
  fail(error);
}
