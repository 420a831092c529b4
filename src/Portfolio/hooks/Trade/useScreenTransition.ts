/*
 * Turns true at the first start of a transition and never goes back while the screen is mounted.
 */
import { useState } from 'react';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';

/** Whether the screen's opening has begun. */
export function useScreenTransition(options: Parameters<typeof useScreenTransitionEffect>[0] = {}): boolean {
  const [hasBegun, setHasBegun] = useState(false);
  useScreenTransitionEffect({
    ...options,
    // Stands after the spread and so replaces the caller's handler, which it has to call itself.
    onTransitionStart() {
      setHasBegun(true);
      return options.onTransitionStart?.();
    },
  });
  return hasBegun;
}
