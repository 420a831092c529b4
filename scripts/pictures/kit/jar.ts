import { Lights, glow, gradient } from './grounds';
import { coin } from './objects';
import { group, newId, placed, type Layer, type Place } from './picture';

/** The outline of a jar in a picture of 218 by 240. */
export const GLASS =
  'M70 52h78v8c0 10 30 14 30 42v92c0 20-14 30-34 30H74c-20 0-34-10-34-30v-92c0-28 30-32 30-42z';

/** From the bottom up: x, y and how far each coin is tipped. */
const HEAP = [
  [66, 203, -1.0],
  [109, 207, -1.1],
  [152, 203, -0.9],
  [86, 183, -0.7],
  [133, 184, -0.8],
  [62, 168, -0.5],
  [156, 165, -0.6],
  [108, 162, -0.9],
  [78, 139, -0.7],
  [141, 138, -0.4],
  [66, 118, -0.9],
  [152, 116, -1.0],
  [108, 116, -0.3],
] as const;

/** The colours of the lid and of the light in the glass, from bright to deep. */
export type JarColors = [bright: string, main: string, deep: string];

/** A jar of tinted glass, for a picture of 218 by 240. From 0, empty, to 1, full of coins. */
export function glassJar([bright, main, deep]: JarColors, fill: number, hue?: number): Layer {
  const [inside, tint, lid, rim] = [newId(), newId(), newId(), newId()];
  const coins = HEAP.slice(0, Math.round(fill * HEAP.length)).map(([x, y, tip], index) =>
    coin({ x, y, size: 54, hue, shadow: true, turn: [tip, index % 2 ? 0.35 : -0.35, index * 0.5 - 2] }),
  );
  const ribs = Array.from({ length: 13 }, (_, index) => `M${109 + 45 * Math.sin((index - 6) * 0.22)} 31v17`);
  return group([
    `<clipPath id="${inside}"><path d="${GLASS}"/></clipPath>${gradient(tint, ['#2A1150', deep])}
    ${gradient(rim, ['#fff', bright, main], 0.7)}
    <linearGradient id="${lid}"><stop stop-color="${main}"/><stop offset="0.25" stop-color="${bright}"/>
      <stop offset="0.65" stop-color="${main}"/><stop offset="1" stop-color="${deep}"/></linearGradient>
    <path d="${GLASS}" fill="url(#${tint})" opacity="0.62"/>`,
    group(
      [
        glow(main, { y: 205, size: 190, opacity: 0.7 }),
        `<ellipse cx="109" cy="213" rx="58" ry="9" fill="none" stroke="${bright}" stroke-width="2" opacity="0.35"/>`,
        ...coins,
        `<path d="${GLASS}" fill="none" stroke="${bright}" stroke-width="22" opacity="0.1"/>
        <path d="${GLASS}" fill="none" stroke="#fff" stroke-width="9" opacity="0.16"/>`,
      ],
      `clip-path="url(#${inside})"`,
    ),
    `<path d="${GLASS}" fill="none" stroke="url(#${rim})" stroke-width="2.2" opacity="0.9"/>
    <g fill="none" stroke="#fff" stroke-linecap="round">
      <path d="M68 80c-10 6-16 12-16 26v48" stroke-width="6" opacity="0.5"/><path d="M52 166v7" stroke-width="6" opacity="0.35"/>
      <path d="M168 150v42c0 10-5 17-13 20" stroke-width="3" opacity="0.3"/></g>
    <rect x="66" y="50" width="86" height="9" rx="4" fill="#fff" opacity="0.3"/>
    <rect x="59" y="24" width="100" height="29" rx="9" fill="url(#${lid})"/>
    <path d="${ribs.join('')}" stroke="${deep}" stroke-width="1.6" stroke-linecap="round" opacity="0.4"/>
    <path d="M68 26.5h82" stroke="#fff" stroke-width="2" stroke-linecap="round" opacity="0.55"/>`,
  ]);
}

interface Jar extends Place {
  /** From 0, empty, to 1, full of coins. */
  fill?: number;
  lid?: JarColors;
  /** Turns the coins around the colour wheel. */
  hue?: number;
}

/** A jar without a label, which fills a square. */
export const jar = ({
  fill = 1,
  lid = ['#FF9CCB', Lights.pink, '#6B0A5C'],
  hue,
  ...place
}: Jar = {}): Layer =>
  placed(place, (side) =>
    group(
      [glassJar(lid, fill, hue)],
      `transform="scale(${side / 213}) translate(-2.5 -17.5)"`,
    )({
      width: 218,
      height: 240,
    }),
  );
