import { toUnitColor } from 'platform/animation/toUnitColor';
import type { AnimationAsset, AnimationDocument } from 'platform/animation/types';

/** Handles of a cubic Bezier curve: out x, out y, in x, in y. */
export type Ease = readonly [number, number, number, number];
export type Point = readonly [number, number];

export const LINEAR: Ease = [0.167, 0.167, 0.833, 0.833];
export const SMOOTH: Ease = [0.333, 0, 0.667, 1];

export interface Outline {
  /** Closed? Then corners, and the handles into and out of each corner relative to it. */
  c: boolean;
  v: Point[];
  i: Point[];
  o: Point[];
}

interface Bend {
  /** Handles that bend the way of a position, relative to this key and to the next one. */
  to: Point;
  ti: Point;
}

/** Frame, value, and how the value moves on to the next key. */
export type Key<T> = readonly [frame: number, value: T, ease?: Ease, bend?: Bend];

interface Property {
  a: 0 | 1;
  k: unknown;
}
export interface Keyed<T> {
  a: 1;
  k: { t: number; s: T extends number ? number[] : T extends Point ? T : T[] }[];
}
export type Changing<T> = T | Keyed<T>;

const isPoint = (value: unknown): value is Point => Array.isArray(value);

/** A value that changes over time. */
export function keys(...list: Key<number>[]): Keyed<number>;
export function keys(...list: Key<Point>[]): Keyed<Point>;
export function keys(...list: Key<Outline>[]): Keyed<Outline>;
export function keys(...list: Key<unknown>[]): { a: 1; k: unknown } {
  const write = ([t, value, ease = LINEAR, bend]: Key<unknown>, index: number) => {
    const key = { t, s: isPoint(value) ? value : [value] };
    if (index === list.length - 1) return key;
    return { ...key, o: { x: ease[0], y: ease[1] }, i: { x: ease[2], y: ease[3] }, ...bend };
  };
  return { a: 1, k: list.map(write) };
}

const property = (value: unknown): Property =>
  typeof value === 'object' && value !== null && 'a' in value ? (value as Property) : { a: 0, k: value };

/** Both directions of a position, each with its own keys. */
interface Apart {
  x: Changing<number>;
  y: Changing<number>;
}

export interface Pose {
  anchor?: Changing<Point>;
  position?: Changing<Point> | Apart;
  /** Percent, for both directions or for each. */
  scale?: number | Point | Keyed<number> | Keyed<Point>;
  rotation?: Changing<number>;
  opacity?: Changing<number>;
}

const inBothDirections = (scale: NonNullable<Pose['scale']>): Property => {
  if (typeof scale === 'number') return { a: 0, k: [scale, scale] };
  if (isPoint(scale)) return { a: 0, k: scale };
  return { a: 1, k: scale.k.map((key) => ({ ...key, s: [key.s[0], key.s.at(-1)] })) };
};

const pose = ({ anchor = [0, 0], position = [0, 0], scale = 100, rotation = 0, opacity = 100 }: Pose) => ({
  a: property(anchor),
  p: 'x' in position ? { s: true, x: property(position.x), y: property(position.y) } : property(position),
  s: inBothDirections(scale),
  r: property(rotation),
  o: property(opacity),
});

// What a shape layer draws. An item paints the outlines that stand before it in its group.

export interface Item {
  ty: string;
  [field: string]: unknown;
}

/** Reads one outline from absolute path commands M, L, C and Z, drawn larger by a factor. */
export function outline(commands: string, factor = 1): Outline {
  const shape: Outline = { c: /z\s*$/i.test(commands), v: [], i: [], o: [] };
  for (const [, command, text = ''] of commands.matchAll(/([MLC])([^MLCZ]*)/g)) {
    const numbers = (text.match(/-?[\d.]+/g) ?? []).map((number) => Number(number) * factor);
    const length = command === 'C' ? 6 : 2;
    for (let start = 0; start < numbers.length; start += length) {
      addCorner(shape, numbers.slice(start, start + length));
    }
  }
  return joinEnds(shape);
}

const addCorner = ({ v, i, o }: Outline, numbers: number[]) => {
  const [x = 0, y = 0] = numbers.slice(-2);
  const [outX, outY, inX, inY] = numbers.length === 6 ? numbers : [];
  const from = v.at(-1);
  if (from) o[v.length - 1] = [(outX ?? from[0]) - from[0], (outY ?? from[1]) - from[1]];
  v.push([x, y]);
  i.push([(inX ?? x) - x, (inY ?? y) - y]);
  o.push([0, 0]);
};

// An outline that comes back to its first corner counts that corner once.
const joinEnds = (shape: Outline): Outline => {
  const [first, last] = [shape.v[0], shape.v.at(-1)];
  const meets = first && last && Math.hypot(first[0] - last[0], first[1] - last[1]) < 1e-3;
  if (!shape.c || !meets || shape.v.length < 3) return shape;
  const [end] = shape.i.slice(-1) as [Point];
  return { c: true, v: shape.v.slice(0, -1), i: [end, ...shape.i.slice(1, -1)], o: shape.o.slice(0, -1) };
};

/** A closed outline with straight sides. Each corner may be rounded by a radius of its own. */
export function polygon(corners: (readonly [x: number, y: number, radius?: number])[], factor = 1): Outline {
  const shape: Outline = { c: true, v: [], i: [], o: [] };
  corners.forEach(([x, y, radius = 0], index) => {
    const towards = (step: number): Point => {
      const [otherX, otherY] = corners.at((index + step) % corners.length)!;
      const length = Math.hypot(otherX - x, otherY - y) || 1;
      return [((otherX - x) / length) * radius * factor, ((otherY - y) / length) * radius * factor];
    };
    const [before, after] = [towards(-1), towards(1)];
    // A quarter circle's handles reach 55 % of the way to its corner.
    const reach = ([dx, dy]: Point): Point => [-dx * 0.55, -dy * 0.55];
    const place = ([dx, dy]: Point): Point => [x * factor + dx, y * factor + dy];
    shape.v.push(place(before), place(after));
    shape.i.push([0, 0], reach(after));
    shape.o.push(reach(before), [0, 0]);
  });
  return shape;
}

export const moved = (shape: Outline, [dx, dy]: Point): Outline => ({
  ...shape,
  v: shape.v.map(([x, y]): Point => [x + dx, y + dy]),
});

export const path = (shape: Changing<Outline>): Item => ({ ty: 'sh', ks: property(shape) });

/** Every outline of a drawing. One that runs the other way round cuts a hole. */
export const paths = (commands: string, factor = 1): Item[] =>
  (commands.match(/M[^M]+/g) ?? []).map((single) => path(outline(single, factor)));

export const ellipse = (size: Changing<Point>, position: Changing<Point> = [0, 0]): Item => ({
  ty: 'el',
  s: property(size),
  p: property(position),
});

export const rectangle = (size: Changing<Point>, radius = 0, position: Changing<Point> = [0, 0]): Item => ({
  ty: 'rc',
  s: property(size),
  p: property(position),
  r: property(radius),
});

export const fill = (color: string, opacity: Changing<number> = 100): Item => ({
  ty: 'fl',
  nm: 'Fill 1',
  c: property(toUnitColor(color)),
  o: property(opacity),
  r: 1,
});

interface Gradient {
  type: 'linear' | 'radial';
  from: Point;
  to: Point;
  /** Place from 0 to 1, colour, and opacity from 0 to 1. */
  stops: (readonly [place: number, color: string, opacity?: number])[];
}

export const gradientFill = ({ type, from, to, stops }: Gradient): Item => {
  const colors = stops.flatMap(([place, color]) => [place, ...toUnitColor(color).slice(0, 3)]);
  const opacities = stops.some(([, , opacity]) => opacity !== undefined)
    ? stops.flatMap(([place, , opacity = 1]) => [place, opacity])
    : [];
  return {
    ty: 'gf',
    o: property(100),
    r: 1,
    t: type === 'linear' ? 1 : 2,
    s: property(from),
    e: property(to),
    h: property(0),
    a: property(0),
    g: { p: stops.length, k: property([...colors, ...opacities]) },
  };
};

export const stroke = (color: string, width: number, cap: 'butt' | 'round' = 'round'): Item => ({
  ty: 'st',
  c: property(toUnitColor(color)),
  o: property(100),
  w: property(width),
  lc: cap === 'round' ? 2 : 1,
  lj: 2,
});

/** Draws only a part of the paths, in percent of their length. */
export const trim = (start: Changing<number>, end: Changing<number>): Item => ({
  ty: 'tm',
  s: property(start),
  e: property(end),
  o: property(0),
  m: 1,
});

export const group = (items: Item[], place: Pose = {}, name?: string): Item => ({
  ty: 'gr',
  nm: name,
  it: [...items, { ty: 'tr', ...pose(place) }],
});

// Layers

interface LayerOptions extends Pose {
  name?: string;
  /** The layer is there from this frame (by default the document's first) ... */
  from?: number;
  /** ... up to this one. */
  to?: number;
  /** Name of the layer whose motion this one follows. */
  parent?: string;
  /** Shows the layer only within this outline. */
  mask?: Changing<Outline>;
  /** Shows the layer only where the one before it is, or isn't. That one is no longer seen itself. */
  matte?: 'inside' | 'outside';
  /** How its colours mix with those below. Not every player does so: it must look right without. */
  blend?: keyof typeof BLENDS;
}

const BLENDS = { dodge: 6, 'soft light': 9 };

export interface Layer extends LayerOptions {
  content: { ty: number; [field: string]: unknown };
}

export const shapes = (items: Item[], options: LayerOptions = {}): Layer => ({
  ...options,
  content: { ty: 4, shapes: items },
});

/** Draws nothing; other layers follow its motion. */
export const guide = (options: LayerOptions): Layer => ({ ...options, content: { ty: 3 } });

interface Lettering {
  /** The app's name of the font. */
  font: string;
  size: number;
  color: string;
}

/** A line of text around its middle. Screens may replace it by the layer's name. */
export const text = (line: string, { font, size, color }: Lettering, options: LayerOptions = {}): Layer => ({
  ...options,
  content: {
    ty: 5,
    t: {
      d: {
        k: [
          {
            t: 0,
            s: { t: line, f: font, s: size, fc: toUnitColor(color).slice(0, 3), j: 2, tr: 0, lh: size },
          },
        ],
      },
      p: {},
      m: { g: 1, a: property([0, 0]) },
      a: [],
    },
  },
});

export const solid = (color: string, [width, height]: Point): Layer => ({
  content: { ty: 1, sc: color, sw: width, sh: height },
});

export const picture = (id: string, options: LayerOptions = {}): Layer => ({
  ...options,
  content: { ty: 2, refId: id },
});

interface CompositionOptions extends LayerOptions {
  /** The frame at which its own time starts. */
  start?: number;
  /** Makes its time slower, or faster below 1. */
  stretch?: number;
  /** Which moment it shows, in seconds of its own time. */
  moment?: Changing<number>;
}

/** Shows a composition of the assets. */
export const composition = (
  id: string,
  size: Point,
  { start = 0, stretch = 1, moment, ...options }: CompositionOptions,
): Layer => ({
  ...options,
  content: {
    ty: 0,
    refId: id,
    w: size[0],
    h: size[1],
    st: start,
    sr: stretch,
    ...(moment !== undefined && { tm: property(moment) }),
  },
});

const masked = (mask: Changing<Outline>) => ({
  hasMask: true,
  masksProperties: [{ mode: 'a', inv: false, pt: property(mask), o: property(100), x: property(0) }],
});

/** The first layer is drawn on top. */
export function createLayers(layers: Layer[], [first, end]: Point): object[] {
  const indexOf = (name: string) => layers.findIndex((layer) => layer.name === name) + 1;
  return layers.map((layer, index) => {
    const { name, from = first, to = end, parent, mask, matte, blend, content, ...place } = layer;
    return {
      ind: index + 1,
      nm: name ?? '',
      ip: from,
      op: to,
      st: 0,
      ...(parent && { parent: indexOf(parent) }),
      ks: pose(place),
      ...(mask && masked(mask)),
      ...(matte && { tt: matte === 'inside' ? 1 : 2 }),
      ...(blend && { bm: BLENDS[blend] }),
      ...(layers[index + 1]?.matte && { td: 1 }),
      ...content,
    };
  });
}

// Documents

export const compositionAsset = (id: string, frames: Point, layers: Layer[]): AnimationAsset => ({
  id,
  layers: createLayers(layers, frames),
});

export const pictureAsset = (id: string, folder: string, file: string, [w, h]: Point): AnimationAsset => ({
  id,
  w,
  h,
  u: `${folder}/`,
  p: file,
  e: 0,
});

interface DocumentOptions {
  name: string;
  size: Point;
  rate: number;
  /** In-point and out-point. */
  frames: Point;
  assets?: AnimationAsset[];
  /** The app's names of the fonts that its texts use. */
  fonts?: string[];
  layers: Layer[];
}

export const createDocument = (options: DocumentOptions): AnimationDocument => ({
  v: '5.7.4',
  nm: options.name,
  fr: options.rate,
  ip: options.frames[0],
  op: options.frames[1],
  w: options.size[0],
  h: options.size[1],
  assets: options.assets ?? [],
  ...(options.fonts && {
    fonts: { list: options.fonts.map((name) => ({ fName: name, fFamily: name, fStyle: '', ascent: 73 })) },
  }),
  layers: createLayers(options.layers, options.frames),
});
