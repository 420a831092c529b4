import type { CutOffPayments } from 'src/shared/payments/cutOffPayments';
import { warm, type StartUpHook, type WarmUp } from 'src/shared/startUp';
import { useClaimableBalance } from './hooks/useClaimableBalance';
import { ROZIV_REWARDS, tokenRewardsApi } from './store/tokenRewardsApi';

const messages = {
  claim: { id: 'ClaimAll.startUp.claim', defaultMessage: 'Your claim' },
};

export const hooks: StartUpHook[] = [useClaimableBalance];

export const warmUp: WarmUp[] = [warm(tokenRewardsApi.endpoints.fetchTokenRewards, ROZIV_REWARDS)];

const claim = { title: messages.claim };

export const payments = { claim_all: claim, steps_claim: claim } satisfies CutOffPayments;
