// npm run bench: measures the waits a user notices, on a release build in a browser with the CPU throttled 4×. Times
// vary between machines, so compare them with the bare app's from the same run. `--built` reuses the last build.
import {startSandboxServer} from '../lib/sandboxServer';
import {build, dist} from './build';
import {measureInlineCart} from './inlineCart';
import {measureLaunch} from './launch';
import {printMetrics, withBrowser} from './measure';
import {measureMenu} from './menu';
import {measureNavigation} from './open';
import {measureTracking} from './tracking';

async function bench() {
  if (!process.argv.includes('--built')) await build();
  const sandbox = await startSandboxServer({dist});
  try {
    printMetrics([
      ...(await measureLaunch(sandbox.origin)),
      ...(await withBrowser(async context => [
        ...(await measureNavigation(context, sandbox.origin)),
        ...(await measureMenu(context, sandbox.origin)),
        ...(await measureInlineCart(context, sandbox.origin)),
      ])),
      ...(await measureTracking(sandbox)),
    ]);
  } finally {
    sandbox.stop();
  }
}

void bench();
