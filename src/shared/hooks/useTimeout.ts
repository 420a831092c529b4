import { useEffect, useEffectEvent } from 'react';

/** Calls the latest callback once, `delay` ms after mounting or after the delay last changed; never without one. */
export function useTimeout(callback: () => void, delay: number | undefined): void {
  const fire = useEffectEvent(callback);
  useEffect(() => {
    if (delay === undefined) return;
    const timer = setTimeout(() => fire(), delay);
    return () => clearTimeout(timer);
  }, [delay]);
}
