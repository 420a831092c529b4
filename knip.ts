import type { KnipConfig } from 'knip';

/** Modules that features still to come will use. Take a line out once a feature uses the module. */
const awaited: string[] = [];

const config: KnipConfig = {
  entry: [
    'index.ts!',
    'scripts/*.{mjs,ts}',
    'sandbox/main.ts',
    'src/Gallery/sections/*.tsx',
    'platform/**/*.native.{ts,tsx}!',
    ...awaited,
  ],
  project: ['*.{ts,js,mjs}', '{src,platform,libs,assets,sandbox,scripts,e2e}/**/*.{ts,tsx,mjs}'],
  ignore: ['scripts/toolkit-only/**'],
  ignoreExportsUsedInFile: true,
  // Started by name in scripts/test.mjs.
  ignoreDependencies: ['dependency-cruiser'],
};

export default config;
