import { useEffect, useRef } from 'react';
import { getBurnStatus, getClaimableBalanceForAccount } from 'src/shared/chain/claimContract';
import { useAppDispatch } from 'src/shared/store/hooks';
import { useBurnTimer } from './useBurnTimer';

/** How long it takes until the chain's clock has surely passed the moment too. */
const CHAIN_DELAY = 5000;

/** Takes burned tokens off the offer. A late tick may skip 0, so it is the crossing that counts. */
export function useRefetchAtBurn(): void {
  const dispatch = useAppDispatch();
  const side = useBurnTimer(({ nextBurnAfter }) => Math.sign(nextBurnAfter));
  const wasAhead = useRef(side >= 0);
  const isAhead = side > 0;

  useEffect(() => {
    if (wasAhead.current && !isAhead) {
      setTimeout(() => {
        void dispatch(getClaimableBalanceForAccount());
        void dispatch(getBurnStatus());
      }, CHAIN_DELAY);
    }
    wasAhead.current = isAhead;
  }, [dispatch, isAhead]);
}
