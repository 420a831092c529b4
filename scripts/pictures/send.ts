import {
  Lights,
  coin,
  glow,
  ground,
  object,
  picture,
  rays,
  solid,
  sparkle,
  stars,
  type Pictures,
} from './kit';

const GOLD = { colors: ['#FFE9A3', Lights.gold, '#F2791E'], sideColor: '#8A3D08' };

const avatar = (emoji: string, colors: string[]) =>
  picture(48, 48, ground(colors), object(emoji, { y: 26, size: 40 }));

export const pictures: Pictures = {
  'send/token': picture(
    330,
    330,
    glow(Lights.pink, { y: 150, size: 300, opacity: 0.7 }),
    rays({ y: 150, size: 300 }),
    coin({ x: 52, y: 208, size: 46, blur: 1.2, turn: [0.3, 0.6, -0.3] }),
    coin({ y: 150, size: 196, shadow: true }),
    solid('paper-plane-tilt', { x: 262, y: 212, size: 66, shadow: true }),
    sparkle({ x: 58, y: 84, size: 18 }),
    sparkle({ x: 282, y: 120 }),
  ),
  'send/address': picture(
    120,
    100,
    glow(Lights.violet, { y: 52, size: 110 }),
    coin({ x: 42, y: 60, size: 58, shadow: true }),
    solid('paper-plane-tilt', { x: 82, y: 40, size: 58, shadow: true }),
    sparkle({ x: 20, y: 22 }),
    sparkle({ x: 104, y: 82, size: 8 }),
  ),
  'send/popup_background': picture(
    347,
    540,
    ground(['#3A0D6B', '#1A0A38', '#0A051C']),
    glow(Lights.violet, { y: 110, size: 520, opacity: 0.5 }),
    stars(22, 5, { bottom: 230 }),
  ),
  'send/hand': picture(
    292,
    200,
    glow(Lights.pink, { y: 110, size: 200, opacity: 0.4 }),
    object('🫴', { x: 146, y: 112, size: 196 }),
  ),
  'send/coin': picture(
    181,
    162,
    glow(Lights.pink, { opacity: 0.8 }),
    coin({ size: 136, shadow: true }),
    sparkle({ x: 16, y: 44, size: 16 }),
    sparkle({ x: 168, y: 30 }),
  ),
  'send/hourglass': picture(
    150,
    147,
    glow(Lights.gold, { opacity: 0.4 }),
    solid('hourglass-medium', { ...GOLD, size: 132, rotate: 10, shadow: true }),
  ),
  'send/exchanges_warning': picture(
    207,
    207,
    glow(Lights.gold, { opacity: 0.45 }),
    coin({ x: 38, y: 70, size: 44, blur: 0.6, turn: [0.3, 0.6, 0.3] }),
    solid('warning', { ...GOLD, y: 96, size: 150, rotate: -6, shadow: true }),
    coin({ x: 172, y: 138, size: 50, shadow: true }),
    sparkle({ x: 164, y: 44, size: 16 }),
  ),
  // Both show blurred, so a third of the size will do.
  'send/success_background': picture(
    125,
    271,
    ground(['#4B1092', '#22094F', '#0A051C']),
    glow(Lights.pink, { x: 80, y: 56, size: 190, opacity: 0.7 }),
    glow(Lights.violet, { x: 10, y: 120, size: 180 }),
  ),
  'send/error_background': picture(
    125,
    271,
    ground(['#34093F', '#1A0A30', '#0A051C']),
    glow(Lights.purple, { x: 76, y: 84, size: 200, opacity: 0.7 }),
  ),
  '/sandbox/files/people/maya': avatar('👩‍🦰', ['#FF8AC2', Lights.violet]),
  '/sandbox/files/people/noah': avatar('🧔🏾', [Lights.mint, Lights.blue]),
};
