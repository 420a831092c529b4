/*
 * Composes pictures around the products' jars. jarOf puts a jar at a place; stage surrounds it
 * with light, two companions, coins and sparkles, and returns a plain list of layers. Such a list
 * is spread straight into a picture of 323 by 240 or moved into a larger one by staged, so a
 * change to a lesson shows up in both the steps and the stories. The constants are evaluated in
 * order while the module loads, so products and helpers must stand above the lists that use them.
 */
import { productJar, products, type Look } from './jars';
import {
  GOLD,
  GLASS,
  Lights,
  coin,
  glow,
  gradient,
  ground,
  group,
  newId,
  object,
  picture,
  placed,
  rays,
  signs,
  solid,
  sparkle,
  stars,
  type Layer,
  type Pictures,
  type Place,
} from './kit';

const { pink, violet, orchid, blue, mint, gold, purple } = Lights;
const MINT = { colors: ['#C6FFEE', mint, '#0E9AA0'], sideColor: '#07485A' };

/**
 * The exclamation marks only quiet the type checker. If sprint's id left `products`, `between`
 * would throw on its missing colours while the module loads.
 */
const starter = products['90d_3apy']!;
const popular = products['180d_6apy']!;
const rockstar = products['365d_12apy']!;
const stepper = products.steps_365d_20apy!;
const sprint = products.sprint_30d_18apy!;
const birthday = products.birthday_240d_14apy!;

/** A product's jar; its size is its height. What stands behind it doesn't shine through. */
const jarOf = (look: Look, place: Place): Layer =>
  placed(place, (side) =>
    group(
      [`<path d="${GLASS}" fill="#1B0A3C" opacity="0.92"/>`, productJar(look, true)],
      `transform="scale(${side / 240}) translate(11 0)"`,
    )({ width: 218, height: 240 }),
  );

/** The layers, which fade away between two heights. */
const fading =
  (from: number, to: number, ...layers: Layer[]): Layer =>
  async (size) => {
    // Made anew each time the layer is drawn, so that one fading layer used twice gets separate
    // ids.
    const [light, mask] = [newId(), newId()];
    // In user space the heights are the drawing's own units: with 200 and 420, layers are whole
    // down to 200, half as strong at 310 and gone from 420 on. The mask's rectangle starts one
    // height above zero because the status bar's stars stand at negative y inside `below`;
    // starting at 0 would cut them off.
    return `<linearGradient id="${light}" gradientUnits="userSpaceOnUse" x2="0" y1="${from}" y2="${to}">
    <stop stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>
    <mask id="${mask}"><rect y="${-size.height}" width="${size.width}" height="${2 * size.height}" fill="url(#${light})"/></mask>
    ${await group(layers, `mask="url(#${mask})"`)(size)}`;
  };

/** The layers below a room that only their light fills. */
const below =
  (room: number, ...layers: Layer[]): Layer =>
  (size) =>
    group(layers, `transform="translate(0 ${room})"`)({ ...size, height: size.height - room });

/**
 * Only a coin without blur casts a shadow: [292, 196, 26, 24] does, while [34, 62, 22, -30, 0.8]
 * is blurred and doesn't.
 */
const coins = (...all: [x: number, y: number, size: number, rotate: number, blur?: number][]) =>
  group(all.map(([x, y, size, rotate, blur]) => coin({ x, y, size, rotate, blur, shadow: !blur })));

const sparkles = (...all: [x: number, y: number, size: number][]) =>
  group(all.map(([x, y, size]) => sparkle({ x, y, size })));

/** A jar in its light, between two things that go with it: the stage of 323 by 240. */
const stage = (light: string, subject: Layer, left: Layer, right: Layer) => [
  rays({ size: 250, opacity: 0.4 }, light),
  glow(light, { size: 240 }),
  left,
  right,
  subject,
  coins([34, 62, 22, -30, 0.8], [292, 196, 26, 24]),
  sparkles([82, 34, 12], [300, 46, 9], [22, 196, 8]),
];

/**
 * The look's second colour lights the stage, so a look needs at least two. With a size of 226,
 * jarOf scales its drawing of 218 by 240 by about 0.94; its shift by 11 centres the narrower width
 * in a square of 240.
 */
const between = (look: Look, [left, right]: [string, string]) =>
  stage(
    look.colors[1],
    jarOf(look, { size: 226, rotate: 4 }),
    object(left, { x: 56, y: 146, size: 66, rotate: -14, shadow: true }),
    object(right, { x: 268, y: 104, size: 62, rotate: 14, shadow: true }),
  );

/**
 * stage paints its subject after the left and right layers, so the large jar overlaps the two
 * smaller ones. The list also serves as the first lesson and as the header of the originals.
 */
const trio = stage(
  orchid,
  jarOf(rockstar, { size: 220 }),
  jarOf(starter, { x: 76, y: 140, size: 150, rotate: -11 }),
  jarOf(popular, { x: 247, y: 140, size: 150, rotate: 11 }),
);

/** A stage somewhere in a larger picture. */
const staged =
  (layers: Layer[], x: number, y: number): Layer =>
  () =>
    group(layers, `transform="translate(${x - 161.5} ${y - 120})"`)({ width: 323, height: 240 });

/** What the explainer and the stories tell, in their order. */
const lessons = [
  trio,
  stage(
    blue,
    jarOf(starter, { size: 216 }),
    solid('lock-open', { x: 54, y: 140, size: 78, rotate: -12, shadow: true, ...GOLD }),
    solid('arrows-clockwise', { x: 270, y: 110, size: 76, weight: 'bold', shadow: true, ...MINT }),
  ),
  stage(
    mint,
    jarOf({ ...stepper, emblem: '⚡' }, { size: 216, rotate: -4 }),
    object('⏱️', { x: 54, y: 144, size: 72, rotate: -14, shadow: true }),
    solid('trend-up', { x: 270, y: 104, size: 80, weight: 'bold', shadow: true, ...MINT }),
  ),
  between({ ...sprint, emblem: '🏆' }, ['🎧', '🎁']),
];

/**
 * staged shifts the stage by 10 and 350, so it fills 10 to 333 across and 350 to 590 down. The
 * large light and the rays share its height of 470 and have to move along with it.
 */
const story = (layers: Layer[], light: string) =>
  picture(
    343,
    740,
    ground(['#1B0740', '#2A0B55', '#12072A']),
    glow(light, { y: 470, size: 680, opacity: 0.55 }),
    glow(purple, { x: 0, y: 740, size: 460 }),
    stars(70),
    rays({ y: 470, size: 560, opacity: 0.2 }, light),
    staged(layers, 171.5, 470),
    coins([48, 318, 30, -24, 1.2], [300, 626, 40, 20, 1.6]),
    sparkles([282, 308, 14], [58, 622, 10]),
  );

/**
 * The blurred coins come before the jar and lie behind it; the sharp pair after it stands in
 * front.
 */
const promo = (look: Look) =>
  picture(
    450,
    450,
    glow(look.colors[1], { opacity: 0.75 }),
    rays({ size: 450, opacity: 0.4 }, look.colors[0]),
    stars(40),
    coins([96, 128, 34, -24, 0.8], [352, 322, 32, 12, 1]),
    jarOf(look, { y: 211, size: 264, rotate: 4 }),
    coins([84, 286, 58, -18], [362, 186, 52, 22]),
    sparkles([132, 80, 14], [380, 262, 10]),
  );

/**
 * What ofCategory needs for one category's background, card, icon and header.
 */
interface Category {
  look: Look;
  /** The colours of its card, from top to bottom. */
  colors: string[];
  /**
   * Width and height of the icon's picture; the width also sets the jar's x, unless the look is
   * stepper.
   */
  iconSize: [number, number];
  header: Layer[];
}

/**
 * The keys become parts of file names, as in bg_promos and icon_promos, so renaming one renames
 * its output.
 */
const categories: Record<string, Category> = {
  stepper: {
    look: stepper,
    colors: ['#4B0B7A', '#8A12A8', '#C22BC4'],
    iconSize: [55, 82],
    header: between(stepper, ['👟', '⚡']),
  },
  originals: { look: popular, colors: ['#23095A', '#4515A0', '#7A3BE0'], iconSize: [52, 89], header: trio },
  promos: {
    look: sprint,
    colors: ['#4A0732', '#96104F', '#E5337C'],
    iconSize: [55, 90],
    header: between(sprint, ['🔥', '⏳']),
  },
  anniversaries: {
    look: birthday,
    colors: ['#4F1228', '#A03A3A', '#E58A5C'],
    iconSize: [48, 104],
    header: between(birthday, ['🎈', '🎉']),
  },
};

const CARDS = '/src/Grow/components/GrowV2/JarsCategories/assets';
const HEADERS = '/src/Grow/components/Category/Header/assets';

/**
 * The icon's case compares objects, not ids: a copy such as `{ ...stepper }` would be treated like
 * the other looks. For originals, a width of 52 puts the jar's x at 38, and with its size of 80 it
 * runs past the right edge.
 */
const ofCategory = (
  name: string,
  { look, colors, iconSize: [width, height], header }: Category,
): Pictures => ({
  [`${CARDS}/bg_${name}`]: picture(
    156,
    210,
    ground(colors),
    signs(30, 0.06),
    rays({ x: 116, y: 150, size: 260, opacity: 0.3 }, '#fff'),
    glow(look.colors[1], { x: 120, y: 160, size: 190, opacity: 0.55 }),
  ),
  [`${CARDS}/card_${name}`]: picture(
    103,
    134,
    jarOf(look, { x: 60, y: 58, size: 112, rotate: -10, shadow: true }),
  ),
  // The jar looks in from the card's edge; the step jar stays whole, as it isn't mirrored with the layout.
  [`${CARDS}/icon_${name}`]: picture(
    width,
    height,
    jarOf(look, look === stepper ? { size: 72, rotate: -6 } : { x: width - 14, size: 80, rotate: -16 }),
  ),
  [`${HEADERS}/icon_${name}`]: picture(323, 240, ...header),
});

/**
 * Only the stars fade, from 200 down to nothing at 420; the two glows lie outside the fading.
 */
const headerGround = (light: string, counterLight: string) =>
  picture(
    375,
    520,
    glow(light, { y: 190, size: 560, opacity: 0.5 }),
    glow(counterLight, { x: 375, y: 420, size: 460, opacity: 0.35 }),
    fading(200, 420, stars(60)),
  );

/** Lies behind the top of a jar's card, and is brightest behind its ring. */
const cardLight = (light: string, counterLight: string) =>
  picture(
    342,
    190,
    glow(counterLight, { x: 150, y: -50, size: 380, opacity: 0.4 }),
    glow(light, { x: 310, y: 24, size: 300, opacity: 0.5 }),
  );

/**
 * The ring is fixed to the middle of a picture 375 wide and to y 108, where the big coin of
 * bg_top_coin stands; if one moves, the other has to follow. The coin is painted later and hides
 * the ring's middle.
 */
const crossed = (colors: string[]): Layer => {
  const id = newId();
  return `${gradient(id, colors)}<ellipse cx="187.5" cy="108" rx="132" ry="30" transform="rotate(-12 187.5 108)" fill="none" stroke="url(#${id})" stroke-width="1.2" opacity="0.6"/>`;
};

/**
 * In bg_top_coin, `below` hands its layers a height of 264 - 64 = 200, so the coin's y of 108 ends
 * at 172 and the fade finishes at the lower edge. Further down, lessons and lights are matched by
 * index: lesson 0 gives step1 and, in orchid, jars_onboarding_1. A fifth light would need a fifth
 * lesson, or story would get undefined. A new entry in `products` brings its own promo picture.
 */
export const pictures: Pictures = {
  // Its upper 64 points lie behind the status bar.
  'growV2/bg_top_coin': picture(
    375,
    264,
    below(
      64,
      fading(
        130,
        200,
        glow(violet, { y: 100, size: 420, opacity: 0.7 }),
        rays({ y: 108, size: 400 }),
        stars(34),
        stars(8, 2, { top: -64, bottom: 0 }),
      ),
      glow(pink, { y: 108, size: 184, opacity: 0.8 }),
      crossed([purple, '#FF9CCB']),
      coins([290, 70, 26, 26, 0.6], [120, 40, 16, -10, 1]),
      coin({ y: 108, size: 128, shadow: true }),
      coins([80, 144, 40, -22], [274, 156, 20, 10]),
      sparkles([254, 44, 16], [106, 84, 10], [324, 120, 8]),
    ),
  ),
  'growV2/jars_promo': picture(
    375,
    360,
    fading(
      196,
      268,
      jarOf(stepper, { x: 86, y: 168, size: 164, rotate: -13 }),
      jarOf(popular, { x: 289, y: 168, size: 164, rotate: 13 }),
      jarOf(rockstar, { y: 140, size: 236, shadow: true }),
    ),
    coins([96, 56, 34, -24], [288, 48, 26, 22], [30, 84, 18, 10, 0.9], [346, 84, 16, -30, 0.9]),
    sparkles([128, 22, 12], [324, 28, 9]),
  ),
  'growV2/bg_glow': picture(
    375,
    420,
    fading(
      250,
      420,
      glow(violet, { y: 150, size: 560, opacity: 0.6 }),
      glow(pink, { y: 170, size: 300, opacity: 0.45 }),
      rays({ y: 150, size: 480, opacity: 0.3 }),
      stars(50),
    ),
  ),
  ...Object.fromEntries(
    lessons.map((layers, index) => [`growV2/step${index + 1}`, picture(323, 240, ...layers)]),
  ),
  'growV2/wave': picture(16, 16, object('👋', { size: 16 })),
  'growV2/sparkles': picture(16, 16, object('✨', { size: 16 })),
  'growV2/shadow_progress': cardLight(pink, violet),
  'growV2/shadow_completed': cardLight('#22C55E', mint),
  'growV2/grow_maintenance_bg': picture(
    375,
    520,
    glow(violet, { y: 200, size: 400, opacity: 1 }),
    rays({ y: 200, size: 400, opacity: 0.8 }),
    stars(60),
  ),
  'growV2/jar_maintenance': picture(
    375,
    250,
    glow(gold, { size: 240, opacity: 0.35 }),
    solid('gear-six', { x: 274, y: 84, size: 84, rotate: 12, shadow: true }),
    jarOf({ ...popular, emblem: '🛠️' }, { size: 230, rotate: -4 }),
    object('🚧', { x: 88, y: 188, size: 80, shadow: true }),
    coins([284, 200, 38, 20]),
    sparkles([92, 70, 14]),
  ),
  ...Object.assign({}, ...Object.entries(categories).map(([name, category]) => ofCategory(name, category))),
  [`${HEADERS}/bg_originals`]: headerGround(violet, blue),
  [`${HEADERS}/bg_promos`]: headerGround(pink, violet),
  [`${HEADERS}/bg_anniversaries`]: headerGround('#E5603C', pink),
  ...Object.fromEntries(
    Object.entries(products).map(([id, look]) => [`/sandbox/files/jars/${id}_promo`, promo(look)]),
  ),
  ...Object.fromEntries(
    [orchid, blue, mint, gold].map((light, index) => [
      `/sandbox/files/website/assets/defi_jars/jars_onboarding_${index + 1}@3x`,
      story(lessons[index]!, light),
    ]),
  ),
};
