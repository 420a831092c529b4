/*
 * Composes three pictures, an exchange tooltip, a background for challenges and a paper plane, and
 * exports them by name. Each is one call with a width, a height and layers that go from the
 * backdrop and glows to the main shapes and sparkles; later SVG elements cover earlier ones, so
 * that order matters.
 */
import {
  Lights,
  PEARL,
  coin,
  glow,
  ground,
  picture,
  rays,
  solid,
  sparkle,
  stars,
  type Pictures,
} from './kit';
import { versus } from './kit/hero';
import { legs } from './kit/legs';

const { pink, violet, orchid, blue, gold } = Lights;

/**
 * The exchange arrows stand at 157, midway between the coins at 72 and 242, so the three must move
 * together. The plane's trail looks dotted because round caps of a 2.4 stroke stretch each dash of
 * 1 to 3.4, leaving 3.6 of the 7-point period empty.
 */
export const pictures: Pictures = {
  'hero/tooltip_exchange': picture(
    313,
    181,
    ground(['#2A0F5C', '#160A36', '#0D0724']),
    glow(gold, { x: 72, y: 96, size: 250, opacity: 0.55 }),
    glow(pink, { x: 242, y: 92, size: 250, opacity: 0.6 }),
    stars(18, 9),
    coin({ isBattleCoin: true, x: 72, y: 94, size: 104, shadow: true }),
    coin({ x: 242, y: 94, size: 104, shadow: true, turn: [-0.25, 0.4, 0.12] }),
    solid('arrows-left-right', { x: 157, y: 92, size: 58, shadow: true, ...PEARL }),
    sparkle({ x: 116, y: 36, size: 14 }),
  ),
  'hero/challenges_background': picture(
    375,
    480,
    glow(violet, { x: 187, y: 230, size: 470, opacity: 0.85 }),
    glow(blue, { x: 70, y: 330, size: 260, opacity: 0.4 }),
    glow(pink, { x: 310, y: 130, size: 260, opacity: 0.45 }),
    rays({ x: 187, y: 220, size: 460, opacity: 0.28 }, orchid),
    legs('neon', { x: 108, y: 180, size: 270, rotate: -5 }),
    legs('gold', { x: 268, y: 268, size: 270, rotate: 5 }),
    versus(187, 246, 72),
    coin({ isBattleCoin: true, x: 62, y: 386, size: 66, rotate: -14, shadow: true }),
    coin({ isBattleCoin: true, x: 318, y: 82, size: 54, rotate: 18, shadow: true }),
    coin({ isBattleCoin: true, x: 142, y: 432, size: 44, rotate: 8 }),
    sparkle({ x: 52, y: 70, size: 18 }),
    sparkle({ x: 334, y: 408, size: 14 }),
  ),
  'hero/paper_plane': picture(
    110,
    86,
    glow(violet, { x: 58, y: 44, size: 86, opacity: 0.9 }),
    solid('paper-plane-tilt', { x: 60, y: 42, size: 70, shadow: true, ...PEARL }),
    `<path d="M6 76c14 2 22-4 27-13" fill="none" stroke="#E9B8FF" stroke-width="2.4" stroke-linecap="round"
      stroke-dasharray="1 6" opacity="0.8"/>`,
    sparkle({ x: 18, y: 24, size: 10 }),
  ),
};
