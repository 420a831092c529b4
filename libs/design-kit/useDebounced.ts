import { useEffect, useRef } from 'react';

/** Merges calls that follow each other within the delay into one, that long after the last. 0 calls at once. */
export function useDebounced(action: (() => void) | undefined, delay: number): () => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    if (delay <= 0) return action?.();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => action?.(), delay);
  };
}
