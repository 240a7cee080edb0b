import {existsSync, readFileSync} from 'node:fs';
import {dirname, relative, resolve} from 'node:path';
import {z} from 'zod';
import type {Environment} from './environment';

const nonEmptyString = z.string().min(1);
const perPlatform = z.strictObject({ios: nonEmptyString, android: nonEmptyString});
const shortCode = z.string().regex(/^[0-9a-f]{6}$/, 'must be six hexadecimal digits in lower case');
const origin = z.url().refine(url => !url.endsWith('/'), 'must not end with a slash');

const schema = z.strictObject({
  /** The app's name on the device. */
  name: nonEmptyString,
  version: z.string().regex(/^\d+\.\d+\.\d+$/, 'must look like 1.2.3'),
  backEnd: origin,
  /** The tenant's staging back end. A build whose `backEnd` equals it is marked as staging in the app's settings. */
  stagingBackEnd: origin.optional(),
  /** The tenant for which this build is made. */
  shortCode,
  applicationIds: perPlatform,
  /** Lets Xcode sign the iOS app. */
  appleTeamId: z
    .string()
    .regex(/^[0-9A-Z]{10}$/, 'must look like A1B2C3D4E5')
    .optional(),
  /** By client key. An entry that matches the running app or its tenant switches on that client's behaviour. */
  appIds: z.record(z.string(), perPlatform).optional(),
  shortCodes: z.record(z.string(), shortCode).optional(),
  rideHailingSite: origin.optional(),
  linkScheme: z.string().regex(/^[a-z][a-z0-9+.-]*$/, 'must be a link scheme such as myshop'),
  linkDomain: nonEmptyString,
  /** Background of the splash screen and the icon. */
  colour: z.string().regex(/^#[0-9a-fA-F]{6}$/, 'must be a colour such as #2F7D5B'),
  // File paths are absolute or relative to the settings file.
  pictures: z.strictObject({
    icon: nonEmptyString,
    adaptiveIcon: nonEmptyString,
    notification: nonEmptyString,
    splash: nonEmptyString,
  }),
  google: z.strictObject({mapsKey: perPlatform, servicesFile: perPlatform}),
  facebook: z.strictObject({appId: nonEmptyString, clientToken: nonEmptyString}),
  twitter: z.strictObject({consumerKey: nonEmptyString, consumerSecret: nonEmptyString}),
  /** Code updates are installed only when their signature verifies against this certificate. */
  updates: z.strictObject({url: z.url(), certificate: nonEmptyString}),
});

type TenantSettings = z.infer<typeof schema>;

const ROOT = resolve(__dirname, '..');
const EXAMPLE = resolve(__dirname, 'example/tenant.json');

/**
 * Reads and validates the tenant's settings from the file in `TENANT_SETTINGS`, or else from the example, which uses
 * the sandbox. With `RELEASE=1`, the example, URLs without HTTPS and another app's Firebase files are rejected.
 */
export function readSettings(env: Environment): TenantSettings {
  const release = env.RELEASE === '1';
  const file = env.TENANT_SETTINGS ? resolve(env.TENANT_SETTINGS) : EXAMPLE;
  if (release && file === EXAMPLE)
    throw new Error('A release build needs its own settings: set TENANT_SETTINGS to the settings file.');
  if (!existsSync(file)) throw new Error(`TENANT_SETTINGS points to a file that does not exist: ${file}`);
  const result = schema.safeParse(readJson(file));
  if (!result.success) {
    const {path, message} = result.error.issues[0]!;
    const name = path.length ? `"${path.join('.')}" – ` : '';
    throw new Error(`The tenant's settings are invalid: ${name}${message}`);
  }
  const settings = resolvePaths(result.data, dirname(file));
  if (release) {
    assertHttps(settings);
    assertServicesFiles(settings);
  }
  return settings;
}

function readJson(file: string): unknown {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch (error) {
    throw new Error(`The tenant's settings are not valid JSON: ${(error as Error).message}`);
  }
}

function resolvePaths(settings: TenantSettings, folder: string): TenantSettings {
  const resolvePath = (name: string, path: string) => {
    const full = resolve(folder, path);
    if (!existsSync(full))
      throw new Error(`The setting "${name}" points to a file that does not exist: ${path}`);
    return `./${relative(ROOT, full)}`; // the build tools expect paths relative to the project root
  };
  const {pictures, google, updates} = settings;
  return {
    ...settings,
    pictures: {
      icon: resolvePath('pictures.icon', pictures.icon),
      adaptiveIcon: resolvePath('pictures.adaptiveIcon', pictures.adaptiveIcon),
      notification: resolvePath('pictures.notification', pictures.notification),
      splash: resolvePath('pictures.splash', pictures.splash),
    },
    google: {
      ...google,
      servicesFile: {
        ios: resolvePath('google.servicesFile.ios', google.servicesFile.ios),
        android: resolvePath('google.servicesFile.android', google.servicesFile.android),
      },
    },
    updates: {...updates, certificate: resolvePath('updates.certificate', updates.certificate)},
  };
}

/** With another app's Firebase files, the app builds on iOS, but receives no push messages. */
function assertServicesFiles({applicationIds, google}: TenantSettings) {
  for (const platform of ['ios', 'android'] as const) {
    const text = readFileSync(resolve(ROOT, google.servicesFile[platform]), 'utf8');
    const values = text.split(/["<>]/); // of JSON or XML
    if (!values.includes(applicationIds[platform]))
      throw new Error(
        `The file in the setting "google.servicesFile.${platform}" is not for the app ${applicationIds[platform]}.`,
      );
  }
}

function assertHttps({backEnd, updates}: TenantSettings) {
  for (const [name, url] of [
    ['backEnd', backEnd],
    ['updates.url', updates.url],
  ] as const) {
    if (!url.startsWith('https://'))
      throw new Error(`In a release build the setting "${name}" must be an HTTPS URL.`);
  }
}
