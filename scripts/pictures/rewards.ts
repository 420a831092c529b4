/*
 * Draws offer covers, partner logos, growth options and jars, mostly from small functions that fix
 * a layout and take colours and a subject. Covers and logos are first gathered under short names,
 * which a helper then turns into server paths. The final table merges these with pictures written
 * out in place. Renaming a key in one of the short lists therefore changes the path under which
 * its picture is found.
 */
import {
  GOLD,
  Lights,
  coin,
  glow,
  ground,
  icon,
  jar,
  object,
  picture,
  rays,
  solid,
  sparkle,
  stars,
  type Layer,
  type Pictures,
} from './kit';

const { pink, violet, orchid, blue, mint, gold, purple } = Lights;

/** An offer's cover: its prize in the light, two things that go with it, and coins. Tags stand at the lower left. */
const cover = (light: string, counterLight: string, prize: Layer, [near, far]: [string, string]) =>
  picture(
    375,
    254,
    ground(['#2A0B55', '#190A38', '#0F0724']),
    glow(counterLight, { x: 20, y: 10, size: 420, opacity: 0.6 }),
    glow(light, { x: 380, y: 250, size: 420, opacity: 0.55 }),
    stars(36, near.codePointAt(0)),
    rays({ y: 120, size: 460, opacity: 0.3 }, light),
    glow(light, { y: 120, size: 300, opacity: 0.85 }),
    object(far, { x: 80, y: 80, size: 54, rotate: -14, shadow: true }),
    coin({ x: 304, y: 66, size: 30, rotate: 24, blur: 0.6 }),
    prize,
    object(near, { x: 290, y: 166, size: 68, rotate: 12, shadow: true }),
    coin({ x: 88, y: 146, size: 34, rotate: -18, shadow: true }),
    sparkle({ x: 262, y: 58, size: 16 }),
    sparkle({ x: 120, y: 50, size: 9 }),
    sparkle({ x: 338, y: 112, size: 10 }),
  );

/**
 * Leaves x out to stay in the middle, and stands at y = 120, where the cover centres its rays and
 * its strong glow.
 */
const prize = (emoji: string, rotate = 0) => object(emoji, { y: 120, size: 140, rotate, shadow: true });

/**
 * In each pair the first emoji is the near one, large and drawn over the prize at the lower right;
 * the second is the far one, smaller and drawn behind it at the upper left. The near one's first
 * code point also goes to the stars as their second argument, so '🎷' passes 127927 and '⚡' 9889.
 * Swapping a pair thus changes the stars too. Prizes made without the helper, such as the coin,
 * the lightning and the barbell, must set y = 120 themselves.
 */
const covers = {
  headphones: cover(pink, violet, prize('🎧', -8), ['🎷', '🎹']),
  watch: cover(blue, orchid, prize('⌚', 10), ['❤️', '👟']),
  island: cover(mint, blue, prize('🏝️'), ['🍹', '✈️']),
  bike: cover(orchid, pink, prize('🚲'), ['⚡', '🌳']),
  jackpot: cover(gold, pink, coin({ y: 120, size: 150, shadow: true }), ['💎', '⭐']),
  lightning: cover(violet, blue, solid('lightning', { y: 120, size: 160, shadow: true, ...GOLD }), [
    '⏱️',
    '🎟️',
  ]),
  console: cover(orchid, blue, prize('🎮', -10), ['🍕', '🎯']),
  camping: cover(mint, violet, prize('⛺'), ['🥾', '🔥']),
  camera: cover(orchid, blue, prize('📷', 8), ['🎞️', '🌄']),
  tickets: cover(pink, gold, prize('🎟️', -12), ['🎸', '🎤']),
  phone: cover(blue, violet, prize('📱', 12), ['🔋', '💬']),
  medal: cover(gold, violet, prize('🏅'), ['🏁', '🎽']),
  shoes: cover(pink, blue, prize('👟', -10), ['🧦', '💨']),
  coffee: cover(gold, purple, prize('☕'), ['🥐', '🍪']),
  yoga: cover(mint, orchid, prize('🪷'), ['🕯️', '🍃']),
  meals: cover(mint, gold, prize('🥗'), ['🥑', '🍋']),
  cinema: cover(pink, violet, prize('🍿', -6), ['🎬', '🥤']),
  books: cover(blue, orchid, prize('📚'), ['🎧', '💡']),
  gym: cover(orchid, pink, solid('barbell', { y: 120, size: 160, rotate: -20, shadow: true }), ['🥊', '💧']),
  backpack: cover(gold, blue, prize('🎒', 6), ['🧭', '⛰️']),
};

/**
 * The icon takes 36 of the 64 units, which leaves 14 on each side for the coloured ground.
 */
const partnerLogo = (name: string, colors: string[]) =>
  picture(64, 64, ground(colors), icon(name, { size: 36 }));

/**
 * The keys become the last part of the server path, while the icon's name is independent of them:
 * lumen shows 'film-slate'.
 */
const partners = {
  stridewell: partnerLogo('sneaker-move', [pink, violet]),
  morning_mile: partnerLogo('coffee', [gold, '#C2571A']),
  stillpoint: partnerLogo('flower-lotus', [mint, blue]),
  green_crate: partnerLogo('carrot', ['#7ED957', '#128A5E']),
  lumen: partnerLogo('film-slate', [orchid, purple]),
  earshot: partnerLogo('book-open', [blue, purple]),
  ironleaf: partnerLogo('barbell', [pink, purple]),
  farpath: partnerLogo('mountains', [gold, pink]),
};

/**
 * The light is centred at 120, 55, close to the jars at 116, 58, so a subject placed elsewhere
 * would leave its glow behind. The sparkle comes after the subject and may cover it.
 */
const growthOption = (light: string, subject: Layer) =>
  picture(
    170,
    170,
    ground(['#2A0B55', '#24104A']),
    glow(light, { x: 120, y: 55, size: 240, opacity: 0.8 }),
    stars(14),
    subject,
    sparkle({ x: 52, y: 34 }),
  );

/**
 * Changes only the names and passes the drawing functions on unrun: 'bike' in the folder 'offers'
 * becomes '/sandbox/files/offers/bike'.
 */
const onServer = (folder: string, all: Pictures): Pictures =>
  Object.fromEntries(Object.entries(all).map(([name, draw]) => [`/sandbox/files/${folder}/${name}`, draw]));

/**
 * The jars share one drawing and differ in their fill: 0 for the empty one, 0.4 for the flexible
 * option, and the default where none is given. Spread entries come last, so a path that repeated
 * an earlier key would replace it.
 */
export const pictures: Pictures = {
  'grow/jar_filled': picture(260, 260, jar({ size: 256 })),
  'rewards/jar_full': picture(56, 56, jar({ size: 56 })),
  'rewards/jar_empty': picture(56, 56, jar({ size: 56, fill: 0 })),
  'rewards/intro': picture(
    343,
    400,
    rays({ y: 220, size: 343, opacity: 0.6 }),
    glow(violet, { y: 200, size: 343, opacity: 1 }),
    glow(pink, { y: 260, size: 280 }),
    stars(34),
    object('🎧', { x: 56, y: 104, size: 72, rotate: -18, shadow: true }),
    solid('trophy', { x: 172, y: 56, size: 84, shadow: true, ...GOLD }),
    object('🎮', { x: 288, y: 104, size: 72, rotate: 16, shadow: true }),
    object('👟', { x: 30, y: 220, size: 42, rotate: -12, shadow: true }),
    object('🎟️', { x: 314, y: 222, size: 42, rotate: 14, shadow: true }),
    sparkle({ x: 108, y: 52, size: 16 }),
    sparkle({ x: 246, y: 46 }),
    sparkle({ x: 318, y: 190, size: 10 }),
  ),
  '/src/RewardsV2/assets/glow': picture(
    375,
    383,
    glow(violet, { y: 215, size: 336, opacity: 0.75 }),
    glow(pink, { x: 110, y: 260, size: 230, opacity: 0.5 }),
    glow(blue, { x: 280, y: 170, size: 200, opacity: 0.35 }),
    rays({ y: 150, size: 300, opacity: 0.24 }),
    object('🎁', { x: 42, y: 170, size: 50, rotate: -14, shadow: true }),
    object('🎟️', { x: 334, y: 164, size: 50, rotate: 16, shadow: true }),
    coin({ x: 112, y: 74, size: 30, rotate: -20 }),
    coin({ x: 264, y: 78, size: 24, rotate: 26 }),
    solid('trophy', { y: 68, size: 60, shadow: true, ...GOLD }),
    sparkle({ x: 70, y: 112 }),
    sparkle({ x: 306, y: 108, size: 9 }),
  ),
  ...onServer('offers', covers),
  ...onServer('partners', partners),
  ...onServer('growth', {
    flex: growthOption(
      blue,
      jar({ x: 116, y: 58, size: 88, fill: 0.4, rotate: 8, lid: ['#9BF5DF', mint, blue] }),
    ),
    fixed: growthOption(pink, jar({ x: 116, y: 58, size: 88, rotate: 8 })),
  }),
};
