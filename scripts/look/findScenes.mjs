import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { root } from '../tools/run.mjs';
import { loadTypeScript } from '../tools/sandbox.mjs';

/** What the `scenes.ts` files below src export, each with the folders that lead to it. */
export async function loadSceneFiles() {
  const files = readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' })
    .filter((path) => path.endsWith('/scenes.ts'))
    .map((path) => ({ path, folders: path.split('/').slice(0, -1) }));
  return Promise.all(
    files.map(async ({ path, folders }) => ({ folders, ...(await loadTypeScript(`src/${path}`)) })),
  );
}
