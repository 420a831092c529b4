import { createHash } from 'node:crypto';
import { readFileSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './run.mjs';

/**
 * A text that changes with the names and contents of files and folders of the project.
 *
 * @param {string[]} paths
 * @param {RegExp} [ignored] Files that don't count.
 */
export function hashFiles(paths, ignored) {
  const hash = createHash('sha256');
  for (const file of paths.flatMap(listFiles).filter((path) => !ignored?.test(path))) {
    hash.update(`\n${file}\n`).update(readFileSync(join(root, file)));
  }
  return hash.digest('hex').slice(0, 12);
}

function listFiles(path) {
  const found = statSync(join(root, path), { throwIfNoEntry: false });
  if (!found?.isDirectory()) return found ? [path] : [];
  return readdirSync(join(root, path))
    .filter((name) => !name.startsWith('.'))
    .sort()
    .flatMap((name) => listFiles(`${path}/${name}`));
}
