import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { exportApp } from './exportApp.mjs';
import { root } from './run.mjs';
import { getRunFolder } from './runFolder.mjs';

/**
 * Builds a phone's script bundle as a release has it, and checks that nothing for developers is in it.
 *
 * @param {'android' | 'ios'} platform
 */
export async function checkPhoneBuild(platform) {
  const folder = `${getRunFolder()}/${platform}`;
  await exportApp(platform, folder, {
    env: { EXPO_PUBLIC_GALLERY: undefined },
    flags: ['--source-maps'],
  });
  const maps = readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' }).filter((name) =>
    name.endsWith('.map'),
  );
  const sources = maps.flatMap((name) => JSON.parse(readFileSync(join(root, folder, name), 'utf8')).sources);
  if (!sources.some((path) => path.startsWith('/src/')))
    throw new Error('The bundle holds no source of the app');
  const strangers = sources.filter((path) =>
    /^\/(src\/(Gallery|testing)|sandbox|e2e|scripts)\/|^\/src\/.*\/scenes\.ts$/.test(path),
  );
  if (strangers.length > 0) throw new Error(`The release bundle holds ${strangers.join(', ')}`);
}
