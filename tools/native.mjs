// npm run native: the Android and iOS projects from the tenant's settings.
import {fail, run, say} from './lib/run.mjs';
import {ensurePackages} from './lib/setup.mjs';

try {
  await ensurePackages();
  say('Generating the native projects');
  // The template of this SDK; without a name the newest one would be taken.
  const template = 'expo-template-bare-minimum@57';
  await run('npx', ['expo', 'prebuild', '--clean', '--no-install', '--template', template], {env: {CI: '1'}});
} catch (error) {
  fail(error);
}
