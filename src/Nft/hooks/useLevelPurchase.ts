import { useRef, useState } from 'react';
import { changeOnce } from 'src/shared/api/changeOnce';
import { useAppStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { getLegs, getPlayer, levelUpLegs } from '../store/heroRequests';
import type { Legs } from '../store/records';

type PurchaseState = 'idle' | 'running' | 'failed';

/** Buys the next level of a pair, once, however often it is pressed and whichever answers get lost. */
export function useLevelPurchase(legs: Legs) {
  const store = useAppStore();
  const { dispatch } = store;
  const [state, setState] = useState<PurchaseState>('idle');
  const [bought, setBought] = useState<Legs>();
  const isRunning = useRef(false);

  async function purchase(): Promise<Legs> {
    const { next_level: level, id } = legs;
    if (!level) throw new Error('There is no level to buy');
    const session = watchSession(store);
    const read = () => dispatch(getLegs({ id })).unwrap();
    const before = await read();
    if (before.level >= level.number) return before;
    // What is paid is what the screen has said.
    if (before.next_level && before.next_level.price > level.price) throw new Error('The price has risen');
    session.ensureCurrent();
    return changeOnce(
      session,
      () => dispatch(levelUpLegs({ legsId: id, levelId: level.id })).unwrap(),
      async () => {
        const now = await read();
        return now.level >= level.number && now;
      },
    );
  }

  /** Tells whether the level is there, and why it isn't. */
  async function buy(onFail?: (error: unknown) => void): Promise<boolean> {
    if (isRunning.current) return true;
    isRunning.current = true;
    setState('running');
    try {
      setBought(await purchase());
      return true;
    } catch (error) {
      setState('failed');
      onFail?.(error);
      return false;
    } finally {
      isRunning.current = false;
      // The next level is checked against what is left.
      void dispatch(getPlayer());
    }
  }

  return { buy, bought, state };
}
