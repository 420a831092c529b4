/*
 * Draws shields, keys, locks and doors for security screens, along with a blurred sheet of word
 * cells. Three local sets of colours are spread into the places of solid shapes, so that a shield
 * or key looks alike wherever it appears. The sheet of words is computed from a list of widths and
 * holds no text at all.
 */
import {
  Lights,
  coin,
  glow,
  ground,
  icon,
  object,
  picture,
  rays,
  solid,
  sparkle,
  stars,
  type Pictures,
} from './kit';

/**
 * These three are settings for solid shapes, each with a shadow, and not plain colours like those
 * in Lights. They are spread first, so a value written after them wins.
 */
const violet = { colors: ['#B98CFF', '#7A2CFF', '#4B12A8'], sideColor: '#2B0866', shadow: true };
const gold = { colors: ['#FFEFB0', '#FFB629', '#E8720C'], sideColor: '#7A3A06', shadow: true };
const white = { colors: ['#FFFFFF', '#FFE3F3', '#E5B8FF'], sideColor: '#8A1FE0', shadow: true };

/** Twelve word cells, too blurred to read. */
function blurredWords(): string {
  // Widths of the bars that stand for words. A bar starts 42 units into a cell of 160, so a width
  // above 118 would stick out.
  const lengths = [64, 82, 48, 74, 58, 88, 78, 52, 86, 60, 72, 46];
  const cells = lengths.map((length, index) => {
    // The first six cells form the left column, the rest the right one. Index 8 gives x = 177 and
    // y = 14 + 2 * 68 = 150. The last row ends at 354 + 54 = 408, within the height of 427, and
    // the right column ends at 337, leaving the same margin of 6 as on the left.
    const [x, y] = [index < 6 ? 6 : 177, 14 + (index % 6) * 68];
    // A faint cell, a small mark for its number and the bar; all three take their white from the
    // group around them.
    return `<rect x="${x}" y="${y}" width="160" height="54" rx="16" opacity="0.22"/>
      <rect x="${x + 18}" y="${y + 22}" width="12" height="11" rx="5" opacity="0.6"/>
      <rect x="${x + 42}" y="${y + 22}" width="${length}" height="11" rx="5"/>`;
  });
  // The filter sits on the whole group, so the cells are blurred in one pass.
  return `<filter id="blur"><feGaussianBlur stdDeviation="4"/></filter>
    <g fill="#fff" filter="url(#blur)">${cells.join('')}</g>`;
}

export const pictures: Pictures = {
  'security/security_roziv_shield': picture(
    236,
    173,
    glow(Lights.violet, { opacity: 0.8 }),
    solid('shield', { ...violet, size: 164, y: 86 }),
    coin({ x: 116, y: 82, size: 70, turn: [-0.1, -0.2, 0], shadow: true }),
    solid('key', { ...gold, x: 184, y: 128, size: 58 }),
    sparkle({ x: 200, y: 30, size: 18 }),
    sparkle({ x: 34, y: 122, size: 13 }),
  ),
  'security/exit': picture(
    343,
    150,
    ground(['#3A1078', '#1B0A40']),
    glow(Lights.pink, { y: 90, size: 300, opacity: 0.5 }),
    rays({ size: 340, opacity: 0.24 }),
    stars(26, 4),
    object('🚪', { x: 160, y: 76, size: 116, hue: 250, saturation: 1.7, shadow: true }),
    object('👋', { x: 232, y: 88, size: 62, rotate: 10, shadow: true }),
    coin({ x: 90, y: 104, size: 34, shadow: true }),
    sparkle({ x: 92, y: 38, size: 16 }),
  ),
  'security/seed_phrase_logo': picture(
    120,
    120,
    glow(Lights.pink, { opacity: 0.6 }),
    solid('lock-key', { size: 104, shadow: true }),
    sparkle({ x: 106, y: 20, size: 14 }),
  ),
  'security/bg_seed_phrase': picture(
    375,
    175,
    glow(Lights.violet, { y: 0, size: 350, opacity: 0.7 }),
    rays({ y: 80, size: 190, opacity: 0.3 }),
    stars(24, 7),
  ),
  'security/security': picture(
    343,
    185,
    ground(['#3A1078', '#1B0A40']),
    glow(Lights.pink, { size: 320, opacity: 0.5 }),
    rays({ size: 360, opacity: 0.24 }),
    stars(30, 2),
    solid('shield', { ...violet, size: 156 }),
    solid('lock-key', { ...white, x: 170, y: 86, size: 66 }),
    coin({ x: 72, y: 126, size: 48, shadow: true }),
    coin({ x: 274, y: 58, size: 36, turn: [0.2, 0.5, 0.2], shadow: true }),
    sparkle({ x: 80, y: 44, size: 16 }),
    sparkle({ x: 266, y: 142, size: 12 }),
  ),
  'security/seed-phrase': picture(343, 427, blurredWords()),
  'security/eye-opened': picture(64, 64, icon('eye', { size: 64, weight: 'duotone' })),
  'security/magic_keys_logo': picture(
    215,
    188,
    glow(Lights.pink, { opacity: 0.65 }),
    rays({ size: 188, opacity: 0.3 }),
    solid('key', { size: 132, shadow: true }),
    solid('star-four', { ...gold, x: 56, y: 56, size: 36 }),
    solid('star-four', { ...white, x: 166, y: 136, size: 24 }),
    sparkle({ x: 184, y: 44, size: 13 }),
  ),
  'security/bg_warning': picture(
    343,
    150,
    ground(['#2A1838', '#1A0D2E']),
    glow(Lights.gold, { x: 20, y: 10, size: 380, opacity: 0.24 }),
  ),
};
