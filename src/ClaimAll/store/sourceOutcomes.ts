import type { RootState } from 'src/App/store/rootReducer';
import { readUnits } from 'src/Grow/chain/answers';
import type { JarsInterest } from 'src/Grow/model/records';
import { analytics } from 'src/shared/analytics/analytics';
import { getCurrentRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { updateBalances } from 'src/shared/chain/balances/balancesSlice';
import { getBurnStatus } from 'src/shared/chain/claimContract';
import type { DecodedTransaction } from 'src/shared/relayer/deserialization';
import type { TransactionOutcome } from 'src/shared/relayer/runQuote';
import type { AppDispatch } from 'src/shared/store/hooks';
import { getWheel } from 'src/SpinTheWeel/store/wheelRequests';
import type { UnitsBN } from 'src/utils/decimal';
import { getHumanAmount, ROZIV_DECIMALS } from 'src/utils/amounts';
import { safeJsonCast } from 'src/utils/safeJsonCast';
import { claimAllEvent } from '../events';
import { claimAllActions } from './claimAllSlice';
import {
  ClaimingType,
  claimingsActions,
  getBeforeClaim,
  getClaimedAmount,
  getIsAmountOpen,
} from './claimings';

const TOKEN_REWARDS_MEMO = 'kv:btc:';
/** How long it takes until the server has seen the payout of a prize. */
const WHEEL_DELAY = 5000;

const { STEPS, JARS, ...rewarded } = ClaimingType;
const sourcesByContract = { claim: [STEPS], jars: [JARS], token: Object.values(rewarded) };

const isTokenRewardsMemo = (memo: unknown) => typeof memo === 'string' && memo.startsWith(TOKEN_REWARDS_MEMO);

/** Nothing for a transaction that pays no source, such as the fee. */
function getPayingContract({ contract, actions }: DecodedTransaction) {
  if (contract === 'claim' || contract === 'jars') return contract;
  return contract === 'token' && actions.some(({ args }) => isTokenRewardsMemo(args?.memo))
    ? contract
    : undefined;
}

/** Books one executed transaction of a claim on the sources that it has paid. */
export const recordPaid =
  ({ transaction, response }: TransactionOutcome) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const contract = getPayingContract(transaction);
    if (!contract) return;
    const result = safeJsonCast<JarsInterest>(response);
    // The token doesn't tell what it has paid.
    const told = contract === 'token' ? getBeforeClaim(getState())?.tokenRewards : readUnits(result?.total);
    if (told === undefined) dispatch(claimingsActions.setAmountOpen());
    const claimed = told ?? '0';

    dispatch(claimingsActions.incClaimedAmount(claimed));
    for (const type of sourcesByContract[contract]) {
      dispatch(claimingsActions.setClaimingResult({ type, result: true }));
    }
    if (contract === 'claim') void dispatch(getBurnStatus());
    if (contract === 'jars') dispatch(claimAllActions.setJarsClaimAmount(result));
    if (contract === 'token') setTimeout(() => void dispatch(getWheel()), WHEEL_DELAY);
    analytics.trackEvent(claimAllEvent.TX_SUCCEED, {
      contract_name: contract,
      claimed_amount: getHumanAmount(claimed, ROZIV_DECIMALS).toString(),
    });
  };

/** Takes what was paid from the balance where a contract didn't tell it. `spent` is what the run took from the user. */
export const findClaimedAmount =
  (spent: UnitsBN) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    const before = getBeforeClaim(getState());
    if (!before || !getIsAmountOpen(getState())) return;
    await dispatch(updateBalances()).unwrap();
    const gained = getCurrentRozivBalance(getState()).minus(before.liquid).plus(spent);
    if (gained.gt(getClaimedAmount(getState())))
      dispatch(claimingsActions.setClaimedAmount(gained.toString()));
  };

export function reportUnpaid({ transaction }: TransactionOutcome): void {
  const contract = getPayingContract(transaction);
  if (contract) analytics.trackEvent(claimAllEvent.TX_FAILED, { contract_name: contract });
}
