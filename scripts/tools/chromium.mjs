import { accessSync, constants } from 'node:fs';
import { homedir } from 'node:os';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
/** On a Mac, programs with a window lie in folders of their own, which are not on PATH. */
const macPrograms = [homedir(), '/'].flatMap((folder) =>
  ['Chromium', 'Google Chrome'].map((name) =>
    join(folder, 'Applications', `${name}.app/Contents/MacOS`, name),
  ),
);
const isRoot = process.getuid?.() === 0;

/** Path of the browser for journeys and pictures: the setting CHROMIUM_PATH, else the one that is installed. */
export const findChromium = () =>
  process.env.CHROMIUM_PATH || findOnPath(names) || macPrograms.find(isProgram);

/**
 * The address bar's popup, which nobody sees, costs each window more than a second of processor time. Chromium heeds
 * only the last such list, so the second line repeats those of Playwright's that matter here.
 */
const featuresOff = [
  'WebUIOmniboxPopup,WebUIOmniboxAimPopup',
  'AvoidUnnecessaryBeforeUnloadCheckSync,DestroyProfileOnBrowserClose,HttpsUpgrades,HttpsFirstBalancedModeAutoEnable,LensOverlay,MediaRouter,PaintHolding,ThirdPartyStoragePartitioning,AvoidCorsURLLoaderRestartOnRedirect,OptimizationHints,NetworkTimeServiceQuerying,AimEnabled,PreconnectToSearch',
];

/** How Playwright starts that browser. Chromium's own sandbox refuses to run as root. */
export const chromiumOptions = () => ({
  executablePath: findChromium(),
  chromiumSandbox: !isRoot,
  args: [
    '--disable-background-networking',
    '--disable-component-update',
    `--disable-features=${featuresOff.join()}`,
  ],
});

/** Installs Chromium where the system's package manager may do it. */
export async function installChromium() {
  if (findChromium()) return;
  if (!isRoot || !findOnPath(['apt-get'])) {
    throw new Error('Chromium is missing: install it or Chrome, or name its program in CHROMIUM_PATH.');
  }
  console.log('Installing Chromium ...');
  const env = { DEBIAN_FRONTEND: 'noninteractive' };
  await run(['apt-get', 'update'], { env });
  await run(['apt-get', 'install', '-y', '--no-install-recommends', 'chromium'], { env });
}

function findOnPath(programs) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return programs.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
