import { useCallback, useSyncExternalStore } from 'react';
import { getBurnStatus } from 'src/shared/chain/balances/balancesSelectors';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useAppSelector } from 'src/shared/store/hooks';

const getUnixNow = () => Math.floor(Date.now() / 1000);

/**
 * Seconds until the oldest minted tokens burn, and until burning starts at all. They are negative once their moment
 * has passed, and infinite while there is none.
 */
export function useBurnTimer() {
  const status = useAppSelector(getBurnStatus);
  const isTicking = useAppState() !== 'background' && status !== undefined;
  const subscribe = useCallback(
    (tick: () => void) => {
      const timer = isTicking ? setInterval(tick, 1000) : undefined;
      return () => clearInterval(timer);
    },
    [isTicking],
  );
  const now = useSyncExternalStore(subscribe, getUnixNow);

  if (!status) return { nextBurnAfter: Infinity, burnWillStartAfter: Infinity };
  const base = now - status.burn_period;
  return {
    nextBurnAfter: status.min_claimable_ts ? status.min_claimable_ts - base : Infinity,
    burnWillStartAfter: status.claim_period_refreshed_at - base,
  };
}
