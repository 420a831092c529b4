import { useEffect } from 'react';
import { setSpareInterval } from '../setSpareInterval';

/** Runs the callback every `ms` while its host is mounted, in spare time. A change of either starts the timer anew. */
export function useSetInterval(callback: () => void, ms: number): void {
  useEffect(() => setSpareInterval(callback, ms), [callback, ms]);
}
