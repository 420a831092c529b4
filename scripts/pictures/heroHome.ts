/*
 * Builds the logo, backgrounds, onboarding art and tooltips, plus one picture for each look of the
 * legs, and exports them all by name. Two things are shared between pictures: the night layers lie
 * under both tall backgrounds, and a perspective grid is drawn afresh for each picture that has a
 * floor, fitted to its width, horizon and height. Shapes that the kit is not asked for by name are
 * given to it as path data.
 */
import {
  GOLD,
  Lights,
  coin,
  glow,
  gradient,
  ground,
  group,
  newId,
  object,
  picture,
  rays,
  signs,
  solid,
  sparkle,
  stars,
  type Layer,
  type Pictures,
} from './kit';
import { tip, versus } from './kit/hero';
import { legs, legsLooks, legsPicture } from './kit/legs';
import { lettering, wordMark } from './kit/lettering';

const { pink, violet, orchid, blue, mint, gold } = Lights;
const TEAL = { colors: ['#FFFFFF', '#6FF3E6', '#1C8F9C'], sideColor: '#0C3A4A' };
/**
 * The outline spans 52 to 204 across and 8 to 248 down, so it is centred on 128 both ways.
 */
const BOLT = 'M150 8L52 140H112L92 248L204 104H140Z';
/**
 * Two equal arrowheads, the second 88 units below the first. Each is a closed outline of its own,
 * so a change to one has to be repeated in the other.
 */
const CHEVRONS =
  'M128 30L228 130L196 162L128 94L60 162L28 130ZM128 118L228 218L196 250L128 182L60 250L28 218Z';

/** Lines that run to the horizon, in a picture of that size. */
const track = (width: number, horizon: number, height: number, color: string): Layer => {
  const [line, depth] = [newId(), height - horizon];
  // Squaring the share crowds the lines at the horizon and opens them towards the viewer. With a
  // horizon of 560 and a height of 812, row 1 lies at about 564, row 4 at 623 and row 7 at 753;
  // row 8 would fall on the bottom edge and isn't drawn.
  const across = Array.from({ length: 8 }, (_, row) => `M0 ${horizon + (row / 8) ** 2 * depth}h${width}`);
  // Seventeen lines fan out from the middle, with offsets from -8 to 8; offset 0 is vertical. At a
  // width of 375, offset 1 runs from 206.25 at the horizon to 315 at the bottom, while offset 8
  // runs from 337.5 to 1207.5 and so leaves the picture at its side.
  const along = Array.from({ length: 17 }, (_, column) => {
    const offset = column - 8;
    return `M${width / 2 + offset * width * 0.05} ${horizon}L${width / 2 + offset * width * 0.34} ${height}`;
  });
  return `${gradient(line, [`${color}00`, color])}
    <path d="${across.join('')}${along.join('')}M0 ${height}" fill="none" stroke="${color}" stroke-width="1" opacity="0.28"/>`;
};

/**
 * Both tall backgrounds spread this list, so a change here shows in the two alike. The positions
 * suit their 375 by 812 size.
 */
const night = [
  ground(['#1A0A3E', '#120830', '#0A051C']),
  glow(violet, { x: 330, y: 90, size: 620, opacity: 0.42 }),
  glow(pink, { x: 20, y: 480, size: 560, opacity: 0.22 }),
  glow(blue, { x: 360, y: 760, size: 520, opacity: 0.26 }),
  signs(64, 0.025),
];

/**
 * Keys are picture names; those made from legsLooks start with a slash, unlike the others. Each
 * look added there gets its picture here without further work. The cast is needed because
 * Object.keys returns plain strings. In the backgrounds, the stars' bottom of 540 stays 20 above
 * the track's horizon of 560.
 */
export const pictures: Pictures = {
  'hero/game_logo': picture(
    124,
    74,
    `<path fill="#fff" d="${lettering('ROZIV', { x: 62, y: 20, size: 15, spacing: 7 })}"/>`,
    group([wordMark(lettering('HERO', { x: 60, y: 60, size: 39, face: 'Hero' }), 4, GOLD.colors, '#8A1F6E')]),
    sparkle({ x: 116, y: 28, size: 12 }),
  ),
  'hero/background': picture(375, 812, ...night, track(375, 560, 812, orchid), stars(40, 5, { bottom: 540 })),
  // Behind texts, through which the track's lines would run.
  'hero/background_calm': picture(375, 812, ...night, stars(40, 5, { bottom: 540 })),
  'hero/roziv_hero_back': picture(
    375,
    443,
    glow(violet, { y: 250, size: 460, opacity: 0.8 }),
    rays({ y: 230, size: 440, opacity: 0.3 }),
    track(375, 330, 443, pink),
    legs('mint', { x: 84, y: 214, size: 300, opacity: 0.9 }),
    legs('gold', { x: 268, y: 214, size: 290, opacity: 0.9 }),
    legs('neon', { x: 186, y: 236, size: 390, shadow: true }),
    sparkle({ x: 54, y: 60, size: 18 }),
    sparkle({ x: 330, y: 92, size: 14 }),
  ),
  'hero/closed_beta': picture(
    375,
    375,
    // It fills a box that may be higher than wide: 40 points at each side stay free.
    glow(violet, { y: 190, size: 300, opacity: 0.9 }),
    rays({ y: 190, size: 300, opacity: 0.3 }),
    legs('neon', { x: 147, y: 180, size: 330 }),
    coin({ x: 74, y: 80, size: 54, rotate: -14 }),
    coin({ x: 308, y: 66, size: 38, rotate: 20 }),
    object('🔒', { x: 270, y: 248, size: 128, rotate: 8, shadow: true }),
    sparkle({ x: 226, y: 60, size: 16 }),
  ),
  'hero/collection_logo': picture(
    80,
    62,
    glow(pink, { size: 62, opacity: 0.7 }),
    solid('sneaker-move', { size: 62, rotate: -8, shadow: true, ...GOLD }),
    sparkle({ x: 70, y: 12, size: 9 }),
  ),
  'hero/crown_big': picture(
    147,
    125,
    glow(gold, { size: 125, opacity: 0.65 }),
    solid('crown', { size: 122, rotate: -9, shadow: true, ...GOLD }),
    sparkle({ x: 126, y: 26, size: 13 }),
  ),
  'hero/tooltip_power': tip(
    '#19C3C9',
    violet,
    legs('neon', { x: 100, y: 96, size: 200 }),
    solid(CHEVRONS, { x: 220, y: 92, size: 104, shadow: true, ...TEAL }),
    sparkle({ x: 284, y: 40, size: 14 }),
  ),
  'hero/tooltip_energy': tip(
    gold,
    pink,
    solid(BOLT, { x: 156, y: 92, size: 146, rotate: 6, shadow: true, ...GOLD }),
    solid(BOLT, { x: 62, y: 104, size: 62, rotate: -14, opacity: 0.8, blur: 1, ...GOLD }),
    solid(BOLT, { x: 254, y: 74, size: 54, rotate: 18, opacity: 0.8, blur: 1, ...GOLD }),
    sparkle({ x: 214, y: 34, size: 16 }),
  ),
  'hero/tooltip_steps': tip(
    mint,
    blue,
    legs('mint_up', { x: 196, y: 94, size: 210 }),
    solid('steps', { x: 78, y: 96, size: 100, rotate: 12, shadow: true, ...TEAL }),
    sparkle({ x: 136, y: 40, size: 14 }),
  ),
  'hero/tooltip_join_battle': tip(
    pink,
    blue,
    legs('neon', { x: 72, y: 98, size: 190 }),
    legs('gold_up', { x: 244, y: 98, size: 190 }),
    versus(157, 112, 54),
  ),
  'hero/tooltip_level_up': tip(
    orchid,
    gold,
    legs('gold', { x: 100, y: 90, size: 185 }),
    solid('arrow-fat-lines-up', {
      x: 224,
      y: 92,
      size: 112,
      shadow: true,
      colors: ['#FFFFFF', '#5AEAB2', '#1485C9'],
      sideColor: '#0B3F66',
    }),
    sparkle({ x: 282, y: 44, size: 16 }),
  ),
  'hero/onboarding_practice': picture(
    343,
    380,
    glow(violet, { y: 190, size: 400, opacity: 0.75 }),
    glow(pink, { x: 250, y: 120, size: 240, opacity: 0.5 }),
    rays({ y: 180, size: 380, opacity: 0.26 }),
    track(343, 262, 380, orchid),
    object('🤖', { x: 240, y: 122, size: 176, rotate: 7, shadow: true }),
    legs('neon', { x: 122, y: 214, size: 310, shadow: true }),
    solid(BOLT, { x: 44, y: 66, size: 64, rotate: -12, shadow: true, ...GOLD }),
    sparkle({ x: 142, y: 40, size: 16 }),
    sparkle({ x: 314, y: 236, size: 14 }),
  ),
  ...Object.fromEntries(
    (Object.keys(legsLooks) as (keyof typeof legsLooks)[]).map((name) => [
      `/sandbox/files/legs/${name}`,
      legsPicture(name),
    ]),
  ),
};
