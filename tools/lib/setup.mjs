import {accessSync, constants, existsSync, readFileSync, writeFileSync} from 'node:fs';
import {createHash} from 'node:crypto';
import {delimiter, join} from 'node:path';
import {root, run, say} from './run.mjs';

const stamp = join(root, 'node_modules', '.installed');

/** Installs the packages exactly as locked, when they are missing or the lock has changed. */
export async function ensurePackages() {
  const lock = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  say('Installing packages');
  await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  writeFileSync(stamp, lock);
}

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap(folder => names.map(name => join(folder, name))).find(isProgram);
}

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** A browser for the journeys: the one that is there, else the system's own package. */
export async function ensureChromium() {
  const found = findChromium();
  if (found) return found;
  const canInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (canInstall) {
    say('Installing Chromium');
    const env = {DEBIAN_FRONTEND: 'noninteractive'};
    await run('apt-get', ['update', '-qq'], {quiet: true, env});
    await run('apt-get', ['install', '-y', '-qq', 'chromium', 'fonts-noto-core', 'fonts-noto-cjk'], {
      quiet: true,
      env,
    });
    const installed = findChromium();
    if (installed) return installed;
  }
  throw new Error(
    'The journeys need a Chromium browser. Install one (Debian: apt-get install chromium) or name yours in the setting CHROMIUM.',
  );
}
