import { useRef, useState } from 'react';
import { BackgroundTasks } from 'src/shared/backgroundTasks';

/** Runs what a swipe has confirmed, once, and on while the app is in the background. */
export function useDirectRun() {
  const isTaken = useRef(false);
  const [{ isRunning, ended }, setState] = useState({ isRunning: false, ended: 0 });

  /** `onError` hears of the task's failure, and of a background service that could not start. */
  function run(task: () => Promise<void>, onError: (error: unknown) => void | Promise<void>): void {
    // Set at the swipe: the service takes its time to start.
    if (isTaken.current) return;
    isTaken.current = true;
    setState((state) => ({ ...state, isRunning: true }));

    const end = () => {
      isTaken.current = false;
      setState((state) => ({ isRunning: false, ended: state.ended + 1 }));
    };
    let hasBegun = false;
    const guarded = () => {
      hasBegun = true;
      return task().catch(onError).finally(end);
    };
    BackgroundTasks.execute(guarded).catch((error: unknown) => {
      if (hasBegun) return;
      end();
      return onError(error);
    });
  }

  return {
    run,
    isRunning,
    /** For the swipe control, which has to begin anew after a run. */ swipeKey: ended,
  };
}
