// Pictures every screen of the app with the demo wallet, one sheet a feature, and every page of the gallery.
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { chromiumOptions, installChromium } from './tools/chromium.mjs';
import { installPackages } from './tools/packages.mjs';
import { root } from './tools/run.mjs';
import { getDemoWallet, loadTypeScript, startSandbox } from './tools/sandbox.mjs';
import { buildWeb } from './tools/webBuild.mjs';

/** For routes that show something only with parameters: { TokenDetails: { symbol: 'ROZIV' } }. */
const sampleParams = {};

const PHONE = { width: 375, height: 812 };
/** Long enough for screens that play something when they open. */
const SETTLING_MS = 4000;
const PAGES_AT_ONCE = 4;

await installPackages();
await installChromium();
const { chromium } = await import('@playwright/test');
const { signIn } = await loadTypeScript('e2e/signIn.ts');

const folder = join(root, 'build/look');
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });

const sandbox = await startSandbox({
  appDirectory: await buildWeb(),
  settings: { isInternal: true, isE2E: true },
});
const browser = await chromium.launch(chromiumOptions());
const context = await browser.newContext({ viewport: PHONE, deviceScaleFactor: 2, locale: 'en-US' });

/** Pictures by feature and route; a route that can't be opened yet has none. */
const pictures = {};
const routeNames = new Set();
let lastPicture = Promise.resolve();
await pictureRoutes();
await signInDemoWallet();
await pictureRoutes();
for (const [feature, screens] of Object.entries(pictures)) await writeSheet(feature, screens);

const sections = readdirSync(join(root, 'src/Gallery/sections')).map((file) => file.replace('.tsx', ''));
await inTurns(sections, pictureSection);

await browser.close();
sandbox.close();
console.log(`Pictures are in ${folder}`);
const missing = [...routeNames].filter((name) => !Object.values(pictures).some((screens) => screens[name]));
if (missing.length > 0) console.log(`Not opened: ${missing.join(', ')}. Do they need sample parameters?`);

async function signInDemoWallet() {
  const page = await openPage();
  await signIn(page, (await getDemoWallet()).phrase);
  await page.close();
}

/** Pictures all routes that can be reached now. A navigator's own routes are known once it has been opened. */
async function pictureRoutes() {
  const seen = new Set();
  let found = await pictureRoute({ path: [] });
  while (found.length > 0) {
    const fresh = found.filter(({ path }) => !seen.has(path.at(-1)) && seen.add(path.at(-1)));
    found = (await inTurns(fresh, pictureRoute)).flat();
  }
}

/** Opens a route by those that lead to it, and returns the routes that are known then. */
async function pictureRoute({ feature, path }) {
  const page = await openPage();
  const name = path.at(-1);
  for (const step of path) {
    await page.evaluate(
      ([route, params]) => window.rozivWorld.navigate(route, params),
      [step, sampleParams[step]],
    );
    await page.waitForTimeout(SETTLING_MS);
  }
  if (name) {
    pictures[feature] ??= {};
    routeNames.add(name);
    const isOpen = (await page.evaluate(() => window.rozivWorld.getRoute())) === name;
    if (isOpen) pictures[feature][name] = await takePicture(page);
  }
  const routes = await page.evaluate(() => window.rozivWorld.routes);
  await page.close();
  return Object.entries(routes).flatMap(([owner, names]) =>
    names.map((next) => ({ feature: owner, path: [...path, next] })),
  );
}

/** One page after another, each in front: the browser draws pages behind others in pieces. */
function takePicture(page, options) {
  lastPicture = lastPicture.then(() => page.bringToFront()).then(() => page.screenshot(options));
  return lastPicture;
}

async function openPage(query = '') {
  const page = await context.newPage();
  page.on('pageerror', (error) => console.log(`${query || 'App'}: ${error.stack ?? error}`));
  await page.goto(`${sandbox.url}/${query}`);
  if (!query) await page.waitForFunction(() => window.rozivWorld?.getRoute?.());
  return page;
}

/** The screens of one feature side by side, with their names. */
async function writeSheet(feature, screens) {
  const cards = Object.entries(screens).map(
    ([name, picture]) =>
      `<figure><figcaption>${name}</figcaption><img src="data:image/png;base64,${picture.toString('base64')}"></figure>`,
  );
  if (cards.length === 0) return;
  const page = await browser.newPage({
    viewport: { width: Math.min(cards.length, 5) * 395 + 20, height: 400 },
  });
  await page.setContent(`<style>
    body { display: flex; flex-wrap: wrap; gap: 20px; margin: 20px; background: #444; color: white; font: 16px sans-serif }
    figure { margin: 0 } figcaption { margin-bottom: 8px } img { width: 375px; display: block }
  </style>${cards.join('')}`);
  await page.screenshot({ path: join(folder, `${feature}.png`), fullPage: true });
  await page.close();
}

/** A page of the gallery at its full height. */
async function pictureSection(name) {
  const page = await openPage(`?gallery=${name}`);
  await page.waitForTimeout(SETTLING_MS);
  const height = await page.evaluate(() =>
    Math.max(...[...document.querySelectorAll('#root *')].map((element) => element.scrollHeight)),
  );
  await page.setViewportSize({ ...PHONE, height: Math.max(PHONE.height, height) });
  await page.waitForTimeout(SETTLING_MS);
  await takePicture(page, { path: join(folder, `gallery-${name}.png`) });
  await page.close();
}

/** Handles a few items at a time; the results come in the order of the items. */
async function inTurns(items, handle) {
  const waiting = [...items.entries()];
  const results = [];
  const work = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) results[next[0]] = await handle(next[1]);
  };
  await Promise.all(Array.from({ length: PAGES_AT_ONCE }, work));
  return results;
}
