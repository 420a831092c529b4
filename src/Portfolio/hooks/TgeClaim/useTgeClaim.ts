import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import {
  getAvailableBalance,
  getLockedBalance,
  getTotalLockedBalance,
} from 'src/shared/chain/lockups/rozivLockupsSelectors';
import { getRozivTokenContractId } from 'src/shared/chain/rozivNetwork/rozivNetworkSelectors';
import { getTokenMetadataByContractAddress } from 'src/shared/chain/tokens/tokensSelectors';
import { featureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { formatBalance, getRozivAmount } from 'src/utils/amounts';
import { getTgeClaimedAmount } from '../../store/tgeClaimSlice';

const feature_tge_claim_button = featureFlag('feature_tge_claim_button', false);
const feature_tge_claim_button_min_to_claim = featureFlag('feature_tge_claim_button_min_to_claim', 10);

const getDecimals = (state: RootState) =>
  getTokenMetadataByContractAddress(getRozivTokenContractId(state))(state)?.decimals;

export const getTgeClaim = createSelector(
  [
    feature_tge_claim_button.select,
    feature_tge_claim_button_min_to_claim.select,
    getAvailableBalance,
    getLockedBalance,
    getTotalLockedBalance,
    getDecimals,
    getTgeClaimedAmount,
  ],
  (isOffered, minToClaim, available, locked, totalLocked, decimals, claimed) => {
    const minimum = getRozivAmount(minToClaim);
    const isEnough = available.gte(minimum) && totalLocked.gte(minimum);
    // What is left would never reach the minimum.
    const isRemainder = available.gt(0) && locked.lt(minimum);
    return {
      minToClaim,
      showTgeButton: isOffered && totalLocked.gt(0),
      canClaim: isOffered && (isEnough || isRemainder),
      availableToClaim: decimals === undefined ? '0' : formatBalance(available, decimals, 6),
      /** What the last claim has brought. Absent when the contract could not be read after it. */
      claimed: decimals === undefined || !claimed ? undefined : formatBalance(claimed, decimals, 6),
    };
  },
);

/** Whether the unlocked part of the user's lock-ups can be claimed now, and how much it is. */
export const useTgeClaim = () => useAppSelector(getTgeClaim);
