import { spawn } from 'node:child_process';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** The project's folder. */
export const root = fileURLToPath(new URL('../..', import.meta.url));

/** Settings of every tool run: the project's own tools come first, and none asks questions or phones home. */
export const toolEnv = {
  ...process.env,
  PATH: [join(root, 'node_modules/.bin'), process.env.PATH].join(delimiter),
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};

/**
 * Runs a command in the project's folder and resolves with what it printed. Fails with the same text when
 * the command fails. `show` passes the output on as it comes instead.
 *
 * @param {string[]} command
 * @param {{ env?: Record<string, string | undefined>, show?: boolean, cwd?: string }} [options]
 * @returns {Promise<string>}
 */
export function run(command, options) {
  return new Promise((resolve, reject) => {
    const child = start(command, options);
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('error', reject);
    child.on('close', (code, signal) => {
      if (code === 0) resolve(output);
      else reject(new Error(`${output}\n${command.join(' ')}: ended with ${signal ?? code}`));
    });
  });
}

// By itself a signal ends this program without an "exit" event, and what it started would go on.
process.once('SIGINT', () => process.exit(130));
process.once('SIGTERM', () => process.exit(143));

/** Starts a command that ends with this program at the latest. */
export function start([program, ...args], { env = {}, show = false, cwd = root } = {}) {
  const output = show ? 'inherit' : 'pipe';
  const child = spawn(program, args, {
    cwd,
    env: { ...toolEnv, ...env },
    stdio: ['ignore', output, output],
  });
  const stop = () => child.kill();
  process.once('exit', stop);
  child.once('exit', () => process.off('exit', stop));
  return child;
}
