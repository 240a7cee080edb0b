// npm test: everything that can be known to be broken without a phone.
import {readdirSync} from 'node:fs';
import {join} from 'node:path';
import {fail, root, run, say} from './lib/run.mjs';
import {ensureChromium, ensurePackages} from './lib/setup.mjs';
import {buildWeb} from './lib/web.mjs';

try {
  await ensurePackages();
  const CHROMIUM = await ensureChromium();
  say('Types, for phone and browser');
  await Promise.all([
    run('npx', ['tsc', '-p', 'tsconfig.json']),
    run('npx', ['tsc', '-p', 'tsconfig.web.json']),
  ]);
  say('Lint, format and import rules');
  await run('npx', ['eslint', '.', '--max-warnings', '0']);
  await run('npx', ['prettier', '--check', '--log-level', 'warn', '.']);
  await run('npx', ['depcruise', 'src', '--config', '.dependency-cruiser.js'], {quiet: true});
  say('Rules and screens');
  await run('npx', ['jest']);
  await buildWeb();
  say('Journeys in a browser');
  const journeys = readdirSync(join(root, 'e2e')).filter(file => file.endsWith('.test.ts'));
  await run('npx', ['tsx', '--test', '--test-concurrency=2', ...journeys.map(file => `e2e/${file}`)], {
    env: {CHROMIUM},
  });
  say('All is well');
} catch (error) {
  fail(error);
}
