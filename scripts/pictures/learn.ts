/*
 * Composes the pictures of the learning pages: lesson cards, page headers, quest covers, course
 * cards, digits and some single backdrops. A subject bundles two lights, a main thing and two
 * companions, and one of several layouts turns it into a picture, so the same subject looks alike
 * wherever it appears. Loading the module only builds the recipes; pixels come into being when an
 * entry of the exported record is called. Layers go from back to front, so their order in each
 * call decides what covers what.
 */
import {
  Lights,
  coin,
  glow,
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
  type Layer,
  type Pictures,
} from './kit';
import { lettering } from './kit/lettering';

const { pink, violet, orchid, blue, mint, gold, purple } = Lights;

interface Subject {
  light: string;
  counterLight: string;
  thing: Layer;
  /** Two things that go with it. */
  companions: [string, string];
}

/**
 * The layout shared by cards, pages and quest covers. `middle` is the height at which the thing
 * stands, and companions, coin, rays and sparkles follow it, while the two corner glows keep to
 * the picture's corners. For a card of 343 by 271 with middle 96, the thing lands at 171.5, 96,
 * the first companion at 74, 64 and the second at 271, 126. The thing comes after rays, companions
 * and coin, so it covers them where they meet. The stars' second argument comes from the first
 * companion's code point and so stays the same from run to run.
 */
const scene = (
  width: number,
  height: number,
  middle: number,
  { light, counterLight, thing, companions }: Subject,
) =>
  picture(
    width,
    height,
    ground(['#2A0B55', '#190A38', '#0F0724']),
    glow(counterLight, { x: 20, y: 10, size: 420, opacity: 0.6 }),
    glow(light, { x: width, y: height, size: 420, opacity: 0.5 }),
    stars(34, companions[0].codePointAt(0)),
    rays({ y: middle, size: 440, opacity: 0.26 }, light),
    glow(light, { y: middle, size: 280, opacity: 0.8 }),
    object(companions[0], { x: 74, y: middle - 32, size: 54, rotate: -14, shadow: true }),
    object(companions[1], { x: width - 72, y: middle + 30, size: 58, rotate: 12, shadow: true }),
    coin({ x: width - 84, y: middle - 50, size: 32, rotate: 20, shadow: true }),
    group([thing], `transform="translate(${width / 2} ${middle})"`),
    sparkle({ x: 108, y: middle + 44, size: 13 }),
    sparkle({ x: width - 40, y: middle - 20, size: 9 }),
  );

/**
 * Drawn around 0, 0 because each layout moves it into place with a group's transform. With the
 * default place, the picture's middle, it would be shifted twice. In cardEnd the scale of 0.6
 * brings its 124 points down to 74.4.
 */
const thing = (emoji: string, rotate = 0) => object(emoji, { x: 0, y: 0, size: 124, rotate, shadow: true });

/** The lower part of a card's picture lies behind its title. */
const card = (subject: Subject) => scene(343, 271, 96, subject);
/**
 * Shallower than a card, with the thing just below half the height: 112 of 220.
 */
const page = (subject: Subject) => scene(375, 220, 112, subject);
/** Stands at the end of a card, beside its texts. */
const cardEnd = ({ light, thing, companions }: Subject) =>
  picture(
    160,
    160,
    glow(light, { x: 112, y: 80, size: 96, opacity: 0.7 }),
    object(companions[0], { x: 136, y: 28, size: 26, rotate: 12, shadow: true }),
    group([thing], 'transform="translate(112 82) scale(0.6)"'),
    sparkle({ x: 84, y: 34, size: 8 }),
    sparkle({ x: 144, y: 128, size: 10 }),
  );
/** Cards show its middle alone. */
const questCover = (subject: Subject) => scene(375, 320, 160, subject);

/**
 * The rotation tilts the main thing alone; companions get theirs from the layout.
 */
const subject = (
  light: string,
  counterLight: string,
  emoji: string,
  companions: [string, string],
  rotate = 0,
): Subject => ({ light, counterLight, companions, thing: thing(emoji, rotate) });

/**
 * An entry can serve several layouts: `shoe` makes a lesson card, a page header and the end of a
 * course card, so a change here shows in all three. The order of the companions matters, as scenes
 * put the first on the left and the second on the right, and cardEnd shows the first alone.
 */
const subjects = {
  shoe: subject(pink, violet, '👟', ['🌳', '📱'], -10),
  hill: subject(mint, blue, '⛰️', ['🚩', '🥾']),
  fire: subject(gold, pink, '🔥', ['⏳', '🗓️']),
  lock: subject(violet, blue, '🔐', ['📝', '🔑']),
  shield: subject(blue, orchid, '🛡️', ['💬', '🎣']),
  plant: subject(mint, violet, '🌱', ['💧', '☀️']),
  bank: subject(gold, violet, '🏦', ['⏰', '📈']),
  dollar: subject(mint, blue, '💵', ['⚓', '🌊'], -8),
  chart: subject(blue, orchid, '📈', ['⚖️', '🤝']),
  compass: subject(orchid, pink, '🧭', ['🗺️', '🎒'], 8),
  gift: subject(gold, purple, '🛍️', ['☕', '🎟️'], -6),
  crypto: subject(violet, pink, '🔗', ['💡', '🌍']),
  nft: subject(orchid, blue, '🖼️', ['🎨', '💎']),
  near: subject(blue, mint, '🚀', ['🛰️', '🌙'], 8),
};

const file = (name: string) => `/sandbox/files/learn/${name}`;

/** A numeral with depth, as high as its picture. */
const digit = (figure: number) =>
  picture(
    96,
    96,
    solid(lettering(String(figure), { x: 126, y: 214, size: 250 }), {
      size: 94,
      colors: ['#FFD3F0', pink, '#8A1FE0'],
    }),
  );

/** Light that hangs in the air, gone at the picture's edges. */
const mist = (color: string, x: number, y: number, width: number, opacity: number) =>
  group(
    [glow(color, { x: 0, y: 0, size: width, opacity })],
    `transform="translate(${x} ${y}) scale(1 0.45)"`,
  );

/**
 * Each tile of 14 points holds a dark stripe of 6 and leaves 8 clear, and the pattern's turn by 45
 * degrees makes the stripes slant. The id is drawn once, at loading, and becomes part of a fixed
 * string. Being plain SVG, the stripes lean the other way in a mirrored picture.
 */
function overlay(): Layer {
  const stripes = newId();
  return `<pattern id="${stripes}" width="14" height="14" patternUnits="userSpaceOnUse" patternTransform="rotate(45)">
    <rect width="6" height="14" fill="#0A051C" opacity="0.35"/></pattern><rect width="100%" height="100%" fill="url(#${stripes})"/>`;
}

/**
 * Keys are output paths, so renaming one moves its picture. Sizes may be fractions, since
 * `picture` rounds after scaling: 313.7 points become 941 pixels. The digits' indices run from 0
 * to 8 and are raised by one, which gives digit_1 to digit_9.
 */
export const pictures: Pictures = {
  'learn/overlay': picture(343, 271, overlay()),
  'learn/bg_roziv_fraud': picture(
    313.7,
    178,
    glow(pink, { x: 170, size: 176, opacity: 0.6 }),
    glow(violet, { x: 88, size: 172, opacity: 0.5 }),
    stars(20, 4),
    object('🐇', { x: 152, y: 96, size: 124, shadow: true }),
    object('💨', { x: 62, y: 114, size: 60, mirror: true, opacity: 0.85 }),
    object('📖', { x: 240, y: 124, size: 66, rotate: 10, shadow: true }),
    object('⏱️', { x: 232, y: 48, size: 48, rotate: 12, shadow: true }),
    sparkle({ x: 90, y: 40, size: 13 }),
    sparkle({ x: 284, y: 84, size: 9 }),
  ),
  'learn/fog': picture(
    480,
    320,
    mist(violet, 240, 150, 460, 0.7),
    mist(pink, 170, 190, 320, 0.45),
    mist(orchid, 330, 120, 280, 0.4),
  ),
  'learn/token': picture(
    400,
    400,
    glow(violet, { size: 380, opacity: 0.55 }),
    glow(pink, { y: 230, size: 260, opacity: 0.5 }),
    rays({ size: 390, opacity: 0.2 }),
    coin({ size: 168, shadow: true }),
    coin({ x: 92, y: 132, size: 38, rotate: -24, blur: 0.8 }),
    coin({ x: 312, y: 274, size: 46, rotate: 26, shadow: true }),
    coin({ x: 304, y: 112, size: 28, rotate: 40, blur: 0.6 }),
    sparkle({ x: 118, y: 262, size: 18 }),
    sparkle({ x: 272, y: 82, size: 12 }),
  ),
  'learn/clapping': picture(
    112,
    84,
    glow(gold, { size: 110, height: 84, opacity: 0.6 }),
    object('👏', { size: 78, shadow: true }),
    sparkle({ x: 18, y: 24, size: 11 }),
    sparkle({ x: 96, y: 20, size: 8 }),
  ),
  'learn/hint_bulb': picture(
    100,
    120,
    glow(gold, { y: 52, size: 100, opacity: 0.6 }),
    object('💡', { y: 62, size: 92, shadow: true }),
    sparkle({ x: 14, y: 26, size: 10 }),
    sparkle({ x: 88, y: 40, size: 8 }),
  ),
  'learn/hint_promo_bg': picture(
    343,
    160,
    ground(['#3B1168', '#1D0A3F']),
    glow(gold, { x: 50, y: 80, size: 220, opacity: 0.35 }),
    glow(pink, { x: 330, y: 150, size: 260, opacity: 0.4 }),
    signs(32, 0.05),
  ),
  ...Object.fromEntries(
    Array.from({ length: 9 }, (_, index) => [`digits/digit_${index + 1}`, digit(index + 1)]),
  ),

  [file('lesson_41')]: card(subjects.shoe),
  [file('lesson_42')]: card(subjects.lock),
  [file('lesson_43')]: card(subjects.plant),
  [file('lesson_44')]: card(subjects.dollar),
  [file('lesson_45')]: card(subjects.chart),
  [file('page_41_1')]: page(subjects.shoe),
  [file('page_41_2')]: page(subjects.hill),
  [file('page_41_3')]: page(subjects.fire),
  [file('page_42_1')]: page(subjects.lock),
  [file('page_42_2')]: page(subjects.shield),
  [file('page_43_1')]: page(subjects.plant),
  [file('page_43_2')]: page(subjects.bank),
  [file('page_44_1')]: page(subjects.dollar),
  [file('page_45_1')]: page(subjects.chart),
  [file('quest_7')]: questCover(subjects.compass),
  [file('quest_8')]: questCover(subjects.gift),
  [file('course_crypto')]: cardEnd(subjects.crypto),
  [file('course_roziv')]: cardEnd(subjects.shoe),
  [file('course_nft')]: cardEnd(subjects.nft),
  [file('course_near')]: cardEnd(subjects.near),
};
