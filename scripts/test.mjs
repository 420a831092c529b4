// Runs everything that CI checks. Arguments choose steps ("npm test types units"), or files and folders of
// unit tests and journeys ("npm test src/Grow e2e/swipe.spec.ts:14"); a file's name alone is enough.
import { readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { installChromium } from './tools/chromium.mjs';
import { findTests } from './tools/findTests.mjs';
import { installPackages } from './tools/packages.mjs';
import { checkPhoneBuild } from './tools/phoneBuild.mjs';
import { root, run } from './tools/run.mjs';
import { getRunFolder } from './tools/runFolder.mjs';
import { runSteps } from './tools/runSteps.mjs';
import { buildWeb } from './tools/webBuild.mjs';

const results = join(root, getRunFolder());
const unitResults = join(results, 'units.json');
const journeyResults = join(results, 'journeys.json');

/** The files that the arguments chose; without any, a step runs all. */
const files = { units: [], journeys: [] };

/** Rules that ask for types hold the whole program in memory; by default Node grants a small machine 2 GB. */
const roomForTypes = { NODE_OPTIONS: '--max-old-space-size=6144' };

const tsc = (config) => {
  const notes = `build/cache/${config}.tsbuildinfo`;
  return run(['tsc', '--noEmit', '--project', config, '--incremental', '--tsBuildInfoFile', notes], {
    env: roomForTypes,
  });
};

/** The longest chains of steps first. `cores` is about what a step keeps busy. */
const steps = [
  { name: 'web', cores: 4, run: () => buildWeb() },
  {
    name: 'units',
    cores: 4,
    run: () =>
      run([
        'jest',
        `--maxWorkers=${Math.min(files.units.length > 0 ? 2 : 4, availableParallelism())}`,
        '--json',
        `--outputFile=${unitResults}`,
        // Of a whole run only the failures are of interest. With few files that reporter hides them.
        ...(files.units.length > 0 ? ['--runTestsByPath', ...files.units] : ['--reporters=summary']),
      ]),
  },
  {
    name: 'journeys',
    after: 'web',
    cores: 4,
    run: async () => {
      await installChromium();
      return run(
        [
          'playwright',
          'test',
          ...(files.journeys.length > 0 ? ['--retries=0', '--workers=2', ...files.journeys] : []),
        ],
        { env: { PLAYWRIGHT_JSON_OUTPUT_FILE: journeyResults } },
      );
    },
  },
  { name: 'lint', cores: 1, run: () => run(['eslint', '.'], { env: roomForTypes }) },
  { name: 'types', cores: 1, run: () => tsc('tsconfig.json') },
  { name: 'phone-types', cores: 1, run: () => tsc('tsconfig.native.json') },
  { name: 'android', cores: 4, run: () => checkPhoneBuild('android') },
  { name: 'ios', cores: 4, run: () => checkPhoneBuild('ios') },
  {
    name: 'borders',
    cores: 1,
    run: () => run(['depcruise', 'index.ts', 'src', 'platform', 'libs', 'sandbox']),
  },
  { name: 'unused', cores: 1, run: () => run(['knip', '--no-progress', '--no-config-hints']) },
  { name: 'messages', cores: 1, run: () => run(['tsx', 'scripts/messages.ts', '--check']) },
  { name: 'format', cores: 1, run: () => run(['prettier', '--check', '.']) },
];

const names = new Set();
for (const word of process.argv.slice(2)) {
  if (steps.some(({ name }) => name === word)) {
    names.add(word);
    continue;
  }
  const found = Object.entries(findTests(word)).filter(([, paths]) => paths.length > 0);
  if (found.length === 0) {
    console.error(`No step or test is called ${word}. Steps: ${steps.map(({ name }) => name).join(', ')}`);
    process.exit(1);
  }
  for (const [step, paths] of found) {
    names.add(step);
    files[step].push(...paths);
  }
}

await installPackages();
const chosen = steps.filter(({ name }) => names.size === 0 || names.has(name));
const failedSteps = await runSteps(chosen);

const counts = [countUnits(), countJourneys()];
const sum = (key) => counts.reduce((total, count) => total + count[key], 0);
if (failedSteps.length > 0) console.log(`\nFailed steps: ${failedSteps.join(', ')}`);
console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
process.exitCode = failedSteps.length > 0 ? 1 : 0;

function countUnits() {
  const result = readResult(unitResults);
  // A file that can't be loaded counts as one failed test: jest doesn't know how many it holds.
  return {
    passed: result?.numPassedTests ?? 0,
    failed: (result?.numFailedTests ?? 0) + (result?.numRuntimeErrorTestSuites ?? 0),
  };
}

function countJourneys() {
  const stats = readResult(journeyResults)?.stats;
  return { passed: (stats?.expected ?? 0) + (stats?.flaky ?? 0), failed: stats?.unexpected ?? 0 };
}

/** A step that was not chosen, or broke down early, leaves no result. */
function readResult(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return undefined;
  }
}
