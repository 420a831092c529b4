import { createHash } from 'node:crypto';
import { existsSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { root, run } from './run.mjs';

/** Everything that the browser build is made of. */
const inputs = [
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'src',
  'platform',
  'libs',
  'assets',
  'translations',
];

/**
 * The browser builds. `web` is the one that people run and journeys test, with the gallery and the test
 * handles of internal builds; `release` is what users would get.
 */
const builds = {
  web: { folder: 'dist/web', env: { EXPO_PUBLIC_GALLERY: '1' } },
  release: { folder: 'dist/release', env: { EXPO_PUBLIC_GALLERY: undefined } },
};

/**
 * Builds the app for the browser, unless the last build is of the same sources. Returns its folder.
 *
 * @param {keyof typeof builds} name
 */
export async function buildWeb(name = 'web') {
  const { folder, env } = builds[name];
  const stamp = join(root, `${folder}.hash`);
  const hash = hashInputs(env);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === hash) return folder;

  rmSync(stamp, { force: true });
  await run(['expo', 'export', '--platform', 'web', '--output-dir', folder], { env });
  writeFileSync(stamp, hash);
  return folder;
}

function hashInputs(env) {
  const hash = createHash('sha256').update(JSON.stringify(env));
  for (const file of inputs.flatMap(listFiles).filter((path) => !/\.(test|native)\.tsx?$/.test(path))) {
    hash.update(`\n${file}\n`).update(readFileSync(join(root, file)));
  }
  return hash.digest('hex');
}

function listFiles(path) {
  if (!existsSync(join(root, path))) return [];
  try {
    return readdirSync(join(root, path))
      .sort()
      .flatMap((name) => listFiles(`${path}/${name}`));
  } catch {
    return [path]; // a file, not a folder
  }
}
