/*
 * Draws pictures of jars, coins and rewards and lists them under their full names. Two helpers
 * write their own SVG markup, a coin with a tick and a pale bar chart, and both are measured for
 * one particular picture size. The other pictures are put together from the shared kit, back to
 * front. A picture needed in both directions is built once as a constant and then turned round for
 * its second name.
 */
import {
  Lights,
  coin,
  glow,
  gradient,
  ground,
  group,
  jar,
  newId,
  object,
  picture,
  rays,
  rightToLeft,
  solid,
  sparkle,
  stars,
  type Layer,
  type Pictures,
} from './kit';

/**
 * A tuple rather than a list: without it, TypeScript would see string[] and lose the fact that
 * there are exactly three colours, running from light to dark.
 */
type Colors = [string, string, string];
const violet: Colors = ['#C9A6FF', Lights.violet, '#2E0C7A'];
const mint: Colors = ['#A8FFE6', Lights.mint, '#0A4F63'];

/** A coin with a tick in place of the token's mark, for a picture of 140. */
function tickCoin(): Layer {
  // Edge, rim and face each have a gradient, and each gradient is found by its id.
  const [edge, rim, face] = [newId(), newId(), newId()];
  // Goes from 45, 71 down to 61, 88 and up to 90, 53. Its middle is about 67, 70, the centre of
  // the face, so the two have to move together.
  const tick = 'M45 71l16 17 29-35';
  // The edge is the same ellipse as the rim, set 8 to the right and 3 down, and the strip that
  // stays visible looks like the coin's thickness. The face is 10 smaller than the rim all round.
  // The tick is drawn twice, first dark and slightly displaced as its shadow, then white on top.
  return `${gradient(edge, ['#B0127E', '#4A0F86'])}${gradient(rim, ['#FFD3E8', Lights.pink, '#9A0F8E'], 0.8)}
    ${gradient(face, ['#8A1FE0', Lights.pink, '#FF6FB1'], 0.8)}
    <ellipse cx="75" cy="73" rx="56" ry="59" fill="url(#${edge})"/>
    <ellipse cx="67" cy="70" rx="56" ry="59" fill="url(#${rim})"/>
    <ellipse cx="67" cy="70" rx="46" ry="49" fill="url(#${face})" stroke="#5A0A5C" stroke-opacity="0.35" stroke-width="1.5"/>
    <g fill="none" stroke-linecap="round" stroke-linejoin="round">
      <path d="${tick}" transform="translate(2.5 3.5)" stroke="#5A0A5C" stroke-opacity="0.5" stroke-width="13"/>
      <path d="${tick}" stroke="#fff" stroke-width="13"/>
      <path d="M20 50a52 55 0 0 1 33-32" stroke="#fff" stroke-width="3" opacity="0.7"/></g>`;
}

/** The ghost of a week's bars. */
function faintChart(): Layer {
  // One gradient serves all the bars, so a single id is enough.
  const fade = newId();
  // Each day takes 51: a line, a gap of 10, a bar of 31 and another gap of 10. Bars stand on y
  // 262, so the one of 215 starts at 47. A height above 262 would leave the picture at the top.
  const bars = [90, 150, 60, 44, 70, 170, 215].map(
    (height, index) => `<path d="M${1 + index * 51} 0v262" stroke="#fff" opacity="0.06"/>
      <rect x="${11 + index * 51}" y="${262 - height}" width="31" height="${height}" rx="8" fill="url(#${fade})" opacity="0.16"/>`,
  );
  // Seven columns end at 1 + 7 * 51 = 358, where the closing line stands; another number of bars
  // needs another width here.
  return `${gradient(fade, [Lights.orchid, '#1A0A3A'])}${bars.join('')}<path d="M0 263h359M358 0v263" stroke="#fff" opacity="0.14"/>`;
}

/**
 * Shared by the two directions below, so that they cannot drift apart. The larger jar comes second
 * and so lies in front of the half-full one.
 */
const growable = picture(
  280,
  124,
  glow(Lights.violet, { x: 50, y: 90, size: 170 }),
  jar({ x: 28, y: 76, size: 80, lid: violet, fill: 0.5 }),
  jar({ x: 72, y: 70, size: 100 }),
  sparkle({ x: 108, y: 22 }),
);

/**
 * The sizes of grow/coin_check and grow/zero-graph belong to the helpers they call: 140 square for
 * the coin, and 359 by 271 to hold the chart's lines at x 358 and y 263.
 */
export const pictures: Pictures = {
  'grow/top_blur': picture(
    125,
    120,
    glow(Lights.violet, { x: 62, y: 44, size: 150, opacity: 0.4 }),
    glow(Lights.pink, { x: 62, y: 60, size: 76, opacity: 0.16 }),
  ),
  'grow/jar_success_bg': picture(375, 812, ground(['#3A0F6E', '#1C0A3E', '#0A051C']), stars(36, 4)),
  // Soft enough to be shown larger.
  'grow/jar_success_light': picture(
    200,
    200,
    glow(Lights.violet, { size: 200, opacity: 0.55 }),
    rays({ size: 200, opacity: 0.22 }),
    glow(Lights.pink, { size: 106, opacity: 0.35 }),
  ),
  'grow/coin_check': picture(
    140,
    140,
    tickCoin(),
    sparkle({ x: 122, y: 18, size: 20 }),
    sparkle({ x: 12, y: 116 }),
  ),
  'grow/intro-card': picture(
    250,
    124,
    glow(Lights.pink, { y: 58, size: 116 }),
    object('🎧', { x: 58, y: 60, size: 54, shadow: true }),
    object('🎟️', { x: 192, y: 60, size: 54, shadow: true }),
    object('🎁', { y: 54, size: 78, shadow: true }),
    sparkle({ x: 172, y: 24, size: 14 }),
    sparkle({ x: 24, y: 36, size: 9 }),
  ),
  'grow/jars_regrow': picture(
    279,
    100,
    glow(Lights.pink, { size: 100 }),
    coin({ x: 22, y: 74, size: 28 }),
    coin({ x: 258, y: 36, size: 24, turn: [-0.3, 0.5, 0.3] }),
    jar({ x: 76, y: 58, size: 80, lid: violet, fill: 0.7 }),
    jar({ x: 203, y: 58, size: 80, lid: mint, fill: 0.7 }),
    jar({ size: 100 }),
    sparkle({ x: 36, y: 28 }),
    sparkle({ x: 254, y: 78, size: 9 }),
  ),
  'grow/jars_growable': growable,
  'grow/jars_growable_rtl': rightToLeft(growable),
  'grow/zero-graph': picture(359, 271, faintChart()),
  'grow/step': picture(
    120,
    120,
    group([glow(Lights.mint, { opacity: 0.35 }), solid('footprints', { size: 84, colors: mint })]),
    sparkle({ x: 102, y: 24 }),
  ),
  '/sandbox/files/jars/upsell': picture(
    343,
    260,
    ground(['#2E0C7A', '#1C0A3E']),
    rays({ x: 262, y: 168, size: 320 }),
    glow(Lights.gold, { x: 262, y: 168, size: 200, opacity: 0.4 }),
    stars(20, 2),
    object('👑', { x: 262, y: 164, size: 110, shadow: true }),
  ),
  '/assets/lottie/thumbs_up_with_confetti/hand': picture(170, 170, object('👍', { size: 160 })),
};
