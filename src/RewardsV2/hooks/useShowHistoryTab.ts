import { useState } from 'react';
import { getOptedInOffers } from 'src/Rewards/store/rewardsSelectors';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useAppSelector } from 'src/shared/store/hooks';
import { getHistoryPurchases } from '../store/rewardsV2Selectors';
import { useHistoryReadings } from './useHistoryReadings';

/** A tab that comes for a moment and goes again would only disturb whoever has no history. */
const PATIENCE = 2000;

/**
 * Whether the user has entered a draw or bought something, or nobody can tell: codes that were paid for lie there. Who
 * asks for the tab, as by a link that starts the app, sees it from the first.
 */
export function useShowHistoryTab(isAskedFor: boolean): boolean {
  const hasHistory = useAppSelector(
    (state) => getOptedInOffers(state).length > 0 || getHistoryPurchases(state).length > 0,
  );
  const { draws, purchases } = useHistoryReadings();
  const isKnown = draws.isKnown && purchases.isKnown;
  const [isLate, setLate] = useState(false);
  useTimeout(() => setLate(true), isKnown ? undefined : PATIENCE);
  return hasHistory || (!isKnown && (isLate || isAskedFor));
}
