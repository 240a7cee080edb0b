// npm test: everything that can be known to be broken without a phone.
import {fail, run, say} from './lib/run.mjs';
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
  await run('npx', ['tsx', '--test', '--test-concurrency=2', 'e2e/*.test.ts'], {env: {CHROMIUM}});
  say('All is well');
} catch (error) {
  fail(error);
}
