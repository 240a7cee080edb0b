// npm run dev: the app with fast refresh, and the sandbox beside it.
import {spawn} from 'node:child_process';
import {fail, root} from './lib/run.mjs';
import {ensurePackages} from './lib/setup.mjs';

try {
  await ensurePackages();
  const children = [
    spawn('npx', ['tsx', 'watch', 'sandbox/server.ts'], {cwd: root, stdio: 'inherit'}),
    spawn('npx', ['expo', 'start', '--web', '--port', '8081'], {cwd: root, stdio: 'inherit'}),
  ];
  for (const child of children) child.on('close', () => children.forEach(c => c.kill()));
} catch (error) {
  fail(error);
}
