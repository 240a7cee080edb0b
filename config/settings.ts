import {existsSync, readFileSync} from 'node:fs';
import {dirname, relative, resolve} from 'node:path';
import {z} from 'zod';
import type {Environment} from './environment';

const text = z.string().min(1);
const perPhone = z.strictObject({ios: text, android: text});

const shape = z.strictObject({
  /** The app's name on the phone. */
  name: text,
  version: z.string().regex(/^\d+\.\d+\.\d+$/, 'must look like 1.2.3'),
  backEnd: z.url().refine(url => !url.endsWith('/'), 'must not end with a slash'),
  /** Where the tenant tries things out. A build for it says so in its settings. */
  stagingBackEnd: z.url().optional(),
  /** The tenant for which this build is made. */
  shortCode: z.string().regex(/^[0-9a-f]{6}$/, 'must be six hexadecimal digits in lower case'),
  applicationIds: perPhone,
  linkScheme: z.string().regex(/^[a-z][a-z0-9+.-]*$/, 'must be a link scheme such as myshop'),
  linkDomain: text,
  /** Behind the splash picture and the icon. */
  colour: z.string().regex(/^#[0-9a-fA-F]{6}$/, 'must be a colour such as #2F7D5B'),
  // Files lie beside the settings file, or are named from the root of the disk.
  pictures: z.strictObject({icon: text, adaptiveIcon: text, notification: text, splash: text}),
  google: z.strictObject({mapsKey: perPhone, servicesFile: perPhone}),
  facebook: z.strictObject({appId: text, clientToken: text}),
  twitter: z.strictObject({consumerKey: text, consumerSecret: text}),
  /** Code updates are installed only when their signature verifies against this certificate. */
  updates: z.strictObject({url: z.url(), certificate: text}),
});

export type TenantSettings = z.infer<typeof shape>;

const ROOT = resolve(__dirname, '..');
const EXAMPLE = resolve(__dirname, 'example/tenant.json');

/**
 * The settings of the tenant for which this build is made: the file that `TENANT_SETTINGS` names, else the example,
 * which speaks to the sandbox. A build with `RELEASE=1` refuses the example and whatever only serves development.
 */
export function readSettings(env: Environment): TenantSettings {
  const release = env.RELEASE === '1';
  const file = env.TENANT_SETTINGS ? resolve(env.TENANT_SETTINGS) : EXAMPLE;
  if (release && file === EXAMPLE)
    throw new Error('A release build needs settings of its own: name their file in TENANT_SETTINGS.');
  if (!existsSync(file)) throw new Error(`TENANT_SETTINGS names a file that is not there: ${file}`);
  const result = shape.safeParse(parsed(file));
  if (!result.success) {
    const {path, message} = result.error.issues[0]!;
    const name = path.length ? `"${path.join('.')}" – ` : '';
    throw new Error(`The tenant's settings are not complete: ${name}${message}`);
  }
  const settings = withPaths(result.data, dirname(file));
  if (release) refuseDevelopment(settings);
  return settings;
}

function parsed(file: string): unknown {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch (error) {
    throw new Error(`The tenant's settings are no valid JSON: ${(error as Error).message}`);
  }
}

function withPaths(settings: TenantSettings, folder: string): TenantSettings {
  const at = (name: string, path: string) => {
    const full = resolve(folder, path);
    if (!existsSync(full)) throw new Error(`The setting "${name}" names a file that is not there: ${path}`);
    return `./${relative(ROOT, full)}`; // the build tools want paths from the project's folder
  };
  const {pictures, google, updates} = settings;
  return {
    ...settings,
    pictures: {
      icon: at('pictures.icon', pictures.icon),
      adaptiveIcon: at('pictures.adaptiveIcon', pictures.adaptiveIcon),
      notification: at('pictures.notification', pictures.notification),
      splash: at('pictures.splash', pictures.splash),
    },
    google: {
      ...google,
      servicesFile: {
        ios: at('google.servicesFile.ios', google.servicesFile.ios),
        android: at('google.servicesFile.android', google.servicesFile.android),
      },
    },
    updates: {...updates, certificate: at('updates.certificate', updates.certificate)},
  };
}

function refuseDevelopment({backEnd, updates}: TenantSettings) {
  for (const [name, url] of [
    ['backEnd', backEnd],
    ['updates.url', updates.url],
  ] as const) {
    if (!url.startsWith('https://'))
      throw new Error(`In a release the setting "${name}" must be an https address.`);
  }
}
