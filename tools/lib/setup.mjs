/*
 * Makes sure that the npm packages and a Chromium binary are present before other tools rely on
 * them. Both exported functions check first and install only if the check fails, so repeated calls
 * are cheap. They throw an error with a readable message if the requirement cannot be met.
 */
import {accessSync, constants, existsSync, readFileSync, writeFileSync} from 'node:fs';
import {createHash} from 'node:crypto';
import {delimiter, join} from 'node:path';
import {root, run, logStep} from './run.mjs';

/**
 * Kept inside `node_modules`, so deleting that folder also forces a new install.
 */
const stamp = join(root, 'node_modules', '.installed');

/** Runs `npm ci` if the packages are missing or the lock file has changed. */
export async function ensurePackages() {
  // Compared as numbers: 20.9 is rejected because 9 < 19, while 21.0 passes on its major version
  // alone.
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    throw new Error(`Node 20.19 or newer is required, but this is ${process.versions.node}.`);
  const lockHash = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lockHash) return;
  logStep('Installing packages');
  await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']).catch(() => {
    throw new Error('Could not install the packages; see the npm output above. Network access is required.');
  });
  // Written only after `npm ci` succeeded, so a failed install is tried again next time.
  writeFileSync(stamp, lockHash);
}

const CHROMIUM_NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function findChromium() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  // The order of `PATH` decides first, and the order of the names only within one folder.
  return folders.flatMap(folder => CHROMIUM_NAMES.map(name => join(folder, name))).find(isExecutable);
}

function isExecutable(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** Returns the path of Chromium. If there is none, installs the system package where possible. */
export async function ensureChromium() {
  const configured = process.env.CHROMIUM;
  if (configured && !isExecutable(configured))
    throw new Error(`CHROMIUM is not an executable: ${configured}`);
  const found = configured || findChromium();
  if (found) return found;
  // `getuid` does not exist on Windows, where the optional call gives `undefined` and nothing is
  // installed.
  const canInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (canInstall) {
    logStep('Installing Chromium');
    const options = {quiet: true, env: {DEBIAN_FRONTEND: 'noninteractive'}};
    const packages = ['chromium', 'fonts-noto-core', 'fonts-noto-cjk'];
    await run('apt-get', ['update', '-qq'], options)
      .then(() => run('apt-get', ['install', '-y', '-qq', ...packages], options))
      .catch(() => undefined); // `run` has printed the output; the error below says what to do
    // Searches again instead of assuming a path, and so also notices an install that failed.
    const installed = findChromium();
    if (installed) return installed;
  }
  throw new Error(
    'The end-to-end tests need Chromium. Install it (Debian: apt-get install chromium) or set CHROMIUM to its path.',
  );
}
