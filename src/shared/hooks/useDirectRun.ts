import { useRef, useState } from 'react';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { useIsSameUser } from './useIsSameUser';
import { useWhileInFront } from './useWhileInFront';

/**
 * Runs what a swipe has confirmed, once, and on when its screen is left or the app goes to the background. Whoever has the
 * phone after a log-out hears of no failure.
 */
export function useDirectRun() {
  const isSameUser = useIsSameUser();
  const isTaken = useRef(false);
  const [state, setState] = useState({ isRunning: false, ended: 0 });
  const { isRunning, ended } = useWhileInFront(state);

  function run(task: () => Promise<void>, onError: (error: unknown) => void | Promise<void>): void {
    // Set at the swipe: the phone's service takes its time to start.
    if (isTaken.current) return;
    isTaken.current = true;
    setState((now) => ({ ...now, isRunning: true }));
    const end = () => {
      isTaken.current = false;
      setState((now) => ({ isRunning: false, ended: now.ended + 1 }));
    };
    void BackgroundTasks.run(task)
      .catch((error: unknown) => (isSameUser() ? onError(error) : undefined))
      .finally(end);
  }

  return {
    run,
    isRunning,
    /** For the swipe control, which has to begin anew after a run. */ swipeKey: ended,
  };
}
