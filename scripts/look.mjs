// Pictures screens into build/look: "npm run look [feature] [language] [narrow] [large] [part of a scene's name ...]".
// A feature is a folder on the way to a scenes.ts, the owner of routes, or "Gallery". Without one: everything.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { findFlaws } from './look/findFlaws.mjs';
import { loadSceneFiles } from './look/findScenes.mjs';
import { openPhone, openScene } from './look/openScene.mjs';
import { chromiumOptions, installChromium } from './tools/chromium.mjs';
import { installPackages } from './tools/packages.mjs';
import { root } from './tools/run.mjs';
import { buildWeb } from './tools/webBuild.mjs';

const PHONES_AT_ONCE = 3;
/** Up to so many scenes are drawn with two pixels a point. */
const FEW = 3;

const words = process.argv.slice(2);
const language = words.find((word) => /^[a-z]{2}(-[A-Z]{2})?$/.test(word));
const modes = ['narrow', 'large'].filter((mode) => words.includes(mode));
const [feature, ...parts] = words.filter((word) => word !== language && !modes.includes(word));
const isFeature = (name) => !feature || name.toLowerCase() === feature.toLowerCase();
const getCaption = ({ route, section, name }) => [route ?? section, name].filter(Boolean).join(': ');
const isChosen = (scene) =>
  parts.length === 0 || parts.some((part) => getCaption(scene).toLowerCase().includes(part.toLowerCase()));

await installPackages();
await installChromium();
// A scene that holds many answers back leaves the browser no connection for a font, and the picture would wait for it.
process.env.PW_TEST_SCREENSHOT_NO_FONTS_READY = '1';
const { chromium } = await import('@playwright/test');
const { startFilm } = await import('./look/film.mjs');
const { writeSheets } = await import('./look/writeSheets.mjs');
const [appDirectory, browser] = await Promise.all([buildWeb(), chromium.launch(chromiumOptions())]);

const listed = (await loadSceneFiles()).flatMap(({ folders, scenes = [] }) =>
  scenes.map((scene) => ({ ...scene, folders, feature: folders.find(isFeature) })),
);
// `PostLoginProcessing` stands only for the moment in which the tabs take the place of the sign-in.
const knownRoutes = new Set(['PostLoginProcessing', ...listed.map(({ route }) => route)]);
const sections = readdirSync(join(root, 'src/Gallery/sections'))
  .filter((file) => file.endsWith('.tsx') && isFeature('Gallery'))
  .map((file) => ({ feature: 'Gallery', section: file.replace('.tsx', '') }));

const waiting = [...listed.filter((scene) => scene.feature), ...sections].filter(isChosen);
const taken = [];
let lastPicture = Promise.resolve();
// Routes without a scene are pictured as they open. Only the running app knows them.
if (waiting.length === 0 || !feature) await play({ user: 'signedOut' });
const scale = waiting.length <= FEW ? 2 : 1;
await Promise.all(Array.from({ length: PHONES_AT_ONCE }, work));
await browser.close();

for (const name of new Set(taken.map((scene) => scene.feature))) {
  const title = [name, language, ...modes].filter(Boolean).join('.');
  const pictures = taken.filter((scene) => scene.feature === name && scene.picture);
  const stills = pictures.filter((scene) => !scene.film);
  for (const file of await writeSheets(title, stills)) console.log(file);
  const films = pictures.filter((scene) => scene.film);
  for (const file of await writeSheets(`${title}.film`, films, { columns: 1 })) console.log(file);
}
if (taken.length === 0) {
  const features = new Set([...listed.flatMap(({ folders }) => folders), 'Gallery']);
  console.error(`Nothing is called "${words.join(' ')}". These have scenes: ${[...features].join(', ')}`);
  process.exitCode = 1;
}
// Answers that a scene held back are still waited for.
process.exit();

async function work() {
  for (let scene = waiting.shift(); scene; scene = waiting.shift()) {
    taken.push(scene);
    await play(scene, scale);
  }
}

async function play(scene, pixelsPerPoint = 1) {
  const [isNarrow, isLarge] = [modes.includes('narrow') || scene.narrow, modes.includes('large')];
  const options = { language, narrow: isNarrow, large: isLarge, scale: pixelsPerPoint };
  const phone = await openPhone(browser, appDirectory, options);
  const { page } = phone.wallet;
  const problems = [];
  scene.caption = getCaption(scene);
  let endFilm;
  const film = async () => void (endFilm = await startFilm(page));
  try {
    if (!(await openScene(phone, scene, scene.film === true ? film : undefined)))
      problems.push('did not open. Does it need a scene with flags or `through`?');
    else if (scene.act) await Promise.resolve(scene.act(phone.wallet)).then(() => phone.settle());
    if (typeof scene.film === 'function') {
      await film();
      await scene.film(phone.wallet);
      await phone.settle();
    }
    await page.waitForTimeout(scene.waitMs ?? 0);
    if (scene.section) await showWhole(phone);
    else addRoutes(await page.evaluate(() => window.rozivWorld.routes));
  } catch (error) {
    problems.push(error.message);
  }
  if (scene.feature)
    scene.picture = await (endFilm ? endFilm() : takePicture(page)).catch(
      (error) => void problems.push(error.message),
    );
  // Hints, not failures: a long name may be meant to end in dots.
  for (const flaw of await page.evaluate(findFlaws)) console.log(`${scene.caption}: ${flaw}`);
  problems.push(...(await phone.getCrashes()));
  await phone.close();

  for (const problem of problems)
    console.log(`${scene.caption}: ${problem.split('\n').slice(0, 5).join('\n')}`);
  if (problems.length > 0) [scene.caption, process.exitCode] = [`FAILED ${scene.caption}`, 1];
}

/** Routes that the app knows now. A navigator's own may be known only once it has been opened. */
function addRoutes(routes) {
  for (const [owner, names] of Object.entries(routes).filter(([name]) => isFeature(name))) {
    for (const route of names.filter((name) => !knownRoutes.has(name))) {
      knownRoutes.add(route);
      const scene = { feature: owner, route, user: owner === 'Authentication' ? 'signedOut' : undefined };
      if (isChosen(scene)) waiting.push(scene);
    }
  }
}

/** A page of the gallery at its full height. */
async function showWhole({ wallet: { page }, settle }) {
  await settle();
  const height = await page.evaluate(() =>
    Math.max(...[...document.querySelectorAll('#root *')].map((element) => element.scrollHeight)),
  );
  await page.setViewportSize({ width: page.viewportSize().width, height });
  await settle();
}

/** One page after another, each in front: the browser draws pages behind others in pieces. */
function takePicture(page) {
  const picture = lastPicture.then(() => page.bringToFront()).then(() => page.screenshot());
  lastPicture = picture.catch(() => {});
  return picture;
}
