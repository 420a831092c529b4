import { useState } from 'react';
import { useTimer } from 'src/shared/hooks/useTimer';

/** Counts down whole seconds until it is paused, and on while the app is in the background. */
export function useCountdown(seconds: number) {
  const left = useTimer(seconds);
  const [heldAt, setHeldAt] = useState<number>();
  return {
    secondsLeft: heldAt ?? left,
    isPaused: heldAt !== undefined,
    pause: () => setHeldAt((held) => held ?? left),
  };
}
