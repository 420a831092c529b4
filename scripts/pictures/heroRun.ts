/*
 * Draws a road of three lanes, the tiles that fall along it, the beams and words for each result,
 * and a few extras, all exported by name. One scale function ties them together: the road's
 * surface, lines, target pads, beams and tiles get their corners from it through the same helper,
 * so they line up when laid over each other. Tiles and beams are drawn in the road's coordinates
 * and then shifted into smaller pictures. Tables of lanes, paints and results are crossed to give
 * the names and the drawings.
 */
import {
  Lights,
  glow,
  gradient,
  ground,
  group,
  newId,
  picture,
  stars,
  type Layer,
  type Pictures,
} from './kit';
import { lettering, wordMark } from './kit/lettering';

const { pink, violet, orchid, blue, mint, gold } = Lights;

// The run's road: three lanes that spread towards the player. Tiles grow as they fall, about the middle of the road, so all
// edges follow from one scale: 1 for a tile in the target zone.
const WIDTH = 375;
const ROAD = { width: WIDTH, height: 540 };
const TILE_HEIGHT = 108;
/**
 * Exactly one TILE_HEIGHT high. Pads use both ends while tiles add TILE_HEIGHT to the top, so a
 * change to either number must keep them equal.
 */
const ZONE = { top: 310, bottom: 418 };

type Edges = [left: number, right: number];
/** In shares of the width, from the middle. Side lanes end where the pictures of their tiles do. */
const LANES = { l: [-0.425, -0.137], c: [-0.131, 0.131], r: [0.137, 0.425] } satisfies Record<string, Edges>;
type Lane = keyof typeof LANES;
const lanes = Object.keys(LANES) as Lane[];

/** The scale at a height of the road; a tile's middle lies half its height below its edge. */
const scaleAt = (y: number) => 0.85 + (0.32 * (y - TILE_HEIGHT / 2)) / (ROAD.height + TILE_HEIGHT / 2);

/** Four corners between two heights of the road. */
const strip = ([left, right]: Edges, top: number, bottom: number, inset = 0) => {
  // Edges are shares from the road's middle, so scaling them widens a lane about that middle. The
  // scale is about 0.82 at height 0 and 1.11 at 540, which takes the centre lane from about 81 to
  // 109 points wide. It grows evenly with the height, so the sides are straight and four corners
  // are enough.
  const at = (edge: number, y: number) => `${WIDTH * (0.5 + edge * scaleAt(y))} ${y}`;
  const [from, to] = [left + inset / WIDTH, right - inset / WIDTH];
  const [high, low] = [top + inset, bottom - inset];
  return `M${at(from, high)}L${at(to, high)}L${at(to, low)}L${at(from, low)}Z`;
};

/** Rounds a shape's corners by an outline in its own paint. */
const rounded = (d: string, paint: string, radius: number, more = '') =>
  `<path d="${d}" fill="${paint}" stroke="${paint}" stroke-width="${radius * 2}" stroke-linejoin="round" ${more}/>`;

const pad = (lane: Lane, color: string, opacity: number) => {
  // The inset of 10 leaves room for the outline, which adds 8 on each side, so the fill ends about
  // 2 within the lane. Its opacity covers fill and stroke as one; separate opacities would show a
  // darker band where they overlap.
  const d = strip(LANES[lane], ZONE.top, ZONE.bottom, 10);
  return `${rounded(d, color, 8, `opacity="${opacity * 0.16}"`)}
    <path d="${strip(LANES[lane], ZONE.top, ZONE.bottom, 4)}" fill="none" stroke="${color}" stroke-width="2" stroke-linejoin="round" opacity="${opacity}"/>`;
};

function road(isWaiting: boolean): Layer[] {
  const [surface, line] = [newId(), newId()];
  const all: Edges = [LANES.l[0] - 0.008, LANES.r[1] + 0.008];
  // Thirteen heights from 12 to 532, with gaps that grow from about 18 at the far end to 58 near
  // the player. Each is later drawn as a strip with equal top and bottom, which collapses to a
  // horizontal line.
  const rows = Array.from({ length: 13 }, (_, row) => 12 + 520 * (row / 12) ** 1.35);
  // Equal left and right edges collapse a strip to one slanted line. The inner borders at 0.134
  // run in the middle of the gap between lanes, which end at 0.131 and start at 0.137.
  const borders = [all[0], -0.134, 0.134, all[1]].map((edge) => strip([edge, edge], 0, ROAD.height));
  const light = isWaiting ? mint : '#4DDED5';
  // The border gradient is fixed to the road's own coordinates, and its y2 of 540 repeats
  // ROAD.height and has to follow it. Borders are stroked twice, wide and faint for a halo, then
  // thin on top.
  return [
    ground(['#0D0626', '#1C0B45', '#140A2C']),
    stars(46, 11),
    glow(violet, { y: 0, size: 460, opacity: 0.55 }),
    glow(pink, { x: 0, y: 470, size: 300, opacity: 0.3 }),
    glow(blue, { x: WIDTH, y: 470, size: 300, opacity: 0.36 }),
    `${gradient(surface, ['#1A0B40', '#2A1160', '#160A36'])}<path d="${strip(all, 0, ROAD.height)}" fill="url(#${surface})" opacity="0.92"/>`,
    `<path d="${rows.map((y) => strip(all, y, y)).join('')}" fill="none" stroke="${orchid}" opacity="0.13"/>`,
    `<linearGradient id="${line}" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="540"><stop stop-color="${orchid}" stop-opacity="0.15"/><stop offset="0.6" stop-color="${orchid}"/><stop offset="1" stop-color="${pink}"/></linearGradient>`,
    `<path d="${borders.join('')}" fill="none" stroke="url(#${line})" stroke-width="7" opacity="0.2"/>`,
    `<path d="${borders.join('')}" fill="none" stroke="url(#${line})" stroke-width="1.8"/>`,
    ...lanes.map((lane) => pad(lane, light, isWaiting ? 1 : 0.62)),
  ];
}

/** What a tile's picture covers: more than the tile, for its side and its shine. */
const BOX = { width: 144, height: 157, top: 4.7 };
const BOX_LEFT: Record<Lane, number> = { l: 20.6, c: 115.5, r: WIDTH - 20.6 - BOX.width };

interface Paint {
  face: string[];
  side: string;
  edge: string;
  sign: string;
  /** Its shine. */
  light?: string;
}

/** The print of a left shoe. */
const PRINT =
  'M20 0C32 0 37 11 35 24C34 32 31 35 31 42C24 45 13 45 7 41C8 32 3 27 4 16C5 6 10 0 20 0ZM8 48C14 51 24 52 31 48C32 60 28 68 20 68C12 68 7 60 8 48Z';

function tile(lane: Lane, paint: Paint, sign?: string) {
  const face = newId();
  // The tile is drawn at the target zone, where the scale is 1.
  const top = ZONE.top;
  const d = strip(LANES[lane], top, top + TILE_HEIGHT, 12);
  const [left, right] = LANES[lane];
  const x = WIDTH * (0.5 + (left + right) / 2);
  const middle = top + TILE_HEIGHT / 2;
  const light = paint.light ?? paint.edge;
  const print = `<g transform="translate(${x} ${middle}) scale(${lane === 'r' ? -1 : 1} 1) rotate(-8) scale(0.92) translate(-20 -34)"><path d="${PRINT}" fill="${paint.sign}"/></g>`;
  // Without a sign this is undefined and the shoe print takes its place below. An empty string
  // would not do, since ?? passes over null and undefined only.
  const letters =
    sign &&
    `<path d="${lettering(sign, { x: x - 2, y: middle + 15, size: 44, face: 'Hero' })}" fill="${paint.sign}"/>`;
  const inner = [
    glow(light, { x, y: middle + 18, size: 142, opacity: paint.light ? 0.85 : 0.3 }),
    `<g transform="translate(0 9)">${rounded(d, paint.side, 10)}</g>`,
    `${gradient(face, paint.face)}${rounded(d, `url(#${face})`, 10)}`,
    `<path d="${strip(LANES[lane], top, top + TILE_HEIGHT, 5)}" fill="none" stroke="${paint.edge}" stroke-width="2" stroke-linejoin="round" opacity="0.9"/>`,
    letters ?? print,
  ];
  // Read from right to left: the road's middle at the tile's mid-height moves to the origin, the
  // scale there, about 1.017, is divided out, and the result is placed in the box. For the left
  // lane, 187.5 - 20.6 puts the road's middle at x 166.9. Scaling about the road's middle rather
  // than the tile's keeps the lane offsets true.
  return picture(
    BOX.width,
    BOX.height,
    group(
      inner,
      // The tile's view enlarges it by itself.
      `transform="translate(${WIDTH / 2 - BOX_LEFT[lane]} ${BOX.top + TILE_HEIGHT / 2}) scale(${1 / scaleAt(middle)}) translate(${-WIDTH / 2} ${-middle})"`,
    ),
  );
}

const PAINTS = {
  '': {
    off: { face: ['#8A4DFF', '#5A1FD0'], side: '#2C0C78', edge: '#C9A6FF', sign: '#E6D6FF' },
    on: { face: ['#9BFFF0', '#19C9B4'], side: '#0B6670', edge: '#FFFFFF', sign: '#0B4A58', light: mint },
  },
  x2_: {
    off: { face: ['#4D8DFF', '#1F48D0'], side: '#0C2378', edge: '#A6C8FF', sign: '#FFFFFF' },
    on: { face: ['#CFE2FF', '#5C9BFF'], side: '#1B3FA0', edge: '#FFFFFF', sign: '#12306F', light: blue },
  },
  x3_: {
    off: { face: ['#FF5FB0', '#D1126E'], side: '#700838', edge: '#FFC0DF', sign: '#FFFFFF' },
    on: { face: ['#FFE0F0', '#FF7FC0'], side: '#A01B5C', edge: '#FFFFFF', sign: '#7A0F45', light: pink },
  },
  x5_: {
    off: { face: ['#FFC94D', '#E07F12'], side: '#7A3A0A', edge: '#FFECB8', sign: '#FFFFFF' },
    on: { face: ['#FFFBE0', '#FFD35C'], side: '#B06A10', edge: '#FFFFFF', sign: '#7A3A0A', light: gold },
  },
} satisfies Record<string, Record<'off' | 'on', Paint>>;

const MISS: Paint = {
  face: ['#6B2A48', '#3A1230'],
  side: '#1C0818',
  edge: '#FF5A6E',
  sign: '#FF8A98',
  light: '#FF2D4A',
};

/**
 * Nine tiles for each lane: four types in two states, and a miss. The type x2_ with the state on
 * in lane l gives hero/run/step_x2_on_l, and its first two characters, x2, become the sign.
 */
const tiles = lanes.flatMap((lane) => [
  ...Object.entries(PAINTS).flatMap(([type, paints]) =>
    Object.entries(paints).map(([state, paint]) => [
      `hero/run/step_${type}${state}_${lane}`,
      tile(lane, paint, type ? type.slice(0, 2) : undefined),
    ]),
  ),
  [`hero/run/step_miss_${lane}`, tile(lane, MISS)],
]);

const RESULTS = {
  perfect: { color: '#4DDED5', word: 'PERFECT', face: ['#FFFFFF', '#7CF5EA', '#1FA9B8'], side: '#0C3A4A' },
  good: { color: '#F6CD1B', word: 'GOOD', face: ['#FFFFFF', '#FFE27A', '#F0A51B'], side: '#6B3A08' },
  miss: { color: '#FF3B5C', word: 'MISS', face: ['#FFFFFF', '#FF9CAB', '#F02D50'], side: '#5A0A24' },
};

const GLOW_WIDTHS: Record<Lane, number> = { l: 144, c: 125, r: 144 };
const GLOW_LEFT: Record<Lane, number> = { l: 0, c: 125, r: WIDTH - 144.5 };

/** A beam along a lane, brightest in the target zone. */
function beam(lane: Lane, color: string) {
  const light = newId();
  // The strip spans the full road, so offsets are shares of 540: the peak of 0.85 at offset 0.62
  // lies at about 335, inside the zone from 310 to 418.
  const stops = [0, 0.85, 0.55, 0].map(
    (opacity, index) =>
      `<stop offset="${[0.05, 0.62, 0.78, 1][index]}" stop-color="${color}" stop-opacity="${opacity}"/>`,
  );
  return picture(
    GLOW_WIDTHS[lane],
    ROAD.height,
    group(
      [
        `<linearGradient id="${light}" x2="0" y2="1">${stops.join('')}</linearGradient>
          <path d="${strip(LANES[lane], 0, ROAD.height)}" fill="url(#${light})"/>`,
        pad(lane, color, 1),
      ],
      `transform="translate(${-GLOW_LEFT[lane]} 0)"`,
    ),
  );
}

const results = Object.entries(RESULTS).flatMap(([name, { color, word, face, side }]) => [
  ...lanes.map((lane) => [`hero/run/road_${name}_${lane}`, beam(lane, color)]),
  [
    `hero/run/text_${name}`,
    picture(
      270,
      34,
      group([
        wordMark(lettering(word, { x: 134, y: 27, size: 31, face: 'Hero', spacing: 4 }), 2, face, side),
      ]),
    ),
  ],
]);

/**
 * In the header glow, the vertical scale of 0.3 brings the centre from 50 to 15, the middle of the
 * 30-point height.
 */
export const pictures: Pictures = {
  'hero/run/road_default': picture(ROAD.width, ROAD.height, ...road(false)),
  'hero/run/road_tap': picture(ROAD.width, ROAD.height, ...road(true)),
  'hero/run/tap_to_start': picture(
    207,
    35,
    group([
      wordMark(
        lettering('TAP TO START', { x: 102, y: 25, size: 22, face: 'Hero', spacing: 2 }),
        2,
        RESULTS.perfect.face,
        RESULTS.perfect.side,
      ),
    ]),
  ),
  'hero/run/gameplay_header_glow': picture(
    100,
    30,
    group([glow('#4DDED5', { y: 50, size: 100, opacity: 0.8 })], 'transform="scale(1 0.3)"'),
  ),
  ...Object.fromEntries([...tiles, ...results]),
};
