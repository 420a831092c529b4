// Runs everything that CI checks. Names of steps as arguments run only these: "npm test types units".
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { checkAndroid } from './tools/androidBuild.mjs';
import { installChromium } from './tools/chromium.mjs';
import { installPackages } from './tools/packages.mjs';
import { root, run } from './tools/run.mjs';
import { runSteps } from './tools/runSteps.mjs';
import { buildWeb } from './tools/webBuild.mjs';

const results = join(root, 'build/test');
const unitResults = join(results, 'units.json');
const journeyResults = join(results, 'journeys.json');

const tsc = (config) => {
  const notes = `build/cache/${config}.tsbuildinfo`;
  return run(['tsc', '--noEmit', '--project', config, '--incremental', '--tsBuildInfoFile', notes]);
};

/** The longest chains of steps first. `cores` is about what a step keeps busy. */
const steps = [
  { name: 'web', cores: 4, run: () => buildWeb() },
  {
    name: 'units',
    cores: 4,
    run: () => run(['jest', '--maxWorkers=4', '--json', `--outputFile=${unitResults}`]),
  },
  {
    name: 'journeys',
    after: 'web',
    cores: 4,
    run: async () => {
      await installChromium();
      return run(['playwright', 'test'], { env: { PLAYWRIGHT_JSON_OUTPUT_FILE: journeyResults } });
    },
  },
  { name: 'lint', cores: 1, run: () => run(['eslint', '.']) },
  { name: 'types', cores: 1, run: () => tsc('tsconfig.json') },
  { name: 'phone-types', cores: 1, run: () => tsc('tsconfig.native.json') },
  { name: 'android', cores: 4, run: checkAndroid },
  {
    name: 'borders',
    cores: 1,
    run: () => run(['depcruise', 'index.ts', 'src', 'platform', 'libs', 'sandbox']),
  },
  { name: 'unused', cores: 1, run: () => run(['knip', '--no-progress']) },
  { name: 'messages', cores: 1, run: () => run(['tsx', 'scripts/checkMessages.ts']) },
  { name: 'format', cores: 1, run: () => run(['prettier', '--check', '.']) },
];

const names = process.argv.slice(2);
const unknown = names.filter((name) => !steps.some((step) => step.name === name));
if (unknown.length > 0) {
  console.error(`No such step: ${unknown.join(', ')}. Steps: ${steps.map(({ name }) => name).join(', ')}`);
  process.exit(1);
}

await installPackages();
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

const chosen = steps.filter(({ name }) => names.length === 0 || names.includes(name));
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
