import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { inSpareTime } from 'platform/spareTime';

/** Whether the card around is in view, or one drag away. */
export const IsCardNear = createContext(true);

/**
 * A piece of a card that is small enough to be drawn between two frames. While the card is far off, the piece comes
 * and changes in spare time; pieces within it take their own turns.
 */
export function Unhurried({ children }: { children: ReactNode }) {
  const [drawn, setDrawn] = useState<ReactNode>(null);
  const isBehind = drawn !== children;
  // Only a piece that is behind needs to hear that the card has come near.
  if (isBehind && use(IsCardNear)) setDrawn(children);
  useEffect(() => {
    if (isBehind) return inSpareTime(() => setDrawn(children));
  }, [children, isBehind]);
  return drawn;
}
