import type { RootState } from 'src/App/store/rootReducer';
import { rewardsApi } from 'src/Rewards/store/rewardsApi';
import { FRESH, readAfterChange } from 'src/shared/api/fresh';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { inTime, LAG_OF_FINAL_BLOCKS } from 'src/shared/chain/patience';
import { getJarsContractId } from 'src/shared/store/account/accountSelectors';
import type { AppDispatch } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { toWireAmount, type Units, type UnitsBN } from 'src/utils/decimal';
import { sum } from 'src/utils/lists';
import { sleep } from 'src/utils/sleep';
import { readUnits, toJarViews } from '../chain/answers';
import { getTotalInterest } from '../chain/interestReads';
import { getJars } from '../chain/jarActions';
import type { Jar, JarView } from '../model/records';
import { getStakedRozivBalance } from './balanceSelectors';
import { getJarByIndex, getJarProducts, hasActiveDeposit } from './cacheSelectors';
import { growApi } from './growApi';
import { markJarAsWithdrawn, markJarsAsWithdrawn, richifyJarsFromContract } from './jarCache';
import { getTotalIdleJarsSelector } from './jarListSelectors';

// Money has moved, or may have. None of these reads fails, and none keeps the user waiting for long.

const LONGEST_WAIT = 8000;

const quietly = <Result>(read: Promise<Result>): Promise<Result | undefined> =>
  inTime(read, LONGEST_WAIT).catch(() => undefined);

/**
 * Adds the jars that only the contract knows so far to the list, and closes those of the given ones that it no longer
 * holds: which of them were idle is for its clock to say, not for the phone's. Gives false without an answer.
 */
export const mergeJarsOfContract =
  (maybeEmptied: readonly Jar[] = []) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<boolean> => {
    const views = toJarViews(await quietly(dispatch(getJars()).unwrap()));
    if (!views) return false;
    const contractId = getJarsContractId(getState());
    richifyJarsFromContract(dispatch, views, getJarProducts(getState()), contractId);
    const open = new Set(views.map(({ id }) => String(id)));
    const emptied = maybeEmptied
      .filter(
        ({ jar_index, contract = contractId }) => contract === contractId && !open.has(String(jar_index)),
      )
      .map(({ jar_index }) => jar_index);
    if (emptied.length > 0) markJarsAsWithdrawn(dispatch, emptied);
    return true;
  };

/**
 * Puts the new jar in the refilled one's place, on the same contract, if that one's answer tells it: the list may not be
 * readable now.
 */
export const replaceJar =
  (index: number, made?: JarView) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { contract = getJarsContractId(getState()) } = getJarByIndex(index)(getState()) ?? {};
    markJarAsWithdrawn(dispatch, index);
    if (!made || !readUnits(made.principal)) return;
    richifyJarsFromContract(dispatch, [made], getJarProducts(getState()), contract);
  };

/** Lists the new jar, and gives the number of rewards that the total in jars unlocks. */
export const readAfterCreation = (stakedTotal: UnitsBN) => async (dispatch: AppDispatch) => {
  const request = dispatch(rewardsApi.endpoints.getStats.initiate(toWireAmount(stakedTotal), FRESH));
  const [stats] = await Promise.all([quietly(request.unwrap()), dispatch(mergeJarsOfContract())]);
  return stats?.available;
};

/** What another phone has put into jars, or taken out, is in the balance too: both are read, or the total is wrong. */
export const reloadJars = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { data: before } = growApi.endpoints.getJars.select()(getState());
  const staked = getStakedRozivBalance(getState()).roziv;
  await dispatch(growApi.endpoints.getJars.initiate(undefined, FRESH));
  if (before && getStakedRozivBalance(getState()).roziv !== staked) dispatch(readBalancesAgain());
};

/**
 * Closes the jars that another phone has emptied, or this one as the app ended. The server may still list them as open, and
 * what was in them would count twice. By the time the contract is asked, all its nodes know the jars that are listed now.
 */
export const closeEmptiedElsewhere = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const session = watchSession({ getState });
  const contractId = getJarsContractId(getState());
  // A jar whose contract isn't named may be on an earlier one.
  const idleJars = getTotalIdleJarsSelector(getState()).filter(
    ({ contract }) => contract && contract === contractId,
  );
  if (idleJars.length === 0) return;
  await sleep(LAG_OF_FINAL_BLOCKS);
  if (!session.isCurrent()) return;
  const staked = getStakedRozivBalance(getState()).roziv;
  await dispatch(mergeJarsOfContract(idleJars));
  if (getStakedRozivBalance(getState()).roziv !== staked) dispatch(readBalancesAgain());
};

/** Reads the jars anew after an operation that may have changed anything, and for a user who asks. */
export const readJarsAgain = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  void dispatch(getTotalInterest());
  // Another phone may have emptied some of those that count here.
  if (hasActiveDeposit(getState())) void dispatch(readAfterChange(growApi.endpoints.getDeposits, undefined));
  // The server's list first: it may lag, and would take back what the contract has added.
  await quietly(dispatch(readAfterChange(growApi.endpoints.getJars, undefined)).unwrap());
  await dispatch(mergeJarsOfContract());
  await dispatch(closeEmptiedElsewhere());
};

/** Another phone may have been faster. What that has moved counts twice, or not at all, until jars and balance are read. */
export const readAfterRefusal = () => (dispatch: AppDispatch) => {
  dispatch(readBalancesAgain());
  void dispatch(readJarsAgain());
};

/** The deposit as the server has it now; nothing without an answer. */
export const readDepositAgain = (id: number) => async (dispatch: AppDispatch) => {
  const deposits = await quietly(
    dispatch(readAfterChange(growApi.endpoints.getDeposits, undefined)).unwrap(),
  );
  return deposits?.find((deposit) => deposit.id === id);
};

/** Closes all idle jars once they were emptied. If that has paid less than they held, some were not idle on the chain. */
export const closeEmptied =
  (idleJars: readonly Jar[], paid: Units = '0') =>
  async (dispatch: AppDispatch) => {
    const isWhole = sum(idleJars, ({ principal_amount }) => principal_amount.roziv).lte(paid);
    if (!isWhole && (await dispatch(mergeJarsOfContract(idleJars)))) return;
    markJarsAsWithdrawn(
      dispatch,
      idleJars.map(({ jar_index }) => jar_index),
    );
  };
