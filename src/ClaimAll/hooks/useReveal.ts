import { useState } from 'react';
import { triggerHaptic } from 'platform/haptics';
import { useAppStore } from 'src/shared/store/hooks';
import { sleep } from 'src/utils/sleep';
import { getClaimAllCards } from '../store/cardSelectors';
import {
  ClaimingState,
  claimingsActions,
  getClaimingProgress,
  getClaimingResults,
  type ClaimingType,
} from '../store/claimings';

const TIME_PER_CARD = 500;

/** Turns the cards of a claim to their results, one after another. `focusedCard` is the one that has just turned. */
export function useReveal() {
  const { dispatch, getState } = useAppStore();
  const [focusedCard, setFocusedCard] = useState<ClaimingType>();

  const updateClaimingResults = async () => {
    for (const type of getClaimAllCards(getState())) {
      // Cards that the swipe hasn't taken along have no result.
      if (!getClaimingProgress(getState())[type]) continue;
      const state = getClaimingResults(getState())[type] ? ClaimingState.CLAIMED : ClaimingState.ERROR;
      setFocusedCard(type);
      dispatch(claimingsActions.setProgress({ [type]: state }));
      triggerHaptic('impactLight');
      await sleep(TIME_PER_CARD);
    }
    setFocusedCard(undefined);
  };

  return { focusedCard, updateClaimingResults };
}
