// npm run native: the Android and iOS projects from the tenant's settings.
import {writeFileSync} from 'node:fs';
import {join, resolve} from 'node:path';
import {fail, root, run, say} from './lib/run.mjs';
import {ensurePackages} from './lib/setup.mjs';

try {
  await ensurePackages();
  say('Generating the native projects');
  // The template of this SDK; without a name the newest one would be taken.
  const template = 'expo-template-bare-minimum@57';
  await run('expo', ['prebuild', '--clean', '--no-install', '--template', template], {env: {CI: '1'}});
  const settings = process.env.TENANT_SETTINGS;
  const madeFor = JSON.stringify({
    TENANT_SETTINGS: settings && resolve(settings),
    RELEASE: process.env.RELEASE,
  });
  for (const project of ['android', 'ios']) writeFileSync(join(root, project, 'made-for.json'), madeFor);
} catch (error) {
  fail(error);
}
