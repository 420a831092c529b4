import { useEffect } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { getIsNearLoaded } from 'src/shared/chain/balances/balancesSelectors';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import type { CutOffPayments } from 'src/shared/payments/cutOffPayments';
import { warm, type StartUpHook, type WarmUp } from 'src/shared/startUp';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { balanceBoostersEvent } from '../events';
import { boostersApi, getBoostersCard } from '../store/boostersApi';
import { getIsBoostersOfferEnabled } from '../flags';
import { redeem } from '../store/redeem';
import { getBoosterPaymentInitiated, getBoosterRedeemed } from '../store/topUpSlice';

const POLLING_INTERVAL = 7000;

const { getBalanceBoostersCard } = boostersApi.endpoints;

/** Follows the purchase of a booster, whatever screen is open, and redeems the booster once it is minted. */
function useBalanceBoostersOffer(): void {
  const dispatch = useAppDispatch();
  const isSignedIn = useSignedIn();
  const { state, token_id } = useAppSelector(getBoostersCard) ?? {};
  const isPaying = useAppSelector(getBoosterPaymentInitiated) && state !== 'minted' && state !== 'redeemed';
  const isRedeemed = useAppSelector(getBoosterRedeemed);

  getBalanceBoostersCard.useQuerySubscription(undefined, {
    skip: !isSignedIn,
    pollingInterval: isPaying ? POLLING_INTERVAL : 0,
  });

  useEffect(() => {
    if (state !== 'minted' || !token_id || isRedeemed) return;
    analytics.trackEvent(balanceBoostersEvent.NFT_REDEEM_STARTED);
    dispatch(redeem({ tokenId: token_id }))
      .unwrap()
      .then(
        () => {
          analytics.trackEvent(balanceBoostersEvent.NFT_REDEEM_SUCCEEDED);
          // The offer is gone from now on: its tokens must be there.
          dispatch(readBalancesAgain());
        },
        () => analytics.trackEvent(balanceBoostersEvent.NFT_REDEEM_FAILED),
      );
  }, [dispatch, isRedeemed, state, token_id]);
}

export const hooks: StartUpHook[] = [useBalanceBoostersOffer];

export const warmUp: WarmUp[] = [
  // The offer depends on the NEAR balance. Its first reading starts no new pass: the hook above has asked for the card.
  warm(getBalanceBoostersCard, undefined, {
    when: (state) => (getIsNearLoaded(state) ? getIsBoostersOfferEnabled(state) : undefined),
  }),
];

// Until the booster is redeemed, each start tries it again.
export const payments = { 'chain/booster/redeem': 'told by feature' } satisfies CutOffPayments;
