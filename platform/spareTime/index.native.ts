import { runAsSpareWork } from './spareWork';

/** A phone draws its frames on a thread of their own, so the scripts' work need not wait for them. */
export function inSpareTime(work: () => void): () => void {
  const timer = setTimeout(() => runAsSpareWork(work));
  return () => clearTimeout(timer);
}

export const noteMovement = (): void => undefined;
