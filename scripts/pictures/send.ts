/*
 * Draws coins, planes, a hand, an hourglass and backgrounds for sending, plus two portraits. The
 * hourglass is the only shape built by hand here: its outline is one path, reused for clipping,
 * filling and edging, and its discs are drawn by an inner function. The rest combine ready layers
 * in the table at the end, where order decides what covers what.
 */
import {
  Lights,
  coin,
  glow,
  gradient,
  ground,
  newId,
  object,
  picture,
  placed,
  rays,
  solid,
  sparkle,
  stars,
  type Pictures,
  type Place,
} from './kit';
import { box, filled } from './kit/glass';

/**
 * Used both for the hourglass's discs, which read its colours one by one, and for the warning
 * sign, which spreads it whole.
 */
const GOLD = { colors: ['#FFE9A3', Lights.gold, '#F2791E'], sideColor: '#8A3D08' };

/**
 * The outline of both bulbs on a square of 200 units, narrowest near y = 100. The hourglass uses
 * it four times, so an edit here moves the glass, its rims and the limits of the sand together.
 */
const BULBS =
  'M54 34H146C148 70 128 80 112 93Q106 100 112 107C128 120 148 130 146 166H54C52 130 72 120 88 107Q94 100 88 93C72 80 52 70 54 34Z';

/** Glass between two golden discs, with sand that runs. */
const hourglass = (place: Place) =>
  placed(place, (side) => {
    const [bulbs, glass, sand] = [newId(), newId(), newId()];
    // The darker rectangle lies 5 units below the golden one and shows as the disc's side. With y
    // = 16 the face covers 16 to 36 and the side reaches 41.
    const disc = (y: number) =>
      `<rect x="38" y="${y + 5}" width="124" height="20" rx="10" fill="${GOLD.sideColor}"/>
      ${filled(GOLD.colors, (paint) => box(36, y, 124, 20, 10, paint), 0.4)}
      <path d="M46 ${y + 4}H140" stroke="#fff" stroke-width="2.6" stroke-linecap="round" opacity="0.75"/>`;
    // The sand is drawn as rough shapes wider than the glass, and the clip path trims them to the
    // bulbs. It also halves the 14-unit stroke, leaving 7 units of inner rim. The outline and the
    // highlights follow outside the clip. The discs come last because they must cover the ends of
    // the glass at y = 34 and 166.
    return `<g transform="scale(${side / 200})"><clipPath id="${bulbs}"><path d="${BULBS}"/></clipPath>
      ${gradient(glass, ['#8F6BFF', '#3A1280'], 0.6)}${gradient(sand, ['#FF9CCB', Lights.pink, '#A30A8A'], 0.4)}
      <path d="${BULBS}" fill="url(#${glass})" opacity="0.6"/>
      <g clip-path="url(#${bulbs})">
        <path d="M40 66H160V100H40Z" fill="url(#${sand})"/><ellipse cx="100" cy="66" rx="46" ry="6" fill="#FFC2DF"/>
        <path d="M100 96V150" stroke="#FF8AC2" stroke-width="5"/>
        <path d="M40 172V160C66 158 84 130 100 130S134 158 160 160V172Z" fill="url(#${sand})"/>
        <path d="M74 152C86 142 92 134 100 134" fill="none" stroke="#FFC2DF" stroke-width="4" stroke-linecap="round" opacity="0.7"/>
        <path d="${BULBS}" fill="none" stroke="#E9D2FF" stroke-width="14" opacity="0.2"/></g>
      <path d="${BULBS}" fill="none" stroke="#F1DDFF" stroke-width="2.6" opacity="0.85"/>
      <g fill="none" stroke="#fff" stroke-linecap="round"><path d="M65 46C65 62 71 71 80 79" stroke-width="7" opacity="0.6"/>
        <path d="M66 152C67 138 73 130 80 124" stroke-width="6" opacity="0.45"/><path d="M136 48C136 58 133 65 129 70" stroke-width="3.5" opacity="0.4"/></g>
      ${disc(16)}${disc(162)}</g>`;
  });

/**
 * The emoji sits 2 units below the middle, which is 24.
 */
const avatar = (emoji: string, colors: string[]) =>
  picture(48, 48, ground(colors), object(emoji, { y: 26, size: 40 }));

/**
 * The blurred backgrounds are 125 by 271, from 375 / 3 and 812 / 3 rounded up. Ground layers come
 * first, since they would cover anything drawn before them.
 */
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
    hourglass({ size: 136, rotate: 10, shadow: true }),
    sparkle({ x: 24, y: 40, size: 14 }),
    sparkle({ x: 128, y: 112, size: 9 }),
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
