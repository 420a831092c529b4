import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { inSpareTime } from 'platform/spareTime';
import { useLatest } from 'src/shared/hooks/useLatest';

const IsCardNear = createContext(true);
/** The same, for those that need not be drawn again when it changes. */
export const LatestNearness = createContext({ current: true });

/** Tells the pieces of a card whether it is near: in view, or one drag away. */
export const Nearness = ({ isNear, children }: { isNear: boolean; children: ReactNode }) => (
  <IsCardNear value={isNear}>
    <LatestNearness value={useLatest(isNear)}>{children}</LatestNearness>
  </IsCardNear>
);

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
