import { useRef } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { claimEvent } from 'src/shared/analytics/growEvents';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { BN, type Units } from 'src/utils/decimal';
import { readClaim } from '../chain/answers';
import type { JarsInterest } from '../model/records';
import { getClaimedByJar } from '../store/cacheSelectors';
import { updateJarsClaimedBalances } from '../store/jarCache';
import { getTotalInterest } from '../store/jarsSelectors';
import { jarsActions } from '../store/jarsSlice';
import { readJarsAgain } from '../store/readsAfterPayment';
import { useJarMetaTxn } from './useJarMetaTxn';

const messages = {
  claimFailedTitle: {
    id: 'Grow.hooks.useJarsClaimMetaTxn.claimFailedTitle',
    defaultMessage: 'Claiming encountered an error',
  },
  claimFailedBody: {
    id: 'Grow.hooks.useJarsClaimMetaTxn.claimFailedBody',
    defaultMessage: 'Your funds will be returned to you',
  },
  cta: { id: 'Grow.hooks.useJarsClaimMetaTxn.cta', defaultMessage: 'Swipe to Claim' },
};

/**
 * Claims the interest of all jars through the relayer, and books it on them. The result is absent when the contract's
 * answer can't be read.
 */
export function useJarsClaimMetaTxn(onCompleted: (claim?: JarsInterest) => void, onFailed: () => void) {
  const { dispatch, getState } = useAppStore();
  const hasInterest = useAppSelector((state) => new BN(getTotalInterest(state)).gt(0));
  const claimedBefore = useRef<Record<string, Units>>({});
  const widget = useJarMetaTxn({
    entity: { type: 'jars_claim_total' },
    isInactive: !hasInterest,
    messages: {
      titleFailed: messages.claimFailedTitle,
      bodyFailed: messages.claimFailedBody,
      cta: messages.cta,
    },
    onStarted() {
      claimedBefore.current = getClaimedByJar(getState());
      analytics.trackEvent(claimEvent.CLAIM_CLICKED);
    },
    onDone({ response }) {
      widget.regenerateId();
      dispatch(readBalancesAgain());
      const claim = readClaim(response);
      dispatch(jarsActions.interestPaid());
      if (claim) updateJarsClaimedBalances(dispatch, claim, claimedBefore.current);
      else void dispatch(readJarsAgain());
      onCompleted(claim);
    },
    onFailed: () => analytics.trackEvent(claimEvent.CLAIM_FAILURE),
    leave: onFailed,
  });
  return widget;
}
