import { useIsFocused } from '@react-navigation/native';
import { isRejected } from '@reduxjs/toolkit';
import { useCallback, useEffect, useRef, useState } from 'react';

/** The server closes a battle a moment after its time is up. */
const DELAY = 3000;

/**
 * Gives what has a list read again a little later: once, however many ask for it, and only while its screen is in view.
 * It is another one after each load, also after one that has failed, so that whoever still waits asks again.
 */
export function useLateReload(reload: () => Promise<unknown>, list: readonly unknown[]) {
  const isFocused = useIsFocused();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [failures, setFailures] = useState(0);

  useEffect(() => {
    if (!isFocused) return;
    return () => {
      clearTimeout(timer.current);
      timer.current = undefined;
    };
  }, [isFocused]);

  return useCallback(() => {
    if (!isFocused || timer.current !== undefined) return;
    timer.current = setTimeout(() => {
      timer.current = undefined;
      void reload().then((answer) => {
        if (isRejected(answer)) setFailures((count) => count + 1);
      });
    }, DELAY);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- see above
  }, [isFocused, reload, list, failures]);
}
