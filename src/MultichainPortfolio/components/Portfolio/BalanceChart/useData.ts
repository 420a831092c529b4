import { useMemo } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';
import { getFiatBalancesOfOtherTokens, getOtherTokens } from '../../../store/multichainSelectors';
import type { Slice } from '../../shared/PieChart/geometry';

/** What is left of the half ring beside the slice of Roziv and the gap after it. */
const START = 20;
const ROOM = 180 - START;
const GAP = 10;
const SMALLEST = 10;

/** How wide each slice is, and the gaps between them. Shares are any figures that aren't negative. */
export function divideRing(shares: readonly number[]): { sweeps: number[]; gap: number } {
  const count = shares.length;
  const isCrowded = ROOM - (count - 1) * GAP <= 0;
  const gap = isCrowded ? ROOM / (2 * count - 1) : GAP;
  const available = ROOM - (count - 1) * gap;
  const total = shares.reduce((sum, share) => sum + share, 0);
  const fractions = shares.map((share) => (total > 0 ? share / total : 1 / count));

  const smallest = Math.min(SMALLEST, available / count);
  const isPinned = (fraction: number) => fraction * available < smallest;
  const free = fractions.filter((fraction) => !isPinned(fraction)).reduce((sum, one) => sum + one, 0);
  const rest = available - smallest * fractions.filter(isPinned).length;
  const sweeps = fractions.map((fraction) => (isPinned(fraction) ? smallest : (fraction / free) * rest));
  const excess = available / sweeps.reduce((sum, sweep) => sum + sweep, 0);
  return { sweeps: sweeps.map((sweep) => sweep * excess), gap };
}

/** The slices of all tokens but Roziv, by their worth. */
export function useData(): Slice[] {
  const entries = useAppSelector(getOtherTokens);
  const worths = useAppSelector(getFiatBalancesOfOtherTokens);
  return useMemo(() => {
    const { sweeps, gap } = divideRing(worths.map(Number));
    let next = START;
    return entries.map(({ multichain_token }, index) => {
      const [fromAngle, toAngle] = [next, sweeps[index] ?? 0];
      next += toAngle + gap;
      return { fromAngle, toAngle, colors: ['#FF27E9', '#9F72FF'], iconUrl: multichain_token.icon_thumb_url };
    });
  }, [entries, worths]);
}
