import { useState } from 'react';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useMount } from 'src/shared/hooks/useMount';
import { withDeadline } from 'src/shared/relayer/withDeadline';

interface Read extends PromiseLike<{ isError: boolean }> {
  abort(): void;
  unsubscribe(): void;
}

/**
 * The read with which a screen opens; true until it has ended. Later reads of the same thing, such as those after a
 * network gap, are none of its business: they neither bring the loader back nor close the screen.
 * `onFailed` leaves the screen, or gives what it goes on with.
 */
export function useOpeningRead(start: () => Read, onFailed: () => unknown): boolean {
  const [isRunning, setRunning] = useState(true);
  const fail = useLatest(onFailed);

  useMount(() => {
    let isShown = true;
    const read = withDeadline(start());
    void read.then(({ isError }) => {
      if (isShown && (!isError || fail.current())) setRunning(false);
    });
    return () => {
      isShown = false;
      read.unsubscribe();
    };
  });

  return isRunning;
}
