/**
 * Writes the table of the kit's glyphs: "npx tsx scripts/buildIcons.mjs". Most shapes come from the icon set,
 * whose bold outlines are made for small sizes; all are drawn on a square of 256 units.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { stepsSign, tokenSign } from '../libs/design-kit/icons/signs.ts';
import { placeOutline } from './placeOutline.mjs';

/**
 * ES modules have no `require` of their own; this one is needed to find where the icon package is
 * installed.
 */
const require = createRequire(import.meta.url);
/**
 * `require.resolve` gives the path of the package's entry file, so the drawings are looked for in
 * the `assets` folder beside the folder which holds that file.
 */
const set = join(dirname(require.resolve('@phosphor-icons/core')), '../assets');

/**
 * Takes the path data out of one drawing of the set. Nothing is caught here: a wrong name or
 * weight makes the read throw, and the script stops before it writes the table.
 */
function fromSet(name, weight) {
  // Regular drawings carry no suffix: "bag" is read from regular/bag.svg, but its bold form from
  // bold/bag-bold.svg.
  const file = weight === 'regular' ? name : `${name}-${weight}`;
  const svg = readFileSync(join(set, weight, `${file}.svg`), 'utf8');
  // The space before `d` keeps attributes that merely end in that letter, such as `id`, from
  // matching. The first path alone is taken, so a drawing has to consist of a single one.
  return svg.match(/ d="([^"]+)"/)[1];
}
/**
 * The order matters, as the table tells the small drawing from the big one by position alone: bold
 * comes first, regular second.
 */
const outlines = (name) => [fromSet(name, 'bold'), fromSet(name, 'regular')];
const outlinesAndFilled = (name) => [...outlines(name), fromSet(name, 'fill')];
/**
 * Cuts after each closing "z" and keeps it with its part, so "M…ZM…ZM…Z" with a count of 2 gives
 * "M…ZM…Z". Parts can be dropped from the end without harm, since relative commands depend on what
 * precedes them.
 */
const firstParts = (path, count) =>
  path
    .split(/(?<=z)/i)
    .slice(0, count)
    .join('');

/** A line with round ends through the points, as an outline. */
function line(width, ...points) {
  const r = width / 2;
  // Each pair of neighbouring points becomes a closed capsule of its own. Where two stretches
  // meet, their round ends overlap and fill the bend. Neighbouring points must differ, because
  // their distance is a divisor below.
  const stretches = points.slice(1).map(([x2, y2], i) => {
    const [x1, y1] = points[i];
    const length = Math.hypot(x2 - x1, y2 - y1);
    // (dx, dy) is the stretch's direction turned by a quarter and brought to half the width. From
    // (44, 128) to (212, 128) with width 36 it is (0, 18), so the long sides run at y 146 and y
    // 110.
    const dx = (-(y2 - y1) / length) * r;
    const dy = ((x2 - x1) / length) * r;
    // The unary plus turns the fixed decimal back into a number, which drops a needless ".0".
    const at = (x, y) => `${+x.toFixed(1)} ${+y.toFixed(1)}`;
    // The last flag, 0, sends the arc against the clock, which makes it bulge outwards past the
    // end point. With 1 the ends would be hollow.
    const end = `A${r} ${r} 0 0 0 `;
    return (
      `M${at(x1 + dx, y1 + dy)}L${at(x2 + dx, y2 + dy)}${end}${at(x2 - dx, y2 - dy)}` +
      `L${at(x1 - dx, y1 - dy)}${end}${at(x1 + dx, y1 + dy)}Z`
    );
  });
  return stretches.join('');
}
/** Drawn against the clock, so that a sign or a tick inside, drawn with it, stays open. */
const disc = (x, y, r) => `M${x} ${y - r}a${r} ${r} 0 1 0 0 ${2 * r}a${r} ${r} 0 1 0 0 ${-2 * r}Z`;

/**
 * Places a sign, whose own height is 100 units, centred across the square and around `centre` from
 * top to bottom. A height of 96 around 152 gives a scale of 0.96 and a sign from y 104 to y 200.
 */
function sign({ path, width }, height, centre = 128) {
  const scale = height / 100;
  return placeOutline(path, { x: 128 - (width * scale) / 2, y: centre - height / 2, scale }).toPathData(1);
}

// The heavier lines that stand for a filled form where there is nothing to fill.
const heavy = 36;

/**
 * Puts a tick in place of the last parts of the alarm clock's outlines. The counts given to
 * `firstParts` depend on the order of the parts in the set's files, so check them when the icon
 * package changes.
 */
const alarmChecked = () => {
  const [small, big, filled] = outlinesAndFilled('alarm');
  // The tick's strokes are 24 units wide in the small drawing and 16 in the others. In the filled
  // form the disc runs against the clock and the tick with it, so their windings cancel out and
  // the tick is left open.
  return [
    `${firstParts(small, 4)}M176.5 103.5a12 12 0 0 1 0 17l-56 56a12 12 0 0 1-17 0l-24-24a12 12 0 1 1 17-17L112 151l47.5-47.5a12 12 0 0 1 17 0Z`,
    `${firstParts(big, 4)}M173.7 106.3a8 8 0 0 1 0 11.4l-56 56a8 8 0 0 1-11.4 0l-24-24a8 8 0 0 1 11.4-11.4L112 156.7l50.3-50.4a8 8 0 0 1 11.4 0Z`,
    `${firstParts(filled, 2)}${disc(128, 136, 96)}M173.7 106.3a8 8 0 0 1 0 11.4l-56 56a8 8 0 0 1-11.4 0l-24-24a8 8 0 0 1 11.4-11.4L112 156.7l50.3-50.4a8 8 0 0 1 11.4 0Z`,
  ];
};

/** One path: a single drawing. Two: the small and the big one. Three: these as outlines, and the filled form. */
const glyphs = {
  alarmChecked: alarmChecked(),
  alarmClock: outlinesAndFilled('alarm'),
  alert: outlinesAndFilled('warning'),
  arrowDown: outlines('arrow-down'),
  arrowLeft: outlines('arrow-left'),
  arrowRight: outlines('arrow-right'),
  arrowUp: outlines('arrow-up'),
  bag: outlinesAndFilled('bag'),
  bell: outlinesAndFilled('bell'),
  bookmark: outlinesAndFilled('bookmark-simple'),
  card: outlinesAndFilled('credit-card'),
  charity: outlines('hand-heart'),
  cheveronDown: outlines('caret-down'),
  cheveronLeft: outlines('caret-left'),
  cheveronRight: outlines('caret-right'),
  cheveronUp: outlines('caret-up'),
  clock: outlinesAndFilled('clock'),
  copy: outlinesAndFilled('copy'),
  cross: [...outlines('x'), line(heavy, [60, 60], [196, 196]) + line(heavy, [196, 60], [60, 196])],
  crown: outlinesAndFilled('crown-simple'),
  hidden: outlines('eye-slash'),
  info: outlinesAndFilled('info'),
  key: outlines('key'),
  lightning: outlinesAndFilled('lightning'),
  lock: outlinesAndFilled('lock'),
  minus: [...outlines('minus'), line(heavy, [44, 128], [212, 128])],
  pencil: outlinesAndFilled('pencil-simple'),
  phone: outlinesAndFilled('device-mobile'),
  plus: [...outlines('plus'), line(heavy, [44, 128], [212, 128]) + line(heavy, [128, 44], [128, 212])],
  refresh: outlinesAndFilled('arrow-clockwise'),
  settings: outlinesAndFilled('gear-six'),
  shown: outlinesAndFilled('eye'),
  search: outlinesAndFilled('magnifying-glass'),
  slider: outlinesAndFilled('sliders-horizontal'),
  smartwatch: outlinesAndFilled('watch'),
  spark: outlines('sparkle'),
  star: outlinesAndFilled('star'),
  steps: [sign(stepsSign, 208), sign(stepsSign, 192)],
  stopwatch: outlinesAndFilled('timer'),
  ravovozod: [disc(128, 128, 112) + sign(stepsSign, 136), disc(128, 128, 104) + sign(stepsSign, 120)],
  tag: outlinesAndFilled('tag'),
  tick: outlines('check'),
  tickCircle: outlinesAndFilled('check-circle'),
  trophy: outlines('trophy'),
  statsUp: outlines('trend-up'),
  statsDown: outlines('trend-down'),
  question: outlinesAndFilled('question'),
  tickBadge: outlinesAndFilled('seal-check'),
  percentageBadge: outlinesAndFilled('seal-percent'),
  calendar: outlinesAndFilled('calendar-blank'),
  fire: outlinesAndFilled('fire'),
  heart: outlinesAndFilled('heart'),
  unlock: outlinesAndFilled('lock-open'),
  chat: outlinesAndFilled('chat-circle-dots'),
  gift: outlinesAndFilled('gift'),
  percentage: [
    ...outlines('percent'),
    line(heavy, [196, 60], [60, 196]) + disc(76, 76, 34) + disc(180, 180, 34),
  ],
  history: outlines('clock-counter-clockwise'),
  growth: outlinesAndFilled('plant'),
  roziv: [sign(tokenSign, 192), sign(tokenSign, 176)],
  learn: outlines('graduation-cap'),
  growJars: [
    fromSet('jar', 'bold') + sign(tokenSign, 96, 152),
    fromSet('jar', 'regular') + sign(tokenSign, 88, 144),
  ],
  arrowGrowthUp: [fromSet('caret-up', 'fill'), fromSet('caret-up', 'fill')],
  arrowGrowthDown: [fromSet('caret-down', 'fill'), fromSet('caret-down', 'fill')],
  arrowRightUp: outlines('arrow-up-right'),
  arrowRightDown: outlines('arrow-down-right'),
  arrowLeftUp: outlines('arrow-up-left'),
  arrowLeftDown: outlines('arrow-down-left'),
  sort: outlines('arrows-down-up'),
  pieChart: outlinesAndFilled('chart-pie-slice'),
  tickBoxed: [fromSet('check-square', 'regular')],
  sync: outlines('arrows-clockwise'),
  thermometer: outlinesAndFilled('thermometer-simple'),
  threeDots: [fromSet('dots-three', 'bold')],
  navigationBack: [line(20, [152, 76], [100, 128], [152, 180])],
  navigationForward: [line(20, [104, 76], [156, 128], [104, 180])],
  navigationShare: [fromSet('export', 'regular')],
  loading: [fromSet('circle-notch', 'regular')],
  crossBoxed: [fromSet('x-square', 'regular')],
  crossCircle: outlinesAndFilled('x-circle'),
};

/**
 * Types are written as bare keys and paths between single quotes, without escaping. A new type
 * must therefore be a valid identifier.
 */
const rows = Object.entries(glyphs).map(
  ([type, paths]) => `  ${type}: [\n${paths.map((path) => `    '${path}',\n`).join('')}  ],\n`,
);
// The address is relative to this script, so the working directory doesn't matter. As all shapes
// are built before this call, a failure among them leaves the former table untouched.
writeFileSync(
  new URL('../libs/design-kit/icons/glyphs.ts', import.meta.url),
  `// Written by scripts/buildIcons.mjs.\nexport const glyphs = {\n${rows.join('')}};\n`,
);
