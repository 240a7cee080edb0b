// npm run bundle: what phones load, compiled for Hermes, and how it grew since the last report.
// With -- --keep these sizes become the last report.
import {readdirSync, readFileSync, rmSync, statSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {fail, root, run, say} from './lib/run.mjs';
import {ensurePackages} from './lib/setup.mjs';

const out = join(root, 'dist-phones');

function sizeOfCode(platform) {
  const folder = join(out, '_expo/static/js', platform);
  return readdirSync(folder).reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);
}

const mb = bytes => `${(bytes / 1e6).toFixed(2)} MB`;

try {
  await ensurePackages();
  say('Bundling for Android and iOS');
  await run('expo', ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist-phones'], {
    quiet: true,
    env: {CI: '1'},
  });
  const report = join(root, 'tools/bundle-size.json');
  const last = JSON.parse(readFileSync(report, 'utf8'));
  const now = {};
  for (const platform of ['android', 'ios']) {
    const size = (now[platform] = sizeOfCode(platform));
    const difference = size - last[platform];
    console.log(
      `${platform}: ${mb(size)} (${difference < 0 ? '−' : '+'}${mb(Math.abs(difference))} since the last report)`,
    );
  }
  if (process.argv.includes('--keep')) writeFileSync(report, `${JSON.stringify(now)}\n`);
  rmSync(out, {recursive: true});
} catch (error) {
  fail(error);
}
