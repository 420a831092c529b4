import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { sleep } from 'src/utils/sleep';

/** The server closes a battle a moment after its time is up. */
const DELAY = 3000;

/** Reads a list again and again while it lacks something, and its screen is in view. */
export function useLateReload(reload: () => Promise<unknown>, isLacking: boolean): void {
  const isWaiting = useIsFocused() && isLacking;
  useEffect(() => {
    if (!isWaiting) return;
    let isOver = false;
    const read = async () => {
      await sleep(DELAY);
      while (!isOver) {
        await reload();
        await sleep(DELAY);
      }
    };
    void read();
    return () => {
      isOver = true;
    };
  }, [isWaiting, reload]);
}
