import { useState } from 'react';
import { getOptedInOffers } from 'src/Rewards/store/rewardsSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { allOf } from 'src/shared/store/reading';
import { getHistoryPurchases } from '../store/rewardsV2Selectors';
import { useHistoryReadings } from './useHistoryReadings';

/**
 * Whether the user has entered a draw or bought something, or nobody can tell: codes that were paid for lie there. Who
 * asks for the tab, as by a link that starts the app, sees it from the first. For anybody else it doesn't come while the
 * lists are on their way: it might go again.
 */
export function useShowHistoryTab(isAskedFor: boolean): boolean {
  const hasHistory = useAppSelector(
    (state) => getOptedInOffers(state).length > 0 || getHistoryPurchases(state).length > 0,
  );
  const { draws, purchases } = useHistoryReadings();
  const { isKnown, hasFailed } = allOf(draws, purchases);
  // The tab stays during another try, which is offered there.
  const [isInDoubt, setInDoubt] = useState(false);
  if (hasFailed && !isInDoubt) setInDoubt(true);
  return hasHistory || (!isKnown && (isInDoubt || isAskedFor));
}
