import {writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {run, logStep} from '../lib/run.mjs';
import {buildWeb} from '../lib/web.mjs';

/** Separate from the normal build, so that a benchmark never affects a running sandbox. */
export const dist = join(tmpdir(), 'ordering-app-bench');

// Named like the app's hashed bundles, so that the server sends the same cache headers.
const BARE_BUNDLE = 'bare-0000000000000000.js';

const BARE_PAGE = `<!doctype html>
<style>html, body, #root {height: 100%; margin: 0; overflow: hidden} #root {display: flex}</style>
<div id="root"></div>
<script src="/${BARE_BUNDLE}" defer></script>`;

/** Builds the app, and the bare app at `/bare.html`. */
export async function build() {
  logStep('Building the app');
  await buildWeb(dist);
  logStep('Building the bare app');
  const files = ['--entry-file', 'tools/bench/bare.tsx', '--bundle-output', join(dist, BARE_BUNDLE)];
  await run('expo', ['export:embed', '--platform', 'web', '--dev', 'false', ...files], {
    quiet: true,
    env: {CI: '1'}, // disables interactive prompts
  });
  writeFileSync(join(dist, 'bare.html'), BARE_PAGE);
}
