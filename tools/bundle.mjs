// npm run bundle: builds the Android and iOS Hermes bundles and compares their sizes with the saved baseline.
// `npm run bundle -- --keep` saves the new sizes as the baseline.
import {readdirSync, readFileSync, rmSync, statSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {fail, root, run, logStep} from './lib/run.mjs';
import {ensurePackages} from './lib/setup.mjs';

const outputDir = join(root, 'dist-phones');

function bundleSize(platform) {
  const folder = join(outputDir, '_expo/static/js', platform);
  return readdirSync(folder).reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);
}

const formatMb = bytes => `${(bytes / 1e6).toFixed(2)} MB`;

try {
  await ensurePackages();
  logStep('Bundling for Android and iOS');
  await run('expo', ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist-phones'], {
    quiet: true,
    env: {CI: '1'},
  });
  const baselineFile = join(root, 'tools/bundle-size.json');
  const baseline = JSON.parse(readFileSync(baselineFile, 'utf8'));
  const sizes = {};
  for (const platform of ['android', 'ios']) {
    const size = (sizes[platform] = bundleSize(platform));
    const difference = size - baseline[platform];
    console.log(
      `${platform}: ${formatMb(size)} (${difference < 0 ? '−' : '+'}${formatMb(Math.abs(difference))} against the baseline)`,
    );
  }
  if (process.argv.includes('--keep')) writeFileSync(baselineFile, `${JSON.stringify(sizes, null, 2)}\n`);
  rmSync(outputDir, {recursive: true});
} catch (error) {
  fail(error);
}
