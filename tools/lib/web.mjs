import {run, say} from './run.mjs';

/** The browser app as the sandbox serves it. */
export async function buildWeb() {
  say('Building the browser app');
  await run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist'], {
    quiet: true,
    env: {CI: '1'},
  });
}
