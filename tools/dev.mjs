// npm run dev: runs the app with Fast Refresh, and the sandbox.
import {spawn} from 'node:child_process';
import {fail, root} from './lib/run.mjs';
import {ensurePackages} from './lib/setup.mjs';

try {
  await ensurePackages();
  const children = [
    spawn('tsx', ['watch', 'sandbox/server.ts'], {cwd: root, stdio: 'inherit'}),
    spawn('expo', ['start', '--web', '--port', '8081'], {cwd: root, stdio: 'inherit'}),
  ];
  // When one of the three processes exits, stop the other two.
  process.on('exit', () => children.forEach(child => child.kill()));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());
  for (const child of children) child.on('close', () => process.exit());
} catch (error) {
  fail(error);
}
