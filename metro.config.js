const { getDefaultConfig } = require('expo/metro-config');

require('tsx/cjs/api').require('./scripts/messages/catalogueFiles.ts', __filename).writeBritishCatalogue();

const config = getDefaultConfig(__dirname);

// Public settings are written into the transformed files, which Metro keeps for the next build: a build
// with other settings must not find them.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

module.exports = config;
