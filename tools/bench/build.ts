import {writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
// @ts-expect-error -- a plain script
import {run, say} from '../lib/run.mjs';

/** Apart from the usual build, so that a measurement never disturbs a running sandbox. */
export const dist = join(tmpdir(), 'ordering-app-bench');

// Named like the app's own files, so that the server lets browsers keep it as long.
const BARE_CODE = 'bare-0000000000000000.js';

const bareAddress = (code: string) => `<!doctype html>
<style>html, body, #root {height: 100%; margin: 0; overflow: hidden} #root {display: flex}</style>
<div id="root"></div>
<script src="/${code}" defer></script>`;

/** The app, and the bare app beside it at `/bare.html`. */
export async function build() {
  const env = {CI: '1'};
  say('Building the app');
  await run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', dist], {quiet: true, env});
  say('Building the bare app');
  const bare = ['--entry-file', 'tools/bench/bare.tsx', '--bundle-output', join(dist, BARE_CODE)];
  await run('npx', ['expo', 'export:embed', '--platform', 'web', '--dev', 'false', ...bare], {quiet: true, env});
  writeFileSync(join(dist, 'bare.html'), bareAddress(BARE_CODE));
}
