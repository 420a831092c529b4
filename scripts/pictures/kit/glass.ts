/*
 * Draws panes of dark glass and a phone made from one. box writes a rectangle, filled adds a
 * gradient to a shape, pane joins them with a shadow and a lit edge, and phone stacks boxes round
 * a pane and puts the caller's layers on top.
 */
import { Lights, glow, gradient } from './grounds';
import { group, newId, type Layer } from './picture';

export const box = (x: number, y: number, width: number, height: number, radius: number, paint: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" ${paint}/>`;

/**
 * Hands the finished fill attribute to "draw", so the caller need not know the gradient's id.
 */
export const filled = (colors: string[], draw: (paint: string) => string, across = 0) => {
  const id = newId();
  return gradient(id, colors, across) + draw(`fill="url(#${id})"`);
};

/** A pane of dark glass with a lit edge. */
export function pane(x: number, y: number, width: number, height: number, radius = 16) {
  const [edge, shadow] = [newId(), newId()];
  // The edge is drawn outside the filtered group, so just the body casts the shadow. The filter's
  // area reaches further below than above because the shadow falls 8 down.
  return `${gradient(edge, ['#E9B8FF', '#7A2CFF', '#FF0D75'], 0.6)}
    <filter id="${shadow}" x="-30%" y="-30%" width="160%" height="170%"><feDropShadow dy="8" stdDeviation="8" flood-color="#05010F" flood-opacity="0.6"/></filter>
    <g filter="url(#${shadow})">${filled(['#3A1470', '#1A0A3C'], (paint) => box(x, y, width, height, radius, paint), 0.4)}</g>
    ${box(x, y, width, height, radius, `fill="none" stroke="url(#${edge})" stroke-width="1.4" opacity="0.8"`)}`;
}

/** A phone of 124 by 236 around "x, y". What it shows is drawn around 0, 0. */
export const phone = (x: number, y: number, rotate: number, ...screen: Layer[]) =>
  group(
    [
      box(-58, -114, 124, 236, 24, 'fill="#2B0B52"'),
      pane(-62, -118, 124, 236, 24),
      box(-56, -112, 112, 224, 19, 'fill="#0E0524"'),
      glow(Lights.violet, { x: 0, y: -20, size: 112, opacity: 0.7 }),
      box(-17, -106, 34, 9, 4.5, 'fill="#2B1257"'),
      ...screen,
    ],
    `transform="translate(${x} ${y}) rotate(${rotate})"`,
  );
