// Compares the app's starts with those of a small one on the same packages, on a slow processor; counts the dropped
// frames of the features' motions, at normal speed, and sees whether memory grows with use. Ends with an error above
// the limits.
// "npm run measure Grow": only that feature's motions. "npm run measure starts", "… memory": only those.
import { loadSceneFiles } from './look/findScenes.mjs';
import { openPhone, openScene } from './look/openScene.mjs';
import { measureMemory } from './measure/memory.mjs';
import { countDroppedFrames, measureStart, slowDown } from './measure/slowPhone.mjs';
import { chromiumOptions, installChromium } from './tools/chromium.mjs';
import { installPackages } from './tools/packages.mjs';
import { buildWeb } from './tools/webBuild.mjs';

const START_ROUNDS = 5;
const MEMORY_LIMIT = 1.1;
/** The share of a motion's frames that may drop. */
const DROPPED_LIMIT = 0.01;

/** An element that shows that a screen is there, and how many times the yardstick's values it may take. */
const starts = [
  { name: 'toolkit only', build: 'toolkit', selector: '[data-testid="jars"]' },
  { name: 'signed out', build: 'release', selector: '[role="button"]', limits: { size: 1.3, start: 1.3 } },
  {
    name: 'home',
    build: 'release',
    selector: '[data-testid="balance"]',
    isSignedIn: true,
    limits: { start: 1.75 },
  },
];

await installPackages();
await installChromium();
const { chromium } = await import('@playwright/test');
const browser = await chromium.launch(chromiumOptions());

const feature = process.argv[2]?.toLowerCase();
const sceneFiles = await loadSceneFiles();
const motions = sceneFiles
  .filter(({ folders }) => !feature || folders.some((folder) => folder.toLowerCase() === feature))
  .flatMap(({ motions: listed = [] }) => listed);

const table = [['', 'packed scripts', 'shown after', 'dropped frames', 'memory']];
// Memory needs no quiet: it is weighed while the other builds are made.
if (!feature) await Promise.all([measureMemoryGrowth(), buildWeb('toolkit').then(() => buildWeb())]);
if (feature === 'memory') await measureMemoryGrowth();
if (!feature || feature === 'starts') await measureStarts();
for (const motion of motions) await measureMotion(motion);
await browser.close();

if (table.length === 1) {
  console.error(`No scenes.ts of ${process.argv[2]} lists motions.`);
  process.exit(1);
}
const widths = table[0].map((_, column) => Math.max(...table.map((row) => row[column]?.length ?? 0)));
console.log(table.map((row) => row.map((cell, column) => cell.padEnd(widths[column])).join('  ')).join('\n'));
process.exit(table.flat().some((cell) => cell.includes('ABOVE')) ? 1 : 0);

async function measureStarts() {
  for (const item of starts) {
    const { wallet } = (item.phone = await openPhone(browser, await buildWeb(item.build)));
    if (item.isSignedIn) await wallet.signIn({ account: 'demo' }).then(() => item.phone.settle());
    await wallet.control('PATCH settings', { isInternal: false });
    await wallet.page.goto('about:blank');
    item.results = [];
  }
  // They start in turns, so that whatever else the machine does slows all alike.
  for (let round = 0; round < START_ROUNDS; round++) {
    for (const { phone, selector, results } of starts) {
      const page = await phone.wallet.page.context().newPage();
      await slowDown(page);
      const start = await measureStart(page, phone.wallet.sandbox.url, selector);
      results.push({ ...start, ...(round === 0 && (await countDroppedFrames(page))) });
      await page.close();
    }
  }
  for (const { name, results, limits = {}, phone } of starts) {
    const compare = (key) => {
      const times = getMedian(results, key) / getMedian(starts[0].results, key);
      return results === starts[0].results ? '' : judge(times, limits[key]);
    };
    table.push([
      name,
      `${Math.round(getMedian(results, 'size') / 1000)} KB${compare('size')}`,
      `${Math.round(getMedian(results, 'start'))} ms${compare('start')}`,
      `${results[0].dropped} while it settles`,
    ]);
    await phone.close();
  }
}

async function measureMotion(motion) {
  const name = [motion.route ?? motion.section, motion.name].filter(Boolean).join(': ');
  const appDirectory = await buildWeb();
  const results = [];
  const isSmooth = ({ dropped, due }) => dropped <= due * DROPPED_LIMIT;
  // A third round decides where only one of the first two was smooth.
  const isUndecided = () => results.length === 2 && isSmooth(results[0]) !== isSmooth(results[1]);
  while (results.length < 2 || isUndecided()) {
    const phone = await openPhone(browser, appDirectory, { narrow: motion.narrow });
    const { wallet } = phone;
    if (!(await openScene(phone, motion))) throw new Error(`${name} did not open`);
    await motion.act?.(wallet);
    await wallet.page.waitForTimeout(motion.waitMs ?? 0);
    results.push(await countDroppedFrames(wallet.page, () => motion.move?.(wallet)));
    await phone.close();
  }
  const middle = results.sort((one, other) => one.dropped / one.due - other.dropped / other.due)[
    results.length >> 1
  ];
  const verdict = isSmooth(middle) ? '' : ` (ABOVE ${DROPPED_LIMIT * 100} %)`;
  table.push([name, '', '', `${middle.dropped} of ${middle.due}${verdict}`]);
}

async function measureMemoryGrowth() {
  // Interpreted, as on a phone: a browser goes on compiling what runs often, and would count that code too.
  const options = chromiumOptions();
  const args = [...options.args, '--js-flags=--no-sparkplug --no-maglev --no-turbofan'];
  const interpreter = await chromium.launch({ ...options, args });
  const phone = await openPhone(interpreter, await buildWeb('release'));
  const scenes = sceneFiles.flatMap((file) => file.scenes ?? []);
  const { afterOne, afterFive } = await measureMemory(phone, scenes);
  await phone.close();
  await interpreter.close();
  const inMegabytes = (bytes) => `${(bytes / 1e6).toFixed(1)} MB`;
  table.push(['one round of all screens', '', '', '', inMegabytes(afterOne)]);
  table.push(['five rounds', '', '', '', inMegabytes(afterFive) + judge(afterFive / afterOne, MEMORY_LIMIT)]);
}

function judge(times, limit) {
  const verdict = limit ? `, ${times <= limit ? 'within' : 'ABOVE'} ${limit}` : '';
  return ` (x${times.toFixed(2)}${verdict})`;
}

function getMedian(results, key) {
  return results.map((result) => result[key]).sort((a, b) => a - b)[results.length >> 1];
}
