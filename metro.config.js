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

// In the browser a package's modules run when something of them is first used, not when they are imported: a start
// needs few of them. So do the imports of a component's file. Our other modules, and the app's own assembly, run
// theirs at once and in order, since some register themselves.
const RUNS_IMPORTS_ON_USE = /node_modules|(?<!App[\\/]\w+)\.tsx$|design[\\/]index\.ts$/;
const eagerFiles = new Proxy({}, { has: (_, path) => !RUNS_IMPORTS_ON_USE.test(path) });
config.transformer.getTransformOptions = async (_, { platform }) => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: platform === 'web' && { blockList: eagerFiles },
    unstable_memoizeInlineRequires: true,
  },
});

// Modules of packages that others take the place of in the browser.
const REPLACED_ON_WEB = [
  // For the sake of one export this module of the stack would run all of React Native for the web.
  {
    importer: /@react-navigation[\\/]stack[\\/].*InteractionManager\.js$/,
    name: /^react-native/,
    by: require.resolve('./platform/interactionManager.ts'),
  },
  {
    importer: /react-native-gesture-handler[\\/].*PointerTracker/,
    name: /VelocityTracker$/,
    by: require.resolve('./platform/velocityTracker.ts'),
  },
  {
    importer: /@gorhom[\\/]bottom-sheet[\\/].*BottomSheetHostingContainer\./,
    name: /exports[\\/]View$/,
    by: require.resolve('./platform/sheetHost.tsx'),
  },
  {
    importer: /@gorhom[\\/]bottom-sheet[\\/].*useGestureEventsHandlersDefault\./,
    name: /clamp$/,
    by: require.resolve('./platform/sheetClamp.ts'),
  },
];
config.resolver.resolveRequest = (context, name, platform) => {
  const replaced =
    platform === 'web' &&
    REPLACED_ON_WEB.find((one) => one.importer.test(context.originModulePath) && one.name.test(name));
  return replaced
    ? { type: 'sourceFile', filePath: replaced.by }
    : context.resolveRequest(context, name, platform);
};

module.exports = config;
