import {spawn} from 'node:child_process';
import os from 'node:os';
import {delimiter, join} from 'node:path';
import {fileURLToPath} from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));

// Find the project's binaries even if the script was not started by npm.
process.env.PATH = [join(root, 'node_modules/.bin'), process.env.PATH].join(delimiter);

const started = Date.now();

/** Prints the current step and the elapsed time. */
export function logStep(text) {
  const seconds = Math.round((Date.now() - started) / 1000);
  console.log(`\n▸ ${text} (${seconds} s)`);
}

/**
 * Runs a command and shows its output; with `quiet`, only if the command fails.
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
      reject(new Error(`${[command, ...args].join(' ')} exited with code ${code}`));
    });
  });
}

/**
 * Runs tasks in parallel, limited by the number of cores. Rejects with the names of all that failed.
 * @param {Record<string, () => Promise<void>>} tasks by name, slowest first
 */
export async function runAll(tasks) {
  const queue = Object.entries(tasks);
  const failed = [];
  async function worker() {
    for (let next = queue.shift(); next; next = queue.shift()) {
      const [name, task] = next;
      try {
        await task();
        console.log(`  ✓ ${name}`);
      } catch (error) {
        console.error(`  ✗ ${name}: ${error.message}`);
        failed.push(name);
      }
    }
  }
  // Most tasks keep more than one core busy.
  const concurrency = Math.max(2, Math.ceil(os.availableParallelism() / 2));
  await Promise.all(Array.from({length: concurrency}, worker));
  if (failed.length) throw new Error(`Failed: ${failed.join(', ')}`);
}

/** Exits with a one-line message instead of a stack trace. */
export function fail(error) {
  console.error(`\n✗ ${error instanceof Error ? error.message : error}`);
  process.exit(1);
}
