/*
 * Draws app icons, full-screen backgrounds and the pictures for updates and maintenance. Most
 * entries are drawing functions as picture returns them; the whole icon and the soft screens wrap
 * such a function, wait for its image and then process it further. Soft screens shrink from 375 by
 * 812 points to an image 250 pixels wide, and drop transparency, so they need an opaque ground as
 * their first layer.
 */
import {
  Lights,
  coin,
  glow,
  ground,
  group,
  object,
  picture,
  rays,
  solid,
  sparkle,
  stars,
  type Pictures,
} from './kit';
import { phone } from './kit/glass';
import { PIXELS_PER_POINT } from './kit/picture';

/**
 * Fixes the size for plain and soft screens alike. The type is taken from picture's third
 * parameter, so that both accept the same layers.
 */
const screen = (...layers: Parameters<typeof picture>[2][]) => picture(375, 812, ...layers);

/** Soft light alone loses nothing by being small, but shows rings when it is packed with loss. */
const softScreen =
  (...layers: Parameters<typeof picture>[2][]) =>
  async () =>
    (await screen(...layers)()).resize(250).removeAlpha().webp({ lossless: true });

/** The side of the installed app's icon, which the phones' projects take as a PNG of 1024 pixels. */
const ICON = 1024 / PIXELS_PER_POINT;

/**
 * Picture returns a function, hence the second pair of brackets before an image can be awaited.
 * The whole icon loses its alpha channel, while the front one has no ground and keeps its
 * transparency; its coin takes 0.48 of the side instead of 0.68, which leaves room for the cut. In
 * the update picture the phone is placed at 0, 0 and the group around it moves it to 84, 118 and
 * scales it by 0.86, so the arrow's 92 becomes about 79.
 */
export const pictures: Pictures = {
  '/assets/icon/whole.png': async () =>
    (
      await picture(
        ICON,
        ICON,
        ground(['#3A1080', '#1D0A45', '#0D0521']),
        glow(Lights.pink, { size: ICON * 1.3, opacity: 0.55 }),
        coin({ size: ICON * 0.68, shadow: true }),
      )()
    ).removeAlpha(),
  // Android cuts its own shape out of a larger picture.
  '/assets/icon/front.png': picture(
    ICON,
    ICON,
    glow(Lights.pink, { size: ICON, opacity: 0.5 }),
    coin({ size: ICON * 0.48, shadow: true }),
  ),
  default_bg: softScreen(
    ground(['#22094A', '#150731', '#0D0521', '#0D0521']),
    glow(Lights.violet, { x: 20, y: 10, size: 620, opacity: 0.3 }),
    glow(Lights.pink, { x: 375, y: -20, size: 520, opacity: 0.2 }),
    glow(Lights.purple, { x: 330, y: 700, size: 620, opacity: 0.16 }),
  ),
  dark_background: softScreen(
    ground(['#150A30', '#0A051C', '#060212']),
    glow(Lights.purple, { x: 187, y: -40, size: 700, opacity: 0.26 }),
  ),
  success_background: screen(
    ground(['#2C0A58', '#190838', '#0D0521']),
    glow(Lights.pink, { y: 250, size: 640, opacity: 0.34 }),
    glow(Lights.violet, { x: 40, y: 520, size: 620, opacity: 0.3 }),
    rays({ y: 250, size: 760, opacity: 0.2 }),
    stars(46, 3),
  ),
  notification_box_bg: picture(
    343,
    80,
    ground(['#4A1690', '#2A0B5C']),
    glow(Lights.pink, { x: 20, y: 90, size: 260, opacity: 0.6 }),
    glow(Lights.violet, { x: 330, y: 0, size: 260, opacity: 0.6 }),
  ),
  'appUpdate/update': picture(
    170,
    239,
    glow(Lights.violet, { size: 170, opacity: 0.75 }),
    group(
      [phone(0, 0, -8, solid('arrow-fat-up', { x: 2, y: 0, size: 92 }))],
      'transform="translate(84 118) scale(0.86)"',
    ),
    coin({ x: 142, y: 186, size: 46, shadow: true }),
    sparkle({ x: 152, y: 36, size: 20 }),
    sparkle({ x: 14, y: 168, size: 13 }),
  ),
  'appUpdate/warning': picture(48, 48, solid('warning-circle', { size: 48 })),
  'appUpdate/downloaded': picture(
    42,
    35,
    solid('cloud-check', { size: 40, colors: ['#B5FFE9', '#19E3B1', '#1893B8'], sideColor: '#0A4A5C' }),
  ),
  'appUpdate/bottomsheet_bg': picture(
    375,
    560,
    ground(),
    glow(Lights.pink, { x: 300, y: 40, size: 420, opacity: 0.28 }),
    glow(Lights.violet, { x: 120, y: 170, size: 480, opacity: 0.4 }),
    rays({ y: 185, size: 440, opacity: 0.2 }),
  ),
  'maintenance/down': picture(
    222,
    237,
    glow(Lights.violet, { opacity: 0.75 }),
    solid('gear-six', {
      x: 94,
      y: 104,
      size: 168,
      rotate: 12,
      shadow: true,
      colors: ['#B98CFF', '#7A2CFF', '#4B12A8'],
      sideColor: '#2B0866',
    }),
    coin({ x: 92, y: 102, size: 68, turn: [-0.1, -0.15, 0] }),
    solid('wrench', { x: 160, y: 168, size: 104, shadow: true }),
    sparkle({ x: 192, y: 44, size: 20 }),
    sparkle({ x: 30, y: 196, size: 13 }),
  ),
  'maintenance/warning': picture(44, 43, object('🚧', { size: 42 })),
};
