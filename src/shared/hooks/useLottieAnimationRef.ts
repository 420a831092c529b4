import { useCallback, useMemo, useRef } from 'react';
import type { AnimationHandle } from 'platform/animation/types';

/** Plays an animation on command: give `setRef` to the view. With `autoPlay` a view starts once attached. */
export function useLottieAnimationRef(autoPlay = true) {
  const view = useRef<AnimationHandle>(null);

  const setRef = useCallback(
    (next: AnimationHandle | null) => {
      if (next === view.current) return;
      view.current?.reset();
      view.current = next;
      if (autoPlay) next?.play();
    },
    [autoPlay],
  );

  const commands = useMemo<AnimationHandle>(
    () => ({
      play: (from, to) => view.current?.play(from, to),
      pause: () => view.current?.pause(),
      resume: () => view.current?.resume(),
      reset: () => view.current?.reset(),
    }),
    [],
  );

  return { setRef, ...commands };
}
