import { Lights, coin, glow, icon, object, picture, rays, solid, sparkle, stars, type Pictures } from './kit';

/** Pictures for swaps on a partner's page, and for what web apps ask to sign. */
export const pictures: Pictures = {
  'request/network': picture(16, 16, icon('globe-simple', { size: 16, weight: 'bold' })),
  'trade/ref_finance_logo': picture(
    314,
    336,
    glow(Lights.violet, { size: 330 }),
    glow(Lights.pink, { x: 200, y: 120, size: 220, opacity: 0.5 }),
    rays({ size: 300 }),
    solid('arrows-clockwise', { x: 157, y: 170, size: 236 }),
    coin({ x: 157, y: 170, size: 104, shadow: true }),
    sparkle({ x: 52, y: 70, size: 18 }),
    sparkle({ x: 268, y: 60 }),
    sparkle({ x: 250, y: 286, size: 14 }),
  ),
  'trade/empty_trade_state': picture(
    375,
    363,
    glow(Lights.violet, { size: 380 }),
    glow(Lights.pink, { x: 264, y: 112, size: 210, opacity: 0.4 }),
    stars(22, 7),
    solid('arrows-clockwise', { x: 180, y: 170, size: 220 }),
    object('🛠️', { x: 180, y: 172, size: 92, shadow: true }),
    coin({ x: 298, y: 262, size: 62, turn: [0.2, 0.5, 0.2], shadow: true }),
    sparkle({ x: 64, y: 76, size: 18 }),
    sparkle({ x: 318, y: 110 }),
  ),
};
