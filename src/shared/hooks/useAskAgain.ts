import { useEffect, useEffectEvent } from 'react';
import { sleep } from 'src/utils/sleep';

/** Asks while it is needed, with a pause after each answer, and first after `delay`. What has failed is asked again, too. */
export function useAskAgain(
  isNeeded: boolean,
  ask: () => Promise<unknown>,
  pause: number,
  delay?: number,
): void {
  const askOnce = useEffectEvent(ask);
  useEffect(() => {
    if (!isNeeded) return;
    let isCurrent = true;
    void (async () => {
      if (delay) await sleep(delay);
      while (isCurrent) {
        await askOnce().catch(() => undefined);
        await sleep(pause);
      }
    })();
    return () => void (isCurrent = false);
  }, [delay, isNeeded, pause]);
}
