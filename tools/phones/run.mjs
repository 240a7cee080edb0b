// npm run phones [-- name pattern]: starts the Android and iOS release bundles in Node and opens every routed example.
//
// It runs the native side of `src/platform` and the real libraries, without the globals that Hermes lacks. So it
// finds errors at launch and while a screen opens. It does not run Hermes itself, native code, layout, worklets or
// taps, and a list renders few rows or none. A fake that differs from its native module can cause a false alarm.
import {mkdirSync} from 'node:fs';
import {join} from 'node:path';
import {fail, logStep, root, run, runAll} from '../lib/run.mjs';
import {ensurePackages} from '../lib/setup.mjs';

const outputDir = join(root, 'node_modules/.cache/phones');

async function check(platform) {
  const bundle = join(outputDir, `${platform}.js`);
  const options = `--platform ${platform} --dev false --minify false --entry-file tools/phones/entry.ts`;
  await run('expo', ['export:embed', ...options.split(' '), '--bundle-output', bundle], {
    quiet: true,
    env: {CI: '1'},
  });
  await run('tsx', ['tools/phones/openExamples.ts', platform, bundle, ...process.argv.slice(2)]);
}

try {
  await ensurePackages();
  mkdirSync(outputDir, {recursive: true});
  logStep('Opening every screen in the Android and iOS bundles');
  await runAll({android: () => check('android'), ios: () => check('ios')});
} catch (error) {
  fail(error);
}
