import { readdirSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { root } from './run.mjs';
import { startSandbox } from './sandbox.mjs';

const folder = join(root, 'sandbox/');
const { cache } = createRequire(import.meta.url);

/**
 * A sandbox that starts afresh, with a new world, whenever its sources change. While they don't load, the
 * last one goes on. Returns what tells the port of the present one.
 */
export async function startLiveSandbox(options) {
  let state = readState();
  let sandbox = await startSandbox(options);

  const restart = async () => {
    for (const path of Object.keys(cache)) if (path.startsWith(folder)) delete cache[path];
    const last = sandbox;
    sandbox = await startSandbox(options);
    last.close();
    console.log('The sandbox has reloaded, with a new world: sign in again.');
  };
  // Polling finds all: a watcher loses files that an editor saves by replacing them.
  const watch = async () => {
    for (;;) {
      await wait(500);
      const before = state;
      state = readState();
      if (state !== before)
        await restart().catch((error) => console.error('The sandbox stays as it was:', error));
    }
  };
  void watch();
  return () => Number(new URL(sandbox.url).port);
}

const readState = () =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((path) => /(?<!\.test)\.(ts|json)$/.test(path))
    .map((path) => `${path} ${statSync(join(folder, path), { throwIfNoEntry: false })?.mtimeMs}`)
    .join();
