import { useState } from 'react';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import type { Reading } from 'src/shared/store/reading';
import { getArenas } from '../store/heroRequests';
import { getArenas as getKnownArenas } from '../store/nftGameSelectors';

/** The game's home reads the arenas. Whoever comes without any has them read again. */
export function useArenasReading(): Reading {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector(getKnownArenas).length > 0;
  const [hasFailed, setFailed] = useState(false);
  const reload = async () => {
    setFailed(false);
    await dispatch(getArenas());
    // There always are some.
    setFailed(true);
  };
  useMount(() => {
    if (!isKnown) void reload();
  });
  return { isKnown, hasFailed, reload };
}
