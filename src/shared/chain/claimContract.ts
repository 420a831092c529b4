import type { Units } from 'src/utils/decimal';
import { getClaimContractId } from 'src/shared/store/account/accountSelectors';
import { createChainThunk } from './chainThunk';

/** Tokens minted for the user's steps. */
export interface ClaimableBalance {
  total: Units;
  /** What can be claimed now. */
  available: Units;
}

/** Minted tokens that nobody claims are lost after a while. Times are in seconds. */
export interface BurnStatus {
  burn_period: number;
  /** Since when the oldest claimable tokens wait; 0 or absent without any. */
  min_claimable_ts?: number;
  claim_period_refreshed_at: number;
}

export const getClaimableBalanceForAccount = createChainThunk(
  'chain/getClaimableBalanceForAccount',
  (account, _: void, { state }): Promise<ClaimableBalance> =>
    account.view(getClaimContractId(state)!, 'get_claimable_balance_for_account', {
      account_id: account.accountId,
      detailed: true,
    }),
);

export const getBurnStatus = createChainThunk(
  'chain/getBurnStatus',
  (account, _: void, { state }): Promise<BurnStatus> =>
    account.view(getClaimContractId(state)!, 'get_burn_status', { account_id: account.accountId }),
);
