/*
 * Draws backgrounds, a trophy, coins and round or square portraits for rewards, and collects them
 * in one table. Full-screen backdrops come from one function that varies their light, and
 * portraits are generated from a list of faces and colours. The generated entries are spread into
 * the table under numbered names, so the list's order decides who appears where.
 */
import {
  GOLD,
  Lights,
  coin,
  glow,
  gradient,
  ground,
  group,
  newId,
  object,
  picture,
  rays,
  signs,
  solid,
  sparkle,
  stars,
  type Pictures,
} from './kit';

const { pink, violet, orchid, blue, mint, gold, purple } = Lights;

/**
 * The constant assertion keeps each entry a pair, so that face and colour keep their own types
 * when unpacked. Reordering the list changes the numbered pictures below.
 */
const entrants = [
  ['😎', pink],
  ['🦊', violet],
  ['🥳', blue],
  ['🐼', mint],
  ['🤠', orchid],
  ['🐯', blue],
  ['🤩', violet],
  ['🐸', gold],
] as const;

function portrait(face: string, color: string) {
  const id = newId();
  // The radius of 34 and half of the 2.5 stroke make 35.25, which just fits the 36 from centre to
  // edge.
  const disc = `${gradient(id, [color, purple], 0.6)}<circle cx="36" cy="36" r="34" fill="url(#${id})" stroke="#fff" stroke-width="2.5"/>`;
  return picture(72, 72, disc, object(face, { size: 48 }));
}

/**
 * The order is ground, far light, main light, beams and stars. Beams of 0 make the rays fully
 * transparent, as on the losing screen.
 */
const backdrop = (light: string, second: string, beams: number) =>
  picture(
    375,
    812,
    ground(),
    glow(second, { x: 40, y: 700, size: 520, opacity: 0.4 }),
    glow(light, { y: 340, size: 760, opacity: 0.7 }),
    rays({ y: 380, size: 860, opacity: beams }, light),
    stars(60),
  );

/**
 * The mask hides the top and shows the bottom. Its rectangle repeats the 414 by 367 of the one
 * picture that uses it, so change the sizes together; anything outside the rectangle would vanish.
 */
const fadingUpwards = `<linearGradient id="fade" x2="0" y2="1"><stop stop-color="#000"/><stop offset="1" stop-color="#fff"/></linearGradient>
  <mask id="upwards"><rect width="414" height="367" fill="url(#fade)"/></mask>`;

/**
 * The eight entrants give user_0 to user_7, and the first four also give winners 0 to 3 as squares
 * without the ring.
 */
export const pictures: Pictures = {
  'rewards/default_background': picture(
    375,
    300,
    ground(['#2A0F4F', '#1B0B38', '#140A2C']),
    glow(pink, { x: 360, y: 10, size: 420, opacity: 0.26 }),
    glow(violet, { x: 10, y: 60, size: 440, opacity: 0.34 }),
  ),
  'rewards/bg_pattern': picture(414, 367, fadingUpwards, group([signs(38, 0.1)], 'mask="url(#upwards)"')),
  'rewards/bg_win_loading': backdrop(violet, pink, 0.2),
  'rewards/bg_win_default': backdrop(gold, pink, 0.45),
  'rewards/bg_lose_default': backdrop(purple, blue, 0),
  'rewards/winner_cup': picture(
    214,
    120,
    glow(gold, { size: 120, opacity: 0.7 }),
    solid('trophy', { y: 56, size: 100, shadow: true, ...GOLD }),
    sparkle({ x: 38, y: 70, size: 16 }),
    sparkle({ x: 176, y: 78, size: 12 }),
    sparkle({ x: 166, y: 16, size: 9 }),
  ),
  'rewards/fog': picture(
    375,
    300,
    glow(violet, { x: 90, y: 110, size: 220, opacity: 0.6 }),
    glow(blue, { x: 290, y: 110, size: 210, opacity: 0.4 }),
    glow(mint, { y: 90, size: 180, opacity: 0.4 }),
    rays({ y: 90, size: 180, opacity: 0.4 }, mint),
    stars(24),
  ),
  'rewards/coin': picture(
    200,
    130,
    coin({ size: 100, shadow: true }),
    solid('seal-check', {
      x: 140,
      y: 96,
      size: 44,
      shadow: true,
      colors: ['#B8FFE9', mint, '#0E9C86'],
      sideColor: '#075A52',
    }),
    sparkle({ x: 34, y: 40, size: 14 }),
    sparkle({ x: 166, y: 28, size: 10 }),
  ),
  ...Object.fromEntries(
    entrants.map(([face, color], index) => [
      `/assets/lottie/users_falling/user_${index}`,
      portrait(face, color),
    ]),
  ),
  ...Object.fromEntries(
    entrants
      .slice(0, 4)
      .map(([face, color], index) => [
        `/sandbox/files/winners/${index}`,
        picture(48, 48, ground([color, purple]), object(face, { size: 34 })),
      ]),
  ),
};
