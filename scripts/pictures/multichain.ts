/*
 * Draws one banner in which a coin stands in the middle, joined by dashed lines to four solid
 * signs around it.
 */
import {
  GOLD,
  Lights,
  PEARL,
  coin,
  glow,
  ground,
  picture,
  solid,
  sparkle,
  stars,
  type Pictures,
} from './kit';

/**
 * Each line starts at 187, 76, the coin's middle. Lines come before signs and coin in the layers,
 * so both ends vanish beneath them; whoever moves the coin or a sign has to move these points too.
 */
const lines = (points: [x: number, y: number][]) =>
  points
    .map(
      ([x, y]) =>
        `<path d="M187 76L${x} ${y}" stroke="#fff" stroke-opacity="0.35" stroke-width="1.5" stroke-dasharray="4 5"/>`,
    )
    .join('');

export const pictures: Pictures = {
  'multichain/networks': picture(
    375,
    150,
    ground(['#3B1474', '#270A4D']),
    glow(Lights.pink, { x: 187, y: 76, size: 300, opacity: 0.7 }),
    glow(Lights.blue, { x: 30, y: 20, size: 240, opacity: 0.45 }),
    stars(18, 6),
    lines([
      [62, 44],
      [78, 116],
      [310, 40],
      [298, 118],
    ]),
    solid('cube', { x: 62, y: 44, size: 50, rotate: -8 }),
    solid('link', { x: 78, y: 114, size: 40, ...PEARL }),
    solid('globe-simple', { x: 310, y: 42, size: 50 }),
    solid('diamond', { x: 298, y: 114, size: 44, ...GOLD }),
    coin({ x: 187, y: 76, size: 104, shadow: true }),
    sparkle({ x: 128, y: 30 }),
    sparkle({ x: 250, y: 124, size: 9 }),
  ),
};
