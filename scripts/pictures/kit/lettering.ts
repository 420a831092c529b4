import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import opentype from 'opentype.js';
import { gradient } from './grounds';
import { newId, type Layer } from './picture';

interface Lettering {
  /** The middle of the line, and its base. */
  x: number;
  y: number;
  size: number;
  /** A weight of the app's text font, or the Hero game's own font. */
  face?: 'Medium' | 'Bold' | 'Black' | 'Hero';
  /** Extra room after each letter. */
  spacing?: number;
}

/** The outline of a line of text, as the `d` of a path. */
export function lettering(text: string, { x, y, size, face = 'Black', spacing = 0 }: Lettering): string {
  const name = face === 'Hero' ? 'Tomorrow-BoldItalic' : `Inter-${face}`;
  const file = readFileSync(join(__dirname, `../../../assets/fonts/${name}.ttf`));
  const font = opentype.parse(new Uint8Array(file).buffer);
  const glyphs = [...text].map((letter) => font.charToGlyph(letter));
  const widths = glyphs.map(({ advanceWidth = 0 }) => (advanceWidth * size) / font.unitsPerEm + spacing);
  const sum = (count: number) => widths.slice(0, count).reduce((all, width) => all + width, 0);
  const left = x - (sum(widths.length) - spacing) / 2;
  return glyphs
    .flatMap((glyph, index) => glyph.getPath(left + sum(index), y, size).commands)
    .map(({ type, ...at }) => {
      const points = at as Record<string, number>;
      return (
        type + ['x1', 'y1', 'x2', 'y2', 'x', 'y'].flatMap((key) => points[key]?.toFixed(2) ?? []).join(' ')
      );
    })
    .join('');
}

/** Letters with depth. */
export function wordMark(d: string, depth: number, colors: string[], sideColor: string): Layer {
  const face = newId();
  const slices = Array.from(
    { length: depth * 3 },
    (_, step) => `<path transform="translate(${step / 6} ${step / 3})" d="${d}"/>`,
  );
  return `${gradient(face, colors)}<g fill="${sideColor}" stroke="${sideColor}" stroke-width="${depth / 2}" stroke-linejoin="round">${slices.join('')}</g>
    <path d="${d}" fill="url(#${face})"/>`;
}
