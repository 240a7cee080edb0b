// npm run native: generates the Android and iOS projects from the tenant's settings.
import {writeFileSync} from 'node:fs';
import {join, resolve} from 'node:path';
import {fail, root, run, logStep} from './lib/run.mjs';
import {ensurePackages} from './lib/setup.mjs';

try {
  await ensurePackages();
  logStep('Generating the native projects');
  // Pinned to this SDK version. By default the newest template would be used.
  const template = 'expo-template-bare-minimum@57';
  await run('expo', ['prebuild', '--clean', '--no-install', '--template', template], {env: {CI: '1'}});
  // Read back during the native build; see config/environment.ts.
  const settings = process.env.TENANT_SETTINGS;
  const buildEnv = JSON.stringify({
    TENANT_SETTINGS: settings && resolve(settings),
    RELEASE: process.env.RELEASE,
  });
  for (const project of ['android', 'ios']) writeFileSync(join(root, project, 'build-env.json'), buildEnv);
} catch (error) {
  fail(error);
}
