import {spawn} from 'node:child_process';
import {fileURLToPath} from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));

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
 * @param {{env?: Record<string, string | undefined>, quiet?: boolean, allowFailure?: boolean}} options
 * @returns {Promise<{code: number | null, output: string}>}
 */
export function run(command, args = [], {env, quiet = false, allowFailure = false} = {}) {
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
      if (code === 0 || allowFailure) return resolve({code, output});
      if (quiet) console.error(output);
      reject(new Error(`${[command, ...args].join(' ')} ended with ${code}`));
    });
  });
}

/** For the ends of scripts: one clear line instead of a stack. */
export function fail(error) {
  console.error(`\n✗ ${error instanceof Error ? error.message : error}`);
  process.exit(1);
}
