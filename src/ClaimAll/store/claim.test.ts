import { getTotalInterest } from 'src/Grow/chain/interestReads';
import { balancesOf } from '../../../sandbox/chain/balances';
import { roziv } from '../../../sandbox/chain/holdings';
import { demoWallet } from '../../../sandbox/createWorld';
import { startWallet } from 'src/testing/startWallet';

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
    patience.inTime(answer, time === 10_000 ? 1500 : time);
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
  const app = {
    ...(await import('src/Grow/store')),
    ...(await import('src/Grow/store/tickJars')),
    ...(await import('src/shared/chain/balances/balancesSelectors')),
    ...(await import('src/shared/chain/balances/balancesSlice')),
    ...(await import('src/shared/chain/claimContract')),
    ...(await import('src/shared/chain/tokens/tokensSlice')),
    ...(await import('src/shared/relayer/metaApi')),
    ...(await import('src/shared/relayer/runQuote')),
    ...(await import('src/shared/store/system/systemSlice')),
    ...(await import('./amountSelectors')),
    ...(await import('./claimings')),
    ...(await import('./claimSteps')),
    ...(await import('./settleClaim')),
    ...(await import('./sourceOutcomes')),
    ...(await import('./tokenRewardsApi')),
  };
  const reloadJars = () =>
    dispatch(app.growApi.endpoints.getJars.initiate(undefined, { forceRefetch: true }));
  await control('PATCH relayer', { delayMs: 0 });
  for (const [cause, amount] of Object.entries({ lesson_attempt: '2.5', quest_progress: '4', wheel: '1.25' }))
    await control(`POST token_rewards/${demoWallet.accountId}`, { cause, amount });
  await dispatch(app.fetchTokens());
  await Promise.all([
    dispatch(app.updateBalances()),
    dispatch(app.getClaimableBalanceForAccount()),
    dispatch(app.readTokenRewards()),
    dispatch(getTotalInterest()),
    dispatch(app.growApi.endpoints.getDeposits.initiate()),
    reloadJars(),
  ]);
  dispatch(app.openClaim());

  async function swipe(beforeEachResult?: () => void, { isSilent = false } = {}) {
    const { mintedAmount, interest } = app.getFixedClaimTotal(getState());
    const entity = {
      type: 'claim_all' as const,
      claim_contract_claimable_amount: mintedAmount.roziv,
      jars_contract_claimable_amount: interest.roziv,
    };
    const data = {
      entity,
      token_balance: '0',
      tge_lockup_claimable_amount: '0',
      claim_contract_claimable_amount: '0',
    };
    const request = app.metaApi.endpoints.getQuoteById.initiate(
      { id: 'quote', data },
      { forceRefetch: true },
    );
    const quote = await dispatch(request).unwrap();
    const callbacks: import('src/shared/relayer/runQuote').RunCallbacks = {
      onTransactionStarted: () => dispatch(app.startClaim()),
      onTransactionCompleted(outcome) {
        beforeEachResult?.();
        dispatch(app.recordPaid(isSilent ? { ...outcome, response: undefined } : outcome));
      },
      onTransactionsPreFinally: (result) => async () =>
        result && dispatch(app.findClaimedAmount(result.total)),
      onTransactionsCompleted({ total }) {
        dispatch(app.claimingsActions.setGasFee(total.toString()));
        dispatch(app.completeClaim(true));
      },
      onTransactionsFailed() {
        dispatch(app.settlePartlyPaid());
        dispatch(app.completeClaim(false));
      },
    };
    await app.runQuote(store, quote, { getCallbacks: () => callbacks }).catch(() => undefined);
  }

  async function endPause() {
    await until(() => mockPauses.length > 0);
    mockPauses.shift()!();
  }

  return {
    app,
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
    shownBalance: () => app.getCurrentRozivBalance(getState()).toString(),
    trueBalance: () => String(roziv.toUnits(balancesOf(sandbox.world, demoWallet.accountId).ROZIV!)),
    /** Whole tokens; the jars earn a millionth in a few seconds. */
    offered() {
      dispatch(app.tickJars());
      return Number(app.getLiveClaimTotal(getState()).human);
    },
  };
}

let wallet: Awaited<ReturnType<typeof start>>;
beforeEach(async () => void (wallet = await start()));
afterEach(() => wallet.sandbox.close());

it('counts the jars of the contract, whatever deposits there are', () => {
  expect(Object.keys(wallet.getState().jars.interests)).toHaveLength(5);
  expect(wallet.app.getFixedClaimTotal(wallet.getState()).interestsAmount).toBe(4);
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
      await Promise.all([wallet.dispatch(wallet.app.updateBalances()), wallet.reloadJars()]);
    },
    'when the list of rewards was emptied during the run': () => {
      const { tokenRewardsApi, ROZIV_REWARDS } = wallet.app;
      const empty = tokenRewardsApi.util.upsertQueryData('fetchTokenRewards', ROZIV_REWARDS, {
        token_rewards: [],
      });
      return wallet.swipe(() => void wallet.dispatch(empty));
    },
    'when a first try had paid steps and jars': async () => {
      await wallet.control('PATCH relayer', { failAt: 2 });
      await wallet.swipe();
      await until(() => wallet.app.getFixedClaimTotal(wallet.getState()).total.human === '8.55');
      await wallet.control('PATCH relayer', { failAt: null });
      await wallet.swipe();
    },
    'when a link took the sheet away during the run': () =>
      wallet.swipe(() => wallet.dispatch(wallet.app.closeClaim())),
  };

  it.each(Object.keys(cases))('%s', async (name) => {
    const { app, dispatch, getState } = wallet;
    expect(wallet.offered()).toBeGreaterThan(30);
    await cases[name]!();
    if (getState().claimAll.isClaimAllActive) dispatch(app.closeClaim());
    expect(getState().claimAll.shouldFreezeBalance).toBe(true);
    await wallet.endHold();

    expect(wallet.shownBalance()).toBe(wallet.trueBalance());
    expect(wallet.offered()).toBeCloseTo(0, 2);
    const booked = app.getJars(getState()).map((jar) => jar.claimed_balance_amount.roziv);
    await wallet.reloadJars();
    expect(booked).toEqual(app.getJars(getState()).map((jar) => jar.claimed_balance_amount.roziv));
  });
});

it('offers nothing that was paid, also when it can’t be read afterwards', async () => {
  await wallet.swipe();
  await wallet.control('POST answers', { match: '/near/', status: 500, times: 99 });
  await wallet.control('POST answers', { match: 'token_rewards', status: 500, times: 99 });
  wallet.dispatch(wallet.app.closeClaim());
  await wallet.endHold();
  expect(wallet.offered()).toBeCloseTo(0, 2);
});

it('releases the widget when a read never answers', async () => {
  await wallet.swipe();
  await wallet.control('POST answers', { match: 'token_rewards', delayMs: 60_000 });
  wallet.dispatch(wallet.app.closeClaim());
  await wallet.endHold();
  expect(wallet.getState().claimAll.isClaimAllSuccess).toBe(false);
  expect(wallet.shownBalance()).toBe(wallet.trueBalance());
});

it('gives a sheet that opens during the hold a claim of its own, without the interest just paid', async () => {
  const { app, dispatch, getState } = wallet;
  await wallet.swipe();
  dispatch(app.closeClaim());
  dispatch(app.openClaim());
  expect(getState().claimAll).toMatchObject({ isClaimAllSuccess: false, claimableInterest: { roziv: '0' } });
  await wallet.endHold();
  expect(getState().claimAll.claimableJarsNumber).toBe(4);
  expect(wallet.shownBalance()).toBe(wallet.trueBalance());
});

it('credits nothing to whoever comes after a log-out', async () => {
  const { app, dispatch, getState } = wallet;
  await wallet.swipe();
  dispatch(app.closeClaim());
  dispatch(app.systemActions.resetState());
  await wallet.endPause();
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(getState().balances.pendingBalances).toEqual({});
});
