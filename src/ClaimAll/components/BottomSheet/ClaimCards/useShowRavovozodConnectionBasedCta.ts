import { getIsRavovozodConnected } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { useIsFraudCheckPassed } from '../../../hooks/useClaimAllCards';
import { ClaimingState } from '../../../store/claimings';
import { useAllowClaimWithNoRavovozod } from '../../../flags';

/** A user of the companion app whom the fraud check has yet to pass can't claim what it guards. */
export function useIsCardLocked(): boolean {
  const isGuarded = useAllowClaimWithNoRavovozod();
  const isConnected = useAppSelector(getIsRavovozodConnected);
  const isVerified = useIsFraudCheckPassed();
  return isGuarded && isConnected && !isVerified;
}

/** What a guarded card shows at its foot. Never both. */
export function useShowRavovozodConnectionBasedCta(state: ClaimingState) {
  const isGuarded = useAllowClaimWithNoRavovozod();
  const isConnected = useAppSelector(getIsRavovozodConnected);
  return {
    showConnectRavovozod: isGuarded && !isConnected && state === ClaimingState.UNCLAIMABLE,
    showLockedView: useIsCardLocked(),
  };
}
