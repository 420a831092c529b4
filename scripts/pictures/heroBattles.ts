/*
 * Builds the pictures of the arenas, their tooltips, small icons, cups and an offer, and exports
 * them as one map from picture name to drawing. Each arena is a list of layers held once in a
 * table; the export walks that table and makes two pictures from each list, one in full colour and
 * one greyed and dimmed. The rest are composed in place from the kit's shapes. Table and map are
 * built on import, so the helper constants must stay above them.
 */
import {
  GOLD,
  Lights,
  PEARL,
  coin,
  glow,
  ground,
  group,
  newId,
  object,
  picture,
  rays,
  solid,
  sparkle,
  type Layer,
  type Pictures,
} from './kit';
import { tip, versus } from './kit/hero';
import { legs, type legsLooks } from './kit/legs';

const { pink, violet, orchid, blue, mint, gold } = Lights;
/**
 * Taken from the keys of the looks themselves, so a look renamed or removed there becomes a type
 * error here.
 */
type Pair = keyof typeof legsLooks;

/** Takes the colour from layers, and puts them in the twilight. */
const faded = (layers: Layer[]): Layer => {
  const id = newId();
  // SVG filters compute in linear light by default; sRGB makes the matrix act on the colours as
  // written. A saturation of 0.12 leaves a trace of hue, where 0 would give plain grey.
  const grey = `<filter id="${id}" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values="0.12"/></filter>`;
  // The opacity sits on the outer group, so the layers fade as one image. Set on each layer
  // instead, it would let lower shapes show through upper ones.
  return group([grey, group(layers, `filter="url(#${id})"`)], 'opacity="0.5"');
};

const WIDTH = 300;
const HEIGHT = 140;

/** What an arena is known by: a pair of legs, and a thing that tells how hard it is. */
const arena = (pair: Pair, light: string, emblem: Layer, ...more: Layer[]): Layer[] => [
  glow(light, { size: 240, height: 140, opacity: 0.6 }),
  emblem,
  ...more,
  legs(pair, { x: 118, y: 70, size: 148, shadow: true }),
];

const emblem = (emoji: string, size = 84) => object(emoji, { x: 206, y: 62, size, rotate: 8, shadow: true });

/**
 * A key becomes part of two picture names, and the Record type takes any string, so the compiler
 * won't catch a misspelt one. Master and legend share the gold legs and differ in light and
 * emblem.
 */
const arenas: Record<string, Layer[]> = {
  rookie: arena('mint', mint, emblem('🌱'), sparkle({ x: 252, y: 30, size: 12 })),
  novice: arena('neon', violet, emblem('🥊'), sparkle({ x: 258, y: 34, size: 12 })),
  challenger: arena('mint_up', mint, emblem('🎯'), sparkle({ x: 256, y: 28, size: 12 })),
  elite: arena('neon_up', pink, emblem('💎'), sparkle({ x: 254, y: 32, size: 14 })),
  apex: arena('gold_up', orchid, emblem('🔥'), sparkle({ x: 256, y: 36, size: 12 })),
  master: arena('gold', gold, emblem('🏆', 90), sparkle({ x: 258, y: 30, size: 14 })),
  legend: arena(
    'gold',
    pink,
    solid('crown', { x: 210, y: 60, size: 94, rotate: 9, shadow: true, ...GOLD }),
    sparkle({ x: 262, y: 28, size: 16 }),
    sparkle({ x: 166, y: 20, size: 10 }),
  ),
};

/**
 * Glow and trophy are centred: 41 and 62 are half of 83 and 124, rounded down. A new picture size
 * needs new positions.
 */
const cup = (light: string, colors: string[], sideColor: string) =>
  picture(
    83,
    124,
    glow(light, { x: 41, y: 62, size: 83, opacity: 0.7 }),
    solid('trophy', { x: 41, y: 62, size: 82, rotate: 6, shadow: true, colors, sideColor }),
    sparkle({ x: 66, y: 24, size: 10 }),
  );

/**
 * The spread comes last, so a place that carried its own isBattleCoin would override the true set
 * here.
 */
const battleCoin = (place: Parameters<typeof coin>[0]) => coin({ isBattleCoin: true, ...place });

/**
 * Seven arenas give fourteen entries: rookie becomes hero/arenas/rookie and
 * hero/arenas/rookie_locked. The plain picture spreads the layers, the locked one gets a single
 * layer that holds them all. Entries written out after the spread win over generated ones of the
 * same name, so an arena called friends in the table would lose its plain picture.
 */
export const pictures: Pictures = {
  ...Object.fromEntries(
    Object.entries(arenas).flatMap(([name, layers]) => [
      [`hero/arenas/${name}`, picture(WIDTH, HEIGHT, ...layers)],
      [`hero/arenas/${name}_locked`, picture(WIDTH, HEIGHT, faded(layers))],
    ]),
  ),
  'hero/arenas/friends': picture(
    WIDTH,
    HEIGHT,
    glow(orchid, { size: 250, height: 140, opacity: 0.6 }),
    legs('neon', { x: 90, y: 50, size: 104, shadow: true }),
    legs('gold_up', { x: 212, y: 50, size: 104, shadow: true }),
    versus(152, 62, 34),
  ),
  'hero/arenas/rookie_small': picture(
    60,
    60,
    ground(['#1C6B6B', '#0E2B4A', '#0D0724']),
    glow(mint, { size: 60, opacity: 0.7 }),
    legs('mint', { x: 30, y: 31, size: 62 }),
  ),
  'hero/tooltip_arena_win': tip(
    gold,
    violet,
    legs('neon', { x: 96, y: 96, size: 190 }),
    object('🏆', { x: 220, y: 88, size: 112, rotate: 8, shadow: true }),
    sparkle({ x: 284, y: 36, size: 14 }),
  ),
  'hero/tooltip_friends': tip(
    orchid,
    blue,
    legs('mint_up', { x: 72, y: 98, size: 186 }),
    legs('gold', { x: 244, y: 98, size: 186 }),
    versus(157, 112, 54),
  ),
  'hero/tooltip_log': tip(
    violet,
    pink,
    object('📋', { x: 118, y: 92, size: 120, rotate: -8, shadow: true }),
    battleCoin({ x: 218, y: 108, size: 76, rotate: 8 }),
    object('🔔', { x: 196, y: 48, size: 54, rotate: 12, shadow: true }),
    sparkle({ x: 262, y: 44, size: 14 }),
  ),
  'hero/tooltip_claim_bc': tip(
    gold,
    pink,
    battleCoin({ x: 78, y: 110, size: 70, rotate: -14 }),
    battleCoin({ x: 236, y: 112, size: 78, rotate: 16 }),
    object('🎁', { x: 157, y: 88, size: 122, shadow: true }),
    battleCoin({ x: 204, y: 38, size: 40, rotate: 20 }),
    sparkle({ x: 104, y: 40, size: 16 }),
  ),
  'hero/tooltip_leagues': tip(
    gold,
    blue,
    object('🥈', { x: 74, y: 104, size: 84, rotate: -10, shadow: true }),
    object('🥉', { x: 240, y: 104, size: 84, rotate: 10, shadow: true }),
    object('🏆', { x: 157, y: 84, size: 120, shadow: true }),
    sparkle({ x: 220, y: 36, size: 14 }),
  ),
  // Holds the place of a rival's legs.
  'hero/rival_loading_legs': picture(
    240,
    240,
    glow(violet, { size: 230, opacity: 0.5 }),
    faded([legs('neon', { x: 120, y: 120, size: 236 })]),
  ),
  'hero/jar_icon': picture(
    46,
    46,
    glow(gold, { size: 46, opacity: 0.7 }),
    battleCoin({ x: 15, y: 28, size: 20, rotate: -12 }),
    battleCoin({ x: 32, y: 29, size: 19, rotate: 14 }),
    battleCoin({ x: 23, y: 18, size: 24 }),
  ),
  'hero/vs_icon': picture(46, 46, glow(orchid, { size: 46, opacity: 0.8 }), versus(23, 31, 24)),
  'hero/bot_icon': picture(
    46,
    46,
    glow(pink, { size: 46, opacity: 0.7 }),
    object('🤖', { size: 38, shadow: true }),
  ),
  'hero/battle_coins': picture(
    48,
    48,
    glow(gold, { size: 48, opacity: 0.6 }),
    battleCoin({ x: 16, y: 30, size: 24, rotate: -12 }),
    battleCoin({ x: 30, y: 19, size: 30, rotate: 10 }),
  ),
  'hero/cup_daily': cup(gold, ['#FFE3C2', '#E08A4A', '#8A3F1A'], '#5A230A'),
  'hero/cup_weekly': cup(blue, PEARL.colors, PEARL.sideColor),
  'hero/cup_monthly': cup(gold, GOLD.colors, GOLD.sideColor),
  'hero/ad_offer': picture(
    371,
    361,
    glow(gold, { y: 180, size: 370, opacity: 0.55 }),
    rays({ y: 180, size: 370, opacity: 0.3 }, gold),
    object('📺', { x: 186, y: 214, size: 210, shadow: true }),
    solid('lightning', { x: 118, y: 106, size: 128, rotate: -10, shadow: true, ...GOLD }),
    solid('lightning', { x: 250, y: 100, size: 128, rotate: 10, shadow: true, ...GOLD }),
    sparkle({ x: 188, y: 44, size: 20 }),
    sparkle({ x: 318, y: 180, size: 16 }),
  ),
};
