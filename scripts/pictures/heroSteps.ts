import {
  GOLD,
  Lights,
  coin,
  glow,
  group,
  object,
  picture,
  rays,
  solid,
  sparkle,
  type Layer,
  type Pictures,
} from './kit';
import { versus } from './kit/hero';
import { legs } from './kit/legs';

const { pink, violet, orchid, blue, mint, gold } = Lights;

const PLUS = 'M92 20H164V92H236V164H164V236H92V164H20V92H92Z';
const EQUAL = 'M20 52H236V112H20ZM20 144H236V204H20Z';

/** Joins two steps. */
const sign = (path: string, colors: string[], sideColor: string) =>
  picture(34, 30, solid(path, { x: 17, y: 15, size: 28, colors, sideColor }));

/** The picture of a page that explains one thing. */
const page = (light: string, counterLight: string, ...subject: Layer[]) =>
  picture(
    343,
    380,
    glow(light, { y: 190, size: 400, opacity: 0.75 }),
    glow(counterLight, { x: 250, y: 120, size: 240, opacity: 0.5 }),
    rays({ y: 180, size: 380, opacity: 0.26 }),
    ...subject,
  );

/** The picture within a step's card. */
const visual = (light: string, counterLight: string, ...subject: Layer[]) =>
  picture(
    343,
    156,
    group(
      [glow(light, { x: 0, y: 0, size: 300, opacity: 0.6 })],
      'transform="translate(171 86) scale(1.1 0.5)"',
    ),
    group(
      [glow(counterLight, { x: 0, y: 0, size: 200, opacity: 0.4 })],
      'transform="translate(260 60) scale(1 0.5)"',
    ),
    ...subject,
  );

const battleCoin = (x: number, y: number, size: number, rotate = 0) =>
  coin({ isBattleCoin: true, x, y, size, rotate, shadow: true });

export const pictures: Pictures = {
  'hero/plus': sign(PLUS, ['#FF8AC2', pink, '#8A1FE0'], '#4A0A78'),
  'hero/equal': sign(EQUAL, ['#FFF0A8', gold, '#E0701F'], '#7A3A0A'),
  'hero/plus_bw': sign(PLUS, ['#8E8A97', '#5B5766', '#34313D'], '#17151D'),
  'hero/onboarding_arena': page(
    violet,
    pink,
    object('🏟️', { x: 172, y: 92, size: 150, shadow: true }),
    legs('neon', { x: 92, y: 242, size: 250, shadow: true }),
    legs('gold_up', { x: 252, y: 242, size: 250, shadow: true }),
    versus(172, 262, 62),
    sparkle({ x: 44, y: 70, size: 16 }),
    sparkle({ x: 306, y: 50, size: 14 }),
  ),
  'hero/onboarding_leagues': page(
    gold,
    violet,
    solid('trophy', { x: 172, y: 168, size: 250, shadow: true, ...GOLD }),
    battleCoin(66, 292, 84, -12),
    battleCoin(282, 300, 72, 14),
    solid('crown', { x: 274, y: 68, size: 72, rotate: 14, shadow: true }),
    sparkle({ x: 64, y: 72, size: 18 }),
    sparkle({ x: 236, y: 250, size: 14 }),
  ),
  'hero/friends_play': visual(
    violet,
    pink,
    legs('neon', { x: 128, y: 78, size: 166, shadow: true }),
    solid('lightning', { x: 236, y: 80, size: 96, rotate: 8, shadow: true, ...GOLD }),
    sparkle({ x: 196, y: 28, size: 13 }),
    sparkle({ x: 62, y: 46, size: 10 }),
  ),
  'hero/friends_wager': visual(
    pink,
    gold,
    battleCoin(118, 92, 78, -10),
    battleCoin(226, 94, 74, 12),
    battleCoin(172, 72, 104),
    sparkle({ x: 240, y: 32, size: 13 }),
    sparkle({ x: 92, y: 36, size: 10 }),
  ),
  'hero/friends_send': visual(
    blue,
    orchid,
    solid('paper-plane-tilt', { x: 140, y: 78, size: 122, shadow: true }),
    object('⏳', { x: 248, y: 88, size: 78, rotate: 10, shadow: true }),
    sparkle({ x: 206, y: 30, size: 13 }),
  ),
  'hero/friends_win': visual(
    gold,
    mint,
    solid('trophy', { x: 172, y: 76, size: 132, shadow: true, ...GOLD }),
    battleCoin(84, 104, 56, -14),
    battleCoin(260, 104, 56, 14),
    sparkle({ x: 240, y: 32, size: 14 }),
    sparkle({ x: 108, y: 34, size: 11 }),
  ),
};
