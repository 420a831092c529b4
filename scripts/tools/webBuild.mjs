import { createHash } from 'node:crypto';
import { existsSync, readFileSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { exportApp } from './exportApp.mjs';
import { root } from './run.mjs';

/** What every build depends on. */
const tools = ['babel.config.js', 'metro.config.js', 'package-lock.json'];
const app = ['index.ts', 'app.config.ts', 'public', 'src', 'platform', 'libs', 'assets', 'translations'];

const builds = {
  /** The one that people start and journeys test, with the gallery of controls. */
  web: { project: '.', inputs: app, env: { EXPO_PUBLIC_GALLERY: '1' } },
  /** What users would get. */
  release: { project: '.', inputs: app, env: { EXPO_PUBLIC_GALLERY: undefined } },
  /** A small app on the same packages, the yardstick for size and speed. */
  toolkit: { project: 'scripts/toolkit-only', inputs: ['scripts/toolkit-only'], env: {} },
};

/**
 * Makes a build for the browser, unless the last one is of the same sources. Returns its folder.
 *
 * @param {keyof typeof builds} name
 */
export async function buildWeb(name = 'web') {
  const { project, inputs, env } = builds[name];
  const folder = `dist/${name}`;
  const stamp = join(root, `${folder}.hash`);
  const hash = hashFiles([...tools, ...inputs]);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === hash) return folder;

  rmSync(stamp, { force: true });
  await exportApp('web', folder, { env, project });
  writeFileSync(stamp, hash);
  return folder;
}

function hashFiles(paths) {
  const hash = createHash('sha256');
  for (const file of paths.flatMap(listFiles).filter((path) => !/\.(test|native)\.tsx?$/.test(path))) {
    hash.update(`\n${file}\n`).update(readFileSync(join(root, file)));
  }
  return hash.digest('hex');
}

function listFiles(path) {
  const found = statSync(join(root, path), { throwIfNoEntry: false });
  if (!found?.isDirectory()) return found ? [path] : [];
  return readdirSync(join(root, path))
    .filter((name) => !name.startsWith('.'))
    .sort()
    .flatMap((name) => listFiles(`${path}/${name}`));
}
