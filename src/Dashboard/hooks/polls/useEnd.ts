import { useState } from 'react';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import type { Proposal } from '../../store/polls/records';

/** What a timer can wait at most. */
const LONGEST_WAIT = 2 ** 31 - 1;

/** Draws the screen again at the moment in which its poll or topic ends. */
export function useEnd(record?: Proposal): void {
  const [now, setNow] = useState(() => Date.now());
  const left = record?.expires_at ? record.expires_at * 1000 - now : 0;
  useTimeout(() => setNow(Date.now()), left > 0 ? Math.min(left, LONGEST_WAIT) : undefined);
}
