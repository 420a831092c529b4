import { useState } from 'react';

const startedAt = Date.now();

/**
 * The option by which a screen reads answers again that are otherwise kept for good, when it is the first one since the
 * start of the app.
 */
export function useReadSinceStart() {
  const [secondsSinceStart] = useState(() => Math.max((Date.now() - startedAt) / 1000, 1));
  return { refetchOnMountOrArgChange: secondsSinceStart };
}
