import {spawn} from 'node:child_process';
import {once} from 'node:events';
import {join} from 'node:path';

export type SandboxServer = {
  origin: string;
  /** Calls the control API at `/sandbox/<path>`: POST if there is a body, otherwise GET. */
  control<Result = unknown>(path: string, body?: object): Promise<Result>;
  stop(): void;
};

/** Starts the sandbox in a child process on a free port. It serves the browser build in `dist` (default: `dist/`). */
export async function startSandboxServer({dist = process.env.DIST} = {}): Promise<SandboxServer> {
  const child = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
    cwd: join(__dirname, '../..'),
    env: {...process.env, PORT: '0', DIST: dist},
    stdio: ['ignore', 'ignore', 'inherit', 'ipc'],
  });
  const origin = await Promise.race([
    once(child, 'message').then(([message]) => String(message)),
    once(child, 'exit').then(() => undefined),
  ]);
  if (!origin) throw new Error('The sandbox did not start');

  return {
    origin,
    async control(path, body) {
      const response = await fetch(`${origin}/sandbox/${path}`, {
        method: body ? 'POST' : 'GET',
        body: body && JSON.stringify(body),
      });
      if (!response.ok) throw new Error(`/sandbox/${path}: ${response.status} ${await response.text()}`);
      return response.json();
    },
    stop: () => void child.kill(),
  };
}
