// npm test: everything that can be known to be broken without a phone.
import {readdirSync, statSync} from 'node:fs';
import {join} from 'node:path';
import {fail, root, run, runAll, say} from './lib/run.mjs';
import {ensureChromium, ensurePackages} from './lib/setup.mjs';
import {buildWeb} from './lib/web.mjs';

const check =
  (command, ...args) =>
  () =>
    run(command, args, {quiet: true});

/** The journeys by the names of their files; the largest takes longest, so it starts first. */
function journeys() {
  const size = file => statSync(join(root, 'e2e', file)).size;
  const files = readdirSync(join(root, 'e2e')).filter(file => file.endsWith('.test.ts'));
  return Object.fromEntries(
    files
      .sort((a, b) => size(b) - size(a))
      .map(file => [file, check('tsx', '--test-reporter=spec', `e2e/${file}`)]),
  );
}

try {
  await ensurePackages();
  process.env.CHROMIUM = await ensureChromium();
  say('Code, rules and screens');
  await runAll({
    'rules and screens': check('jest'),
    lint: check('eslint', '.', '--max-warnings=0', '--cache', '--cache-location=node_modules/.cache/eslint'),
    'browser app': buildWeb,
    'types for phones': check('tsc', '-p', 'tsconfig.json'),
    'types for browsers': check('tsc', '-p', 'tsconfig.web.json'),
    format: check('prettier', '--check', '--log-level', 'warn', '.', '--cache'),
    'import rules': check('depcruise', 'src', '--config', '.dependency-cruiser.js'),
  });
  // After the rest: on a busy machine people's patience would end too early.
  say('Journeys in a browser');
  await runAll(journeys());
  say('All is well');
} catch (error) {
  fail(error);
}
