import { useEffect, type EffectCallback } from 'react';

/** Runs the effect once, when the view is first shown; what it returns runs when the view goes away. */
export function useMount(effect: EffectCallback): void {
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useEffect(effect, []);
}
