import { toUnitColor } from 'platform/animation/toUnitColor';
import type { AnimationAsset, AnimationDocument } from 'platform/animation/types';

/** Handles of a cubic Bezier curve: out x, out y, in x, in y. */
export type Ease = readonly [number, number, number, number];
type Point = readonly [number, number];

export const LINEAR: Ease = [0.167, 0.167, 0.833, 0.833];
export const SMOOTH: Ease = [0.333, 0, 0.667, 1];

interface Bend {
  /** Handles that bend the way of a position, relative to this key and to the next one. */
  to: Point;
  ti: Point;
}

/** Frame, value, and how the value moves on to the next key. */
type Key<T> = readonly [frame: number, value: T, ease?: Ease, bend?: Bend];

interface Property {
  a: 0 | 1;
  k: unknown;
}
interface Keyed<T> extends Property {
  a: 1;
  of?: T;
}
type Changing<T> = T | Keyed<T>;

const toList = (value: unknown) => (Array.isArray(value) ? value : [value]);

/** A value that changes over time. */
export function keys<T>(...list: Key<T>[]): Keyed<T> {
  const write = ([t, value, ease = LINEAR, bend]: Key<T>, index: number) => {
    const key = { t, s: toList(value) };
    if (index === list.length - 1) return key;
    return { ...key, o: { x: ease[0], y: ease[1] }, i: { x: ease[2], y: ease[3] }, ...bend };
  };
  return { a: 1, k: list.map(write) };
}

const isKeyed = <T>(value: Changing<T>): value is Keyed<T> =>
  typeof value === 'object' && value !== null && 'a' in value;
const property = <T>(value: Changing<T>): Property => (isKeyed(value) ? value : { a: 0, k: value });

// Shapes

export interface Outline {
  /** Closed? Then corners, and the handles into and out of each corner relative to it. */
  c: boolean;
  v: Point[];
  i: Point[];
  o: Point[];
}

export interface Item {
  ty: string;
  nm?: string;
  [field: string]: unknown;
}

/** Reads an outline from absolute path commands M, L, C and Z. */
export function outline(commands: string): Outline {
  const result: Outline = { c: /z\s*$/i.test(commands), v: [], i: [], o: [] };
  for (const [, command, numbers = ''] of commands.matchAll(/([MLC])([^MLCZ]*)/g)) {
    const n = (numbers.match(/-?[\d.]+/g) ?? []).map(Number);
    for (let at = 0; at < n.length; at += command === 'C' ? 6 : 2) {
      const [x = 0, y = 0] = n.slice(command === 'C' ? at + 4 : at);
      const last = result.v.length - 1;
      const from = result.v[last];
      if (command === 'C' && from) result.o[last] = [n[at]! - from[0], n[at + 1]! - from[1]];
      result.v.push([x, y]);
      result.i.push(command === 'C' ? [n[at + 2]! - x, n[at + 3]! - y] : [0, 0]);
      result.o.push([0, 0]);
    }
  }
  return closeNeatly(result);
}

// A last corner on top of the first one is the first one.
const closeNeatly = (shape: Outline): Outline => {
  const [first, last] = [shape.v[0], shape.v.at(-1)];
  const isDouble = first && last && Math.hypot(first[0] - last[0], first[1] - last[1]) < 1e-3;
  if (!shape.c || !isDouble || shape.v.length < 2) return shape;
  return {
    c: true,
    v: shape.v.slice(0, -1),
    i: [shape.i.at(-1)!, ...shape.i.slice(1, -1)],
    o: shape.o.slice(0, -1),
  };
};

export const path = (shape: Changing<Outline>): Item => ({ ty: 'sh', ks: property(shape) });

export const ellipse = (size: Changing<Point>, position: Changing<Point> = [0, 0]): Item => ({
  ty: 'el',
  s: property(size),
  p: property(position),
});

export const rectangle = (
  size: Changing<Point>,
  radius: Changing<number> = 0,
  position: Changing<Point> = [0, 0],
): Item => ({ ty: 'rc', s: property(size), p: property(position), r: property(radius) });

export const fill = (color: string, opacity: Changing<number> = 100): Item => ({
  ty: 'fl',
  nm: 'Fill 1',
  c: property(toUnitColor(color)),
  o: property(opacity),
  r: 1,
});

export const stroke = (
  color: string,
  width: Changing<number>,
  { cap = 'round', opacity = 100 }: { cap?: 'butt' | 'round'; opacity?: Changing<number> } = {},
): Item => ({
  ty: 'st',
  c: property(toUnitColor(color)),
  o: property(opacity),
  w: property(width),
  lc: cap === 'round' ? 2 : 1,
  lj: 2,
});

export interface Pose {
  anchor?: Changing<Point>;
  position?: Changing<Point>;
  /** Percent, for both directions or for each. */
  scale?: number | Point | Keyed<number> | Keyed<Point>;
  rotation?: Changing<number>;
  opacity?: Changing<number>;
}

const both = (scale: NonNullable<Pose['scale']>): Property => {
  if (typeof scale === 'number') return { a: 0, k: [scale, scale] };
  if (!('a' in scale)) return { a: 0, k: scale };
  const widen = (key: { s: number[] }) => ({ ...key, s: key.s.length === 1 ? [key.s[0], key.s[0]] : key.s });
  return { a: 1, k: (scale.k as { s: number[] }[]).map(widen) };
};

const pose = ({ anchor = [0, 0], position = [0, 0], scale = 100, rotation = 0, opacity = 100 }: Pose) => ({
  a: property(anchor),
  p: property(position),
  s: both(scale),
  r: property(rotation),
  o: property(opacity),
});

export const group = (items: Item[], place: Pose = {}, name?: string): Item => ({
  ty: 'gr',
  nm: name,
  it: [...items, { ty: 'tr', ...pose(place) }],
});

// Layers and documents

export interface LayerOptions extends Pose {
  name?: string;
  /** The layer is there from this frame (by default the document's first) ... */
  from?: number;
  /** ... up to this one. */
  to?: number;
  /** Name of the layer whose motion this one follows. */
  parent?: string;
}

export interface Layer extends LayerOptions {
  content: { ty: number; [field: string]: unknown };
}

export const shapes = (items: Item[], options: LayerOptions = {}): Layer => ({
  ...options,
  content: { ty: 4, shapes: items },
});

interface DocumentOptions {
  name: string;
  size: Point;
  rate: number;
  /** In-point and out-point. */
  frames: Point;
  assets?: AnimationAsset[];
  /** The first is drawn on top. */
  layers: Layer[];
}

export function createLayers(layers: Layer[], [first, end]: Point): object[] {
  const indexOf = (name: string) => layers.findIndex((layer) => layer.name === name) + 1;
  return layers.map(({ name, from = first, to = end, parent, content, ...place }, index) => ({
    ind: index + 1,
    nm: name ?? '',
    ip: from,
    op: to,
    st: 0,
    ...(parent && { parent: indexOf(parent) }),
    ks: pose(place),
    ...content,
  }));
}

export const createDocument = ({
  name,
  size: [w, h],
  rate,
  frames,
  assets = [],
  layers,
}: DocumentOptions): AnimationDocument => ({
  v: '5.7.4',
  nm: name,
  fr: rate,
  ip: frames[0],
  op: frames[1],
  w,
  h,
  assets,
  layers: createLayers(layers, frames),
});
