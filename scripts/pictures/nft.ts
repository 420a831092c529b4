/*
 * Draws the sample NFT artworks and the backdrop of an empty gallery. Small helpers write SVG
 * text, and larger ones combine it into scenes of three kinds: shoes before a sun, mountain ridges
 * and planets. The scenes are built once, when the module loads, and wrapped into pictures at the
 * end, under their names as file names. Gradients, masks and filters are referred to by id, so
 * each takes a fresh one from newId to keep layers of one picture apart.
 */
import {
  Lights,
  glow,
  gradient,
  ground,
  group,
  newId,
  object,
  picture,
  solid,
  sparkle,
  stars,
  type Layer,
  type Pictures,
} from './kit';

const { pink, violet, orchid, blue, mint, gold } = Lights;
/**
 * The artworks' shapes have coordinates written out for a side of 320, so another value here would
 * change the canvas but not scale the drawings.
 */
const SIDE = 320;

const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/**
 * `element` is a tag name with its attributes, without brackets, fill or closing, as this adds all
 * three. The gradient goes right before the element that uses it.
 */
const shape = (element: string, colors: string[], across = 0) => {
  const id = newId();
  return `${gradient(id, colors, across)}<${element} fill="url(#${id})"/>`;
};

/** A shoe before a striped sun, over a grid that runs to the horizon. */
function runner(sun: string[], light: string, colors: string[], sideColor: string): Layer[] {
  // The mask shows the sun down to the horizon at 216 and cuts it with six black bars that thicken
  // downwards, from 2 points at y 128 to 8.5 at y 203. Below, the grid's lines fan out from 20
  // points apart at the horizon to 70 at the bottom edge, with the line of index 10 upright at x
  // 160.
  const stripes = newId();
  return [
    ground(['#12063A', '#3A0C6E', '#0A051C']),
    stars(50, sun.length),
    glow(light, { y: 170, size: 420, opacity: 0.8 }),
    `<mask id="${stripes}"><rect width="320" height="216" fill="#fff"/>
      ${times(6, (index) => `<rect y="${128 + index * 15}" width="320" height="${2 + index * 1.3}"/>`)}</mask>`,
    group([shape('circle cx="160" cy="138" r="104"', sun)], `mask="url(#${stripes})"`),
    shape('rect y="216" width="320" height="104"', ['#2A0B55', '#0A051C']),
    `<path stroke="${light}" opacity="0.8" d="${times(21, (index) => `M${index * 20 - 40} 216L${index * 70 - 540} 320`)}
      ${times(7, (index) => `M0 ${216 + index * index * 2.7}h320`)}"/>`,
    solid('sneaker-move', { y: 150, size: 180, rotate: -8, shadow: true, colors, sideColor }),
    sparkle({ x: 270, y: 52, size: 18 }),
  ];
}

/** Ridges from far to near, with firs on the last. */
function ridges(colors: string[], seed: number): Layer {
  // The height of a ridge as an SVG y, so smaller is higher. The remainder gives a peak every 150
  // points and the sine roughens it. For seed 38, row 0 and x 0 it is 170 - 37 * 0.75 = 142.25.
  // Nearer rows lie 34 lower each and are flatter through the divisor. Neither x nor seed may be
  // negative, as `%` would then keep the sign and break the pattern.
  const heightAt = (x: number, row: number) =>
    170 +
    row * 34 -
    (Math.abs(((x + seed * (row + 1)) % 150) - 75) * 0.75 + 9 * Math.sin(x / 17 + row * 2)) /
      (1 + row * 0.45);
  // The final colour only ends the nearest ridge's gradient, so five colours make four ridges and
  // the nearest is row 3.
  const last = colors.length - 2;
  // Three overlapping triangles, each wider and a quarter of the size lower than the one before.
  // The lowest ends 0.05 of the size below the ridge, so no fir floats on a slope.
  const fir = (x: number, size: number) =>
    times(
      3,
      (tier) =>
        `M${x} ${heightAt(x, last) - size + (tier * size) / 4}l${size * (0.17 + tier * 0.05)} ${size * 0.55}h${-size * (0.34 + tier * 0.1)}z`,
    );
  return group([
    ...colors
      .slice(0, -1)
      .map((color, row) =>
        shape(`path d="M0 320${times(33, (step) => `L${step * 10} ${heightAt(step * 10, row)}`)}V320Z"`, [
          color,
          colors[row + 1]!,
        ]),
      ),
    `<path fill="${colors[last]}" d="${fir(24, 74) + fir(54, 50) + fir(268, 44) + fir(296, 66)}"/>`,
  ]);
}

/**
 * The appended 00 is a zero alpha, so `color` has to be a six-digit hex value. The blur is
 * stronger vertically, 9 against 2, and the taller filter region keeps it from being cut off.
 */
function aurora(color: string, path: string): Layer {
  const soft = newId();
  return group(
    [
      `<filter id="${soft}" y="-50%" height="200%"><feGaussianBlur stdDeviation="2 9"/></filter>`,
      shape(`path d="${path}"`, [`${color}00`, color]),
    ],
    `filter="url(#${soft})" opacity="0.85"`,
  );
}

/** A banded planet, lit from the upper left. Half of its ring passes behind it. */
function planet(
  [bright, main, deep]: [string, string, string],
  sky: string,
  tilt: number,
  hasRing = true,
): Layer[] {
  const [ball, shade] = [newId(), newId()];
  // The side is the arc's sweep flag: 1 runs over the top and is drawn before the ball, 0 runs
  // below and is drawn after it.
  const ring = (side: 0 | 1) =>
    hasRing
      ? `<g transform="rotate(${tilt} 160 142)" fill="none" stroke="${bright}">
        <path d="M28 142A132 34 0 0 ${side} 292 142" stroke-width="11" opacity="0.75"/>
        <path d="M12 142A148 46 0 0 ${side} 308 142" stroke-width="2.5" opacity="0.5"/></g>`
      : '';
  // Widths vary without chance: indices 0 to 7 give 5, 10, 6, 11, 7, 12, 8 and 13.
  const band = (index: number) =>
    `<path d="M60 ${62 + index * 20}q50 ${26 - (index % 3) * 9} 100 12t100 -12" stroke="${index % 2 ? bright : deep}" stroke-width="${5 + ((index * 5) % 9)}"/>`;
  // The moon stands on the side where the ring dips, left for a negative tilt, and is larger when
  // there is no ring.
  return [
    ground(['#0A051C', '#1B0A44']),
    glow(sky, { x: 30, y: 20, size: 460, opacity: 0.7 }),
    glow(main, { y: 142, size: 330, opacity: 0.8 }),
    stars(80, Math.abs(tilt)),
    ring(1),
    shape('circle cx="160" cy="142" r="82"', [bright, main, deep], 0.6),
    `<clipPath id="${ball}"><circle cx="160" cy="142" r="82"/></clipPath>
    <g clip-path="url(#${ball})"><g transform="rotate(${tilt} 160 142)" fill="none" opacity="0.4">${times(8, band)}</g></g>
    <radialGradient id="${shade}" cx="0.32" cy="0.28" r="0.85"><stop stop-color="#fff" stop-opacity="0.4"/>
      <stop offset="0.45" stop-color="${main}" stop-opacity="0"/><stop offset="1" stop-color="#0A051C" stop-opacity="0.85"/></radialGradient>
    <circle cx="160" cy="142" r="82" fill="url(#${shade})"/>`,
    ring(0),
    shape(`circle cx="${tilt < 0 ? 56 : 268}" cy="56" r="${hasRing ? 11 : 19}"`, ['#fff', bright, deep], 0.8),
    sparkle({ x: 276, y: 222, size: 16 }),
  ];
}

const artworks: Record<string, Layer[]> = {
  runner_neon: runner(['#FFD35C', pink], pink, ['#E6FFFA', mint, blue], '#161A7A'),
  runner_gold: runner([mint, blue, violet], blue, ['#FFF0A8', gold, '#E0701F'], '#7A3A0A'),
  trail_dawn: [
    ground(['#3A1480', '#E04C9A', '#FFC070', '#FFC070', '#FFC070']),
    stars(12),
    glow('#FFF3C4', { x: 190, y: 112, size: 280, opacity: 0.9 }),
    '<circle cx="190" cy="112" r="40" fill="#FFF6DA"/>',
    '<path d="M70 70q7-7 12 1q6-7 13-3M100 52q5-5 9 1q4-5 9-2" fill="none" stroke="#3A0C6E" stroke-width="2" stroke-linecap="round"/>',
    ridges(['#E2689F', '#A8369A', '#63208A', '#24104A', '#0F0724'], 38),
  ],
  trail_aurora: [
    ground(['#050A24', '#0B2A55', '#14697A']),
    stars(90, 4),
    aurora(orchid, 'M-20 0H340V40C250 110 150 10 -20 70Z'),
    aurora(mint, 'M-20 40C90 90 190 -20 340 20V96C220 40 120 170 -20 112Z'),
    ridges(['#BFE9FF', '#4478B8', '#1F3C7A', '#0B1436', '#050A24'], 95),
    sparkle({ x: 58, y: 36, size: 14 }),
  ],
  planet_candy: planet(['#FFD1E8', pink, '#5A12B8'], violet, -18),
  planet_mint: planet(['#C8FFF0', mint, '#1238A8'], blue, 12, false),
  planet_ember: planet(['#FFE9A8', '#FF7846', '#8A1240'], pink, 22),
};

/**
 * Turns about its own middle, at half the gallery's height of 200.
 */
const frame = (x: number, rotate: number, side: number) =>
  group(
    [
      shape(
        `rect x="${x - side / 2}" y="${100 - side / 2}" width="${side}" height="${side}" rx="18" stroke="#C79BFF" stroke-opacity="0.6"`,
        ['#5A1FB0', '#24104A'],
        0.6,
      ),
    ],
    `transform="rotate(${rotate} ${x} 100)"`,
  );

/**
 * The stretched glow is placed at x 100 because the scale of 1.6 takes it to 160, the middle. The
 * upright frame comes after the tilted ones and overlaps both.
 */
export const pictures: Pictures = {
  'nft/empty_gallery': picture(
    320,
    200,
    group([glow(violet, { x: 100, size: 200, opacity: 0.9 })], 'transform="scale(1.6 1)"'),
    stars(24),
    frame(92, -12, 96),
    frame(228, 12, 96),
    frame(160, 0, 128),
    object('🖼️', { size: 84, shadow: true }),
    sparkle({ x: 244, y: 32, size: 16 }),
    sparkle({ x: 62, y: 168 }),
  ),
  ...Object.fromEntries(
    Object.entries(artworks).map(([name, layers]) => [
      `/sandbox/files/nfts/${name}`,
      picture(SIDE, SIDE, ...layers),
    ]),
  ),
};
