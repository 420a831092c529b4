import { useEffect } from 'react';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import type { StartUpHook } from 'src/shared/startUp';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getMayPlay } from './store/accessSelectors';
import { getPlayer } from './store/heroRequests';
// Logging out clears the pictures, also when the game was never opened since the start.
import './store/legsImages';

function usePlayerUpdate(): void {
  const dispatch = useAppDispatch();
  const isSignedIn = useSignedIn();
  const mayPlay = useAppSelector(getMayPlay);
  useEffect(() => {
    if (isSignedIn && mayPlay) void dispatch(getPlayer());
  }, [dispatch, isSignedIn, mayPlay]);
}

export const hooks: StartUpHook[] = [usePlayerUpdate];
