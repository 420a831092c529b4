import { inSpareTime } from 'platform/spareTime';

/** An interval for work that may wait until the user's scroll is over. What was due meanwhile is done once. */
export function setSpareInterval(work: () => void, ms: number): () => void {
  let callOff: (() => void) | undefined;
  const timer = setInterval(() => {
    callOff?.();
    callOff = inSpareTime(work);
  }, ms);
  return () => {
    clearInterval(timer);
    callOff?.();
  };
}
