const UNITS: [least: number, size: number, letter: string][] = [
  [1e9, 1e9, 'B'],
  [1e6, 1e6, 'M'],
  [1e5, 1e3, 'K'],
];

/** Fits an amount into a pill: 99,999 stays as it is, 100,000 becomes 100K. */
export function shortenNumber(value: number, format: (value: number) => string): string {
  const unit = UNITS.find(([least]) => value >= least);
  return unit ? format(Math.trunc(value / unit[1])) + unit[2] : format(value);
}
