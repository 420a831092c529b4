import { useEffect, useEffectEvent } from 'react';
import { sleep } from 'src/utils/sleep';

/** Asks while it is needed, with a pause after each answer. What has failed is asked again, too. */
export function useAskAgain(isNeeded: boolean, ask: () => Promise<unknown>, pause: number): void {
  const askOnce = useEffectEvent(ask);
  useEffect(() => {
    if (!isNeeded) return;
    let isCurrent = true;
    void (async () => {
      while (isCurrent) {
        await askOnce().catch(() => undefined);
        await sleep(pause);
      }
    })();
    return () => void (isCurrent = false);
  }, [isNeeded, pause]);
}
