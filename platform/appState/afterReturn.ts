import { appState } from './index';

/** Calls back so many milliseconds after each return of the app, unless it has left again. Gives what ends that. */
export function afterReturn(delay: number, listener: () => void): () => void {
  let hasLeft = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = appState.subscribe((status) => {
    clearTimeout(timer);
    // Android may tell of an app in front that it is there, though it has never left.
    if (status !== 'active') hasLeft = true;
    else if (hasLeft) timer = setTimeout(listener, delay);
  });
  return () => {
    clearTimeout(timer);
    stop();
  };
}
