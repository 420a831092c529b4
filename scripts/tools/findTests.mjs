import { readdirSync } from 'node:fs';
import { join, relative, resolve } from 'node:path';
import { root } from './run.mjs';

const rooms = ['src', 'libs', 'platform', 'assets', 'sandbox', 'scripts', 'e2e'];

/** The unit tests and journeys that a word means: a folder, a file, or a file's name. Journeys take ":line" too. */
export function findTests(word) {
  const [name, line] = word.split(':');
  const path = relative(root, resolve(root, name));
  const found = rooms
    .flatMap((room) => readdirSync(join(root, room), { recursive: true }).map((file) => `${room}/${file}`))
    .filter(
      (file) => file.startsWith(`${path}/`) || `/${file}`.endsWith(`/${path}`) || file.includes(`/${name}.`),
    );
  return {
    units: found.filter((file) => /\.test\.tsx?$/.test(file)),
    journeys: found
      .filter((file) => /\.spec\.ts$/.test(file))
      .map((file) => (line ? `${file}:${line}` : file)),
  };
}
