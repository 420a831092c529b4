import { useEffect } from 'react';
import { getBurnStatus, getClaimableBalanceForAccount } from 'src/shared/chain/claimContract';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import { getAftermath } from 'src/shared/relayer/metaSelectors';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { readWhatIsOwed } from '../store/settleClaim';

/** Keeps up to date what was minted for the user's steps. */
export function useClaimableBalance(): void {
  const dispatch = useAppDispatch();
  useRefreshWhileSignedIn(() => {
    void dispatch(getClaimableBalanceForAccount());
    void dispatch(getBurnStatus());
  });

  // A claim whose end was not seen: the relayer's word on it may come minutes later, with the sheet long closed.
  const aftermath = useAppSelector(getAftermath('claim_all'));
  useEffect(() => {
    if (aftermath && !aftermath.isAsking) dispatch(readWhatIsOwed());
  }, [aftermath, dispatch]);
}
