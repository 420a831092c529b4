import type { KnipConfig } from 'knip';

/** Modules that are there for whoever needs them, whatever the features use of them today. */
const interfaces = [
  'libs/design-kit/index.ts',
  'libs/design-kit/NavigationBar/navBarHeight.ts',
  'libs/toasts/index.ts',
  'src/shared/design/index.ts',
  'src/shared/testIds/*.ts',
];

/** What the core holds ready for features still to come. Take a line out once they are there. */
const awaited = [
  'src/*/store/*.ts',
  'src/shared/analytics/*.ts',
  'src/shared/chain/**/*.ts',
  'src/shared/codepush/*.ts',
  'src/shared/errors/*.ts',
  'src/shared/hooks/*.ts',
  'src/shared/links/*.ts',
  'src/shared/relayer/*.ts',
  'src/shared/store/**/*.ts',
  'src/shared/ui/**/*.{ts,tsx}',
  'src/utils/*.ts',
];

/** Packages that no import of ours names. */
const indirect = [
  // Asked for by the navigation packages, and by near-api-js in the phone's bundle.
  '@react-native-masked-view/masked-view',
  'util',
  // Started by name in scripts/test.mjs.
  'dependency-cruiser',
  // For features still to come.
  '@react-navigation/bottom-tabs',
];

const config: KnipConfig = {
  entry: [
    'scripts/*.{mjs,ts}',
    'scripts/**/*.mts',
    'scripts/pictures/{*,kit/index}.ts',
    'sandbox/main.ts',
    'src/Gallery/sections/*.tsx',
    'src/**/scenes.ts',
    'e2e/Scene.ts',
    'platform/**/*.native.{ts,tsx}',
    ...interfaces,
    ...awaited,
  ],
  project: ['*.{ts,js,mjs}', '{src,platform,libs,assets,sandbox,scripts,e2e}/**/*.{ts,tsx,mjs,mts}'],
  ignore: ['scripts/toolkit-only/**'],
  ignoreExportsUsedInFile: true,
  ignoreDependencies: indirect,
  // A program of the system that cuts fonts down.
  ignoreBinaries: ['pyftsubset'],
  // Two names of one size are part of the kit.
  exclude: ['duplicates'],
};

export default config;
