const UNITS: [size: number, letter: string][] = [
  [1e6, 'M'],
  [1e3, 'K'],
];

/** A limit in a few characters: 1,500 becomes 2K. */
export function shortenNumber(value: number): string | undefined {
  if (Number.isNaN(value)) return undefined;
  const unit = UNITS.find(([size]) => value >= size);
  return unit ? Math.round(value / unit[0]) + unit[1] : String(value);
}
