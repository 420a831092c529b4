/*
 * Pauses the running animations of a view's own element when a shared value turns true, and plays
 * the paused ones again when it turns false.
 */
import { useAnimatedReaction } from 'react-native-reanimated';
import { toElement } from '../toElement';
import type { UsePauseWhile } from './types';

export const usePauseWhile: UsePauseWhile = (view, isCovered) =>
  useAnimatedReaction(
    () => isCovered?.get() ?? false,
    (now, before) => {
      // On the first run `before` is null and counts as false, so a view that starts uncovered is
      // left alone.
      if (now === (before ?? false) || !view.current) return;
      for (const animation of toElement(view.current).getAnimations()) {
        if (now && animation.playState === 'running') animation.pause();
        if (!now && animation.playState === 'paused') animation.play();
      }
    },
    [isCovered],
  );
