// What a claim has paid is on the chain at once, while the app still holds the figures from before it.
import type { RootState } from 'src/App/store/rootReducer';
import { getTotalInterest } from 'src/Grow/chain/interestReads';
import { growApi } from 'src/Grow/store/growApi';
import { updateJarsClaimedBalances } from 'src/Grow/store/jarCache';
import { jarsActions } from 'src/Grow/store/jarsSlice';
import { readAfterChange } from 'src/shared/api/fresh';
import { getCurrentBalances } from 'src/shared/chain/balances/balancesSelectors';
import { balanceActions, updateBalances } from 'src/shared/chain/balances/balancesSlice';
import { getClaimableBalanceForAccount } from 'src/shared/chain/claimContract';
import { inTime } from 'src/shared/chain/patience';
import { getRozivTokenContractId } from 'src/shared/chain/rozivNetwork/rozivNetworkSelectors';
import { judgeRun } from 'src/shared/relayer/judgeRun';
import type { RunProgress } from 'src/shared/relayer/runQuote';
import type { AppDispatch } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { ZeroAmount } from 'src/utils/amounts';
import { BN } from 'src/utils/decimal';
import { sleep } from 'src/utils/sleep';
import { getIsClaimAllActive, getJarsClaimAmount } from './claimAllSelectors';
import { claimAllActions } from './claimAllSlice';
import {
  claimingsActions,
  getBeforeClaim,
  getClaimedAmount,
  getClaimingResults,
  getGasFee,
} from './claimings';
import { readTokenRewards } from './tokenRewardsApi';

/** The time in which the widget counts down to 0. */
const BEFORE_CREDIT = 2000;
const READING_TIME = 10_000;
/** The time in which the home balance counts up. */
const BEFORE_RELEASE = 3000;

const readSources = (dispatch: AppDispatch) =>
  Promise.all([
    dispatch(getClaimableBalanceForAccount()),
    dispatch(readTokenRewards()),
    dispatch(getTotalInterest()),
  ]);

/** Gives what books the jars' payout. */
function prepareJarsBooking(stateOfClaim: RootState) {
  const { detailed } = getJarsClaimAmount(stateOfClaim) ?? {};
  const { claimedByJar = {} } = getBeforeClaim(stateOfClaim) ?? {};
  const hasPaid = getClaimingResults(stateOfClaim).JARS;
  return (dispatch: AppDispatch) => {
    if (detailed) updateJarsClaimedBalances(dispatch, { detailed }, claimedByJar);
    else if (hasPaid) void dispatch(readAfterChange(growApi.endpoints.getJars, undefined));
  };
}

/** Makes the action that takes the paid sources off the offer, also when they can't be read after the claim. */
function prepareTakingOff(stateOfClaim: RootState) {
  const { STEPS, JARS, LESSONS } = getClaimingResults(stateOfClaim);
  return (dispatch: AppDispatch) => {
    if (STEPS) dispatch(balanceActions.mintedPaid());
    if (JARS) dispatch(jarsActions.interestPaid());
    if (LESSONS) dispatch(claimAllActions.tokenRewardsPaid());
  };
}

/** Gives what shows the claim's gain in the balance. Balances that were read since the swipe may hold it already. */
function prepareCredit(stateOfClaim: RootState) {
  const contract = getRozivTokenContractId(stateOfClaim);
  const amount = new BN(getGasFee(stateOfClaim)).minus(getClaimedAmount(stateOfClaim)).toString();
  const balancesBefore = getBeforeClaim(stateOfClaim)?.balances;
  return async (dispatch: AppDispatch, getState: () => RootState) => {
    if (getCurrentBalances(getState()) === balancesBefore) {
      dispatch(balanceActions.addPendingBalance({ contract, amount }));
    } else {
      await dispatch(updateBalances());
    }
  };
}

/** Holds the widget at 0 after a claim while the tokens move from it to the balance. It never fails. */
export const holdBalance = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const credit = prepareCredit(getState());
  const bookJars = prepareJarsBooking(getState());
  const takeOff = prepareTakingOff(getState());
  const accountId = getAccountId(getState());
  const isSameUser = () => getAccountId(getState()) === accountId;

  dispatch(claimAllActions.setShouldFreezeBalance(true));
  await sleep(BEFORE_CREDIT);
  try {
    if (!isSameUser()) return;
    const credited = dispatch(credit);
    dispatch(bookJars);
    dispatch(takeOff);
    await inTime(Promise.all([credited, readSources(dispatch)]), READING_TIME);
  } catch {
    // The money has moved. What could not be read now is read at the next return to the app.
  }
  // A sheet that was opened meanwhile has a claim of its own.
  if (!getIsClaimAllActive(getState())) dispatch(claimAllActions.resetClaimAll());
  await sleep(BEFORE_RELEASE);
  dispatch(claimAllActions.setShouldFreezeBalance(false));
};

/** Takes off the offer what a claim that stopped half way has paid, or may have. */
export const settlePartlyPaid = () => (dispatch: AppDispatch, getState: () => RootState) => {
  if (getClaimingResults(getState()).JARS) {
    dispatch(prepareJarsBooking(getState()));
    dispatch(claimAllActions.setJarsClaimAmount(undefined));
    dispatch(claimAllActions.setClaimableInterest(ZeroAmount));
  }
  dispatch(prepareTakingOff(getState()));
  dispatch(readWhatIsOwed());
  void dispatch(updateBalances());
};

/** Sets the figures right after a run that did not complete. */
export const settleUnfinished = (progress: RunProgress) => (dispatch: AppDispatch) => {
  if (judgeRun(progress) === 'failed') return;
  // The relayer takes back at the end what it has told on the way: only the chain knows what was paid.
  if (progress.completed.length === 0) {
    dispatch(claimingsActions.reportsTakenBack());
    dispatch(claimAllActions.setJarsClaimAmount(undefined));
  }
  dispatch(settlePartlyPaid());
};

export const readWhatIsOwed = () => (dispatch: AppDispatch) => {
  void readSources(dispatch);
  void dispatch(readAfterChange(growApi.endpoints.getJars, undefined));
};
