/*
 * Tests how shares become slices of the half ring and how a touched point is matched to a slice.
 */
import { findSlice, getAngleOfPoint } from '../../shared/PieChart/geometry';
import { divideRing } from './useData';

/**
 * Lays the sweeps out one after another from 20, where the other tokens begin behind Roziv's 10
 * and a gap of 10.
 */
const place = (shares: number[]) => {
  const { sweeps, gap } = divideRing(shares);
  let next = 20;
  return sweeps.map((sweep) => {
    const slice = [next, next + sweep].map((angle) => Number(angle.toFixed(3)));
    next += sweep + gap;
    return slice;
  });
};

// In the last case 140 degrees are left after two gaps. A share of 0.05 would get 7 of them, but
// 10 are expected, which leaves 120 for the first.
it.each([
  [[5], [[20, 180]]],
  [
    [3, 3],
    [
      [20, 95],
      [105, 180],
    ],
  ],
  [
    [0.9, 0.05, 0.05],
    [
      [20, 140],
      [150, 160],
      [170, 180],
    ],
  ],
])('gives shares of %j their places on the ring', (shares, slices) => {
  expect(place(shares)).toEqual(slices);
});

it('fills the ring with any number of tokens, whatever they are worth', () => {
  // With gaps of 10, 17 slices would spend all 160 degrees on gaps, so larger counts need narrower
  // ones.
  for (const count of [1, 2, 9, 10, 12, 16, 17, 20, 60]) {
    const worthless = Array.from({ length: count }, () => 0);
    const uneven = [1_000_000, ...worthless.slice(1)];
    for (const shares of [worthless, uneven]) {
      const slices = place(shares);
      expect(slices[0]![0]).toBe(20);
      expect(slices.at(-1)![1]).toBeCloseTo(180, 2);
      expect(slices.every(([from, to]) => to! > from!)).toBe(true);
    }
    const [width, ...others] = place(worthless).map(([from, to]) => to! - from!);
    for (const other of others) expect(other).toBeCloseTo(width!, 2);
  }
});

it('finds the slice under a finger, with borders in the middle of the gaps', () => {
  const radius = 170;
  // Gives the angle of a point 150 from the centre; 0 lies at the left end and 90 at the top.
  const at = (angle: number) => {
    const turn = (angle * Math.PI) / 180;
    return getAngleOfPoint(radius - 150 * Math.cos(turn), radius - 150 * Math.sin(turn), radius);
  };
  // The first slice ends at 120 and the second starts at 130, so the border is expected at 125.
  expect([0, 124, 126, 180].map((angle) => findSlice(at(angle), [0, 130]))).toEqual([0, 0, 1, 1]);
  // This point lies 5 below the ring's base line, at its right end, and still belongs to the last
  // slice.
  expect(findSlice(getAngleOfPoint(330, 175, radius), [0, 130])).toBe(1);
});
