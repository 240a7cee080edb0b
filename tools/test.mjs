// npm test: runs every check that needs no device.
import {mkdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {fail, root, run, runAll, logStep} from './lib/run.mjs';
import {ensureChromium, ensurePackages} from './lib/setup.mjs';
import {buildWeb} from './lib/web.mjs';

/**
 * Runs the static checks, Jest and the browser build as one group, then Playwright, and prints the
 * test counts from the JSON reports in the results folder. Any error thrown on the way skips the
 * remaining steps and goes to `fail`.
 */
const results = join(root, 'test-results');
const readReport = name => JSON.parse(readFileSync(join(results, name), 'utf8'));

/**
 * Returns a function instead of running the command, so `runAll` gets tasks it can start itself,
 * just like `buildWeb`.
 */
const check =
  (command, ...args) =>
  () =>
    run(command, args, {quiet: true});

function printCounts() {
  const {numPassedTests, numTotalTests} = readReport('jest.json');
  // The total is added up here: 40 expected and 2 skipped print as "40 passed, 42 total".
  const {expected, skipped} = readReport('playwright.json').stats;
  console.log(`  Jest:       ${numPassedTests} passed, ${numTotalTests} total`);
  console.log(`  Playwright: ${expected} passed, ${expected + skipped} total`);
}

try {
  await ensurePackages();
  // Set before any check starts, so child processes that inherit the environment can find the
  // browser.
  process.env.CHROMIUM = await ensureChromium();
  mkdirSync(results, {recursive: true});
  logStep('Static checks, Jest tests and browser build');
  await runAll({
    jest: check('jest', '--json', `--outputFile=${join(results, 'jest.json')}`),
    lint: check('eslint', '.', '--max-warnings=0', '--cache', '--cache-location=node_modules/.cache/eslint'),
    'browser build': buildWeb,
    'types (native)': check('tsc', '-p', 'tsconfig.json'),
    'types (web)': check('tsc', '-p', 'tsconfig.web.json'),
    format: check('prettier', '--check', '--log-level', 'warn', '.', '--cache'),
    'import rules': check('depcruise', 'src', '--config', '.dependency-cruiser.js'),
  });
  logStep('End-to-end tests');
  await run('playwright', ['test', '--forbid-only']);
  logStep('All checks passed');
  printCounts();
} catch (error) {
  fail(error);
}
