import { toUnitColor } from './toUnitColor';
import type { ColorFilter } from './types';

interface Item {
  nm?: string;
  ty?: string | number;
  c?: { a: number; k: number[] };
  shapes?: Item[];
  it?: Item[];
}

const paint = (item: Item, color: number[]) => {
  if (item.ty === 'fl' || item.ty === 'st') item.c = { a: 0, k: color };
  (item.shapes ?? item.it)?.forEach((child) => paint(child, color));
};

const paintPath = (items: Item[], [name, ...rest]: string[], color: number[]) => {
  for (const item of items.filter(({ nm }) => nm === name)) {
    if (rest.length === 0) paint(item, color);
    else paintPath(item.shapes ?? item.it ?? [], rest, color);
  }
};

/** Colours the fills and strokes that each key path names, in place. */
export function recolor(layers: object[], filters: readonly ColorFilter[]) {
  for (const { keypath, color } of filters)
    paintPath(layers as Item[], keypath.split('.'), toUnitColor(color));
}
