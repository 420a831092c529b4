import { getTotalInterest } from 'src/Grow/chain/interestReads';
import { getJars } from 'src/Grow/store/cacheSelectors';
import { growApi } from 'src/Grow/store/growApi';
import { tickJars } from 'src/Grow/store/tickJars';
import { getCurrentRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { updateBalances } from 'src/shared/chain/balances/balancesSlice';
import { getClaimableBalanceForAccount } from 'src/shared/chain/claimContract';
import { fetchTokens } from 'src/shared/chain/tokens/tokensSlice';
import { metaApi, type QuoteRequest } from 'src/shared/relayer/metaApi';
import { getAftermath } from 'src/shared/relayer/metaSelectors';
import { runQuote } from 'src/shared/relayer/runQuote';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { balancesOf } from '../../../sandbox/chain/balances';
import { roziv } from '../../../sandbox/chain/holdings';
import { demoWallet } from '../../../sandbox/createWorld';
import { startWallet } from 'src/testing/startWallet';
import { getFixedClaimTotal, getLiveClaimTotal } from './amountSelectors';
import { claimingsActions } from './claimings/claimingsSlice';
import { closeClaim, completeClaim, openClaim, startClaim } from './claimSteps';
import { settleUnfinished } from './settleClaim';
import { findClaimedAmount, recordPaid } from './sourceOutcomes';
import { readTokenRewards, ROZIV_REWARDS, tokenRewardsApi } from './tokenRewardsApi';

/** The pauses of the hold end when the test says so. */
const mockPauses: (() => void)[] = [];
jest.mock('src/utils/sleep', () => ({
  sleep: (ms: number) =>
    new Promise<void>((resolve) => {
      if (ms === 2000 || ms === 3000) mockPauses.push(resolve);
      else if (ms <= 1000) setTimeout(resolve, 10);
    }),
}));
jest.mock('src/shared/analytics/analytics');
jest.mock('src/shared/chain/patience', () => {
  const patience =
    jest.requireActual<typeof import('src/shared/chain/patience')>('src/shared/chain/patience');
  const inTime: typeof patience.inTime = (answer, time) =>
    patience.inTime(answer, time === 10_000 ? 5000 : time);
  return { ...patience, inTime };
});

async function until(isDone: () => unknown) {
  while (!isDone()) await new Promise((resolve) => setTimeout(resolve, 10));
}

/** The demo wallet, owed something by every source, with the claim sheet's steps at hand. */
async function start() {
  mockPauses.length = 0;
  const { sandbox, store, control } = await startWallet();
  const { dispatch, getState } = store;
  const reloadJars = () => dispatch(growApi.endpoints.getJars.initiate(undefined, { forceRefetch: true }));
  await control('PATCH relayer', { delayMs: 0 });
  for (const [cause, amount] of Object.entries({ lesson_attempt: '2.5', quest_progress: '4', wheel: '1.25' }))
    await control(`POST token_rewards/${demoWallet.accountId}`, { cause, amount });
  await dispatch(fetchTokens());
  await Promise.all([
    dispatch(updateBalances()),
    dispatch(getClaimableBalanceForAccount()),
    dispatch(readTokenRewards()),
    dispatch(getTotalInterest()),
    dispatch(growApi.endpoints.getDeposits.initiate()),
    reloadJars(),
  ]);
  dispatch(openClaim());

  async function swipe(beforeEachResult?: () => void, { isSilent = false, beforeEnd = async () => {} } = {}) {
    const { mintedAmount, interest } = getFixedClaimTotal(getState());
    const entity = {
      type: 'claim_all' as const,
      claim_contract_claimable_amount: mintedAmount.roziv,
      jars_contract_claimable_amount: interest.roziv,
    };
    const data: QuoteRequest = {
      entity,
      token_balance: '0',
      tge_lockup_claimable_amount: '0',
      claim_contract_claimable_amount: '0',
    };
    const request = metaApi.endpoints.getQuoteById.initiate({ id: 'quote', data }, { forceRefetch: true });
    const quote = await dispatch(request).unwrap();
    const callbacks: import('src/shared/relayer/runQuote').RunCallbacks = {
      onTransactionStarted: () => dispatch(startClaim()),
      onTransactionCompleted(outcome) {
        beforeEachResult?.();
        dispatch(recordPaid(isSilent ? { ...outcome, response: undefined } : outcome));
      },
      onTransactionsPreFinally: (result) => async () => {
        if (result) await dispatch(findClaimedAmount(result.total));
        await beforeEnd();
      },
      onTransactionsCompleted({ total }) {
        dispatch(claimingsActions.setGasFee(total.toString()));
        dispatch(completeClaim(true));
      },
      onTransactionsFailed(_, progress) {
        dispatch(settleUnfinished(progress));
        dispatch(completeClaim(false));
      },
    };
    await runQuote(store, quote, { getCallbacks: () => callbacks }).catch(() => undefined);
  }

  async function endPause() {
    await until(() => mockPauses.length > 0);
    mockPauses.shift()!();
  }

  return {
    sandbox,
    control,
    dispatch,
    getState,
    reloadJars,
    swipe,
    endPause,
    async endHold() {
      await endPause();
      await endPause();
      await until(() => !getState().claimAll.shouldFreezeBalance);
    },
    shownBalance: () => getCurrentRozivBalance(getState()).toString(),
    trueBalance: () => String(roziv.toUnits(balancesOf(sandbox.world, demoWallet.accountId).ROZIV!)),
    /** Whole tokens; the jars earn a millionth in a few seconds. */
    offered() {
      dispatch(tickJars());
      return Number(getLiveClaimTotal(getState()).human);
    },
  };
}

let wallet: Awaited<ReturnType<typeof start>>;
beforeEach(async () => void (wallet = await start()));
afterEach(() => wallet.sandbox.close());

it('counts the jars of the contract, whatever deposits there are', () => {
  expect(Object.keys(wallet.getState().jars.interests)).toHaveLength(5);
  expect(getFixedClaimTotal(wallet.getState()).interestsAmount).toBe(4);
});

describe('after a claim the balance is that of the chain to the last digit, and nothing is offered', () => {
  const cases: Record<string, () => Promise<unknown>> = {
    'when nothing came between': () => wallet.swipe(),
    'when no contract told what it paid': async () => {
      await wallet.swipe(undefined, { isSilent: true });
      expect(Number(wallet.getState().claimings.claimedAmount) / 1e18).toBeGreaterThan(30);
    },
    'when balances and jars were read since the swipe': async () => {
      await wallet.swipe();
      await Promise.all([wallet.dispatch(updateBalances()), wallet.reloadJars()]);
    },
    'when the list of rewards was emptied during the run': () => {
      const empty = tokenRewardsApi.util.upsertQueryData('fetchTokenRewards', ROZIV_REWARDS, {
        token_rewards: [],
      });
      return wallet.swipe(() => void wallet.dispatch(empty));
    },
    'when a first try had paid steps and jars': async () => {
      await wallet.control('PATCH relayer', { failAt: 2 });
      await wallet.swipe();
      await until(() => getFixedClaimTotal(wallet.getState()).total.human === '8.55');
      await wallet.control('PATCH relayer', { failAt: null });
      await wallet.swipe();
    },
    'when a link took the sheet away during the run': () => wallet.swipe(() => wallet.dispatch(closeClaim())),
  };

  it.each(Object.keys(cases))('%s', async (name) => {
    const { dispatch, getState } = wallet;
    expect(wallet.offered()).toBeGreaterThan(30);
    await cases[name]!();
    if (getState().claimAll.isClaimAllActive) dispatch(closeClaim());
    expect(getState().claimAll.shouldFreezeBalance).toBe(true);
    await wallet.endHold();

    expect(wallet.shownBalance()).toBe(wallet.trueBalance());
    expect(wallet.offered()).toBeCloseTo(0, 2);
    const booked = getJars(getState()).map((jar) => jar.claimed_balance_amount.roziv);
    await wallet.reloadJars();
    expect(booked).toEqual(getJars(getState()).map((jar) => jar.claimed_balance_amount.roziv));
  });
});

it('leaves out a reward that came as nothing', async () => {
  const offered = wallet.offered();
  const { tokenRewards } = wallet.getState().claimAll;
  const body = { data: { token_rewards: [null, ...tokenRewards] } };
  await wallet.control('POST answers', { match: 'token_rewards', status: 200, body });
  await wallet.dispatch(readTokenRewards());
  expect(wallet.offered()).toBeCloseTo(offered, 2);
});

it('offers nothing that was paid, also when it can’t be read afterwards', async () => {
  await wallet.swipe();
  await wallet.control('POST answers', { match: '/near/', status: 500, times: 99 });
  await wallet.control('POST answers', { match: 'token_rewards', status: 500, times: 99 });
  wallet.dispatch(closeClaim());
  await wallet.endHold();
  expect(wallet.offered()).toBeCloseTo(0, 2);
});

it('counts nothing as paid that the relayer takes back at the end, and asks the chain', async () => {
  const { control, getState } = wallet;
  const match = 'GET /wallet/api/v1/relayer/transaction_sequences';
  const entry = { position: 0, status: 'executed', failure_receipt_id: 'receipt' };
  const body = { data: { transaction_sequence: { transactions: [entry] } } };
  await wallet.swipe(undefined, { beforeEnd: () => control('POST answers', { match, status: 200, body }) });

  const { claimedAmount, claimingResults } = getState().claimings;
  expect(claimedAmount).toBe('0');
  expect(Object.values(claimingResults)).not.toContain(true);
  expect(getState().claimAll.jarsClaimAmount).toBeUndefined();
  await until(() => !getAftermath('claim_all')(getState())?.isAsking && wallet.offered() < 0.01);
});

it('releases the widget when a read never answers', async () => {
  await wallet.swipe();
  await wallet.control('POST answers', { match: 'token_rewards', delayMs: 60_000 });
  wallet.dispatch(closeClaim());
  await wallet.endHold();
  expect(wallet.getState().claimAll.isClaimAllSuccess).toBe(false);
  expect(wallet.shownBalance()).toBe(wallet.trueBalance());
});

it('gives a sheet that opens during the hold a claim of its own, without the interest just paid', async () => {
  const { dispatch, getState } = wallet;
  await wallet.swipe();
  dispatch(closeClaim());
  dispatch(openClaim());
  expect(getState().claimAll).toMatchObject({ isClaimAllSuccess: false, claimableInterest: { roziv: '0' } });
  await wallet.endHold();
  expect(getState().claimAll.claimableJarsNumber).toBe(4);
  expect(wallet.shownBalance()).toBe(wallet.trueBalance());
});

it('credits nothing to whoever comes after a log-out', async () => {
  const { dispatch, getState } = wallet;
  await wallet.swipe();
  dispatch(closeClaim());
  dispatch(systemActions.resetState());
  await wallet.endPause();
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(getState().balances.pendingBalances).toEqual({});
});
