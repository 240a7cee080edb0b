// npm start: from a fresh clone to the running app.
import {spawn} from 'node:child_process';
import {fail, root, say} from './lib/run.mjs';
import {ensurePackages} from './lib/setup.mjs';
import {buildWeb} from './lib/web.mjs';

try {
  await ensurePackages();
  await buildWeb();
  say('Starting the sandbox');
  const server = spawn('npx', ['tsx', 'sandbox/server.ts'], {cwd: root, stdio: 'inherit'});
  server.on('close', code => process.exit(code ?? 0));
} catch (error) {
  fail(error);
}
