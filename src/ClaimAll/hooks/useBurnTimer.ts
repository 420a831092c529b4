import { useCallback, useSyncExternalStore } from 'react';
import { getBurnStatus } from 'src/shared/chain/balances/balancesSelectors';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useAppSelector } from 'src/shared/store/hooks';
import { nowInSeconds } from 'src/utils/nowInSeconds';

/** Times in seconds. They are negative once their moment has passed, and infinite while there is none. */
interface BurnTimes {
  /** The time until the oldest minted tokens burn. */
  nextBurnAfter: number;
  /** The time until burning starts at all. */
  burnWillStartAfter: number;
}

function getBurnTimes(status: ReturnType<typeof getBurnStatus>): BurnTimes {
  if (!status) return { nextBurnAfter: Infinity, burnWillStartAfter: Infinity };
  const base = nowInSeconds() - status.burn_period;
  return {
    nextBurnAfter: status.min_claimable_ts ? status.min_claimable_ts - base : Infinity,
    burnWillStartAfter: status.claim_period_refreshed_at - base,
  };
}

/** What `pick` makes of the running times. The caller is drawn again only when that changes. */
export function useBurnTimer<Value extends number | boolean>(pick: (times: BurnTimes) => Value): Value {
  const status = useAppSelector(getBurnStatus);
  const isTicking = useAppState() !== 'background' && status !== undefined;
  const subscribe = useCallback(
    (tick: () => void) => {
      const timer = isTicking ? setInterval(tick, 1000) : undefined;
      return () => clearInterval(timer);
    },
    [isTicking],
  );
  return useSyncExternalStore(subscribe, () => pick(getBurnTimes(status)));
}
