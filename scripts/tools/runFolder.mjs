import { existsSync, mkdirSync, mkdtempSync, readdirSync, rmSync, statSync, utimesSync } from 'node:fs';
import { join, relative } from 'node:path';
import { root, toolEnv } from './run.mjs';

const MINUTE = 60_000;
const KEPT_MS = 30 * MINUTE;

/** Where this run keeps its results, from the project's folder. The programs that it starts get the same. */
export function getRunFolder() {
  if (process.env.ROZIV_RUN_FOLDER) return process.env.ROZIV_RUN_FOLDER;
  const runs = join(root, 'build/runs');
  mkdirSync(runs, { recursive: true });
  removeUnused(runs);
  const folder = mkdtempSync(join(runs, `${new Date().toTimeString().slice(0, 8).replaceAll(':', '')}-`));
  keepInUse(folder);
  return (toolEnv.ROZIV_RUN_FOLDER = process.env.ROZIV_RUN_FOLDER = relative(root, folder));
}

/** Shows other runs that the folder is needed, for as long as this program lives. */
export function keepInUse(folder) {
  const touch = () => existsSync(folder) && utimesSync(folder, new Date(), new Date());
  touch();
  setInterval(touch, 5 * MINUTE).unref();
}

/** Removes the folders in `parent` that no run has needed for half an hour. */
export function removeUnused(parent) {
  for (const folder of readdirSync(parent).map((name) => join(parent, name))) {
    const usedAt = statSync(folder, { throwIfNoEntry: false })?.mtimeMs;
    if (usedAt < Date.now() - KEPT_MS) rmSync(folder, { recursive: true, force: true });
  }
}
