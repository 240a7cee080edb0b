import {accessSync, constants, existsSync, readFileSync, writeFileSync} from 'node:fs';
import {createHash} from 'node:crypto';
import {delimiter, join} from 'node:path';
import {root, run, say} from './run.mjs';

const stamp = join(root, 'node_modules', '.installed');

/** Installs the packages exactly as locked, when they are missing or the lock has changed. */
export async function ensurePackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    throw new Error(`This needs Node 20.19 or newer, and here is ${process.versions.node}.`);
  const lock = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  say('Installing packages');
  await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']).catch(() => {
    throw new Error('The packages could not be installed; npm says why above. It needs a network for this.');
  });
  writeFileSync(stamp, lock);
}

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function findChromium() {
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
  const named = process.env.CHROMIUM;
  if (named && !isProgram(named)) throw new Error(`CHROMIUM names no program: ${named}`);
  const found = named || findChromium();
  if (found) return found;
  const canInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (canInstall) {
    say('Installing Chromium');
    const options = {quiet: true, env: {DEBIAN_FRONTEND: 'noninteractive'}};
    const packages = ['chromium', 'fonts-noto-core', 'fonts-noto-cjk'];
    await run('apt-get', ['update', '-qq'], options)
      .then(() => run('apt-get', ['install', '-y', '-qq', ...packages], options))
      .catch(() => undefined); // has said why; what to do comes below
    const installed = findChromium();
    if (installed) return installed;
  }
  throw new Error(
    'The journeys need a Chromium browser. Install one (Debian: apt-get install chromium) or name yours in the setting CHROMIUM.',
  );
}
