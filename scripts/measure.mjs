// Compares the app with a small one on the same packages, on a slow processor: script size, start, smoothness.
import { gzipSync } from 'node:zlib';
import { chromiumOptions, installChromium } from './tools/chromium.mjs';
import { installPackages } from './tools/packages.mjs';
import { getDemoWallet, loadTypeScript, startSandbox } from './tools/sandbox.mjs';
import { buildWeb } from './tools/webBuild.mjs';

const SLOWDOWN = 4;
const ROUNDS = 5;
const WATCHED_MS = 2000;
const FRAME_MS = 1000 / 60;

/** A text that shows that a screen is there, and how many times the yardstick's values it may take. */
const cases = [
  { name: 'toolkit only', build: 'toolkit', text: '2 jars' },
  { name: 'signed out', build: 'release', text: 'Secret phrase', limits: { size: 1.5, start: 1.5 } },
  { name: 'home', build: 'release', text: 'Available balance', isSignedIn: true, limits: { start: 2 } },
  // A page of the gallery, so its size and start say nothing.
  { name: 'fee counting', build: 'web', page: '?gallery=FeeWidget', text: 'Get 25% off', act: lowerFee },
];

await installPackages();
await installChromium();
const { chromium } = await import('@playwright/test');
const { signIn } = await loadTypeScript('e2e/signIn.ts');
const { phrase } = await getDemoWallet();

const browser = await chromium.launch(chromiumOptions());
for (const item of cases) {
  item.sandbox = await startSandbox({
    appDirectory: await buildWeb(item.build),
    settings: { isInternal: item.build === 'web' },
  });
  item.context = await browser.newContext({ viewport: { width: 375, height: 812 }, deviceScaleFactor: 2 });
  item.results = [];
  if (!item.isSignedIn) continue;
  const page = await item.context.newPage();
  await page.goto(item.sandbox.url);
  await signIn(page, phrase);
  await page.close();
}
// In turns, so that whatever else the machine does slows all alike.
for (let round = 0; round < ROUNDS; round++) {
  for (const item of cases) item.results.push(await measure(item));
}
printTable();
await browser.close();
cases.forEach(({ sandbox }) => sandbox.close());

async function measure({ context, sandbox, page: address = '', text, act }) {
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Network.setCacheDisabled', { cacheDisabled: true });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });

  const scripts = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  await page.addInitScript((wanted) => {
    const look = () => {
      const { textContent } = document.getElementById('root') ?? {};
      const isShown = textContent?.includes(wanted) || document.querySelector(`[placeholder="${wanted}"]`);
      if (isShown) window.shownAt = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  }, text);
  await page.goto(`${sandbox.url}/${address}`);
  const start = await (await page.waitForFunction(() => window.shownAt)).jsonValue();
  const loaded = await Promise.all(scripts);
  const size = loaded.reduce((sum, body) => sum + gzipSync(body).length, 0);

  await act?.(page);
  const frames = await page.evaluate(countFrames, WATCHED_MS);
  await page.close();
  return { size, start, dropped: Math.max(0, Math.round(WATCHED_MS / FRAME_MS) - frames) };
}

/** Watches an ad, and waits until just before the lower fee and total begin to count, three seconds later. */
async function lowerFee(page) {
  // A phone has no mouse pointer, which costs time at every frame.
  await page.getByTestId('playAdButton').dispatchEvent('click');
  await page.getByText('2/3').waitFor();
  await page.waitForTimeout(2500);
}

/** Runs in the page: the frames drawn while the screen settles. */
function countFrames(duration) {
  return new Promise((resolve) => {
    const begun = performance.now();
    let frames = 0;
    const count = () => {
      frames++;
      if (performance.now() - begun < duration) requestAnimationFrame(count);
      else resolve(frames);
    };
    requestAnimationFrame(count);
  });
}

function printTable() {
  const middle = (results, key) => results.map((result) => result[key]).sort((a, b) => a - b)[ROUNDS >> 1];
  const yardstick = cases[0].results;
  const compare = ({ results, limits }, key) => {
    const limit = limits?.[key];
    if (!limit) return '';
    const times = middle(results, key) / middle(yardstick, key);
    return ` (x${times.toFixed(2)}, ${times <= limit ? 'within' : 'ABOVE'} ${limit})`;
  };
  const rows = cases.map((item) => [
    item.name,
    `${Math.round(middle(item.results, 'size') / 1000)} KB${compare(item, 'size')}`,
    `${Math.round(middle(item.results, 'start'))} ms${compare(item, 'start')}`,
    `${middle(item.results, 'dropped')} of ${Math.round(WATCHED_MS / FRAME_MS)}`,
  ]);
  const table = [['', 'packed scripts', 'shown after', 'dropped frames'], ...rows];
  const widths = table[0].map((_, column) => Math.max(...table.map((row) => row[column].length)));
  console.log(
    table.map((row) => row.map((cell, column) => cell.padEnd(widths[column])).join('  ')).join('\n'),
  );
}
