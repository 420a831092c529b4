/** Turns "#rrggbb" or "rgb(r, g, b)" into the format's red, green, blue and opacity from 0 to 1. */
export function toUnitColor(color: string): [number, number, number, number] {
  const parts = color.startsWith('#')
    ? [1, 3, 5].map((start) => parseInt(color.slice(start, start + 2), 16))
    : (color.match(/[\d.]+/g) ?? []).map(Number);
  const [r = 0, g = 0, b = 0] = parts;
  return [r / 255, g / 255, b / 255, 1];
}
