/**
 * Writes the outlines of the tabs' icons at rest, as their animations begin: "npx tsx scripts/buildTabIcons.mts". They are
 * there at the start, and the animations come with the first press.
 */
import { writeFileSync } from 'node:fs';
import { tabGrow } from '../assets/lottie/tabGrow';
import { tabHero } from '../assets/lottie/tabHero';
import { tabHome } from '../assets/lottie/tabHome';
import { tabPlayHub } from '../assets/lottie/tabPlayHub';
import { tabPortfolio } from '../assets/lottie/tabPortfolio';
import { tabRewards } from '../assets/lottie/tabRewards';
import { outline, type Outline, type Point } from '../assets/lottie/builder';
import type { AnimationDocument } from '../platform/animation/types';

/**
 * A value that either stands still or is a list of keyframes, each with its starting value in `s`.
 */
interface Property<T> {
  k: T | [{ s: T }];
}
type Place = Record<'a' | 'p' | 's', Property<Point>> & { r: Property<number> };
/**
 * Which fields are present depends on `ty`: "sh" has `ks`, "rc" has `s`, `p` and `r`, and "gr" has
 * `it`. Here `r` is a corner radius, whereas in a `Place` it is an angle in degrees.
 */
interface Item {
  ty: string;
  it?: Item[];
  ks?: Property<Outline>;
  s?: Property<Point>;
  p?: Property<Point>;
  r?: Property<number>;
}
interface Layer {
  ind: number;
  parent?: number;
  ip: number;
  ks: Place;
  shapes: Item[];
}

type Move = (point: Point) => Point;

/**
 * Gives the value at the first keyframe, or the constant. Lists of one are unwrapped: `[{ s: [90]
 * }]` gives 90, while a constant point such as `[12, 12]` stays whole because its first entry is
 * no object.
 */
const first = <T,>({ k }: Property<T>): T => {
  const [key] = Array.isArray(k) ? (k as unknown[]) : [];
  const value = typeof key === 'object' && key !== null && 's' in key ? key.s : k;
  return (Array.isArray(value) && value.length === 1 ? value[0] : value) as T;
};

/**
 * The order is fixed: away from the anchor, scale in percent, turn, then on to the position. With
 * anchor (10, 10), position (50, 50), scale 200 and 90 degrees, the point (15, 10) lands on (50,
 * 60).
 */
function moveBy({ a, p, s, r }: Place): Move {
  const [anchor, position, scale] = [first(a), first(p), first(s)];
  const angle = (first(r) * Math.PI) / 180;
  return ([x, y]) => {
    const [dx, dy] = [((x - anchor[0]) * scale[0]) / 100, ((y - anchor[1]) * scale[1]) / 100];
    return [
      position[0] + dx * Math.cos(angle) - dy * Math.sin(angle),
      position[1] + dx * Math.sin(angle) + dy * Math.cos(angle),
    ];
  };
}

/**
 * `p` is the centre. Handles end 0.45 of the radius short of the corner, which comes close to a
 * quarter circle: with radius 4 they stop 1.8 before it.
 */
function rectangle({ s, p, r }: Item): Outline {
  const [[width, height], [x, y], radius] = [first(s!), first(p!), first(r!)];
  const [left, top, right, bottom] = [x - width / 2, y - height / 2, x + width / 2, y + height / 2];
  const bend = radius * 0.45;
  return outline(
    `M${left + radius} ${top}L${right - radius} ${top}` +
      `C${right - bend} ${top} ${right} ${top + bend} ${right} ${top + radius}L${right} ${bottom - radius}` +
      `C${right} ${bottom - bend} ${right - bend} ${bottom} ${right - radius} ${bottom}L${left + radius} ${bottom}` +
      `C${left + bend} ${bottom} ${left} ${bottom - bend} ${left} ${bottom - radius}L${left} ${top + radius}` +
      `C${left} ${top + bend} ${left + bend} ${top} ${left + radius} ${top}Z`,
  );
}

function write({ v, i, o }: Outline, move: Move): string {
  // Handles are stored relative to their vertex, so they are added to it before the move. Rounding
  // comes last, after scaling.
  const at = (index: number, [dx, dy]: Point = [0, 0]) => {
    const [x, y] = v[index]!;
    return move([x + dx, y + dy])
      .map((value) => String(+value.toFixed(2)))
      .join(' ');
  };
  const isStraight = (...handles: Point[]) => handles.every(([x, y]) => Math.hypot(x, y) < 1e-6);
  // A side is a curve if either of its handles has a length. A straight side back to the first
  // vertex is left out, since the final "Z" draws it.
  const sides = v.map((_, from) => {
    const to = (from + 1) % v.length;
    if (!isStraight(o[from]!, i[to]!)) return `C${at(from, o[from])} ${at(to, i[to])} ${at(to)}`;
    return to === 0 ? '' : `L${at(to)}`;
  });
  return `M${at(0)}${sides.join('')}Z`;
}

/** What stands in a group, by the fill that paints it. */
function draw(items: Item[], move: Move, paths: string[]): string {
  let drawn = '';
  for (const item of items) {
    if (item.ty === 'sh') drawn += write(first(item.ks!), move);
    if (item.ty === 'rc') drawn += write(rectangle(item), move);
    if (item.ty === 'gr') {
      // A group's last item is its own placement. It applies before the move of whatever surrounds
      // the group.
      const place = moveBy(item.it!.at(-1) as unknown as Place);
      drawn += draw(item.it!, (point) => move(place(point)), paths);
    }
    // A fill paints what has gathered before it, so two shapes followed by one fill become a
    // single path.
    if (item.ty === 'fl') {
      paths.push(drawn);
      drawn = '';
    }
  }
  // Outlines still without a fill go back to the surrounding group, where a later fill can paint
  // them.
  return drawn;
}

function readFirstFrame({ layers, ip }: AnimationDocument): string[] {
  const all = layers as unknown as Layer[];
  // Layers name their parent by a number counted from 1, hence the `- 1`; this relies on the list
  // being in that order. A layer's own move comes first, then those of its ancestors.
  const getMove = ({ ks, parent }: Layer): Move => {
    const own = moveBy(ks);
    const above = parent ? getMove(all[parent - 1]!) : undefined;
    return above ? (point) => above(own(point)) : own;
  };
  const paths: string[] = [];
  // Layers that start later are not drawn, but they can still move their children, as parents are
  // looked up in the full list.
  for (const layer of all) if (layer.ip === ip) draw(layer.shapes, getMove(layer), paths);
  return paths;
}

const icons = { tabHome, tabPortfolio, tabGrow, tabRewards, tabPlayHub, tabHero };
const rows = Object.entries(icons).map(
  ([name, document]) =>
    `  ${name}: [\n${readFirstFrame(document)
      .map((path) => `    '${path}',\n`)
      .join('')}  ],\n`,
);
writeFileSync(
  new URL('../assets/lottie/tabIconsAtRest.ts', import.meta.url),
  `// Written by scripts/buildTabIcons.mts.\nexport const tabIconsAtRest = {\n${rows.join('')}};\n`,
);
