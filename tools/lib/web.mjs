import {readFile, writeFile} from 'node:fs/promises';
import {resolve} from 'node:path';
import {root, run} from './run.mjs';

/** Exports the browser app to `directory`. The sandbox serves `dist/`. */
export async function buildWeb(directory = 'dist') {
  const output = ['--output-dir', directory];
  await run('expo', ['export', '--platform', 'web', ...output], {quiet: true, env: {CI: '1'}});
  await prioritizeEntryScript(resolve(root, directory, 'index.html'));
}

/** Without this, the browser requests the app's largest script only after the style sheet and the smaller scripts. */
async function prioritizeEntryScript(file) {
  const html = await readFile(file, 'utf8');
  const prioritized = html.replace(/<script (?=src="[^"]*\/entry-)/, '<script fetchpriority="high" ');
  if (prioritized === html) throw new Error(`${file} has no entry script`);
  await writeFile(file, prioritized);
}
