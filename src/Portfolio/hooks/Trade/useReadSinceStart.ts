import { useState } from 'react';

const startedAt = Date.now();

/**
 * For answers that are kept for good: the option by which a screen reads them again when it is the first one since the
 * start of the app.
 */
export function useReadSinceStart() {
  const [secondsSinceStart] = useState(() => Math.max((Date.now() - startedAt) / 1000, 1));
  return { refetchOnMountOrArgChange: secondsSinceStart };
}
