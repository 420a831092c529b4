/*
 * Checks the finished animation documents without a browser: their size and timing, the colours
 * and shapes they draw, whether they loop, and whether their pictures exist in the size they
 * claim. `draw` paints a single frame into a detached element and reads the visible paths back,
 * which the tests on colour and looping compare. Other tests compare rendered pixels or read
 * picture files through sharp. The first import brings in no names; it runs for its effect and has
 * to stay ahead of the modules after it.
 */
import 'platform/animation/canvasForTests';
import { readFileSync } from 'node:fs';
import { join, parse } from 'node:path';
import sharp from 'sharp';

import { createPainter } from 'platform/animation/createPainter';
import type { AnimationDocument } from 'platform/animation/types';
import { withTexts } from 'platform/animation/withTexts';

import { battleJarPart1, battleJarPart2 } from './battleJar';
import { coinsFlying, coinsFlyingTall } from './coinsFlying';
import { commonBox } from './commonBox';
import { commonBoxOpening } from './commonBoxOpening';
import { confetti } from './confetti';
import { emojiCool } from './emojiCool';
import { emojiHeartEyes } from './emojiHeartEyes';
import { emojiMeh } from './emojiMeh';
import { emojiSad } from './emojiSad';
import { exchangeError } from './exchangeError';
import { floatingCoins } from './floatingCoins';
import { heroGameplay } from './heroGameplay';
import { levelProgressPill } from './levelProgressPill';
import { levelUpReveal } from './levelUpReveal';
import { levelUpRevealOnce } from './levelUpRevealOnce';
import { loader18Dark } from './loader18Dark';
import { loader18Light } from './loader18Light';
import { loader18White } from './loader18White';
import { loadingDots } from './loadingDots';
import { pinchZoomHint } from './pinchZoomHint';
import { rozivFailure } from './rozivFailure';
import { rozivLoader } from './rozivLoader';
import { rozivSuccess } from './rozivSuccess';
import { successTick } from './successTick';
import { swipeArrows } from './swipeArrows';
import { tabGrow } from './tabGrow';
import { tabHero } from './tabHero';
import { tabHome } from './tabHome';
import { tabIconsAtRest } from './tabIconsAtRest';
import { tabPlayHub } from './tabPlayHub';
import { tabPortfolio } from './tabPortfolio';
import { tabRewards } from './tabRewards';
import { tapToStart } from './tapToStart';

const tabIcons = [tabHome, tabPortfolio, tabGrow, tabRewards, tabPlayHub, tabHero];
const emoji = [emojiHeartEyes, emojiMeh, emojiSad, emojiCool];

// Width, height, rate, first frame and end, in that order. The end is one past the last frame
// shown, so 35 to 215 at a rate of 60 lasts three seconds.
test.each<[AnimationDocument, number, number, rate: number, first: number, end: number]>([
  [loader18White, 150, 50, 60, 0, 200],
  [loader18Light, 150, 50, 60, 0, 200],
  [loader18Dark, 150, 50, 60, 0, 200],
  [loadingDots, 540, 540, 30, 0, 120],
  [swipeArrows, 500, 500, 30, 0, 30],
  [tabHome, 42, 42, 30, 0, 61],
  [tabPortfolio, 42, 42, 30, 0, 48],
  [tabHero, 42, 42, 30, 0, 60],
  [tabGrow, 42, 42, 30, 0, 69],
  [tabRewards, 42, 42, 30, 0, 49],
  [tabPlayHub, 42, 42, 25, 0, 50],
  [rozivLoader, 300, 300, 29, 0, 58],
  [floatingCoins, 1029, 1029, 25, 0, 122],
  [rozivSuccess, 1016, 2200, 60, 0, 600],
  [rozivFailure, 1016, 2200, 60, 0, 600],
  [emojiHeartEyes, 1080, 1080, 60, 0, 142],
  [emojiMeh, 1080, 1080, 60, 0, 104],
  [emojiSad, 1080, 1080, 60, 0, 219],
  [emojiCool, 1080, 1080, 60, 0, 114],
  [exchangeError, 110, 100, 60, 101, 301],
  [successTick, 500, 500, 60, 71, 241],
  [confetti, 375, 550, 60, 1, 120],
  [pinchZoomHint, 700, 700, 25, 0, 38],
  [battleJarPart1, 600, 1066, 60, 0, 61],
  [battleJarPart2, 600, 1066, 60, 35, 215],
  [coinsFlying, 600, 1066, 60, 0, 67],
  [coinsFlyingTall, 600, 1800, 60, 0, 85],
  [tapToStart, 1016, 1750, 29.97, 0, 38],
  [commonBox, 750, 1624, 60, 0, 1915],
  [levelUpReveal, 750, 1624, 29.9700012207031, 0, 958.00003902014],
])('$nm keeps the size and time that screens count on', (document, w, h, fr, ip, op) => {
  // Only these five fields are compared; layers and assets may change freely.
  expect(document).toMatchObject({ w, h, fr, ip, op });
});

/** Draws one frame and returns what can be seen of it. */
const draw = (document: AnimationDocument, frame: number, keypaths: string[] = []) => {
  const colorFilters = keypaths.map((keypath) => ({ keypath, color: 'rgb(1, 2, 3)' }));
  const element = window.document.createElement('div');
  createPainter(element, { document, pictures: {} }, { colorFilters }).show(frame);
  // `closest` starts at the path itself, so a path drops out if it or anything around it is hidden
  // by its style, or if it is only a definition.
  const paths = Array.from(element.querySelectorAll('path')).filter(
    (path) => !path.closest('[style*="none"], defs'),
  );
  // The place is the text of the nearest transform alone, not the sum of those further out.
  return paths.map((path) => ({
    fill: path.getAttribute('fill'),
    outline: path.getAttribute('d'),
    place: path.closest('[transform]')?.getAttribute('transform'),
  }));
};

/**
 * The same seven names go to each tab icon, whichever of them it uses.
 */
const KEYPATHS = [
  ...['outlines 1', 'outlines 2', 'outlines 3'],
  ...[1, 2, 3, 4].map((layer) => `Shape Layer ${layer}.Fill 1`),
];

test.each(tabIcons)('$nm rests wholly in the colour of its tab, before and after a play', (icon) => {
  // For an icon of frames 0 to 61 these are 0 and 60.
  for (const frame of [icon.ip, icon.op - 1]) {
    const parts = draw(icon, frame, KEYPATHS);
    expect(parts.length).toBeGreaterThan(0);
    // As a set, a single path with another fill, or with none, is enough to fail.
    expect(new Set(parts.map(({ fill }) => fill))).toEqual(new Set(['rgb(1,2,3)']));
  }
});

test.each(tabIcons)('$nm begins as its tab shows it before the first press', async (icon) => {
  const element = window.document.createElement('div');
  createPainter(element, { document: icon, pictures: {} }, {}).show(icon.ip);
  // Turns a name such as tab_play_hub into the key tabPlayHub, so an icon's name and its key at
  // rest must agree.
  const name = icon.nm.replace(/_(.)/g, (_, letter: string) => letter.toUpperCase());
  const paths = tabIconsAtRest[name as keyof typeof tabIconsAtRest].map((path) => `<path d="${path}"/>`);
  const atRest = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 42 42">${paths.join('')}</svg>`;
  // Only the alpha channel is compared, so colours don't matter here. It comes out as one byte per
  // pixel, 84 by 84, twice the size of the icon.
  const paint = (svg: string) =>
    sharp(Buffer.from(svg)).resize(84, 84).extractChannel('alpha').raw().toBuffer();
  const [first, still] = await Promise.all([element.innerHTML, atRest].map(paint));
  const difference = first!.reduce((sum, value, index) => sum + Math.abs(value - still![index]!), 0);
  // The difference is weighed against all that the first frame covers: a sum of 100000 allows less
  // than 2000. An empty first frame fails as well, since dividing by zero gives no number below
  // 0.02.
  expect(difference / first!.reduce((sum, value) => sum + value, 0)).toBeLessThan(0.02);
});

// The glints of the sunglasses lie outside the lenses then; the other icons end half a turn on, which looks the same.
test.each([...emoji, tabPortfolio, tabRewards, tabPlayHub, tabHero, pinchZoomHint])(
  '$nm joins its own beginning',
  (document) => {
    // Reduces a frame to a flat list of the numbers in its outlines and transforms, with signs and
    // exponents such as 1e-7, so that two frames can be compared place by place.
    const measure = (frame: number) =>
      draw(document, frame)
        .filter(({ fill }) => document !== emojiCool || fill !== 'rgb(255,255,255)')
        .flatMap(({ outline, place }) => `${outline} ${place}`.match(/-?[\d.]+(e-?\d+)?/g)!.map(Number));
    const first = measure(document.ip);
    const last = measure(document.op - 1);
    // Must come before the comparison by index, which would miss numbers that only the first frame
    // has.
    expect(last).toHaveLength(first.length);
    // The last frame is still one step short of the first, so small differences are allowed; the
    // largest one counts.
    expect(Math.max(...last.map((value, index) => Math.abs(value - first[index]!)))).toBeLessThan(0.5);
  },
);

/** A folder's index may take a picture from another folder. */
const findPicture = (folder: string, file: string) => {
  const index = readFileSync(join(__dirname, folder, 'index.ts'), 'utf8');
  // Reads the index as text and looks for an import named like the file without its ending: for
  // img_2.webp, the line that imports img_2. Its path may lead to another folder; without such a
  // line, the file is sought in this one.
  const [, path = file] = index.match(new RegExp(`import ${parse(file).name} from '(.+)'`)) ?? [];
  return join(__dirname, folder, path);
};

test.each([
  ...[rozivLoader, floatingCoins, rozivSuccess, rozivFailure],
  ...[battleJarPart1, battleJarPart2, coinsFlying, coinsFlyingTall, tapToStart, heroGameplay],
  ...[commonBox, commonBoxOpening, levelUpReveal, levelUpRevealOnce],
])('$nm finds its pictures', async (document) => {
  for (const asset of document.assets) {
    // Compositions are assets too, but have no file.
    if (!('p' in asset)) continue;
    const { width, height } = await sharp(findPicture(asset.u, asset.p)).metadata();
    // The file name stands on both sides so that a failure tells which picture is wrong.
    expect([asset.p, width, height]).toEqual([asset.p, asset.w, asset.h]);
  }
});

test('the level pill tells what was gained', () => {
  // Searching the layers as text finds the new value at whatever depth it sits.
  const layers = JSON.stringify(withTexts(levelProgressPill.layers, { 'Text (Number)': '+3' }));
  expect(layers).toContain('"t":"+3"');
  expect(layers).not.toContain('+1');
});
