import { useEffect } from 'react';

/** Runs the callback every `ms` while its host is mounted. A change of either starts the timer anew. */
export function useSetInterval(callback: () => void, ms: number): void {
  useEffect(() => {
    const timer = setInterval(callback, ms);
    return () => clearInterval(timer);
  }, [callback, ms]);
}
