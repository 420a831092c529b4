import { useEffect } from 'react';
import { getBurnStatus, getClaimableBalanceForAccount } from 'src/shared/chain/claimContract';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { useAppDispatch } from 'src/shared/store/hooks';

/** Reads what the user can claim at the start, after a sign-in and whenever the app comes back. */
export function useClaimableBalance(): void {
  const dispatch = useAppDispatch();
  const isSignedIn = useSignedIn();

  const read = () => {
    if (!isSignedIn) return;
    void dispatch(getClaimableBalanceForAccount());
    void dispatch(getBurnStatus());
  };

  // eslint-disable-next-line react-hooks/exhaustive-deps
  useEffect(read, [isSignedIn]);
  useAppState({ didBecomeActive: read });
}
