// Packages that ship untranspiled or ES-module code have to pass through Babel.
const transpiled = [
  '(jest-)?react-native',
  '@react-native',
  'expo',
  '@expo',
  '@gorhom',
  '@react-navigation',
  'near-api-js',
  '@noble',
  '@scure',
  'micro-',
  'borsh',
  'react-intl',
  '@formatjs',
  'intl-messageformat',
  'lottie',
];

module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: 'jest-fixed-jsdom',
  setupFiles: ['./jest.setup.js'],
  // In a fresh clone the first tests that start the store translate most of the app, while builds run beside them.
  testTimeout: 300_000,
  // A worker keeps a little of every file that it has run.
  workerIdleMemoryLimit: '1GB',
  modulePathIgnorePatterns: ['<rootDir>/(android|build|dist|ios)/'],
  testMatch: ['**/*.test.ts?(x)'],
  transformIgnorePatterns: [`node_modules/(?!(${transpiled.join('|')}))`],
};
