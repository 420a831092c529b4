import {
  Lights,
  coin,
  glow,
  gradient,
  group,
  newId,
  object,
  picture,
  sparkle,
  type Layer,
  type Pictures,
} from './kit';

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

export interface Look {
  /** Of the lid and the light in the glass, from bright to deep. */
  colors: [string, string, string];
  /** The object on its label. */
  emblem: string;
}

/** A product's jar with its label, for a picture of 218 by 240. */
export function productJar({ colors, emblem }: Look, isFull: boolean): Layer {
  const [inside, tint, lid, rim, label] = [newId(), newId(), newId(), newId(), newId()];
  const [bright, main, deep] = colors;
  const coins = HEAP.map(([x, y, tip], index) =>
    coin({ x, y, size: 54, shadow: true, turn: [tip, index % 2 ? 0.35 : -0.35, index * 0.5 - 2] }),
  );
  const ribs = Array.from({ length: 13 }, (_, index) => `M${109 + 45 * Math.sin((index - 6) * 0.22)} 31v17`);
  return group([
    `<clipPath id="${inside}"><path d="${GLASS}"/></clipPath>${gradient(tint, ['#2A1150', deep])}
    ${gradient(rim, ['#fff', bright, main], 0.7)}${gradient(label, [main, deep], 0.5)}
    <linearGradient id="${lid}"><stop stop-color="${main}"/><stop offset="0.25" stop-color="${bright}"/>
      <stop offset="0.65" stop-color="${main}"/><stop offset="1" stop-color="${deep}"/></linearGradient>`,
    glow(main, { y: 131, size: 218, opacity: isFull ? 0.7 : 0.35 }),
    `<path d="${GLASS}" fill="url(#${tint})" opacity="0.62"/>`,
    group(
      [
        glow(main, { y: 205, size: 190, opacity: 0.7 }),
        `<ellipse cx="109" cy="213" rx="58" ry="9" fill="none" stroke="${bright}" stroke-width="2" opacity="0.35"/>`,
        ...(isFull ? coins : []),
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
    <path d="M68 26.5h82" stroke="#fff" stroke-width="2" stroke-linecap="round" opacity="0.55"/>
    <circle cx="109" cy="161" r="35" fill="#05010F" opacity="0.35"/>
    <circle cx="109" cy="158" r="33" fill="url(#${label})" stroke="url(#${rim})" stroke-width="2.5"/>`,
    object(emblem, { x: 109, y: 158, size: 46, shadow: true }),
    ...(isFull
      ? [sparkle({ x: 182, y: 62, size: 20 }), sparkle({ x: 30, y: 86 }), sparkle({ x: 196, y: 92, size: 9 })]
      : []),
  ]);
}

const pink: Look['colors'] = ['#FF9CCB', Lights.pink, '#6B0A5C'];
const violet: Look['colors'] = ['#C9A6FF', Lights.violet, '#2E0C7A'];
const blue: Look['colors'] = ['#9CC2FF', Lights.blue, '#161A7A'];
const mint: Look['colors'] = ['#A8FFE6', Lights.mint, '#0A4F63'];
const gold: Look['colors'] = ['#FFE9A8', Lights.gold, '#8A3A12'];
const orchid: Look['colors'] = ['#F3C4FF', Lights.orchid, '#4A0F86'];

export const products: Record<string, Look> = {
  '90d_3apy': { colors: blue, emblem: '🌱' },
  '180d_6apy': { colors: violet, emblem: '⭐' },
  '365d_12apy': { colors: pink, emblem: '🎸' },
  steps_365d_20apy: { colors: mint, emblem: '👟' },
  sprint_30d_18apy: { colors: gold, emblem: '🚀' },
  birthday_240d_14apy: { colors: orchid, emblem: '🎂' },
};

/** On the website, for the legacy promotions: the names of the empty and the full jar. */
const promotions: [string, string, Look][] = [
  ['triple_15_jar_empty', 'triple_15_jar_full', { colors: orchid, emblem: '💎' }],
  ['your_1st_jar_empty', 'your_1st_jar_full', { colors: blue, emblem: '🥇' }],
  ['the_limited_jar_empty', 'the_limited_jar_filled', { colors: gold, emblem: '⏳' }],
];

const pair = (empty: string, full: string, look: Look) => [
  [`/sandbox/files/${empty}`, picture(218, 240, productJar(look, false))],
  [`/sandbox/files/${full}`, picture(218, 240, productJar(look, true))],
];
const onWebsite = (name: string) => `website/assets/cefi_promo_jars/${name}_image@3x`;

export const pictures: Pictures = Object.fromEntries([
  ...Object.entries(products).flatMap(([id, look]) => pair(`jars/${id}_empty`, `jars/${id}_full`, look)),
  ...promotions.flatMap(([empty, full, look]) => pair(onWebsite(empty), onWebsite(full), look)),
]);
