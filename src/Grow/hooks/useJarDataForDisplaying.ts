import { useMemo } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';
import { getJarKey } from '../model/legacy';
import { getJarProfit, getJarProgress } from '../model/maths';
import type { Jar } from '../model/records';
import { getProgresses } from '../store/jarsSelectors';

/** Finer than any bar can show, and coarse enough that a tick doesn't draw the card again. */
const inSteps = (progress?: number) => progress && Math.floor(progress * 10_000) / 10_000;

/** What a card tells of a jar of the contract; nothing for one whose product isn't known. */
export function useJarDataForDisplaying(jar?: Jar) {
  const stored = useAppSelector((state) => jar && inSteps(getProgresses(state)[getJarKey(jar)]));
  return useMemo(() => {
    if (!jar?.product) return undefined;
    const { product } = jar;
    const progress = stored ?? getJarProgress(jar);
    return {
      isCompleted: progress === 1,
      isClosed: jar.state === 'closed',
      /** What the whole term brings. */
      profit: getJarProfit(jar, product).human,
      progress,
      product,
      /** Unix seconds. */
      endTime: Number(jar.created_at) + Number(product.lockup_seconds),
    };
  }, [jar, stored]);
}
