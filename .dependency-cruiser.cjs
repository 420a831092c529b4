// The borders between the rooms of the house. Imports of types alone don't count.
const { readFileSync, readdirSync } = require('node:fs');

const feature = '^src/(?!App/|Gallery/|shared/|utils/|localisation/)([^/]+)/';
const tests = '\\.test\\.tsx?$|^src/testing/|/scenes\\.ts$';
const navigator = '(/|^)[^/]*(Navigator|[Rr]outes|[Ss]heets)\\.tsx?$|^src/App/navigation/|^src/Gallery/';

/** Components that their feature offers to others: they say "@shared" in a comment. */
const offered = readdirSync(`${__dirname}/src`, { recursive: true })
  .map((path) => `src/${path}`)
  .filter((path) => /\/components\/.*\.tsx?$/.test(path))
  .filter((path) => /@shared\b/.test(readFileSync(`${__dirname}/${path}`, 'utf8')));

module.exports = {
  forbidden: [
    {
      name: 'no-cycle',
      comment: 'Two modules need each other: move the fact they share down.',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
    {
      name: 'store-without-components',
      comment: 'State knows nothing of what shows it.',
      severity: 'error',
      from: { path: '^src/.*/store/', pathNot: tests },
      to: { path: '^src/.*\\.tsx$' },
    },
    {
      name: 'screens-from-navigators-only',
      comment: 'A screen is opened by its route. What others may use is no screen.',
      severity: 'error',
      from: { path: '^src/', pathNot: [navigator, '^src/.*/screens/', tests] },
      to: { path: '^src/.*/screens/' },
    },
    {
      name: 'screens-load-lazily',
      comment: 'Import screens with lazy(() => import(...)): each is a file of its own in the browser.',
      severity: 'error',
      from: { path: navigator, pathNot: '/screens/' },
      to: { path: '^src/.*/screens/', dynamic: false },
    },
    {
      name: 'components-stay-in-their-feature',
      comment:
        'What is meant for other features stands in components/shared, or says "@shared" in a comment.',
      severity: 'error',
      from: { path: feature, pathNot: tests },
      to: {
        path: '^src/(?!shared/).*/components/',
        pathNot: ['^src/$1/', '/components/shared/', ...offered],
      },
    },
    {
      name: 'platform-and-libs-stand-alone',
      comment: 'They know nothing of the app.',
      severity: 'error',
      from: { path: '^(platform|libs)/' },
      to: { path: '^(src|sandbox|e2e)/' },
    },
    {
      name: 'platform-below-libs',
      severity: 'error',
      from: { path: '^platform/' },
      to: { path: '^libs/' },
    },
    {
      name: 'utils-below-all',
      comment: 'src/utils holds pure helpers.',
      severity: 'error',
      from: { path: '^src/utils/' },
      to: { path: '^src/(?!utils/)' },
    },
    {
      name: 'shared-below-features',
      comment: 'What both need moves down; what only features use moves up to one of them.',
      severity: 'error',
      from: { path: '^src/shared/', pathNot: tests },
      to: { path: `${feature}|^src/App/` },
    },
    {
      name: 'sandbox-apart',
      comment: 'The app must not hold its stand-in world.',
      severity: 'error',
      from: { path: '^(src|platform|libs)/', pathNot: [tests, '^src/Gallery/'] },
      to: { path: '^(sandbox|e2e|scripts|src/testing)/' },
    },
    {
      name: 'scenes-apart',
      comment: 'Only the tools load scenes.',
      severity: 'error',
      from: { pathNot: tests },
      to: { path: '^src/.*/scenes\\.ts$' },
    },
    {
      name: 'sandbox-knows-types-only',
      comment: 'Of the app, the stand-in world knows the types of requests and answers.',
      severity: 'error',
      from: { path: '^sandbox/', pathNot: tests },
      to: { path: '^(src|platform|libs)/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '^(assets|translations)/' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: false,
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.js', '.mjs', '.json'], mainFields: ['main'] },
  },
};
