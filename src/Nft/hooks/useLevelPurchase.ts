import { useRef, useState } from 'react';
import { useAppDispatch } from 'src/shared/store/hooks';
import { getLegs, getPlayer, levelUpLegs } from '../store/heroRequests';
import type { Legs } from '../store/records';

type PurchaseState = 'idle' | 'running' | 'failed';

/** Purchases that were sent, by legs and level. Whoever has left after a failure may come back for the same level. */
const tried = new Set<string>();

/** Buys the next level of a pair, once, however often it is pressed and whichever answers get lost. */
export function useLevelPurchase(legs: Legs) {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<PurchaseState>('idle');
  const [bought, setBought] = useState<Legs>();
  const isRunning = useRef(false);

  async function purchase(): Promise<Legs> {
    const { next_level: level, id } = legs;
    if (!level) throw new Error('There is no level to buy');
    const purchased = `${id}/${level.id}`;
    const read = dispatch(getLegs({ id })).unwrap();
    // Perhaps only the answer was lost. As long as that can't be told, nothing is paid again.
    const now = await (tried.has(purchased) ? read : read.catch(() => legs));
    if (now.level >= level.number) return now;
    // What is paid is what the screen has said.
    if (now.next_level && now.next_level.price > level.price) throw new Error('The price has risen');
    tried.add(purchased);
    return dispatch(levelUpLegs({ legsId: id, levelId: level.id })).unwrap();
  }

  /** Tells whether the level is there. */
  async function buy(): Promise<boolean> {
    if (isRunning.current) return true;
    isRunning.current = true;
    setState('running');
    try {
      setBought(await purchase());
      // The next level is checked against what is left.
      void dispatch(getPlayer());
      return true;
    } catch {
      setState('failed');
      return false;
    } finally {
      isRunning.current = false;
    }
  }

  return { buy, bought, state };
}
