import { getIsRavovozodConnected } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { getAreCardsLocked } from '../../../store/cardSelectors';
import { ClaimingState } from '../../../store/claimings';
import { useAllowClaimWithNoRavovozod } from '../../../flags';

/** What a guarded card shows at its foot: never both of them. */
export function useShowRavovozodConnectionBasedCta(state: ClaimingState) {
  const isGuarded = useAllowClaimWithNoRavovozod();
  const isConnected = useAppSelector(getIsRavovozodConnected);
  return {
    showConnectRavovozod: isGuarded && !isConnected && state === ClaimingState.UNCLAIMABLE,
    showLockedView: useAppSelector(getAreCardsLocked),
  };
}
