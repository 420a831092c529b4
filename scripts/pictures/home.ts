/*
 * Builds named pictures by stacking layers, many of them strings of SVG markup, from back to
 * front. Helpers such as card, tile and network fix a size and a backdrop, and the pictures hand
 * them a subject. Curves go from a height function through plot to litCurve, and in the minting
 * graphs the same function also places the dots, so line and dots agree. Everything is put
 * together while the module loads, so a constant has to stand above the pictures that use it.
 * Short names are collected in home first, and the export at the end puts their prefix before
 * them.
 */
import {
  GOLD,
  Lights,
  PEARL,
  coin,
  glow,
  gradient,
  ground,
  group,
  icon,
  jar,
  newId,
  object,
  picture,
  rays,
  rightToLeft,
  signs,
  solid,
  sparkle,
  stars,
  type JarColors,
  type Layer,
  type Pictures,
} from './kit';
import { footprints } from './kit/footprints';
import { walker } from './kit/legs';
import { lettering, wordMark } from './kit/lettering';

/**
 * These go straight into markup, for instance as stop-color or stroke, as well as into glow and
 * rays, so each has to be a colour that SVG understands.
 */
const { pink, violet, orchid, blue, mint, gold, purple } = Lights;
/**
 * Has the same keys as GOLD, so it can be spread into the options of solid in the same way. The
 * candles also read its colours by position: the second one, #19E3B1, paints their wicks.
 */
const MINT = { colors: ['#B6FFEA', '#19E3B1', '#1485C9'], sideColor: '#0B3F66' };
/**
 * Bears the name of the option, so that "shadow" alone in an options object switches it on. Layers
 * without a shadow, such as the blurred coins of trivia_bg, simply leave the word out.
 */
const shadow = true;

/** A card of the column: dark where its text stands, and lit behind its subject at the end. */
const card = (height: number, light: string, counterLight: string, ...subject: Layer[]) =>
  picture(
    343,
    height,
    ground(['#290B56', '#190A3A', '#130830']),
    glow(counterLight, { x: 30, y: -30, size: 420, opacity: 0.45 }),
    glow(light, { x: 300, y: height * 0.75, size: 400, opacity: 0.75 }),
    stars(12, height, { left: 200 }),
    ...(subject.length > 0 ? [rays({ x: 280, y: height * 0.64, size: 300, opacity: 0.26 }, light)] : []),
    ...subject,
  );

/**
 * Keeps jar, coins and sparkles at x 208 and beyond, because the left of a card belongs to its
 * text. The card places its rays at 0.64 of the height, here 238 * 0.64 = 152.3, which is why the
 * jar stands at y 152: another height needs other positions. Without a lid or hue, jar and coin
 * receive undefined for them.
 */
const growCard = (light: string, lid?: JarColors, hue?: number) =>
  card(
    238,
    light,
    violet,
    jar({ x: 282, y: 152, size: 136, rotate: 8, lid, hue, shadow }),
    coin({ x: 300, y: 62, size: 30, rotate: 24, hue }),
    coin({ x: 208, y: 148, size: 26, rotate: -20, hue, shadow }),
    sparkle({ x: 240, y: 78, size: 14 }),
    sparkle({ x: 328, y: 88, size: 8 }),
  );

/**
 * The subject is not moved or scaled here, so it has to suit a square of 140 by itself; the ones
 * in use are 96 large. The sparkles come after it and therefore lie on top, in two opposite
 * corners.
 */
const tile = (light: string, subject: Layer) =>
  picture(
    140,
    140,
    ground(['#3A0F78', '#1D0A45']),
    glow(light, { y: 80, size: 210, opacity: 0.85 }),
    rays({ size: 200, opacity: 0.22 }, '#fff'),
    subject,
    sparkle({ x: 116, y: 26, size: 13 }),
    sparkle({ x: 24, y: 112, size: 8 }),
  );

/** A legend's entry, from `x` on: so many of one sign for one of the other. */
const per = (many: string, one: string, x: number) =>
  group([
    icon(many, { x, y: 32, size: 22 }),
    `<path fill="#fff" d="${lettering('/ 1', { x: x + 24, y: 38, size: 17, face: 'Bold' })}"/>`,
    icon(one, { x: x + 47, y: 32, size: 22 }),
  ]);

/** A line that glows, with light below it down to `floor`. It fades out at both ends. */
function litCurve(points: [x: number, y: number][], floor: number): Layer {
  // The markup refers to its gradients, mask and filter by id, as in url(#id). Each call takes
  // five new ids, because several curves may end up in one document, where a repeated id would
  // point to the wrong definition.
  const [stroke, fill, blur, fade, mask] = [newId(), newId(), newId(), newId(), newId()];
  // Joining turns each pair into "x,y", so [[0, 262], [5, 261]] becomes "M0,262L5,261". The points
  // must be in drawing order, and there must be at least one, or the next line fails on undefined.
  const line = `M${points.join('L')}`;
  // Takes just the x of the first and the last point. They serve as the left and right end for the
  // gradients, so the points have to run from left to right.
  const [[left], [right]] = [points[0]!, points.at(-1)!];
  // Measures a gradient in the picture's own units, from the first point to the last. This matters
  // most for the fade: it fills a rectangle 500 wide, and by default it would stretch over all 500
  // instead of over the curve.
  const across = `gradientUnits="userSpaceOnUse" x1="${left}" x2="${right}"`;
  // The mask shows what is white and hides what is black. For a curve from 0 to 375 the fade is
  // fully open from x 30 (0.08) to x 337.5 (0.9). The mask covers 500 by 500 from 0, 0, so a curve
  // beyond that would be cut off. The line is drawn twice, first 7 wide and blurred as the glow
  // and then 3 wide and sharp on top. The area below reuses the same path, taken down to the
  // floor, back to the left end and closed.
  return `<linearGradient id="${stroke}" ${across}><stop stop-color="#978FFF"/><stop offset="0.6" stop-color="#FF57A0"/><stop offset="1" stop-color="#FFD9EC"/></linearGradient>
    <linearGradient id="${fill}" x2="0" y2="1"><stop stop-color="${pink}" stop-opacity="0.55"/><stop offset="1" stop-color="${violet}" stop-opacity="0"/></linearGradient>
    <linearGradient id="${fade}" ${across}><stop stop-color="#000"/><stop offset="0.08" stop-color="#fff"/><stop offset="0.9" stop-color="#fff"/><stop offset="1" stop-color="#000"/></linearGradient>
    <mask id="${mask}" maskUnits="userSpaceOnUse" x="0" y="0" width="500" height="500"><rect width="500" height="500" fill="url(#${fade})"/></mask>
    <filter id="${blur}" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="5"/></filter>
    <g mask="url(#${mask})" fill="none" stroke-linecap="round" stroke-linejoin="round">
      <path d="${line}V${floor}H${left}Z" fill="url(#${fill})"/>
      <path d="${line}" stroke="url(#${stroke})" stroke-width="7" filter="url(#${blur})"/>
      <path d="${line}" stroke="url(#${stroke})" stroke-width="3"/></g>`;
}

/**
 * Samples a height function at 81 points, which makes 80 equal steps with both ends included. The
 * result fits litCurve, and graph also joins it into a plain path: its second line starts at y 300
 * - 206 = 94 for x 30 and sinks to about 293.8 at x 366.
 */
const plot = (from: number, to: number, height: (x: number) => number) =>
  Array.from({ length: 81 }, (_, step): [number, number] => {
    // Multiplies before it divides, so the last step gives exactly the far end: from 0 to 375,
    // step 1 is 4.6875, step 40 is 187.5 and step 80 is 375.
    const x = from + ((to - from) * step) / 80;
    return [x, height(x)];
  });

/**
 * Puts all lines into one path, with a separate move for each height: 16, 359 and [60, 120] give
 * "M16 60H359M16 120H359". An empty list leaves an empty path, which draws nothing.
 */
const gridLines = (left: number, right: number, heights: number[]) =>
  `<path d="${heights.map((y) => `M${left} ${y}H${right}`).join('')}" stroke="#fff" opacity="0.08" stroke-dasharray="2 5"/>`;

/** Each moment stands above its button. */
const MOMENTS = [78, 168, 243, 310];
/**
 * Gives a y, which grows downwards in SVG, so a smaller result is higher up. It is 262 at x 0,
 * about 253 at 78, about 106 at 310 and 30 at 375: flat at first, then steeper. A negative x would
 * give NaN, because the exponent is not a whole number.
 */
const curveHeight = (x: number) => 262 - 232 * (x / 375) ** 2.1;

/**
 * Draws the same curve and the same four small circles for each moment; what differs is the large
 * dot at "x" with its glow and the dotted line down to the floor at 300. "x" should lie between 0
 * and 375, the range that is plotted, or the dot leaves the curve. The markers follow the curve so
 * that they cover it.
 */
const mintingGraph = (x: number) =>
  picture(
    375,
    300,
    gridLines(16, 359, [60, 120, 180, 240]),
    litCurve(plot(0, 375, curveHeight), 300),
    ...MOMENTS.map(
      (at) =>
        `<circle cx="${at}" cy="${curveHeight(at)}" r="4" fill="#2A0B55" stroke="#FFD9EC" stroke-width="2"/>`,
    ),
    `<path d="M${x} ${curveHeight(x)}V300" stroke="#fff" opacity="0.55" stroke-width="1.5" stroke-dasharray="1 5" stroke-linecap="round"/>`,
    glow(pink, { x, y: curveHeight(x), size: 96, opacity: 0.9 }),
    `<circle cx="${x}" cy="${curveHeight(x)}" r="13" fill="#fff" opacity="0.22"/><circle cx="${x}" cy="${curveHeight(x)}" r="7" fill="#fff"/>`,
  );

/**
 * Each row holds the middle of a candle, the top of its body and the height of that body. They are
 * measured for the card bg_trade_promo, which spreads them in before its coins, so the coins lie
 * in front.
 */
const candles = [
  [232, 176, 22],
  [254, 158, 30],
  [276, 164, 18],
  [298, 128, 40],
  [320, 96, 50],
].map(([x, y, height], index) => {
  // Each candle has a gradient of its own, since the third differs in colour from the others.
  const id = newId();
  // Both lists have a second colour, which the wick needs. The lists differ in length, two colours
  // against three, and gradient takes either.
  const colors = index === 2 ? ['#FF8AC2', pink] : MINT.colors;
  // The wick reaches 10 beyond the body at both ends and is drawn first, so the body covers its
  // middle. For [276, 164, 18] it runs from y 154 to 192, and the body, 14 wide, starts at x 269.
  return `${gradient(id, colors)}<path d="M${x} ${y! - 10}V${y! + height! + 10}" stroke="${colors[1]}" stroke-width="2" stroke-linecap="round"/>
    <rect x="${x! - 7}" y="${y}" width="14" height="${height}" rx="4" fill="url(#${id})"/>`;
});

/**
 * Makes both directions of the motif from one set of positions. Mirroring moves every layer, but
 * only the glove is also flipped and tilted the other way; the lightning and the coins keep their
 * own rotation.
 */
const heroMotif = (mirror: boolean) => {
  // Reflects a position within the width of 173: the lightning at 112 goes to 61, the coin at 46
  // to 127. The number has to stay equal to the picture's width below, or the mirrored motif
  // shifts sideways.
  const x = (at: number) => (mirror ? 173 - at : at);
  // Every x has to pass through the function above. One written as a bare number would stay on the
  // same side in both directions.
  return picture(
    173,
    278,
    glow(violet, { x: x(140), y: 150, size: 280, opacity: 0.85 }),
    rays({ x: x(120), y: 160, size: 240, opacity: 0.3 }),
    solid('lightning', { x: x(112), y: 96, size: 112, rotate: 10, shadow, ...GOLD }),
    object('🥊', { x: x(104), y: 192, size: 108, rotate: mirror ? 14 : -14, mirror, shadow }),
    coin({ x: x(146), y: 246, size: 32, rotate: 18, shadow }),
    coin({ x: x(46), y: 40, size: 22, rotate: -18, blur: 0.5 }),
    sparkle({ x: x(152), y: 36, size: 14 }),
    sparkle({ x: x(40), y: 244, size: 9 }),
  );
};

/**
 * The two colours belong to the disc. The icon gets no colour from here, only a size.
 */
const network = (name: string, colors: string[]) => {
  const id = newId();
  // A circle of radius 20 around 20, 20 touches all four edges, so the corners of the square stay
  // empty and the result looks round.
  return picture(
    40,
    40,
    `${gradient(id, colors)}<circle cx="20" cy="20" r="20" fill="url(#${id})"/>`,
    icon(name, { size: 24 }),
  );
};

/** A phone that shows a sign. */
const phone = (x: number, y: number, rotate: number, colors: string[], sign: Layer) => {
  // The gradient for the screen needs its own id for each phone, because ravovozod_connect puts
  // two phones with different colours into one picture.
  const screen = newId();
  // Everything is drawn around 0, 0 and then turned and moved as a whole, so "x" and "y" are the
  // middle of the phone and it turns about that middle. The sign is in the phone's own coordinates
  // too: x 0, y -14 is a little above its centre, wherever the phone stands. The first rectangle
  // is the body again, moved 4 right and 6 down, and shows as its thickness. The screen leaves a
  // margin of 6 on each side.
  return group(
    [
      `${gradient(screen, colors, 0.4)}<rect x="-49" y="-92" width="106" height="196" rx="20" fill="#3B1580"/>
      <rect x="-53" y="-98" width="106" height="196" rx="20" fill="#160833" stroke="#B98CFF" stroke-width="1.5"/>
      <rect x="-47" y="-92" width="94" height="184" rx="15" fill="url(#${screen})"/>
      <rect x="-14" y="-86" width="28" height="7" rx="3.5" fill="#160833"/>
      <path d="M-26 44H26M-16 58H16" stroke="#fff" opacity="0.4" stroke-width="6" stroke-linecap="round"/>`,
      sign,
    ],
    `transform="translate(${x} ${y}) rotate(${rotate})"`,
  );
};

/** Pictures with coins that change sides with the layout. */
const sided = {
  bg_grow: growCard(pink),
  bg_grow_limited: growCard(gold, GOLD.colors),
  bg_promo_special_reward: card(
    214,
    orchid,
    blue,
    solid('trophy', { x: 280, y: 148, size: 112, rotate: 8, shadow, ...GOLD }),
    coin({ x: 216, y: 182, size: 30, rotate: -18, shadow }),
    sparkle({ x: 322, y: 44, size: 14 }),
    sparkle({ x: 290, y: 26, size: 8 }),
  ),
  bg_trade_promo: card(
    214,
    blue,
    violet,
    ...candles,
    coin({ x: 258, y: 92, size: 52, rotate: -12, shadow }),
    solid('currency-eth', { x: 310, y: 44, size: 40, rotate: 12, shadow, ...PEARL }),
    sparkle({ x: 250, y: 40, size: 10 }),
  ),
  'promo-card-background': card(
    207,
    violet,
    pink,
    object('🎮', { x: 270, y: 134, size: 116, rotate: -14, shadow }),
    object('🎲', { x: 304, y: 48, size: 46, rotate: 14, shadow }),
    coin({ x: 230, y: 52, size: 30, rotate: -18, shadow }),
    sparkle({ x: 326, y: 96, size: 10 }),
    sparkle({ x: 206, y: 186, size: 12 }),
  ),
  upsell: picture(
    240,
    180,
    glow(gold, { x: 184, y: 112, size: 250, opacity: 0.45 }),
    rays({ x: 176, y: 108, size: 240, opacity: 0.26 }, gold),
    coin({ x: 176, y: 124, size: 84, shadow }),
    object('👑', { x: 186, y: 70, size: 62, rotate: 14, shadow }),
    coin({ x: 116, y: 150, size: 26, rotate: -22, shadow }),
    sparkle({ x: 222, y: 30, size: 13 }),
    sparkle({ x: 124, y: 88, size: 9 }),
  ),
};

/**
 * Each picture in "sided" is entered twice, as it is and turned round under its name with "_rtl",
 * so an addition there gets both. The motif of bg_game_promo has its two directions written out
 * instead. With equal names the later entry wins, so a key below must not repeat one from the
 * spreads. The graphs are numbered by their place in MOMENTS: minting_graph_0 marks x 78 and
 * minting_graph_3 marks x 310, so a change of order there changes which name shows which moment.
 */
const home: Pictures = {
  ...sided,
  ...Object.fromEntries(Object.entries(sided).map(([name, draw]) => [`${name}_rtl`, rightToLeft(draw)])),
  bg_crowdsource_card: card(220, blue, violet),
  bg_vote_card: card(220, purple, pink),
  bg_vote_main: card(188, pink, violet),
  bg_vote_main_hands: picture(
    252,
    226,
    rays({ x: 152, y: 124, size: 200, opacity: 0.3 }),
    object('✋', { x: 102, y: 164, size: 76, rotate: -16, shadow }),
    object('✋🏾', { x: 200, y: 160, size: 80, rotate: 14, shadow }),
    object('✋🏼', { x: 150, y: 150, size: 104, shadow }),
    solid('check-circle', { x: 180, y: 66, size: 54, rotate: 8, shadow, ...MINT }),
    sparkle({ x: 112, y: 76, size: 14 }),
  ),
  bg_minting_card: picture(
    343,
    160,
    glow(pink, { x: 330, y: 130, size: 300, opacity: 0.7 }),
    glow(violet, { x: 20, y: 0, size: 300, opacity: 0.4 }),
    stars(8, 4, { left: 230 }),
  ),
  walker: picture(
    179,
    160,
    footprints([
      [16, 148, 15],
      [38, 145, 16],
      [60, 148, 17],
      [83, 146, 18],
    ]),
    '<ellipse cx="124" cy="150" rx="34" ry="5" fill="#05010F" opacity="0.35"/>',
    walker({ x: 122, y: 79, size: 154 }),
    sparkle({ x: 162, y: 28, size: 12 }),
  ),
  premium: picture(
    370,
    350,
    rays({ y: 130, size: 270 }, gold),
    glow(pink, { y: 140, size: 280, opacity: 0.7 }),
    coin({ y: 156, size: 150, shadow }),
    object('👑', { x: 200, y: 58, size: 108, rotate: 12, shadow }),
    object('👟', { x: 72, y: 170, size: 58, rotate: -14, shadow }),
    coin({ x: 300, y: 176, size: 40, rotate: 22, shadow }),
    sparkle({ x: 92, y: 70, size: 18 }),
    sparkle({ x: 296, y: 100 }),
  ),
  'card-secret': tile(mint, solid('shield-check', { size: 96, shadow, ...MINT })),
  'card-socials': tile(blue, solid('chats-circle', { size: 96, shadow, ...PEARL })),
  'card-intro': tile(
    pink,
    group([
      solid('circle', { size: 96, shadow }),
      solid('play', { x: 73, size: 46, colors: ['#FFFFFF', '#FFFFFF', '#FFD9EC'], sideColor: '#7A1260' }),
    ]),
  ),
  abstract_logo: picture(
    160,
    160,
    glow(pink, { x: 96, size: 160 }),
    solid('roziv', { x: 98, y: 84, size: 160, rotate: 12, shadow, ...PEARL }),
  ),
  bg_game_promo: heroMotif(false),
  bg_game_promo_rtl: heroMotif(true),
  game_logo: picture(
    70,
    42,
    `<path fill="#fff" d="${lettering('ROZIV', { x: 35, y: 12, size: 11, spacing: 4 })}"/>`,
    wordMark(lettering('HERO', { x: 34, y: 35, size: 23 }), 3, GOLD.colors, GOLD.sideColor),
  ),
  trivia_logo: picture(
    175,
    100,
    glow(pink, { y: 52, size: 100, opacity: 0.8 }),
    group(
      [wordMark(lettering('TRIVIA', { x: 86, y: 68, size: 42 }), 6, ['#FFFFFF', '#FFF0A8', gold], '#8A0F6E')],
      'transform="rotate(-5 87 50)"',
    ),
    sparkle({ x: 156, y: 20, size: 16 }),
    sparkle({ x: 16, y: 32, size: 9 }),
  ),
  trivia_bg: picture(
    343,
    250,
    ground(['#4A14A8', '#2A0B6A', '#1A0840']),
    rays({ y: 56, size: 520, opacity: 0.4 }),
    glow(orchid, { y: 50, size: 320, opacity: 0.6 }),
    stars(26, 6),
    solid('question-mark', { x: 42, y: 62, size: 66, rotate: -18, weight: 'bold', shadow }),
    object('💡', { x: 304, y: 60, size: 52, rotate: 16, shadow }),
    coin({ x: 312, y: 156, size: 26, rotate: 20, blur: 0.6 }),
    coin({ x: 30, y: 160, size: 20, rotate: -20, blur: 0.8 }),
  ),
  roziv_minting_off_bg: picture(
    338,
    560,
    ground(),
    glow(blue, { y: 130, size: 460, opacity: 0.45 }),
    stars(32, 3, { bottom: 250 }),
  ),
  roziv_minting_off_logo: picture(
    267,
    277,
    glow(violet, { y: 150, size: 250, opacity: 0.8 }),
    coin({ x: 128, y: 156, size: 156, saturation: 0.45, brightness: 0.85, shadow }),
    solid('pause-circle', { x: 192, y: 212, size: 68, shadow, ...PEARL }),
    object('💤', { x: 206, y: 70, size: 60, rotate: 8 }),
    solid('moon', { x: 48, y: 74, size: 44, rotate: -10, ...GOLD }),
  ),
  claiming: picture(
    338,
    348,
    rays({ y: 150, size: 300 }),
    glow(pink, { y: 150, size: 300, opacity: 0.75 }),
    coin({ y: 146, size: 164, shadow }),
    solid('play-circle', { x: 234, y: 210, size: 64, shadow, ...MINT }),
    coin({ x: 58, y: 196, size: 44, rotate: -24, shadow }),
    coin({ x: 274, y: 88, size: 32, rotate: 20, blur: 0.5 }),
    sparkle({ x: 76, y: 72, size: 18 }),
    sparkle({ x: 296, y: 160, size: 10 }),
  ),
  exchange: picture(
    584,
    406,
    rays({ size: 400 }),
    glow(violet, { size: 400, opacity: 0.8 }),
    solid('arrows-clockwise', { size: 290, weight: 'regular', rotate: 20, shadow }),
    coin({ size: 112, shadow }),
    solid('currency-btc', { x: 150, y: 88, size: 56, rotate: -14, weight: 'bold', shadow, ...GOLD }),
    solid('currency-eth', { x: 438, y: 310, size: 60, rotate: 12, shadow, ...PEARL }),
    solid('currency-circle-dollar', { x: 432, y: 76, size: 48, rotate: 14, shadow, ...MINT }),
    sparkle({ x: 148, y: 312, size: 18 }),
  ),
  socials: card(
    156,
    blue,
    pink,
    solid('chats-circle', { x: 172, y: 78, size: 112, shadow, ...PEARL }),
    object('❤️', { x: 72, y: 56, size: 48, rotate: -14, shadow }),
    object('👋', { x: 276, y: 96, size: 58, rotate: 10, shadow }),
    coin({ x: 84, y: 116, size: 30, rotate: -18, shadow }),
    coin({ x: 262, y: 36, size: 24, rotate: 22 }),
    sparkle({ x: 312, y: 40 }),
  ),
  twitter: network('twitter-logo', ['#4DB8FF', '#1683DB']),
  discord: network('discord-logo', ['#7C87FF', '#4752C4']),
  reddit: network('reddit-logo', ['#FF7A3D', '#F04000']),
  telegram: network('telegram-logo', ['#4CC3F5', '#1E96C8']),
  ravovozod_connect: picture(
    343,
    343,
    rays({ size: 340 }),
    glow(violet, { size: 340, opacity: 0.85 }),
    phone(100, 176, -10, ['#FF9A5C', '#C2371A'], solid('steps', { x: 0, y: -14, size: 72, ...PEARL })),
    phone(243, 168, 10, [violet, '#2A0B55'], coin({ x: 0, y: -14, size: 68, shadow })),
    solid('link', { y: 186, size: 70, weight: 'bold', shadow, ...MINT }),
    sparkle({ x: 172, y: 56, size: 18 }),
    sparkle({ x: 310, y: 286 }),
  ),
  ravovozod_connected: picture(
    307,
    164,
    glow(mint, { size: 164, opacity: 0.5 }),
    `<path d="M90 82H217" stroke="#B6FFEA" opacity="0.7" stroke-width="4" stroke-linecap="round" stroke-dasharray="0 10"/>`,
    `${gradient('ravovozodTile', ['#FF9A5C', '#C2371A'], 0.4)}<rect x="17" y="42" width="88" height="88" rx="24" fill="#7A1F0C"/>
    <rect x="14" y="38" width="88" height="88" rx="24" fill="url(#ravovozodTile)" stroke="#FFD2B5" stroke-width="1.5"/>`,
    solid('steps', { x: 58, y: 82, size: 56, ...PEARL }),
    coin({ x: 247, y: 82, size: 90, shadow }),
    solid('seal-check', { size: 58, shadow, ...MINT }),
    sparkle({ x: 186, y: 30, size: 14 }),
    sparkle({ x: 122, y: 134, size: 9 }),
  ),
  bg_minting_curve: picture(
    375,
    740,
    glow(violet, { x: 300, y: 340, size: 620, opacity: 0.4 }),
    stars(20, 5, { top: 290, bottom: 500 }),
  ),
  ...Object.fromEntries(MOMENTS.map((x, moment) => [`minting_graph_${moment}`, mintingGraph(x)])),
  graph: picture(
    396,
    367,
    '<rect width="396" height="367" rx="18" fill="#fff" opacity="0.05"/>',
    gridLines(24, 372, [90, 150, 210, 270]),
    '<path d="M24 322H372" stroke="#fff" opacity="0.2"/>',
    litCurve(
      plot(16, 380, (x) => 304 - 236 * ((x - 16) / 364) ** 1.9),
      322,
    ),
    `<path d="M${plot(30, 366, (x) => 300 - 206 * Math.exp((30 - x) / 96)).join('L')}" fill="none" stroke="${mint}" stroke-width="3" stroke-linecap="round"/>
      <circle cx="30" cy="32" r="5" fill="#FF57A0"/><circle cx="212" cy="32" r="5" fill="${mint}"/>`,
    // Signs, which need no translation: from the launch on, as time goes by.
    per('steps', 'roziv', 54),
    per('roziv', 'steps', 236),
    icon('rocket-launch', { x: 34, y: 343, size: 20, opacity: 0.6 }),
    icon('clock', { x: 342, y: 343, size: 20, opacity: 0.6 }),
    icon('arrow-right', { x: 364, y: 343, size: 16, weight: 'bold', opacity: 0.6 }),
  ),
};

/**
 * The pictures from above get "home/" before their names, so bg_grow_rtl becomes home/bg_grow_rtl.
 * Those written out here keep their names as they stand, some with a folder and some without,
 * which is why they are not part of "home".
 */
export const pictures: Pictures = {
  ...Object.fromEntries(Object.entries(home).map(([name, draw]) => [`home/${name}`, draw])),
  'promo/ellipse': picture(375, 240, glow(pink, { size: 240, opacity: 0.8 })),
  coming_soon: picture(
    298,
    31,
    `<rect x="64" y="0.5" width="170" height="30" rx="15" fill="${pink}" fill-opacity="0.2" stroke="#FF57A0"/>
      <path d="M8 15.5H52M246 15.5H290" stroke="#FF57A0" opacity="0.5" stroke-linecap="round"/>
      <path fill="#fff" d="${lettering('COMING SOON', { x: 149, y: 20.3, size: 13, face: 'Bold', spacing: 2.6 })}"/>`,
  ),
  bg_bottom: picture(
    414,
    275,
    glow(purple, { y: 330, size: 660, opacity: 0.8 }),
    glow(pink, { y: 330, size: 420, opacity: 0.35 }),
  ),
  '/sandbox/files/home/partner': card(
    214,
    mint,
    blue,
    signs(40, 0.03),
    object('👟', { x: 276, y: 150, size: 112, rotate: -12, shadow }),
    solid('seal-percent', { x: 304, y: 46, size: 48, rotate: 12, shadow, ...GOLD }),
  ),
};
