import {spawn} from 'node:child_process';
import os from 'node:os';
import {delimiter, join} from 'node:path';
import {fileURLToPath} from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));

// Commands are the project's own ones, also where npm did not start the script.
process.env.PATH = [join(root, 'node_modules/.bin'), process.env.PATH].join(delimiter);

const started = Date.now();

/** Says what happens now, with the time since the start. */
export function say(text) {
  const seconds = Math.round((Date.now() - started) / 1000);
  console.log(`\n▸ ${text} (${seconds} s)`);
}

/**
 * Runs a command with its output shown; `quiet` shows it only when the command fails.
 * @param {string} command
 * @param {string[]} args
 * @param {{env?: Record<string, string | undefined>, quiet?: boolean}} options
 * @returns {Promise<void>}
 */
export function run(command, args = [], {env, quiet = false} = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd: root,
      env: {...process.env, ...env},
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : ['ignore', 'inherit', 'inherit'],
    });
    let output = '';
    child.stdout?.on('data', text => (output += text));
    child.stderr?.on('data', text => (output += text));
    child.on('error', reject);
    child.on('close', code => {
      if (code === 0) return resolve();
      if (quiet) console.error(output);
      reject(new Error(`${[command, ...args].join(' ')} ended with ${code}`));
    });
  });
}

/**
 * Does jobs side by side, as many at a time as the machine bears, and names all that fail.
 * @param {Record<string, () => Promise<void>>} jobs the longest first
 */
export async function runAll(jobs) {
  const queue = Object.entries(jobs);
  const failed = [];
  async function work() {
    for (let next = queue.shift(); next; next = queue.shift()) {
      const [name, job] = next;
      try {
        await job();
        console.log(`  ✓ ${name}`);
      } catch (error) {
        console.error(`  ✗ ${name}: ${error.message}`);
        failed.push(name);
      }
    }
  }
  // Most of them keep more than one core busy.
  const atOnce = Math.max(2, Math.ceil(os.availableParallelism() / 2));
  await Promise.all(Array.from({length: atOnce}, work));
  if (failed.length) throw new Error(`Not in order: ${failed.join(', ')}`);
}

/** For the ends of scripts: one clear line instead of a stack. */
export function fail(error) {
  console.error(`\n✗ ${error instanceof Error ? error.message : error}`);
  process.exit(1);
}
