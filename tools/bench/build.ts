import {writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {run, say} from '../lib/run.mjs';

/** Apart from the usual build, so that a measurement never disturbs a running sandbox. */
export const dist = join(tmpdir(), 'ordering-app-bench');

// Named like the app's own files, so that the server lets browsers keep it as long.
const BARE_CODE = 'bare-0000000000000000.js';

const BARE_PAGE = `<!doctype html>
<style>html, body, #root {height: 100%; margin: 0; overflow: hidden} #root {display: flex}</style>
<div id="root"></div>
<script src="/${BARE_CODE}" defer></script>`;

const expo = (...args: string[]) => run('npx', ['expo', ...args, '--platform', 'web'], {quiet: true});

/** The app, and the bare app beside it at `/bare.html`. */
export async function build() {
  process.env.CI = '1'; // asks nothing
  say('Building the app');
  await expo('export', '--output-dir', dist);
  say('Building the bare app');
  const files = ['--entry-file', 'tools/bench/bare.tsx', '--bundle-output', join(dist, BARE_CODE)];
  await expo('export:embed', '--dev', 'false', ...files);
  writeFileSync(join(dist, 'bare.html'), BARE_PAGE);
}
