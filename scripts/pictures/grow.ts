/*
 * Composes pictures from the kit's layers, keyed by the name under which draw.mts saves them in
 * assets/images. Layers are painted in the order listed, so the intro card adds its jar last to
 * keep the things around it behind. In the carousel glow a group stretches one light sideways: 140
 * times 1.343 is 188, the picture's full width, and the x of 70 lands at 94, its middle. No ground
 * is laid in these pictures.
 */
import {
  Lights,
  coin,
  glow,
  group,
  jar,
  object,
  picture,
  rays,
  solid,
  sparkle,
  stars,
  type Pictures,
} from './kit';

/**
 * Violet and pink light the glows; mint and blue only colour the lid of the rear jar in
 * jars_restakable.
 */
const { pink, violet, blue, mint } = Lights;

/** Pictures of the first Grow home. */
export const pictures: Pictures = {
  'grow/jar_empty_new': picture(
    218,
    240,
    glow(violet, { y: 131, size: 218, opacity: 0.5 }),
    // Other jars stand behind it, and must not seem to be in it.
    '<rect x="41" y="72" width="136" height="149" rx="36" fill="#1B0A3C" opacity="0.92"/>',
    jar({ y: 123, size: 214, fill: 0 }),
    solid('plus', { y: 146, size: 68, weight: 'bold', shadow: true }),
  ),
  'grow/grow_empty_jar': picture(
    267,
    240,
    glow(violet, { size: 240, opacity: 0.9 }),
    glow(pink, { y: 160, size: 160, opacity: 0.4 }),
    stars(22, 3),
    jar({ size: 212, fill: 0 }),
    coin({ x: 30, y: 150, size: 40, rotate: -20, shadow: true }),
    coin({ x: 236, y: 66, size: 30, rotate: 24, shadow: true }),
    sparkle({ x: 44, y: 60, size: 14 }),
    sparkle({ x: 232, y: 132, size: 9 }),
  ),
  'grow/jars_restakable': picture(
    56,
    52,
    jar({ x: 39, y: 24, size: 40, lid: ['#9BF5DF', mint, blue] }),
    jar({ x: 21, y: 28, size: 46 }),
  ),
  'grow/carousel_glow': picture(
    188,
    140,
    group([glow(violet, { x: 70, size: 140, opacity: 0.8 })], 'transform="scale(1.343 1)"'),
    glow(pink, { y: 84, size: 112, opacity: 0.35 }),
  ),
  'grow/stars_left': picture(
    90,
    200,
    stars(16, 5),
    sparkle({ x: 34, y: 40, size: 13 }),
    sparkle({ x: 16, y: 168, size: 8 }),
  ),
  'grow/stars_right': picture(
    90,
    200,
    stars(16, 8),
    sparkle({ x: 66, y: 64, size: 10 }),
    sparkle({ x: 40, y: 24, size: 7 }),
  ),
  'grow/intro-card-small': picture(
    343,
    260,
    rays({ y: 110, size: 300, opacity: 0.5 }),
    glow(violet, { y: 100, size: 320, opacity: 0.9 }),
    glow(pink, { y: 120, size: 220 }),
    stars(26, 2),
    object('🎧', { x: 70, y: 70, size: 64, rotate: -18, shadow: true }),
    object('🎮', { x: 280, y: 124, size: 64, rotate: 16, shadow: true }),
    object('🎟️', { x: 52, y: 156, size: 42, rotate: -12, shadow: true }),
    coin({ x: 262, y: 50, size: 30, rotate: 22 }),
    jar({ y: 112, size: 164 }),
  ),
};
