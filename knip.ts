import type { KnipConfig } from 'knip';

/** Modules that are there for whoever needs them, whatever the features use of them today. */
const interfaces = [
  'libs/design-kit/index.ts',
  'libs/design-kit/NavigationBar/navBarHeight.ts',
  'libs/toasts/index.ts',
  'src/shared/design/index.ts',
  'src/shared/testIds/*.ts',
];

/** Packages that no import of ours names. */
const indirect = [
  // Asked for by near-api-js in the phone's bundle.
  'util',
  // Started by name in scripts/test.mjs.
  'dependency-cruiser',
  // Mounted by the yardstick in scripts/toolkit-only, which is left out below.
  '@th3rdwave/react-navigation-bottom-sheet',
  // Its files are read by path in scripts/pictures/kit.
  '@lobehub/fluent-emoji-3d',
];

const config: KnipConfig = {
  entry: [
    'scripts/*.{mjs,ts}',
    'scripts/**/*.mts',
    'scripts/pictures/{*,kit/index,kit/shaded}.ts',
    'scripts/messages/catalogueFiles.ts',
    'sandbox/main.ts',
    'src/Gallery/sections/*.tsx',
    'src/**/scenes.ts',
    'e2e/Scene.ts',
    'platform/**/*.native.{ts,tsx}',
    ...interfaces,
  ],
  project: ['*.{ts,js,mjs}', '{src,platform,libs,assets,sandbox,scripts,e2e}/**/*.{ts,tsx,mjs,mts}'],
  ignore: ['scripts/toolkit-only/**'],
  // Made when the bundler starts.
  ignoreUnresolved: [/en_GB\.json$/],
  ignoreExportsUsedInFile: true,
  ignoreDependencies: indirect,
  // A program of the system that cuts fonts down.
  ignoreBinaries: ['pyftsubset'],
  // Two names of one size are part of the kit.
  exclude: ['duplicates'],
};

export default config;
