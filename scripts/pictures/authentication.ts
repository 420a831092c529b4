/*
 * Draws the pictures of the sign-up, activation and onboarding screens, and the parts and frames
 * of two animations, as SVG built from layers. Small helpers return markup or layers, picture()
 * combines them at a given width and height, and inFolder() turns their names into paths in the
 * exported record. Layers are painted in the order they are listed, so glows come first and glints
 * last. Gradients and filters are found by id, which is why helpers that define their own take
 * fresh ones from newId().
 */
import {
  Lights,
  coin,
  glow,
  group,
  icon,
  jar,
  newId,
  object,
  picture,
  placed,
  rays,
  shaded,
  solid,
  sparkle,
  type Layer,
  type Pictures,
  type Place,
} from './kit';
import { footprints } from './kit/footprints';
import { GIFT } from './kit/giftShader';
import { box, filled, pane, phone } from './kit/glass';
import { embed } from './kit/picture';

/**
 * The annotation keeps each pose at exactly three numbers; a bare array would be inferred as
 * number[] of any length.
 */
type Turn = [number, number, number];

// Few poses, so that the coins of all pictures share their drawings.
const LEFT: Turn = [-0.25, -0.4, -0.12];
const RIGHT: Turn = [0.3, 0.55, 0.28];
const LYING: Turn = [-0.95, -0.25, -0.2];

/**
 * Each tint is spread into solid(), which takes the face colours and the side colour together.
 * Other drawings use one half: envelope() paints its back slab with PEARL.sideColor, and
 * companionIcon() fills its face with ORANGE.colors.
 */
const ORANGE = { colors: ['#FFC46B', '#FF7846', '#FF2E6E'], sideColor: '#7A1440' };
const PEARL = { colors: ['#FFFFFF', '#F0DBFF', '#B88CFF'], sideColor: '#5A2AA8' };
const MINT = { colors: ['#B5FFE6', '#19E3B1', '#1590C8'], sideColor: '#0B4A66' };
const GOLD = { colors: ['#FFF0A8', '#FFB629', '#FF7A2F'], sideColor: '#8A3A12' };

/**
 * Makes one layer of many sparkles, so that a picture can list them as bare triples in its own
 * coordinates.
 */
const glints = (...places: [x: number, y: number, size: number][]) =>
  group(places.map(([x, y, size]) => sparkle({ x, y, size })));

/** The family's light behind an object. */
const halo = (place: Place = {}) =>
  group([
    glow(Lights.violet, { opacity: 0.7, ...place }),
    rays({ ...place, size: place.size, opacity: 0.26 }),
  ]);

/** A line of text that nobody is meant to read. */
const words = (x: number, y: number, width: number, opacity = 0.3, height = 5) =>
  box(x, y, width, height, height / 2, `fill="#fff" opacity="${opacity}"`);

/**
 * Returns plain markup, so the two strings can be joined with "+". The bar is half as wide as the
 * button and starts a quarter in, and 2.5 is half of its default height of 5, which centres it
 * both ways. For (24, 202, 142, 32) it starts at 59.5, 215.5 and is 71 wide.
 */
const pinkButton = (x: number, y: number, width: number, height: number) =>
  filled(['#FF57A0', Lights.pink], (paint) => box(x, y, width, height, height / 2.6, paint)) +
  words(x + width * 0.25, y + height / 2 - 2.5, width * 0.5, 0.95);

/** The companion app's icon. */
const companionIcon = (place: Place) =>
  placed({ shadow: true, ...place }, (side) =>
    group(
      [
        box(3, 4, 100, 100, 26, 'fill="#8A1746"'),
        filled(ORANGE.colors, (paint) => box(0, 0, 100, 100, 26, paint), 0.5),
        box(1, 1, 98, 98, 25, 'fill="none" stroke="#fff" stroke-width="1.5" opacity="0.45"'),
        '<circle cx="50" cy="50" r="32" fill="none" stroke="#fff" stroke-width="6"/>',
        icon('steps', { x: 50, y: 50, size: 46 }),
      ],
      `transform="scale(${side / 104})"`,
    )({ width: 100, height: 100 }),
  );

/** A wallet of 200 by 200, with coins looking out of it. */
const wallet = (place: Place) =>
  placed({ shadow: true, ...place }, (side) =>
    group(
      [
        filled(['#6A1FD0', '#35096E'], (paint) => box(22, 62, 156, 108, 24, paint)),
        coin({ x: 124, y: 58, size: 66, turn: RIGHT }),
        coin({ x: 74, y: 54, size: 84, turn: LEFT }),
        box(22, 84, 160, 100, 24, 'fill="#4A0A78"'),
        filled(['#C77DFF', '#7A2CFF', '#D81C9B'], (paint) => box(17, 78, 160, 100, 24, paint), 0.7),
        box(18, 79, 158, 98, 23, 'fill="none" stroke="#fff" stroke-width="1.4" opacity="0.4"'),
        box(
          26,
          87,
          142,
          82,
          17,
          'fill="none" stroke="#fff" stroke-width="1.3" stroke-dasharray="4 4" stroke-linecap="round" opacity="0.4"',
        ),
        box(131, 114, 58, 38, 17, 'fill="#2E0760" opacity="0.55"'),
        filled(['#FF8AC2', Lights.pink], (paint) => box(129, 109, 58, 38, 17, paint), 0.4),
        box(129.7, 109.7, 56.6, 36.6, 16.4, 'fill="none" stroke="#fff" stroke-width="1.2" opacity="0.45"'),
        '<circle cx="149" cy="129.5" r="8" fill="#A30A55"/>',
        filled(['#fff', '#E5C9FF'], (paint) => `<circle cx="148" cy="128" r="8" ${paint}/>`),
        solid('roziv', { x: 66, y: 129, size: 52, ...PEARL }),
      ],
      `transform="scale(${side / 200})"`,
    )({ width: 200, height: 200 }),
  );

/**
 * Drawn on a field of 100 by 100 and scaled to the side: size 132 gives a scale of 1.32. The back
 * slab lies 3 to the right and 4 below the front, which reads as thickness, and the violet path
 * whose tip is 3 lower than the white flap's is the flap's shadow. The order of the layers
 * matters, as each covers the one before. `shadow` stands before the spread, so a caller can
 * switch it off.
 */
const envelope = (place: Place) =>
  placed({ shadow: true, ...place }, (side) =>
    group(
      [
        box(12, 22, 82, 62, 10, `fill="${PEARL.sideColor}"`),
        filled(['#EBD6FF', '#B88CFF'], (paint) => box(9, 18, 82, 62, 10, paint), 0.4),
        '<path d="M13 76L41 49M87 76L59 49" stroke="#8F5BFF" stroke-width="1.2" stroke-linecap="round" opacity="0.6"/>',
        '<path d="M11 26L44 56Q50 61 56 56L89 26Z" fill="#7A2CFF" opacity="0.35"/>',
        filled(
          ['#FFFFFF', '#F0DBFF'],
          (paint) => `<path d="M19 18H81Q88 18 90 24L56 53Q50 58 44 53L10 24Q12 18 19 18Z" ${paint}/>`,
        ),
      ],
      `transform="scale(${side / 100})"`,
    )({ width: 100, height: 100 }),
  );

/**
 * The defaults stand before the spread, so a caller may override them. The pictures here pass just
 * a position and share the size of 150.
 */
const shoe = (place: Place) => object('👟', { size: 150, saturation: 1.7, shadow: true, ...place });

/**
 * The drawing is awaited, hence the async callback. shaded() gets the same arguments whatever the
 * side is, and embed() alone fits the result, so the gift looks alike at 280 in rewards and at 262
 * in Slide6_razudav.
 */
const gift = (place: Place) =>
  placed(place, async (side) =>
    embed(await shaded(GIFT, 640, { turn: [0.36, 0.6, -0.06], place: [0, 0.02, 0.27], samples: 2 }), side),
  );

/** A tilted ring around "x, y": its far half, or its near one. */
function orbit(x: number, y: number, radius: number, tilt: number, half: 'far' | 'near') {
  // Both halves of a ring land in the same picture, and an id counts for the whole SVG document,
  // so each call needs its own.
  const id = newId();
  // Half an ellipse from the left end to the right one, 0.3 times as high as wide: a radius of 160
  // gives a vertical one of 48. The sweep flag picks the side: 1 runs over the top for the far
  // half, 0 through the bottom for the near one. List the far half before the object it surrounds
  // and the near half after it, with the same numbers otherwise, or the ends will not meet.
  const arc = `d="M${-radius} 0A${radius} ${radius * 0.3} 0 0 ${half === 'far' ? 1 : 0} ${radius} 0" fill="none" stroke="url(#${id})"`;
  // The arc is stroked twice, wide and faint as a glow, then thin as the line itself. The far half
  // is dimmed to 0.55 so that it recedes.
  return `<linearGradient id="${id}"><stop stop-color="${Lights.violet}"/><stop offset="0.55" stop-color="#FF8AC2"/>
    <stop offset="1" stop-color="${Lights.pink}"/></linearGradient>
    <g transform="translate(${x} ${y}) rotate(${tilt})" opacity="${half === 'far' ? 0.55 : 1}">
      <path ${arc} stroke-width="6" opacity="0.16"/><path ${arc} stroke-width="1.6"/></g>`;
}

/** A round badge with an icon. */
const badge = (name: string, x: number, y: number, size: number, tint = PEARL) =>
  group([
    pane(x - size / 2, y - size / 2, size, size, size / 2),
    solid(name, { x, y, size: size * 0.56, weight: name.startsWith('arrows') ? 'bold' : 'fill', ...tint }),
  ]);

/** The activation e-mail, 190 wide and 250 high from "x, y" on. */
const letter = (x: number, y: number) =>
  group(
    [
      pane(0, 0, 190, 250),
      companionIcon({ x: 26, y: 26, size: 26, shadow: false }),
      words(46, 18, 70, 0.8),
      words(46, 29, 110),
      box(0, 50, 190, 1, 0, 'fill="#fff" opacity="0.1"'),
      glow(Lights.pink, { x: 95, y: 96, size: 96 }),
      coin({ x: 95, y: 94, size: 58, turn: LEFT }),
      words(45, 138, 100, 0.85, 7),
      words(24, 156, 142),
      words(32, 168, 126),
      words(52, 180, 86),
      pinkButton(24, 202, 142, 32),
    ],
    `transform="translate(${x} ${y})"`,
  );

/**
 * `y` is the middle of the row: the bars, each 5 high, span from y - 8 to y + 8 around the
 * circle's centre. The x positions are fixed to suit the pane of the one picture that uses these
 * rows, where they stand 40 apart.
 */
const inboxRow = (y: number, color: string) =>
  `<circle cx="58" cy="${y}" r="11" fill="${color}" opacity="0.5"/>${words(78, y - 8, 70, 0.35)}${words(78, y + 3, 150, 0.16)}`;

/** What one token takes: little today, more in a year. The app writes the figures at the two marks. */
function risingCurve() {
  // One gradient fades the area downwards, the other colours the line from left to right, so two
  // ids are needed.
  const [area, line] = [newId(), newId()];
  // Rises from 0, 112 to 375, 14, as y grows downwards in SVG. The path is left open so that it
  // can serve twice: stroked as it is, and closed with "V240H0Z" along the bottom of the 375 by
  // 240 picture for the area. The marks, coins and footprints below repeat places along it by
  // hand, so a change to the curve means moving them too.
  const curve = 'M0 112C60 110 130 98 190 82S310 44 375 14';
  // A dashed line from a point at the curve down to 182, where it stops short of the bottom edge
  // at 240.
  const mark = (x: number, y: number) =>
    `<path d="M${x} ${y}V182" stroke="#fff" stroke-dasharray="2 4" stroke-linecap="round" opacity="0.45"/>`;
  // The marks come before the coins, which cover their upper ends: the first line starts at 108,
  // inside the coin of size 40 centred at 106. The area's gradient reaches zero opacity at the
  // bottom, so the fill ends without an edge.
  return group([
    `<linearGradient id="${area}" x2="0" y2="1"><stop stop-color="${Lights.pink}" stop-opacity="0.55"/>
      <stop offset="0.5" stop-color="${Lights.violet}" stop-opacity="0.28"/><stop offset="1" stop-color="${Lights.violet}" stop-opacity="0"/></linearGradient>
    <linearGradient id="${line}"><stop stop-color="${Lights.orchid}"/><stop offset="1" stop-color="#FF8AC2"/></linearGradient>
    <path d="${curve}V240H0Z" fill="url(#${area})"/>
    <path d="${curve}" fill="none" stroke="url(#${line})" stroke-width="3"/>`,
    mark(45, 108),
    mark(286, 52),
    glow(Lights.pink, { x: 45, y: 106, size: 84 }),
    coin({ x: 45, y: 106, size: 40, turn: LEFT }),
    glow(Lights.pink, { x: 286, y: 52, size: 104 }),
    coin({ x: 286, y: 52, size: 64, turn: LEFT }),
    footprints(
      [
        [92, 88, 15],
        [118, 80, 17],
        [146, 75, 19],
        [176, 63, 21],
        [208, 54, 23],
      ],
      '#FF8AC2',
    ),
  ]);
}

/** A band of light in waves, dark at both ends. Drawn at a twelfth of the size at which it shows, as it is blurred. */
function lightBand() {
  // One id for the colours and one for each of the two blurs, which the strokes below refer to.
  const [colors, soft, softer] = [newId(), newId(), newId()];
  // Steps 0 to 148 at 2 units each span exactly the width of 296. The height swings between 26 and
  // 46, and a wave takes about 65 units, so some four and a half fit.
  const points = Array.from(
    { length: 149 },
    (_, step) => `${step * 2} ${36 + 10 * Math.sin(step / 5.2 + 0.9)}`,
  );
  // Fifteen stops need a divisor of 14, so that the first offset is 0 and the last exactly 1.
  const stops = Array.from({ length: 15 }, (_, index) => {
    // The remainder repeats the four colours in turn; with 15 stops the band begins in violet and
    // ends in purple.
    const color = [Lights.violet, Lights.pink, Lights.purple, Lights.orchid][index % 4];
    return `<stop offset="${index / 14}" stop-color="${color}"/>`;
  });
  const band = `d="M${points.join('L')}" fill="none" stroke="url(#${colors})"`;
  // The filter region is given in the picture's own units and equals its size, so it must change
  // along with the 296 by 68 of bg_line. The default region follows the path's bounding box
  // without its stroke, here about 24 to 48 in height, and would cut off the wide stroke, which
  // reaches from about 18 to 54 even before it is blurred.
  const blur = (id: string, radius: number) =>
    `<filter id="${id}" filterUnits="userSpaceOnUse" x="0" y="0" width="296" height="68"><feGaussianBlur stdDeviation="${radius}"/></filter>`;
  // A wide stroke under a strong blur makes the haze, and a thin one under a lighter blur makes
  // the brighter core on top of it.
  return `<linearGradient id="${colors}">${stops.join('')}</linearGradient>${blur(soft, 2.2)}${blur(softer, 5.5)}
    <path ${band} stroke-width="15" opacity="0.4" filter="url(#${softer})"/>
    <path ${band} stroke-width="3.5" opacity="0.5" filter="url(#${soft})"/>`;
}

/**
 * `x` is the centre of the icon, and the other parts keep their distance from it. The version for
 * right-to-left layouts is therefore moved, not mirrored: the coin stays 48 to the left of the
 * icon, at 228 for an x of 276 and at 32 for an x of 80.
 */
const logoWithGlow = (x: number) =>
  picture(
    343,
    172,
    glow(Lights.pink, { x, y: 52, size: 260, opacity: 0.5 }),
    glow('#FF7846', { x, y: 52, size: 150 }),
    companionIcon({ x, y: 54, size: 66, rotate: 10 }),
    coin({ x: x - 48, y: 74, size: 32, turn: LEFT }),
    glints([x + 46, 24, 11], [x - 48, 28, 7]),
  );

/** From 0 to 1 between two moments, fast at first. With `bounce` it overshoots a little. */
function eased(time: number, from: number, to: number, bounce = 0) {
  // Progress is clamped to 0 to 1 and then shifted, so `rest` runs from -1 to 0 and holds still
  // outside the two moments. `to` must be later than `from`, as their difference is the divisor.
  const rest = Math.min(Math.max((time - from) / (to - from), 0), 1) - 1;
  // Gives 0 at a rest of -1 and 1 at a rest of 0 for any bounce. Without one, half the time
  // already brings 1 - 0.125 = 0.875. The peak grows quickly with the bounce: about 1.04 for 1.1,
  // 1.15 for 2.2 and 1.25 for 3.
  return 1 + (bounce + 1) * rest ** 3 + bounce * rest ** 2;
}

/** One moment of the celebration: a large coin springs up, small ones burst out from behind it and stay. */
function thankYou(time: number) {
  const side = 512 / 3;
  const middle = side / 2;
  // The transforms apply from right to left: the layer is scaled and turned around 0, 0 and then
  // moved, so it has to be drawn centred on the origin. The floor of 0.001 matters while eased()
  // still gives 0, as a scale of zero makes a matrix that cannot be inverted.
  const grown = (scale: number, rotate: number, layer: Layer, [x, y] = [middle, middle]) =>
    group([layer], `transform="translate(${x} ${y}) rotate(${rotate}) scale(${Math.max(scale, 0.001)})"`);
  const origin = { x: 0, y: 0 };
  const small = [28, 20, 31, 18, 25, 21].map((size, index) => {
    // The coins start 0.025 apart, from 0.16 to 0.285, but all arrive at 0.8. The bounce carries
    // them to about 67 from the middle before they settle at 64.
    const out = eased(time, 0.16 + index * 0.025, 0.8, 1.1);
    // 1.05 is about a sixth of a full turn in radians, which spreads six coins evenly; another
    // number of coins needs another step. The last term swings them along as they fly. The first
    // coin ends at an angle of 0.65, near 136, 124.
    const angle = index * 1.05 + 0.2 + out * 0.45;
    const place: [number, number] = [
      middle + Math.cos(angle) * 64 * out,
      middle + Math.sin(angle) * 64 * out,
    ];
    // The same value drives size, distance and spin, so a coin has no turn left once it is in
    // place. While it overshoots, it tips about 7 degrees the other way.
    return grown(out, (1 - out) * 160, coin({ ...origin, size, turn: index % 2 ? RIGHT : LEFT }), place);
  });
  // No bounce here, as a value above 1 would make the ring's stroke width negative.
  const wave = eased(time, 0.12, 0.6);
  // The large coin is up by 0.42, after passing its size of 92 by about 15 percent, which makes it
  // some 106 wide for a moment.
  const rise = eased(time, 0, 0.42, 2.2);
  // The ring grows from a radius of 30 to 82, just inside the half side of 85.3, while it thins
  // and fades to nothing. `wave &&` hides it before it starts, when 1 - wave would show it at full
  // opacity. The large coin follows the small ones in the list, so they emerge from behind it. The
  // last sparkle settles at 0.98, which leaves the final frame at rest.
  return picture(
    side,
    side,
    `<circle cx="${middle}" cy="${middle}" r="${30 + 52 * wave}" fill="none" stroke="#FFB3DC" stroke-width="${5 * (1 - wave)}" opacity="${wave && 1 - wave}"/>`,
    ...small,
    grown(rise, (1 - rise) * -70, coin({ ...origin, size: 92, turn: LEFT })),
    ...(
      [
        [124, 46, 14],
        [42, 122, 10],
        [60, 18, 8],
      ] as const
    ).map(([x, y, size], index) =>
      sparkle({ x, y, size: size * eased(time, 0.5 + index * 0.1, 0.78 + index * 0.1, 3) }),
    ),
  );
}

/**
 * Puts the folder before each name and leaves the drawings as they are: "logo" becomes
 * "/src/Authentication/assets/logo".
 */
const inFolder = (folder: string, drawings: Pictures): Pictures =>
  Object.fromEntries(Object.entries(drawings).map(([name, draw]) => [`${folder}/${name}`, draw]));

/**
 * The animation pictures lie outside the feature's folder and are given their full path instead.
 */
const FEATURE = '/src/Authentication';

/**
 * The groups are merged by spreading, so a repeated path would silently replace the earlier
 * picture; the folders keep names such as slide1 apart. The celebration has 60 frames, im_00 to
 * im_59, and dividing by 59 makes the first one time 0 and the last exactly 1. A change in the
 * number of frames has to reach both figures, and the padding keeps the names in order up to 100
 * frames.
 */
export const pictures: Pictures = {
  ...inFolder(`${FEATURE}/assets`, {
    logo: picture(
      375,
      375,
      halo({ size: 375 }),
      glow(Lights.pink, { size: 290, opacity: 0.75 }),
      orbit(187, 196, 160, -17, 'far'),
      coin({ x: 300, y: 82, size: 38, turn: RIGHT, blur: 1.2, opacity: 0.85 }),
      coin({ x: 187, y: 187, size: 204, turn: LEFT, shadow: true }),
      orbit(187, 196, 160, -17, 'near'),
      coin({ x: 62, y: 256, size: 58, turn: RIGHT, shadow: true }),
      solid('steps', { x: 318, y: 184, size: 48, rotate: 18, shadow: true, ...PEARL }),
      glints([258, 108, 20], [84, 104, 13], [268, 298, 11], [44, 172, 7], [150, 322, 6]),
    ),
    account_exist: picture(
      343,
      200,
      halo({ size: 200 }),
      wallet({ x: 166, y: 98, size: 164, rotate: -6 }),
      badge('user-check', 244, 142, 50, MINT),
      glints([84, 56, 13], [258, 52, 9], [76, 146, 7]),
    ),
    magic_keys: picture(
      48,
      40,
      glow(Lights.violet),
      solid('key', { x: 19, y: 19, size: 28, rotate: -24 }),
      solid('key', { x: 28, y: 22, size: 30, rotate: 8, ...GOLD }),
      glints([7, 8, 7], [43, 33, 5]),
    ),
    bg_line: picture(296, 68, lightBand()),
    walking: picture(
      320,
      280,
      halo({ size: 280 }),
      footprints(
        [
          [22, 252, 26],
          [54, 232, 29],
          [94, 214, 32],
        ],
        '#FF8AC2',
      ),
      shoe({ x: 162, y: 150 }),
      coin({ x: 250, y: 74, size: 68, turn: LEFT, shadow: true }),
      coin({ x: 66, y: 82, size: 42, turn: RIGHT }),
      glints([284, 152, 12], [190, 34, 9]),
    ),
    grow: picture(
      320,
      280,
      halo({ size: 280 }),
      jar({ size: 214, fill: 0.8 }),
      coin({ x: 58, y: 196, size: 52, turn: RIGHT, shadow: true }),
      badge('trend-up', 256, 88, 56, MINT),
      glints([66, 76, 13], [272, 196, 9]),
    ),
    rewards: picture(
      320,
      280,
      halo({ size: 280 }),
      gift({ size: 280 }),
      solid('star', { x: 56, y: 84, size: 46, rotate: -14, ...GOLD }),
      solid('ticket', { x: 266, y: 204, size: 62, rotate: -22, shadow: true, ...PEARL }),
      glints([262, 68, 14], [54, 200, 9]),
    ),
    logo_with_glow: logoWithGlow(276),
    logo_with_glow_rtl: logoWithGlow(80),
  }),

  ...inFolder(`${FEATURE}/components/AccountCreationSlides/assets`, {
    slide1: picture(
      311,
      300,
      halo({ size: 300 }),
      phone(
        155,
        150,
        -7,
        companionIcon({ x: 0, y: -34, size: 68 }),
        words(-32, 16, 64, 0.85, 7),
        words(-40, 32, 80),
        pinkButton(-42, 66, 84, 26),
      ),
      badge('arrow-fat-down', 236, 84, 54),
      glints([62, 92, 13], [254, 214, 9]),
    ),
    slide2: picture(
      311,
      300,
      halo({ size: 300 }),
      phone(
        155,
        150,
        6,
        coin({ x: 0, y: -36, size: 80, turn: LEFT }),
        words(-32, 20, 64, 0.85, 7),
        words(-40, 36, 80),
      ),
      pane(150, 196, 112, 58, 29),
      filled(['#FF57A0', Lights.pink], (paint) => box(158, 204, 96, 42, 21, paint)),
      '<circle cx="233" cy="225" r="17" fill="#fff"/>',
      icon('check', { x: 233, y: 225, size: 20, weight: 'bold', color: Lights.pink }),
      coin({ x: 60, y: 104, size: 44, turn: RIGHT }),
      glints([256, 80, 13], [58, 210, 9]),
    ),
    slide3: picture(
      311,
      260,
      halo({ size: 260 }),
      footprints(
        [
          [20, 234, 25],
          [50, 214, 28],
          [88, 196, 31],
        ],
        '#FF8AC2',
      ),
      shoe({ x: 156, y: 140 }),
      coin({ x: 240, y: 68, size: 62, turn: LEFT, shadow: true }),
      coin({ x: 66, y: 74, size: 38, turn: RIGHT }),
      glints([272, 150, 11], [180, 30, 8]),
    ),
  }),

  ...inFolder(`${FEATURE}/components/ActivationEmailSlides/assets`, {
    slide1: picture(
      311,
      170,
      glow(Lights.violet, { x: 190, opacity: 0.8 }),
      envelope({ x: 190, y: 92, size: 132, rotate: 8 }),
      coin({ x: 246, y: 52, size: 46, turn: LEFT, shadow: true }),
      glints([108, 58, 12], [272, 122, 8]),
    ),
    slide2: picture(
      311,
      280,
      halo({ size: 280 }),
      pane(32, 20, 247, 236),
      box(46, 34, 219, 30, 15, 'fill="#fff" opacity="0.12"'),
      icon('magnifying-glass', { x: 64, y: 49, size: 16, weight: 'bold' }),
      words(80, 46, 96, 0.5),
      inboxRow(146, Lights.blue),
      inboxRow(186, Lights.mint),
      inboxRow(226, Lights.orchid),
      pane(18, 76, 275, 46, 14),
      companionIcon({ x: 44, y: 99, size: 30, shadow: false }),
      words(68, 90, 84, 0.95, 6),
      words(68, 103, 170, 0.5),
      `<circle cx="272" cy="99" r="5" fill="${Lights.pink}"/>`,
    ),
    slide3: picture(
      311,
      320,
      halo({ size: 311 }),
      group([letter(60, 34)], 'transform="rotate(-4 155 160)"'),
      glints([274, 70, 13], [34, 230, 9]),
    ),
    slide4: picture(
      311,
      340,
      halo({ size: 311 }),
      letter(60, 20),
      glow(Lights.pink, { x: 155, y: 238, size: 200, opacity: 0.5 }),
      box(62, 210, 186, 56, 22, 'fill="none" stroke="#FF8AC2" stroke-width="1.5" opacity="0.6"'),
      pinkButton(69, 217, 172, 42),
      solid('hand-pointing', { x: 222, y: 280, size: 86, rotate: -22, shadow: true, ...PEARL }),
      glints([44, 196, 12], [276, 78, 9]),
    ),
    slide5: picture(
      311,
      190,
      halo({ size: 190 }),
      coin({ x: 155, y: 62, size: 62, turn: LEFT }),
      envelope({ x: 155, y: 120, size: 122, rotate: -5 }),
      glints([72, 70, 12], [240, 62, 9], [246, 142, 7]),
    ),
  }),

  ...inFolder(`${FEATURE}/components/OnboardingSlides/assets`, {
    Slide3: picture(
      375,
      (375 * 40) / 69,
      halo({ size: 217 }),
      orbit(187, 112, 146, -10, 'far'),
      badge('gift', 292, 58, 44, GOLD),
      coin({ size: 148, turn: LEFT, shadow: true }),
      orbit(187, 112, 146, -10, 'near'),
      badge('arrows-left-right', 62, 146, 54),
      badge('paper-plane-tilt', 284, 134, 50, MINT),
      glints([96, 52, 12], [240, 190, 8]),
    ),
    Slide3_razudav: picture(
      375,
      914 / 3,
      halo({ size: 290 }),
      orbit(187, 158, 152, -14, 'far'),
      filled(['#F0DBFF', '#FF8AC2'], (paint) => `<circle cx="185" cy="145" r="74" ${paint}/>`),
      solid('globe-hemisphere-west', {
        x: 187,
        y: 148,
        size: 200,
        shadow: true,
        colors: ['#7FD6FF', '#7A2CFF', '#D81C9B'],
      }),
      orbit(187, 158, 152, -14, 'near'),
      coin({ x: 78, y: 208, size: 76, turn: RIGHT, shadow: true }),
      coin({ x: 314, y: 146, size: 50, turn: LEFT }),
      glints([78, 72, 14], [292, 56, 10], [276, 246, 8]),
    ),
    Slide4: picture(
      375,
      (375 * 140) / 207,
      halo({ size: 253 }),
      footprints(
        [
          [22, 226, 25],
          [54, 206, 28],
          [94, 190, 31],
        ],
        '#FF8AC2',
      ),
      shoe({ x: 196, y: 136 }),
      coin({ x: 290, y: 66, size: 70, turn: LEFT, shadow: true }),
      coin({ x: 96, y: 66, size: 42, turn: RIGHT }),
      glints([328, 148, 12], [222, 26, 8]),
    ),
    Slide4_modern: picture(375, 240, risingCurve()),
    Slide5: picture(
      375,
      (375 * 142) / 207,
      halo({ size: 257 }),
      jar({ size: 216, fill: 0.8 }),
      coin({ x: 84, y: 196, size: 62, turn: LYING, shadow: true }),
      coin({ x: 76, y: 84, size: 36, turn: RIGHT }),
      badge('trend-up', 294, 84, 56, MINT),
      glints([304, 180, 12], [44, 140, 8]),
    ),
    Slide5_razudav: picture(
      375,
      367,
      halo({ size: 280 }),
      jar({ x: 92, y: 222, size: 124, fill: 0.35 }),
      jar({ x: 283, y: 214, size: 140, fill: 0.6 }),
      jar({ x: 187, y: 186, size: 214, fill: 1 }),
      coin({ x: 290, y: 100, size: 46, turn: LEFT }),
      glints([84, 112, 14], [334, 148, 8]),
    ),
    Slide6_razudav: picture(
      1124 / 3,
      275,
      halo({ size: 275 }),
      gift({ size: 262 }),
      badge('graduation-cap', 62, 84, 56),
      badge('game-controller', 312, 96, 56, MINT),
      badge('trophy', 296, 206, 48, GOLD),
      coin({ x: 76, y: 198, size: 50, turn: RIGHT }),
      glints([262, 38, 12], [28, 146, 8]),
    ),
  }),

  ...inFolder('/assets/lottie/welcome_scene', {
    light: picture(263, 263, halo({ size: 263 }), glow(Lights.pink, { size: 210, opacity: 0.5 })),
    wallet: picture(220, 220, wallet({ y: 106, size: 200 })),
    coin: picture(90, 90, coin({ size: 90, turn: LEFT })),
  }),

  ...inFolder(
    '/assets/lottie/thank_you',
    Object.fromEntries(
      Array.from({ length: 60 }, (_, frame) => [
        `im_${String(frame).padStart(2, '0')}`,
        thankYou(frame / 59),
      ]),
    ),
  ),
};
