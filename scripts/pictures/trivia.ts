/*
 * Draws the trivia game's pictures: the single items around the logo, the round banners, the
 * backgrounds and the cups. Small builders take the numbers that differ and return finished
 * pictures. For the items this goes in two steps: emoji() and infinity() fix the look and return a
 * function, and item() calls it with the size that fits the canvas. The exported map then adds
 * path prefixes to the items and rounds and lists the rest by full key.
 */
import {
  GOLD,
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
  type Layer,
  type Pictures,
} from './kit';
import { lettering } from './kit/lettering';

const { pink, violet, orchid, blue, gold } = Lights;
/**
 * Has the same shape as the kit's GOLD, so either can be spread into solid().
 */
const CYAN = { colors: ['#E1FFF8', '#30EDF6', '#2C6BFF'], sideColor: '#0B2E7A' };

/** One of the pictures that fly around the logo, alone on its canvas. */
const item = (width: number, height: number, draw: (side: number) => Layer) =>
  picture(width, height, draw(Math.min(width, height) * 0.96));

/**
 * Turn, blur and mirroring are fixed first; the size comes later from item(), which knows the
 * canvas.
 */
const emoji =
  (sign: string, place: { rotate?: number; blur?: number; mirror?: boolean } = {}) =>
  (size: number) =>
    object(sign, { size, ...place });

/**
 * For emoji, which spread it. infinity() takes the bare number instead, so its blurred item
 * repeats 2.4 and has to be changed along with this.
 */
const BLUR = { blur: 2.4 };
/**
 * Without an argument the blur is passed on as undefined, which makes the sharp version.
 */
const infinity = (blur?: number) => (size: number) =>
  solid('infinity', { size, weight: 'bold', blur, ...CYAN });

/** A round's number between two garlands, or a cup: no words that would need translating. */
const banner = (width: number, ...middle: Layer[]) =>
  picture(
    width,
    58,
    group(
      [glow(gold, { x: 0, y: 0, size: width, opacity: 0.45 })],
      `transform="translate(${width / 2} 29) scale(1 0.24)"`,
    ),
    ...[-1, 1].flatMap((side) =>
      [46, 72, 94].map((distance, step) =>
        solid('star', { x: width / 2 + side * distance, y: 29, size: 24 - step * 5, ...GOLD }),
      ),
    ),
    ...middle,
  );

/**
 * The figure goes to solid() as an outline, where other calls give a sign's name. It is lettered
 * large, at 250, and then drawn at 56. The inner stars stand 46 from the middle and are 24 in
 * size, which leaves about 68 between them.
 */
const round = (figure: number) =>
  banner(270, solid(lettering(String(figure), { x: 126, y: 214, size: 250 }), { size: 56, ...GOLD }));

/**
 * The stars' second argument is the code of the character after the # in the first light: a colour
 * like #F2791E gives 70 for its F. Halls whose first lights begin with the same digit therefore
 * get the same number, and changing that light may change the stars as well.
 */
const hall = (light: string, counterLight: string) =>
  picture(
    375,
    812,
    ground(['#2C0B5C', '#1B0A40', '#0D0622']),
    glow(light, { x: 330, y: 60, size: 620, opacity: 0.5 }),
    glow(counterLight, { x: 20, y: 700, size: 640, opacity: 0.45 }),
    stars(70, light.codePointAt(1)),
  );

/** Things that hang from the upper edge, or stand on the lower one. */
const border = (height: number, things: [string, x: number, y: number, size: number, rotate: number][]) =>
  picture(
    375,
    height,
    ...things.map(([sign, x, y, size, rotate]) =>
      object(sign, { x, y, size, rotate, shadow: true, opacity: 0.9 }),
    ),
  );

/**
 * The size is 0.96 of the shorter side: 38.4 for the cube on 46 by 40, and about 174.7 for the
 * loupe on 182 by 214. A blurred twin repeats the canvas and the turn of its sharp one, so the two
 * can stand in for each other; change them in pairs.
 */
const items: Pictures = {
  loupe: item(182, 214, emoji('🔍', { rotate: -10 })),
  roziv: item(126, 108, (size) => coin({ size })),
  cube: item(46, 40, emoji('🎲', { rotate: 12 })),
  cube_blur: item(46, 40, emoji('🎲', { rotate: 12, ...BLUR })),
  ball: item(84, 84, emoji('🎱')),
  controller: item(101, 95, emoji('🎮', { rotate: -12 })),
  sword: item(186, 218, emoji('🗡️')),
  question: item(67, 67, (size) => solid('question', { size, weight: 'bold', ...GOLD })),
  star: item(53, 56, emoji('⭐', { rotate: 14 })),
  rocket: item(246, 177, emoji('🚀')),
  globe: item(128, 146, emoji('🌍')),
  globe_blur: item(128, 146, emoji('🌍', BLUR)),
  abstract: item(45, 45, (size) => solid('shapes', { size, ...CYAN })),
  helmet: item(108, 90, emoji('🪖', { rotate: -8 })),
  book: item(139, 116, emoji('📖', { rotate: 10 })),
  book_blur: item(139, 116, emoji('📖', { rotate: 10, ...BLUR })),
  infinity: item(163, 168, infinity()),
  infinity_blur: item(163, 168, infinity(2.4)),
};

/**
 * Each short item name gets its full key here, so cube becomes trivia/items/item_cube, and its
 * value is already a finished picture. The rounds 1 to 4 get theirs the same way, while the final
 * shows a cup instead of a figure. In the logo the word is lettered twice with equal numbers, the
 * dark copy moved by 3 and 5 to lie behind; change both calls together or they drift apart.
 */
export const pictures: Pictures = {
  ...Object.fromEntries(Object.entries(items).map(([name, draw]) => [`trivia/items/item_${name}`, draw])),
  'trivia/trivia_bg': hall(pink, violet),
  'trivia/quiz_bg': hall(violet, blue),
  'trivia/summary_bg': hall(orchid, pink),
  'trivia/trivia_logo': picture(
    356,
    203,
    glow(pink, { size: 200, opacity: 0.8 }),
    rays({ size: 200, opacity: 0.3 }),
    object('🏆', { y: 62, size: 92, shadow: true }),
    `<g stroke="#8A0F6E" stroke-width="9" stroke-linejoin="round"><path fill="#8A0F6E" transform="translate(3 5)" d="${lettering('TRIVIA', { x: 178, y: 164, size: 72 })}"/></g>
     <path fill="#FFF6D8" d="${lettering('TRIVIA', { x: 178, y: 164, size: 72 })}"/>`,
    sparkle({ x: 70, y: 60, size: 20 }),
    sparkle({ x: 288, y: 78, size: 14 }),
  ),
  'trivia/round_bg': picture(
    375,
    354,
    glow(pink, { y: 262, size: 340, opacity: 0.75 }),
    glow(violet, { y: 230, size: 250, opacity: 0.7 }),
    rays({ y: 250, size: 340, opacity: 0.3 }, gold),
  ),
  ...Object.fromEntries([1, 2, 3, 4].map((figure) => [`trivia/round_${figure}`, round(figure)])),
  'trivia/round_final': banner(376, object('🏆', { size: 56 })),
  'trivia/top': border(245, [
    ['🎈', 46, 66, 74, -12],
    ['🎉', 318, 78, 84, 14],
    ['⭐', 128, 40, 40, 10],
    ['🎵', 242, 44, 40, -8],
  ]),
  'trivia/bottom': border(266, [
    ['🎲', 54, 200, 76, -14],
    ['🧩', 322, 196, 80, 12],
    ['💎', 122, 232, 44, 8],
    ['🎯', 250, 230, 48, -8],
  ]),
  'trivia/cup': picture(
    317,
    283,
    glow(gold, { size: 280, opacity: 0.6 }),
    rays({ size: 280, opacity: 0.34 }, gold),
    object('🏆', { size: 172, shadow: true }),
    coin({ x: 62, y: 170, size: 42, rotate: -20, shadow: true }),
    coin({ x: 256, y: 118, size: 34, rotate: 22, shadow: true }),
    sparkle({ x: 84, y: 74, size: 18 }),
    sparkle({ x: 238, y: 210, size: 12 }),
  ),
  'trivia/cup_with_winner': picture(
    375,
    375,
    glow(gold, { size: 370, opacity: 0.6 }),
    rays({ size: 370, opacity: 0.34 }, gold),
    object('🏆', { y: 180, size: 190, shadow: true }),
    object('🥳', { x: 92, y: 236, size: 82, rotate: -12, shadow: true }),
    coin({ x: 290, y: 236, size: 54, rotate: 20, shadow: true }),
    sparkle({ x: 92, y: 92, size: 22 }),
    sparkle({ x: 286, y: 104, size: 15 }),
  ),
  'trivia/controller': picture(
    375,
    293,
    glow(blue, { y: 126, size: 250, opacity: 0.7 }),
    rays({ y: 126, size: 250, opacity: 0.24 }, orchid),
    // The texts below cover the picture's lower third.
    object('🎮', { y: 114, size: 160, rotate: -10, saturation: 1.3, brightness: 1.2, shadow: true }),
    sparkle({ x: 98, y: 56, size: 18 }),
    sparkle({ x: 282, y: 150, size: 12 }),
  ),
  'trivia/question': picture(
    20,
    20,
    solid('question', { size: 19, weight: 'bold', colors: ['#FFD3F0', pink, '#8A1FE0'] }),
  ),
  'trivia/question_light': picture(20, 20, solid('question', { size: 19, weight: 'bold', ...GOLD })),
  'trivia/roziv': picture(27, 27, coin({ size: 26 })),
};
