import {existsSync, readFileSync} from 'node:fs';
import {resolve} from 'node:path';

export type Environment = Record<string, string | undefined>;

/**
 * Returns the environment variables that select the tenant's settings. Xcode and Gradle evaluate the app config again
 * while they build, outside the shell that generated their projects. `npm run native` therefore saves the variables in
 * each project. Without them, a tenant's app would use the example's back end.
 */
export function readEnvironment(): Environment {
  const savedEnvFile = ['android', 'ios']
    .map(project => resolve(__dirname, '..', project, 'build-env.json'))
    .find(existsSync);
  const isNativeBuild = process.argv[1]?.endsWith('getAppConfig.js');
  return isNativeBuild && savedEnvFile
    ? {...(JSON.parse(readFileSync(savedEnvFile, 'utf8')) as Environment), ...process.env}
    : process.env;
}
