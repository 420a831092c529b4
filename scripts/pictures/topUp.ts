/*
 * Builds SVG pictures for the top-up screens and four provider logos, keyed by path in the
 * exported map. Two drawings, the card "booster" and the bag "pack", are made once when the module
 * loads; the map then reuses them at other sizes through inserted(), which draws layers on their
 * own canvas size under a transform. Layers paint in list order, so backgrounds come first and
 * sparkles last. Scattered dust and streaks take their numbers from the seeded chance(), so they
 * fall in the same places on each run. Helpers that return strings serve as layers too.
 */
import {
  Lights,
  coin,
  glow,
  gradient,
  ground,
  group,
  icon,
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

/**
 * Spread whole into solid(), which also takes the side colour, while raised() gets just the
 * colours. It is local: the kit's own GOLD, which the trivia pictures import, does not follow a
 * change made here.
 */
const GOLD = { colors: ['#FFF3C4', Lights.gold, '#F2791E'], sideColor: '#8A3D08' };
/**
 * Picked by index and not by chance(), so adding a colour repaints motes and streaks without
 * moving them.
 */
const SPARKS = ['#FFFFFF', '#FFD0EC', Lights.pink, Lights.orchid, '#FFD98A'];

/** The same numbers from 0 to 1 for the same seed. */
function chance(seed: number) {
  // The seed must not be 0: a state of 0 stays 0 for good, and each number would be 0. The modulus
  // is prime, so other small whole seeds never reach 0.
  let state = seed * 7919;
  // The assignment is also the result, so each call moves the state on. Seed 1 starts at 7919 and
  // first gives 382258049 / 2147483647, about 0.178. Products stay far below 2^53, so no digits
  // are lost, and the result never reaches 1.
  return () => (state = (state * 48271) % 2147483647) / 2147483647;
}

/** Layers that are drawn for a picture of another size. */
const inserted =
  (width: number, height: number, transform: string, layers: Layer[]): Layer =>
  () =>
    group(layers, `transform="${transform}"`)({ width, height });

/**
 * Cuts the layers to the outline, so glows and rays may be drawn larger than the card they lie on.
 * Calls can be nested: the torn halves clip the pack again, and only what lies within both
 * outlines shows.
 */
function clipped(outline: string, layers: Layer[]): Layer {
  const id = newId();
  return group([
    `<clipPath id="${id}"><path d="${outline}"/></clipPath>`,
    group(layers, `clip-path="url(#${id})"`),
  ]);
}

/**
 * The filter region is fixed, from -50 to 550 both ways, and anything outside it is cut off; the
 * largest canvas drawn through here is 450. SVG's default region adds just a tenth of the shape's
 * box, 1.8 units beside the 18 wide ellipse of topUp/blur, too little for a deviation of 6.
 */
function blurred(radius: number, body: string) {
  const id = newId();
  return `<filter id="${id}" filterUnits="userSpaceOnUse" x="-50" y="-50" width="600" height="600"><feGaussianBlur stdDeviation="${radius}"/></filter><g filter="url(#${id})">${body}</g>`;
}

/**
 * The last parameter is pasted right before the equals sign, so it has to end with the name of the
 * attribute that takes the gradient, such as fill or stroke.
 */
function painted(outline: string, colors: string[], across = 0, attributes = 'fill') {
  const id = newId();
  return `${gradient(id, colors, across)}<path d="${outline}" ${attributes}="url(#${id})"/>`;
}

/**
 * Runs clockwise from the end of the top left corner, with the corner itself as the control point
 * of each curve. The radius may be at most half the shorter side, or the straight parts turn
 * negative and the path crosses itself. For 260 by 388 and a radius of 22 the sides are 216 and
 * 344 long.
 */
const rounded = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}q${r} 0 ${r} ${r}v${height - 2 * r}q0 ${r} ${-r} ${r}h${2 * r - width}q${-r} 0 ${-r} ${-r}v${2 * r - height}q0 ${-r} ${r} ${-r}Z`;

/**
 * The same outline is painted twice: a dark copy moved down by an eighteenth of the size, about
 * 3.7 at size 66, then the gradient over it. Swapped, the dark copy would cover the colours.
 */
function raised(text: string, x: number, y: number, size: number, colors: string[], spacing = 0) {
  const outline = lettering(text, { x, y, size, spacing });
  return `<path d="${outline}" transform="translate(0 ${size / 18})" fill="#22043F"/>${painted(outline, colors)}`;
}

const caption = (text: string, x: number, y: number, size: number) =>
  `<path d="${lettering(text, { x, y, size, face: 'Bold', spacing: size / 4 })}" fill="#FCC9FA"/>`;

/** 260 by 388. */
const booster: Layer[] = [
  painted(rounded(0, 0, 260, 388, 22), ['#FFF3C4', Lights.gold, '#FF6FB1', '#B06BFF', '#FFE3A1'], 0.7),
  clipped(rounded(6, 6, 248, 376, 17), [
    ground(['#4B0F8F', '#2A0A58', '#14062E']),
    signs(30, 0.06),
    glow(Lights.pink, { y: 155, size: 380, opacity: 0.85 }),
    rays({ y: 155, size: 400, opacity: 0.6 }, '#FFD0EC'),
    stars(40, 3),
    coin({ x: 42, y: 212, size: 44, blur: 0.8, turn: [0.3, 0.6, -0.3] }),
    coin({ x: 222, y: 92, size: 34, blur: 0.8, turn: [0.3, 0.6, -0.3] }),
    coin({ y: 155, size: 166, shadow: true }),
    solid('lightning', { x: 196, y: 208, size: 78, rotate: 10, shadow: true, ...GOLD }),
    '<path d="M0 0H150L0 250Z" fill="#fff" opacity="0.06"/>',
    caption('BALANCE BOOSTER', 130, 42, 12),
    raised('$12', 130, 322, 66, GOLD.colors),
    caption('+20% EXTRA', 130, 354, 12),
    sparkle({ x: 48, y: 92, size: 22 }),
    sparkle({ x: 218, y: 282, size: 14 }),
  ]),
  `<path d="${rounded(13, 13, 234, 362, 12)}" fill="none" stroke="#FFE3A1" stroke-opacity="0.35" stroke-width="0.8"/>`,
];

/**
 * Every tooth ends at the height where it began, so a row moves the pen by count times step and
 * nothing else. A negative step runs to the left, and a negative depth points up.
 */
const teeth = (count: number, step: number, depth: number) =>
  `l${step / 2} ${depth}l${step / 2} ${-depth}`.repeat(count);
/**
 * The upper row goes from x 3 to 3 + 31 * 7 = 220 with tips at y 0, and the lower one comes back
 * from 220 to 3 with tips at 323. Both rows need the same product, or the left and right edges no
 * longer meet. The sides narrow to 7 and 216 between the seams.
 */
const PACK_OUTLINE = `M3 4${teeth(31, 7, -4)}V28Q215 40 216 70V253Q215 283 220 295V319${teeth(31, -7, 4)}V295Q8 283 7 253V70Q8 40 3 28Z`;

/**
 * A band 28 high with four pressed lines. At 0 and 295 it fills exactly the straight ends of the
 * outline, and the pack's clip gives it the teeth.
 */
const seam = (y: number) =>
  painted(`M0 ${y}h220v28h-220Z`, ['#FF8AC2', '#B3209F', '#6A17C9'], 3) +
  `<path d="${[7, 12, 17, 22].map((line) => `M0 ${y + line}h220`).join('')}" stroke="#2A0650" stroke-opacity="0.35" stroke-width="1.4"/>`;

/** A foil bag of 220 by 323. */
const pack = clipped(PACK_OUTLINE, [
  painted('M0 0h220v323h-220Z', ['#FF3D96', '#9A1BD0', '#3A0C8A'], 0.5),
  signs(28, 0.1),
  glow('#FFB3E0', { x: 112, y: 150, size: 250, opacity: 0.6 }),
  rays({ x: 112, y: 150, size: 280, opacity: 0.55 }, '#fff'),
  solid('lightning', { x: 112, y: 152, size: 146, shadow: true, ...GOLD }),
  caption('ROZIV', 112, 60, 13),
  raised('BOOSTER', 112, 268, 31, ['#FFFFFF', '#FFC9EA'], 1),
  blurred(
    5,
    '<path d="M17 36V288" stroke="#fff" stroke-width="7" opacity="0.5"/><path d="M216 28V296M0 294H220" stroke="#14032E" stroke-width="16" opacity="0.55"/>',
  ),
  blurred(
    1.2,
    '<path d="M8 30L44 52L12 37ZM216 30L176 48L212 38ZM8 293L40 276L11 286ZM216 293L186 279L213 286Z" fill="#fff" opacity="0.5"/>',
  ),
  '<path d="M0 30H130L0 210Z" fill="#fff" opacity="0.08"/>',
  seam(0),
  seam(295),
  sparkle({ x: 48, y: 104, size: 18 }),
  sparkle({ x: 180, y: 196, size: 13 }),
]);

/** Where the pack tears, from left to right. */
const tear = (shift: number) =>
  Array.from(
    { length: 23 },
    (_, index) => `L${index * 10} ${172 - index * 0.87 + (index % 2 ? 2.5 : -2.5) + shift}`,
  ).join('');

/**
 * Needs a canvas of 450, as the motes circle 225, 225; other sizes go through inserted().
 * Distances run from 30 to 220, which keeps the centres inside, and being spread evenly by
 * distance they lie denser near the middle.
 */
function dust(seed: number, count: number, softness: number): Layer {
  const next = chance(seed);
  const motes = Array.from({ length: count }, (_, index) => {
    // Each mote takes four numbers in a fixed order: angle, distance, radius, opacity. One more
    // call in between would move all the motes after it, while a higher count leaves the earlier
    // ones in place.
    const [angle, distance] = [next() * 2 * Math.PI, 30 + next() * 190];
    // The fourth power keeps most motes tiny: 0.5 becomes 0.0625, a radius of about 0.33 without
    // softness, and the largest stay below 1.55.
    return `<circle cx="${225 + Math.cos(angle) * distance}" cy="${225 + Math.sin(angle) * distance}" r="${0.25 + next() ** 4 * 1.3 + softness}" fill="${SPARKS[index % SPARKS.length]}" opacity="${0.3 + next() * 0.7}"/>`;
  });
  return blurred(softness * 0.6 + 0.1, motes.join(''));
}

/** Streaks of light that fly from the middle of a square of 400. */
function streaks(seed: number, count: number, width: number) {
  const next = chance(seed);
  return Array.from({ length: count }, (_, index) => {
    // The far tip stays below 128 + 70 = 198 from the middle, so no streak leaves the square of
    // 400.
    const [from, length] = [28 + next() * 100, 14 + next() * 56];
    const half = width * (0.3 + next());
    // A thin kite, pointed at both ends and widest at four fifths of its length. It is drawn along
    // the x axis, then turned about the middle, so it points outwards at any angle.
    return `<path transform="translate(200 200) rotate(${next() * 360})" d="M${from} 0l${length * 0.8} ${half}l${length * 0.2} ${-half}l${-length * 0.2} ${-half}Z" fill="${SPARKS[index % SPARKS.length]}" opacity="${0.5 + next() / 2}"/>`;
  }).join('');
}

/**
 * A plain list, so that a picture can spread it among its own layers or wrap it in a group to fade
 * it as a whole.
 */
const halo = (side: number): Layer[] => [
  glow(Lights.violet, { opacity: 0.8 }),
  glow(Lights.pink, { size: side * 0.8, opacity: 0.9 }),
  rays({ size: side * 0.98, opacity: 0.6 }, '#FFC2E6'),
  glow('#FFD98A', { size: side * 0.6, opacity: 0.8 }),
];

/**
 * Nothing measures the name, so the width must be chosen to fit it. The name's x is midway between
 * 24 and the right edge: 63 for a width of 102.
 */
const logo = (name: string, sign: string, width: number) =>
  picture(
    width,
    20,
    icon(sign, { x: 10, size: 20 }),
    `<path d="${lettering(name, { x: 12 + width / 2, y: 16, size: 16 })}" fill="#fff"/>`,
  );

/** Stands at the right edge (1) or the left (-1). The card has lettering, so one can't be the other's mirror image. */
function offer(side: 1 | -1) {
  // Mirrors places about 130, the middle of the canvas: x(70) is 200 on the right side and 60 on
  // the left.
  const x = (fromMiddle: number) => 130 + side * fromMiddle;
  // Read from right to left: the card's middle moves to the origin, so that it shrinks and tilts
  // about itself, and then goes to its place. At 0.35 the card is 91 by about 136.
  const place = `translate(${x(70)} 97) rotate(${side * 11}) scale(0.35) translate(-130 -194)`;
  return picture(
    260,
    192,
    glow(Lights.pink, { x: x(65), y: 100, size: 250, opacity: 0.65 }),
    rays({ x: x(65), y: 100, size: 240 }),
    inserted(260, 388, place, booster),
    coin({ x: x(22), y: 152, size: 40, shadow: true }),
    coin({ x: x(108), y: 170, size: 26, turn: [0.3, 0.6, -0.3] }),
    sparkle({ x: x(16), y: 26, size: 13 }),
  );
}

/**
 * Scales fit the drawing's own size to the canvas, such as 0.2577 * 388 = 100 for the provider
 * card, and must change along with it. The torn halves share one zigzag, but the upper reaches 1
 * unit lower, so they overlap where they meet. The lower half moves by -3 and -148, because the
 * bag starts at x 3 and its tear stays below 150.
 */
export const pictures: Pictures = {
  // Soft lights are drawn smaller than they show.
  'topUp/dust1': picture(
    450,
    450,
    group(
      [
        glow(Lights.violet, { size: 405, opacity: 1 }),
        glow(Lights.pink, { size: 270, opacity: 1 }),
        rays({ size: 396, opacity: 0.5 }),
        inserted(450, 450, 'translate(22.5 22.5) scale(0.9)', [dust(2, 70, 1.6)]),
      ],
      'opacity="0.5"',
    ),
    dust(1, 420, 0),
    sparkle({ x: 160, y: 130, size: 9 }),
    sparkle({ x: 290, y: 320, size: 7 }),
    sparkle({ x: 285, y: 110, size: 5 }),
  ),
  'topUp/dust2': picture(
    229.8,
    230,
    rays({ opacity: 0.8, rotate: 12 }, '#FFC2E6'),
    inserted(450, 450, 'scale(0.511)', [dust(3, 40, 2.4)]),
  ),
  'topUp/booster_bg': picture(300, 300, ...halo(300), inserted(450, 450, 'scale(0.667)', [dust(4, 160, 0)])),
  'topUp/booster': picture(260, 387.4, inserted(260, 388, 'scale(1 0.998)', booster)),
  'topUp/top': picture(220, 182.8, inserted(220, 323, '', [clipped(`M0 0${tear(1)}V0Z`, [pack])])),
  'topUp/bottom': picture(
    217,
    175.6,
    inserted(220, 323, 'translate(-3 -148)', [clipped(`M0 323${tear(0)}V323Z`, [pack])]),
  ),
  'topUp/blur': picture(
    51.6,
    323,
    blurred(6, `<ellipse cx="26" cy="161" rx="9" ry="142" fill="${Lights.pink}"/>`),
    blurred(2, '<path d="M26 10Q35 161 26 313Q17 161 26 10Z" fill="#FFE9FB"/>'),
    '<path d="M26 4Q30 161 26 319Q22 161 26 4Z" fill="#fff"/>',
  ),
  'topUp/explosion': picture(
    400,
    400,
    glow(Lights.pink, { size: 260, opacity: 0.25 }),
    blurred(1.6, streaks(5, 60, 1.6)),
    streaks(6, 150, 0.45),
  ),
  'topUp/spark': picture(
    321.5,
    235.5,
    glow(Lights.pink, { opacity: 0.9 }),
    sparkle({ size: 120, rotate: 45, blur: 1 }, '#FFD98A'),
    sparkle({ size: 226, blur: 3 }, '#FFB3E0'),
    sparkle({ size: 214 }, '#fff'),
    glow('#fff', { size: 150, opacity: 1 }),
  ),
  'topUp/bg_balance_boosters': picture(
    375,
    812,
    ground(['#2F0A5E', '#1B0940', '#0A051C']),
    glow(Lights.purple, { x: 330, y: 700, size: 520, opacity: 0.5 }),
    stars(60, 7, { bottom: 500 }),
  ),
  'topUp/booster_card_bg': picture(267.5, 263.5, group(halo(263), 'opacity="0.75"')),
  'topUp/booster_card_12': picture(201, 300, inserted(260, 388, 'scale(0.773)', booster)),
  'topUp/bg_balance_boosters_offer': offer(1),
  'topUp/bg_balance_boosters_offer_rtl': offer(-1),
  'topUp/not_available': picture(
    375,
    180,
    glow(Lights.violet, { opacity: 0.8 }),
    rays({ size: 180 }),
    object('🌍', { size: 118, shadow: true }),
    solid('map-pin', { x: 236, y: 52, size: 52, rotate: 16, shadow: true }),
    coin({ x: 112, y: 122, size: 40, turn: [0.3, 0.6, -0.3] }),
    sparkle({ x: 108, y: 48, size: 15 }),
    sparkle({ x: 276, y: 118 }),
  ),
  '/sandbox/files/providers/lumapay': logo('Lumapay', 'sun-horizon', 102),
  '/sandbox/files/providers/coinferry': logo('Coinferry', 'sailboat', 104),
  '/sandbox/files/providers/tillway': logo('Tillway', 'cash-register', 86),
  '/sandbox/files/providers/booster': picture(67, 100, inserted(260, 388, 'scale(0.2577)', booster)),
};
