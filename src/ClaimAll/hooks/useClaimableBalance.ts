import { getBurnStatus, getClaimableBalanceForAccount } from 'src/shared/chain/claimContract';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import { useAppDispatch } from 'src/shared/store/hooks';

/** Keeps up to date what was minted for the user's steps. */
export function useClaimableBalance(): void {
  const dispatch = useAppDispatch();
  useRefreshWhileSignedIn(() => {
    void dispatch(getClaimableBalanceForAccount());
    void dispatch(getBurnStatus());
  });
}
