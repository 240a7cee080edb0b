// Opens every routed example in one platform's release bundle. Arguments: platform, bundle file, name pattern.
import {readFileSync} from 'node:fs';
import {Script} from 'node:vm';
import {createSandbox} from '../../sandbox/createSandbox';
import {PASSWORD} from '../../sandbox/db/accounts';
import {Strings} from '../../src/languages/strings';
import {accountEmails, listExamples, prepareExample, type ExampleCase} from '../lib/examples';
import {launchPhone} from './launchPhone';
import type {Platform} from './nativeModules';

const [platform, file, only = ''] = process.argv.slice(2) as [Platform, string, string?];
/**
 * Compiled once and launched anew for each example. The file name makes stack traces point into
 * the bundle.
 */
const bundle = new Script(readFileSync(file, 'utf8'), {filename: file});
const NOW = Date.parse('2026-06-01T12:00:00Z');

/**
 * `main` replaces this set before each example, and `onError` looks the variable up on each call.
 * An error that arrives late therefore counts against the example that is running by then.
 * Repeated messages are reported once.
 */
let errors = new Set<string>();
const onError = (error: unknown) => errors.add(String((error as Error)?.stack ?? error).slice(0, 700));
process.on('unhandledRejection', onError);

async function openExample(exampleCase: ExampleCase) {
  const {example, route, tenant} = exampleCase;
  const sandbox = createSandbox({now: () => NOW});
  const params = await prepareExample(exampleCase, sandbox);
  const tenantCode = sandbox.db.tenants.find(({number}) => number === tenant)!.code;
  const {app, advance, views} = launchPhone({bundle, platform, tenantCode, sandbox, onError});
  await advance(3000);

  const {navigationRef, openRoute, resetTo} = app.navigation;
  if (example.as) {
    const device = {device_type: platform, device_token: 'test-device', fcm_token: 'test-push'};
    // Login comes before the route check below, because the check must see where the app went
    // after it.
    await app.login({email: accountEmails[example.as], password: PASSWORD, ...device});
  }
  // Skips the intro and the landing page.
  if (!navigationRef.getRootState()?.routes.some(({name}) => name === 'tabRoutes')) resetTo('tabRoutes');
  await advance(1000);
  openRoute(route as 'home', params);
  await advance(2000);

  // An app that redirects elsewhere throws nothing, so the route on top is compared with the
  // requested one.
  const topRoute = navigationRef.getCurrentRoute()?.name;
  if (topRoute !== route) onError(`${topRoute} is on top instead of ${route}`);
  if (views().some(({props}) => props.text === Strings.COULD_NOT_LOAD_PAGE))
    onError('The screen failed to load');
  for (const {method, path, reason} of sandbox.invalidRequests)
    onError(`Invalid ${method} ${path}: ${reason}`);
}

async function main() {
  const cases = listExamples().filter(({name, example}) => 'open' in example && new RegExp(only).test(name));
  let failures = 0;
  // One at a time, since the examples share `errors`.
  for (const exampleCase of cases) {
    errors = new Set();
    // An exception becomes one more error of this example, and the loop goes on with the next.
    await openExample(exampleCase).catch(onError);
    if (!errors.size) continue;
    failures++;
    console.error(`✗ ${platform} ${exampleCase.name}\n${[...errors].join('\n')}\n`);
  }
  console.log(`${platform}: ${cases.length - failures} passed, ${failures} failed`);
  // A pattern that matches no example also fails the run. Otherwise a typing error would pass as
  // "0 passed, 0 failed".
  process.exitCode = failures || !cases.length ? 1 : 0;
}

void main();
