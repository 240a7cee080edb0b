import {existsSync, readFileSync} from 'node:fs';
import {resolve} from 'node:path';

export type Environment = Record<string, string | undefined>;

/**
 * Where the names of the settings are looked up. Xcode and Gradle read the settings once more while they build, outside
 * of the shell in which their projects were made: without the note that `npm run native` leaves there, a tenant's app
 * would speak to the example's back end.
 */
export function environment(): Environment {
  const note = ['android', 'ios']
    .map(project => resolve(__dirname, '..', project, 'made-for.json'))
    .find(existsSync);
  const isNativeBuild = process.argv[1]?.endsWith('getAppConfig.js');
  return isNativeBuild && note
    ? {...(JSON.parse(readFileSync(note, 'utf8')) as Environment), ...process.env}
    : process.env;
}
