/*
 * Builds pictures from the kit's layers and collects them under the names by which draw.mts files
 * them in assets/images. offeredJar holds what the two promo jars have in common: one light
 * colours both the rays and the glow, and the jar is painted before the object and the coin, so
 * these can overlap it. The other pictures list their layers directly.
 */
import {
  Lights,
  coin,
  glow,
  ground,
  jar,
  object,
  picture,
  rays,
  solid,
  sparkle,
  stars,
  type Pictures,
} from './kit';

const { pink, violet, orchid, gold, blue } = Lights;

/** A jar on offer, in its own light. */
const offeredJar = (light: string, lid: [string, string, string], emoji: string) =>
  picture(
    323,
    240,
    rays({ size: 240, opacity: 0.45 }, light),
    glow(light, { size: 240, opacity: 0.6 }),
    jar({ y: 122, size: 206, lid }),
    object(emoji, { x: 232, y: 178, size: 68, rotate: 10, shadow: true }),
    coin({ x: 66, y: 168, size: 48, turn: [-0.3, 0.45, 0.2], shadow: true }),
    sparkle({ x: 84, y: 62, size: 18 }),
    sparkle({ x: 252, y: 58, size: 13 }),
  );

/**
 * Only the feedback background lays a ground; the others leave it out, so whatever they are shown
 * on can appear between their layers.
 */
export const pictures: Pictures = {
  'feedback/background': picture(
    375,
    420,
    ground(['#3A1470', '#1D0C40', '#0A051C']),
    glow(pink, { x: 340, y: 20, size: 420, opacity: 0.45 }),
    glow(violet, { x: 20, y: 120, size: 420, opacity: 0.5 }),
    stars(30, 3),
  ),
  'promo/loyal_jar': offeredJar(gold, ['#FFE9A8', '#FFB629', '#8A4A0A'], '🤝'),
  'promo/premium_jar': offeredJar(orchid, ['#FFD1F5', '#D45CFF', '#4A0A78'], '👑'),
  'telegram/background': picture(
    375,
    280,
    glow(blue, { x: 90, y: 90, size: 380, opacity: 0.5 }),
    glow(pink, { x: 290, y: 90, size: 360, opacity: 0.45 }),
  ),
  'telegram/roziv-telegram': picture(
    280,
    170,
    coin({ x: 196, y: 84, size: 124, turn: [-0.2, 0.4, 0.1], shadow: true }),
    solid('telegram-logo', {
      x: 86,
      y: 84,
      size: 134,
      shadow: true,
      colors: ['#8ADCFF', '#2AA4E8', '#1672B8'],
      sideColor: '#0B3A66',
    }),
    solid('link', { x: 141, y: 120, size: 54, weight: 'bold', shadow: true, colors: ['#fff', '#E9D5FF'] }),
    sparkle({ x: 142, y: 26, size: 16 }),
    sparkle({ x: 264, y: 30 }),
  ),
};
