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
  newId,
  object,
  picture,
  rays,
  solid,
  sparkle,
  stars,
  type Layer,
  type Pictures,
} from './kit';

const { pink, violet, gold } = Lights;
const shadow = true;

/** How many prizes the wheel has room for. */
const FIELDS = 8;

interface Wheel {
  x: number;
  y: number;
  radius: number;
  /** Turns the fields, in fields. */
  turned?: number;
  /** Draws on the given field, whose middle is at x and y. */
  draw?: (index: number, place: { x: number; y: number; angle: number }) => Layer;
}

/** A wheel of fortune in a golden rim. */
function wheel({ x, y, radius, turned = 0, draw }: Wheel): Layer {
  const colors = [pink, '#4A14A8', '#C21CC9', '#6A1FE0'];
  const at = (turns: number, reach: number) => ({
    x: x + reach * Math.cos(turns * 2 * Math.PI),
    y: y + reach * Math.sin(turns * 2 * Math.PI),
  });
  const [rim, shade, light] = [newId(), newId(), newId()];
  const face = radius * 0.89;
  const fields = Array.from({ length: FIELDS }, (_, index) => {
    const [from, to] = [at((index + turned) / FIELDS, face), at((index + 1 + turned) / FIELDS, face)];
    const middle = (index + 0.5 + turned) / FIELDS;
    return group([
      `<path d="M${x} ${y}L${from.x} ${from.y}A${face} ${face} 0 0 1 ${to.x} ${to.y}Z" fill="${colors[index % 4]}"
        stroke="#FFD9EC" stroke-opacity="0.5" stroke-width="${radius / 110}"/>`,
      draw?.(index, { ...at(middle, face * 0.68), angle: middle * 360 }) ?? '',
    ]);
  });
  const bulbs = Array.from({ length: 2 * FIELDS }, (_, index) =>
    at((index + turned) / (2 * FIELDS), radius * 0.945),
  );
  return group([
    `${gradient(rim, GOLD.colors, 0.6)}<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${rim})"/>
      <circle cx="${x}" cy="${y}" r="${face + radius * 0.012}" fill="${GOLD.sideColor}"/>`,
    ...fields,
    `<radialGradient id="${shade}"><stop offset="0.7" stop-color="#14052E" stop-opacity="0"/><stop offset="1" stop-color="#14052E" stop-opacity="0.55"/></radialGradient>
      <radialGradient id="${light}"><stop stop-color="#fff" stop-opacity="0.3"/><stop offset="0.6" stop-color="#fff" stop-opacity="0"/></radialGradient>
      <circle cx="${x}" cy="${y}" r="${face}" fill="url(#${light})"/><circle cx="${x}" cy="${y}" r="${face}" fill="url(#${shade})"/>`,
    ...bulbs.map(
      (bulb, index) =>
        `<circle cx="${bulb.x}" cy="${bulb.y}" r="${radius * 0.045}" fill="#FFF6D8" opacity="0.35"/>
        <circle cx="${bulb.x}" cy="${bulb.y}" r="${radius * 0.026}" fill="${index % 2 ? '#fff' : '#FFE9A0'}"/>`,
    ),
  ]);
}

const SIGNS = ['steps', 'star', 'gift', 'lightning'];

/** The wheel as the cards show it, with signs in place of prizes, and a coin for a hub. */
export const wheelWithSigns = (x: number, y: number, radius: number): Layer =>
  group([
    glow(pink, { x, y, size: radius * 3.2, opacity: 0.7 }),
    `<circle cx="${x + 2}" cy="${y + 5}" r="${radius}" fill="${GOLD.sideColor}"/>`,
    wheel({
      ...{ x, y, radius, turned: 0.2 },
      draw: (index, { angle, ...place }) =>
        icon(SIGNS[index % 4]!, { ...place, size: radius * 0.24, rotate: angle + 90 }),
    }),
    coin({ x, y, size: radius * 0.54, turn: [-0.08, -0.1, 0], shadow }),
    solid('map-pin', { x, y: y - radius * 0.98, size: radius * 0.36, shadow, ...PEARL }),
  ]);

const card = (width: number, height: number, isRtl: boolean) => {
  const radius = height * 0.41;
  const fromEnd = radius * 0.5;
  const [x, y] = [isRtl ? fromEnd : width - fromEnd, height * 0.7];
  return picture(
    width,
    height,
    // It ends within the picture: a card with a prize is higher, and would show an edge.
    glow(violet, { x, y, size: 2 * y, opacity: 0.9 }),
    wheelWithSigns(x, y, radius),
  );
};

/** The side of the sheet's wheel. */
const SIDE = 280;

/** Darkens the fields that did not win, and lights the edges of the one at the top. */
const dimming = () => {
  const [middle, reach] = [SIDE / 2, SIDE * 0.445];
  const half = Math.PI / FIELDS;
  const edge = (side: number) =>
    `${middle + side * reach * Math.sin(half)} ${middle - reach * Math.cos(half)}`;
  const [light, blur] = [newId(), newId()];
  return picture(
    SIDE,
    SIDE,
    `<linearGradient id="${light}" x2="0" y2="1"><stop stop-color="#FFE9A0"/><stop offset="1" stop-color="#FFE9A0" stop-opacity="0"/></linearGradient>
    <filter id="${blur}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="5"/></filter>
    <path d="M${middle} ${middle}L${edge(1)}A${reach} ${reach} 0 1 1 ${edge(-1)}Z" fill="#0E0524" fill-opacity="0.72"/>
    <path d="M${middle} ${middle}L${edge(-1)}A${reach} ${reach} 0 0 1 ${edge(1)}Z" fill="none" stroke="url(#${light})" stroke-width="7" opacity="0.7" filter="url(#${blur})"/>
    <path d="M${middle} ${middle}L${edge(-1)}A${reach} ${reach} 0 0 1 ${edge(1)}Z" fill="none" stroke="url(#${light})" stroke-width="2.5"/>`,
  );
};

/** The button in the middle of the wheel, with the tip that points at the prize. Its word is the app's. */
const pointer = (face: string[], rim: string[], sideColor: string, depth = 5) => {
  const [x, y, radius] = [85, 115, 50];
  const [metal, enamel, below] = [newId(), newId(), newId()];
  // A disc that runs out into a tip.
  const bend = Math.acos(radius / (radius + 29));
  const [across, up] = [radius * Math.sin(bend), radius * Math.cos(bend)];
  const drop = `M${x - across} ${y - up}L${x - 2} ${y - radius - 26}Q${x} ${y - radius - 28} ${x + 2} ${y - radius - 26}L${x + across} ${y - up}A${radius} ${radius} 0 1 1 ${x - across} ${y - up}Z`;
  return picture(
    170,
    170,
    `${gradient(metal, rim, 0.5)}${gradient(enamel, face, 0.3)}
    <filter id="${below}" x="-50%" y="-50%" width="200%" height="200%"><feDropShadow dx="0" dy="4" stdDeviation="6" flood-color="#0A0318" flood-opacity="0.7"/></filter>
    <g filter="url(#${below})"><path d="${drop}" transform="translate(0 ${depth})" fill="${sideColor}"/></g>
    <path d="${drop}" fill="url(#${metal})"/>
    <circle cx="${x}" cy="${y}" r="${radius - 7}" fill="${sideColor}"/>
    <circle cx="${x}" cy="${y + 1}" r="${radius - 8.5}" fill="url(#${enamel})"/>
    <ellipse cx="${x}" cy="${y - 22}" rx="26" ry="12" fill="#fff" opacity="0.2"/>`,
  );
};

/** Lets what wears it end softly at the bottom. */
const fade = newId();
const fading = `<linearGradient id="${fade}g" x2="0" y2="1"><stop offset="0.45" stop-color="#fff"/><stop offset="0.95" stop-color="#000"/></linearGradient>
  <mask id="${fade}"><rect width="345" height="406" fill="url(#${fade}g)"/></mask>`;

const PINK_FACE = ['#FF7DB8', pink, '#A1148F'];

export const pictures: Pictures = {
  'wheel/card-wheel': card(220, 172, false),
  'wheel/card-wheel-rtl': card(220, 172, true),
  'wheel/card-wheel-v2': card(225, 216, false),
  'wheel/card-wheel-rtl-v2': card(225, 216, true),
  'wheel/coin': picture(48, 48, coin({ size: 48 })),
  // The first prize stands at the top, in the middle of its field.
  'wheel/wheel': picture(SIDE, SIDE, wheel({ x: SIDE / 2, y: SIDE / 2, radius: SIDE / 2 - 1, turned: 0.5 })),
  'wheel/wheel_dimm': dimming(),
  'wheel/wheel_pointer_idle': pointer(PINK_FACE, GOLD.colors, GOLD.sideColor),
  'wheel/wheel_pointer_pressed': pointer([pink, '#C20F86', '#7A0F8A'], GOLD.colors, GOLD.sideColor, 2),
  'wheel/wheel_pointer_disabled': pointer(
    ['#7B62A8', '#4B3478', '#34205C'],
    ['#D8CCEB', '#9A86C2', '#6A5497'],
    '#2B1A4D',
  ),
  // The popup's text begins at half its height.
  'wheel/popup': picture(
    345,
    406,
    fading,
    group(
      [
        ground(['#5A12B8', '#3A0F78', '#160833']),
        rays({ x: 172, y: 112, size: 620, opacity: 0.3 }, gold),
        stars(24, 9, { bottom: 230 }),
      ],
      `mask="url(#${fade})"`,
    ),
    wheelWithSigns(172, 112, 78),
    object('🎁', { x: 78, y: 166, size: 62, rotate: -14, shadow }),
    coin({ x: 266, y: 164, size: 46, rotate: 16, shadow }),
    coin({ x: 44, y: 60, size: 30, rotate: -20, blur: 0.6 }),
    coin({ x: 308, y: 84, size: 24, rotate: 26, blur: 0.8 }),
    sparkle({ x: 286, y: 40, size: 16 }),
    sparkle({ x: 74, y: 32, size: 10 }),
  ),
};
