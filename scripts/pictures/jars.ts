/*
 * Makes a picture of an empty and of a full jar for every product and promotion. A Look, colours
 * and an emblem, is all that tells one jar from another. It goes through pair, which calls
 * productJar for both states and returns names with pictures, and these are gathered into one
 * record.
 */
import {
  Lights,
  glassJar,
  glow,
  gradient,
  group,
  newId,
  object,
  picture,
  sparkle,
  type JarColors,
  type Layer,
  type Pictures,
} from './kit';

export interface Look {
  /**
   * In the order bright, main, deep, which productJar relies on when it takes them apart by
   * position.
   */
  colors: JarColors;
  /** The object on its label. */
  emblem: string;
}

/** A product's jar with its label, for a picture of 218 by 240. */
export function productJar({ colors, emblem }: Look, isFull: boolean): Layer {
  const [rim, label] = [newId(), newId()];
  const [bright, main, deep] = colors;
  // The label is a disc with a dark one 3 lower and 2 wider behind it as a shadow, and the emblem
  // shares its centre at 109, 158. A full jar also gets a stronger glow, 0.7 against 0.35, and
  // three sparkles.
  return group([
    glow(main, { y: 131, size: 218, opacity: isFull ? 0.7 : 0.35 }),
    glassJar(colors, isFull ? 1 : 0),
    `${gradient(rim, ['#fff', bright, main], 0.7)}${gradient(label, [main, deep], 0.5)}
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

/**
 * The keys become part of the picture names, so renaming one renames both of its pictures.
 */
export const products: Record<string, Look> = {
  '90d_3apy': { colors: blue, emblem: '🌱' },
  '180d_6apy': { colors: violet, emblem: '⭐' },
  '365d_12apy': { colors: pink, emblem: '🎸' },
  steps_365d_20apy: { colors: mint, emblem: '👟' },
  sprint_30d_18apy: { colors: gold, emblem: '🚀' },
  birthday_240d_14apy: { colors: orchid, emblem: '🎂' },
};

/** The legacy promotions have their jars on the website: the names of the empty and the full one. */
const promotions: [string, string, Look][] = [
  ['triple_15_jar_empty', 'triple_15_jar_full', { colors: orchid, emblem: '💎' }],
  ['your_1st_jar_empty', 'your_1st_jar_full', { colors: blue, emblem: '🥇' }],
  ['the_limited_jar_empty', 'the_limited_jar_filled', { colors: gold, emblem: '⏳' }],
];

/**
 * Returns two entries of name and picture, the empty jar first.
 */
const pair = (empty: string, full: string, look: Look) => [
  [`/sandbox/files/${empty}`, picture(218, 240, productJar(look, false))],
  [`/sandbox/files/${full}`, picture(218, 240, productJar(look, true))],
];
const onWebsite = (name: string) => `website/assets/cefi_promo_jars/${name}_image@3x`;

/**
 * flatMap removes one level, so that fromEntries receives plain entries: 90d_3apy yields
 * /sandbox/files/jars/90d_3apy_empty and the same with _full.
 */
export const pictures: Pictures = Object.fromEntries([
  ...Object.entries(products).flatMap(([id, look]) => pair(`jars/${id}_empty`, `jars/${id}_full`, look)),
  ...promotions.flatMap(([empty, full, look]) => pair(onWebsite(empty), onWebsite(full), look)),
]);
