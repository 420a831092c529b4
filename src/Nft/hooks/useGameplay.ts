/*
 * Ties one game loop to the component that shows the road. The store's status drives the loop
 * through an effect, the loop hands its steps to a pool, and the pooled tiles become state that
 * redraws the view.
 */
import { useEffect, useState } from 'react';
import { useStopwatch } from 'platform/stopwatch';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { useLatest } from 'src/shared/hooks/useLatest';
import { GameLoop, type RunSetup } from '../model/GameLoop';
import { StepsPool, type PooledStep } from '../model/StepsPool';
import { getNftGameConfig, getNftGameStatus } from '../store/nftGameSelectors';

export const useGameConfig = () => useAppSelector(getNftGameConfig);
export const useGameStatus = () => useAppSelector(getNftGameStatus);

/** Runs the game on a road, for as long as that is there. */
export function useGameplay(setup: RunSetup) {
  const store = useAppStore();
  const status = useGameStatus();
  const stopwatch = useStopwatch();
  const latest = useLatest(setup);
  const [tiles, setTiles] = useState<readonly PooledStep[]>([]);
  // Built once in the state initialiser, so renders share one loop and pool; the getter lets it
  // read the newest setup.
  const [loop] = useState(() => {
    const pool = new StepsPool();
    return new GameLoop(
      store,
      stopwatch,
      () => latest.current,
      (steps) => setTiles(pool.assign(steps)),
    );
  });
  useEffect(() => loop.handleStatus(status), [loop, status]);
  // Hands over loop.end as the cleanup, so it runs on unmount.
  useEffect(() => loop.end, [loop]);
  return { tiles, stopwatch, registerStep: loop.registerStep, onTap: loop.handleTaps };
}
