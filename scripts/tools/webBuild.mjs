import { existsSync } from 'node:fs';
import { rename } from 'node:fs/promises';
import { join } from 'node:path';
import { exportApp } from './exportApp.mjs';
import { hashFiles } from './hashFiles.mjs';
import { root } from './run.mjs';
import { keepInUse, removeUnused } from './runFolder.mjs';
import { splitScript } from './splitScript.mjs';

/** What every build depends on. */
const tools = [
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'scripts/tools/splitScript.mjs',
  'scripts/tools/webBuild.mjs',
];
const app = ['index.ts', 'app.config.ts', 'public', 'src', 'platform', 'libs', 'assets', 'translations'];
/** No part of a build for the browser, or made by it. */
const notSources = /\.(test|native)\.tsx?$|\/scenes\.ts$|^translations\/en_GB/;

const wallet = { project: '.', inputs: app, firstScreens: ['Login', 'Home', 'TabBar'] };

const builds = {
  /** The one that people start and journeys test, with the gallery of controls. */
  web: { ...wallet, env: { EXPO_PUBLIC_GALLERY: '1' } },
  /** What users would get. */
  release: { ...wallet, env: { EXPO_PUBLIC_GALLERY: undefined } },
  /** A small app on the same packages, the yardstick for size and speed. */
  toolkit: { project: 'scripts/toolkit-only', inputs: ['scripts/toolkit-only'], env: {} },
};

/**
 * Makes a build for the browser, unless there is one of the same sources. Returns its folder, which is named
 * after the sources and never changes: other runs may serve it meanwhile.
 *
 * @param {keyof typeof builds} name
 */
export async function buildWeb(name = 'web') {
  const { project, inputs, firstScreens, env } = builds[name];
  const getFolder = () => `dist/${name}-${hashFiles([...tools, ...inputs], notSources)}`;
  let folder = getFolder();

  if (!existsSync(join(root, folder))) {
    const draft = `dist/${name}-draft-${process.pid}`;
    await exportApp('web', draft, { env: { ...env, EXPO_NO_BUNDLE_SPLITTING: '1' }, project });
    splitScript(join(root, draft), firstScreens);
    // When sources changed meanwhile, nobody knows which state went in: that build serves this run only.
    if (getFolder() !== folder) folder = draft;
    else await rename(join(root, draft), join(root, folder)).catch(unlessBuiltMeanwhile);
  }
  keepInUse(join(root, folder));
  removeUnused(join(root, 'dist'));
  return folder;
}

function unlessBuiltMeanwhile(error) {
  if (error.code !== 'ENOTEMPTY' && error.code !== 'EEXIST') throw error;
}
