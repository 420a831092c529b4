import { waitFor } from '@testing-library/react';
import { actions } from 'near-api-js';
import { getCurrentRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { updateBalances } from 'src/shared/chain/balances/balancesSlice';
import { fetchRozivLockups } from 'src/shared/chain/lockups/rozivLockupsSlice';
import { fetchTokens } from 'src/shared/chain/tokens/tokensSlice';
import { saveNow, storage } from 'src/shared/store/persistence';
import { balancesOf, setBalances } from '../../../sandbox/chain/balances';
import { roziv } from '../../../sandbox/chain/holdings';
import { keyFromPhrase } from '../../../sandbox/chain/keyPairs';
import { sendAs } from '../../../sandbox/chain/serviceAccounts';
import { demoWallet } from '../../../sandbox/createWorld';
import { jarsContract } from '../../../sandbox/features/grow/jarsContract';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import type { Units } from 'src/utils/decimal';
import { createJar } from '../chain/createJar';
import { restakeJar } from '../chain/jarActions';
import { getJarContract } from '../chain/jarContract';
import { createJarsFeeMemo, sendJarsFee } from '../chain/jarFees';
import { useJarsTotalInterest } from '../hooks/useJarsTotalInterest';
import { getStakedRozivBalance } from './balanceSelectors';
import {
  getAllDeposits,
  getClaimedByJar,
  getJarByIndex,
  getJarProducts,
  getJars,
  hasActiveDeposit,
} from './cacheSelectors';
import { emptyDeposit } from './emptyDeposit';
import { growApi } from './growApi';
import { markJarAsWithdrawn, richifyJarsFromContract, updateJarsClaimedBalances } from './jarCache';
import {
  getTotalIdleJarsSelector,
  getTotalRestakableJarsSelector,
  getTotalRunningJarsSelector,
} from './jarListSelectors';
import {
  getCalculatedClaimableInterest,
  getInterests,
  getOnChainInterest,
  getStepsRate,
  getTotalInterest,
} from './jarsSelectors';
import { jarsActions } from './jarsSlice';
import { getAvailableFixedJarProducts } from './productSelectors';
import { mergeJarsOfContract, readJarsAgain, replaceJar } from './readsAfterPayment';
import { getTodayRewardRateSelector } from './stepSelectors';
import { tickJars } from './tickJars';

const { accountId } = demoWallet;
const units = (tokens: string) => String(roziv.toUnits(tokens)) as Units;

/** The demo wallet: jar 1 is idle, 2 runs, 3 ends in minutes, 4 follows steps; the old deposit has the id 1 too. */
async function start() {
  const { sandbox, store, control } = await startWallet();
  const { dispatch, getState } = store;
  const reads = await import('../chain/interestReads');
  const account = await (await import('src/shared/chain/account')).getAccount(getState());
  const { endpoints } = growApi;
  const fresh = { forceRefetch: true };
  const reload = () =>
    Promise.all([
      dispatch(endpoints.getJars.initiate(undefined, fresh)),
      dispatch(endpoints.getJarProducts.initiate(undefined, fresh)),
      dispatch(endpoints.getDeposits.initiate(undefined, fresh)),
      dispatch(endpoints.getStepsHistory.initiate({ period: 'weekly' }, fresh)),
      dispatch(reads.getTotalInterest()),
      dispatch(reads.getInterestScore()),
      dispatch(fetchRozivLockups()),
      dispatch(updateBalances()),
    ]);
  await dispatch(fetchTokens());
  await reload();

  const staked = () => getStakedRozivBalance(getState()).human;
  const shown = () => roziv.toDecimal(BigInt(getCurrentRozivBalance(getState()).toString()));
  const held = () => balancesOf(sandbox.world, accountId).ROZIV;

  return {
    ...{ sandbox, store, control, dispatch, getState, reload, account, staked, shown, held },
    contract: getJarContract(account, 'jars.roziv.near'),
    callFromAnotherPhone(method: 'restake' | 'withdraw', jar_id: number) {
      const call = actions.functionCall(method, { jar_id }, 32n * 10n ** 12n, 0n);
      const key = keyFromPhrase(demoWallet.phrase);
      sendAs(sandbox.world.chain, accountId, 'jars.roziv.near', [call], key);
    },
    /** Waits until so much lies in jars and deposits, and the balance is that of the chain. */
    expectFigures: (inJars: string) => waitFor(() => expect([staked(), shown()]).toEqual([inJars, held()])),
    /** Stops the phone's clock and the world's, so much later. */
    setTime(time: number) {
      jest.spyOn(Date, 'now').mockReturnValue(time);
      sandbox.world.clock.now = () => time;
      sandbox.world.chain.change(() => undefined);
    },
    async create(productId: number, clear: string, fee: string, approved = clear) {
      const request = endpoints.jarApproval.initiate({ productId, principalAmount: units(approved) });
      const { method, args } = await dispatch(request).unwrap();
      const amount = {
        clear: units(clear),
        fee: units(fee),
        total: String(roziv.toUnits(clear) + roziv.toUnits(fee)) as Units,
      };
      return dispatch(createJar({ method, args: { ...args, amount: amount.clear }, amount })).unwrap();
    },
  };
}

let wallet: Awaited<ReturnType<typeof start>>;
beforeEach(async () => void (wallet = await start()));
afterEach(() => {
  jest.restoreAllMocks();
  return wallet.sandbox.close();
});

const indexes = (jars: { jar_index: number; isCeFi?: true }[]) =>
  jars.map((jar) => (jar.isCeFi ? 'old' : jar.jar_index));

describe('the ticker', () => {
  it('agrees with the contract to the base unit, and goes on without a request', async () => {
    const { dispatch, getState } = wallet;
    const { id } = await wallet.control<{ id: number }>(`POST jars/${accountId}`, {
      productId: '365d_12apy',
      amount: '100000',
    });
    const now = Date.now() + 60_000;
    wallet.setTime(now);
    await wallet.reload();
    dispatch(tickJars());
    expect(getCalculatedClaimableInterest(getState())).toBe(getTotalInterest(getState()));

    const before = Number(getInterests(getState())[id]);
    wallet.setTime(now + 10_000);
    dispatch(tickJars());
    expect((Number(getInterests(getState())[id]) - before) / 1e18).toBeCloseTo(0.0038, 4);
  });

  it('lets a jar end, also one that was claimed in full elsewhere, and leaves the lists alone until then', async () => {
    const { dispatch, getState } = wallet;
    dispatch(tickJars());
    const running = getTotalRunningJarsSelector(getState());
    expect(indexes(running)).toEqual([4, 3, 2]);
    const now = Date.now();
    wallet.setTime(now + 2000);
    await wallet.reload();
    dispatch(tickJars());
    expect(getTotalRunningJarsSelector(getState())).toBe(running);

    wallet.setTime(now + 3600_000);
    await wallet.account.signAndSendTransaction({
      receiverId: 'jars.roziv.near',
      calls: [{ methodName: 'claim_total', args: {}, gas: 50 }],
    });
    await wallet.reload();
    dispatch(tickJars());
    expect(getInterests(getState())[3]).toBeUndefined();
    expect(indexes(getTotalIdleJarsSelector(getState()))).toEqual([3, 1, 'old']);
    expect(indexes(getTotalRestakableJarsSelector(['first_jar'])(getState()))).toEqual([3, 1]);
  });

  it('is saved when asked to, not at each tick', async () => {
    const { dispatch, getState } = wallet;
    const saved = () => JSON.parse(JSON.parse(storage.getString('persist:jars')!).interests) as object;
    dispatch(tickJars());
    dispatch(saveNow());
    expect(saved()).toEqual({});
    dispatch(jarsActions.keepFigures());
    dispatch(saveNow());
    expect(saved()).toEqual(getInterests(getState()));
  });
});

it("sets today's step rate by yesterday's steps", () => {
  const { getState } = wallet;
  expect(getTodayRewardRateSelector(getState())).toBeGreaterThan(0);
  expect(getTodayRewardRateSelector(getState())).toBe(getStepsRate(getState()));
});

describe('making a jar', () => {
  it.each([
    ['up to date', 0],
    ['behind', 2500],
  ])(
    'claims lock-ups, pays the fee, and lists the jar before the server does, with nodes %s',
    async (_, lag) => {
      const { dispatch, getState } = wallet;
      await wallet.control('PATCH near', { behind: [lag] });
      setBalances(wallet.sandbox.world, accountId, { ROZIV: '100' });
      await wallet.reload();
      await wallet.create(5, '120', '1');
      await wallet.create(1, '2', '0');
      expect(wallet.shown()).toBe(wallet.held());
      expect(Number(wallet.held())).toBeCloseTo(127, 1);

      const views = await wallet.contract.get_jars_for_account({ account_id: accountId });
      richifyJarsFromContract(dispatch, views, getJarProducts(getState()), 'jars.roziv.near');
      expect(indexes(getJars(getState()))).toEqual([6, 5, 4, 3, 2, 1]);
      expect(wallet.staked()).toBe('4342');
      // An account may have one jar of this product.
      expect(getAvailableFixedJarProducts(getState()).map(({ id }) => id)).toEqual([1, 2, 3, 4, 6]);
    },
  );

  it.each([
    ['0', '1250.75'],
    ['1', '1249.75'],
  ])('has failed when the tokens came back, with a fee of %s', async (fee, left) => {
    await expect(wallet.create(5, '10', fee, '50')).rejects.toHaveProperty('kind.ExecutionError');
    expect([wallet.shown(), wallet.held()]).toEqual([left, left]);
  });
});

it('refills and empties idle jars only; a fee that fails undoes nothing', async () => {
  const { contract, account, getState } = wallet;
  await expect(contract.withdraw({ jar_id: 2 }, 32)).rejects.toThrow('not mature');
  expect(await contract.restake({ jar_id: 1 }, 32)).toMatchObject({ id: 5, principal: units('500') });
  await expect(contract.restake({ jar_id: 1 }, 32)).rejects.toThrow("doesn't exist");

  await wallet.control(`POST jars/${accountId}`, {
    productId: 'sprint_30d_18apy',
    amount: '1000',
    ageDays: 31,
  });
  expect(await contract.withdraw({ jar_id: 6 }, 32)).toMatchObject({ withdrawn_amount: units('998.9') });

  const trackEvent = jest.spyOn((await import('src/shared/analytics/analytics')).analytics, 'trackEvent');
  const memo = createJarsFeeMemo('unstake', accountId);
  await sendJarsFee(getState(), account, units('0.65'), memo, 'unstake', 6);
  await sendJarsFee(getState(), account, units('9000'), memo, 'unstake', 6);
  expect(wallet.held()).toBe('2249');
  expect(trackEvent.mock.calls).toMatchObject([
    ['grow_jar_send_fee_failed', { jar_action: 'unstake', jar_index: 6 }],
  ]);
});

it('closes only the jars that the contract has emptied, whatever the phone’s clock takes for idle', async () => {
  const { contract, dispatch, getState } = wallet;
  const total = wallet.staked();
  const seenAsIdle = getJars(getState()).filter(({ jar_index }) => [1, 3].includes(jar_index));
  await contract.restake({ jar_id: 1 }, 32);
  expect(await dispatch(mergeJarsOfContract(seenAsIdle))).toBe(true);
  const states = getJars(getState()).map(({ jar_index, state }) => `${jar_index} ${state}`);
  expect([wallet.staked(), states]).toEqual([total, expect.arrayContaining(['1 closed', '3 active'])]);
});

it('gives the next user nothing of a refill that a log-out has overtaken', async () => {
  const { dispatch } = wallet;
  await wallet.control('POST answers', { match: 'send_tx', delayMs: 400 });
  const refill = dispatch(restakeJar({ index: 1, fee: '0' }));
  await new Promise((resolve) => setTimeout(resolve, 200));
  dispatch(systemActions.resetState());
  expect(restakeJar.rejected.match(await refill)).toBe(true);
});

it('takes a jar that is listed without a claim for one of which nothing was claimed', async () => {
  const { control, dispatch, getState } = wallet;
  const jars = getJars(getState()).map((jar) => ({ ...jar, claimed_balance_amount: undefined }));
  await control('POST answers', { match: 'jars.json', status: 200, body: { data: { jars } } });
  await wallet.reload();
  expect(Object.values(getClaimedByJar(getState()))).toEqual(jars.map(() => '0'));
  dispatch(tickJars());
  expect(Number(getTotalInterest(getState()))).toBeGreaterThan(0);
});

it.each([
  ['jars.json', { principal_amount: null }],
  ['jars.json', { principal_amount: { roziv: '1', human: null } }],
  ['jars.json', { claimed_balance_amount: {} }],
  ['deposits.json', { principal_amount: null }],
  ['deposits.json', { daily_yield_amount: '' }],
  ['deposits.json', { total_yield_amount: 'none' }],
])('keeps the last figures after an answer to %s with %j', async (match, fault) => {
  const { control, getState } = wallet;
  const figures = () => [wallet.staked(), getAllDeposits(getState()).length, getJars(getState()).length];
  const before = figures();
  const jars = getJars(getState()).map((jar, index) => (index === 1 ? { ...jar, ...fault } : jar));
  const data = match === 'jars.json' ? { jars } : [{ ...getAllDeposits(getState())[0], ...fault }];
  await control('POST answers', { match, status: 200, body: { data } });
  // The query library prints what it makes of a refused answer.
  jest.spyOn(console, 'error').mockImplementation();
  const [jarsRead, , depositsRead] = await wallet.reload();
  expect([jarsRead.isError, depositsRead.isError]).toEqual([match === 'jars.json', match !== 'jars.json']);
  expect(figures()).toEqual(before);
});

it.each([
  ['jars.json', { state: 'closed', principal_amount: null }, '3420'],
  ['deposits.json', { daily_yield_amount: undefined }, '4220'],
  ['deposits.json', null, '4100'],
])('reads an answer to %s that lacks what counts in no balance: %j', async (match, change, staked) => {
  const { control, getState } = wallet;
  const [jar, ...jars] = getJars(getState());
  const changed = change && { ...(match === 'jars.json' ? jar : getAllDeposits(getState())[0]), ...change };
  const data = match === 'jars.json' ? { jars: [changed, ...jars] } : changed && [changed];
  await control('POST answers', { match, status: 200, body: { data } });
  const [jarsRead, , depositsRead] = await wallet.reload();
  expect([jarsRead.isError, depositsRead.isError, wallet.staked()]).toEqual([false, false, staked]);
});

it('keeps a refilled jar in the total also when its product is no longer listed', async () => {
  const { contract, control, dispatch, getState } = wallet;
  await control(`POST jars/${accountId}`, { productId: 'pioneer_60d_10apy', amount: '80', ageDays: 61 });
  await wallet.reload();
  expect([wallet.staked(), getJarProducts(getState()).pioneer_60d_10apy]).toEqual(['4300', undefined]);
  dispatch(replaceJar(5, await contract.restake({ jar_id: 5 }, 32)));
  expect(wallet.staked()).toBe('4300');
});

it('refills a jar on an earlier contract there, and lists the new one under it', async () => {
  const { control, dispatch, getState } = wallet;
  const scene = { productId: '180d_6apy', amount: '80', ageDays: 181, isOnEarlierContract: true };
  // The numbers of that contract are those of other jars on the current one.
  for (const owner of [...Array<string>(4).fill('maya.roziv.near'), accountId])
    await control(`POST jars/${owner}`, scene);
  await wallet.reload();
  const jar = getJarByIndex(5)(getState())!;
  await dispatch(mergeJarsOfContract([jar]));
  expect(wallet.staked()).toBe('4300');

  const order = { jarContractId: jar.contract, index: 5, fee: '0' } as const;
  dispatch(replaceJar(5, await dispatch(restakeJar(order)).unwrap()));
  expect(getJarByIndex(6)(getState())).toMatchObject({ state: 'active', contract: jar.contract });
  expect(wallet.staked()).toBe('4300');
});

it('keeps a refilled jar closed and the new one listed while the server lags, but not for ever', async () => {
  const { dispatch, getState } = wallet;
  const open = () => indexes(getJars(getState()).filter(({ state }) => state === 'active'));
  // The server hears nothing of this refill.
  const view = { id: 5, product_id: '180d_6apy', principal: units('500'), created_at: Date.now() };
  richifyJarsFromContract(dispatch, [view], getJarProducts(getState()), 'jars.roziv.near');
  await wallet.reload();
  expect(open()).toEqual([5, 4, 3, 2, 1]);
  markJarAsWithdrawn(dispatch, 1);
  await wallet.reload();
  expect([open(), wallet.staked()]).toEqual([[5, 4, 3, 2], '4220']);

  wallet.setTime(Date.now() + 5 * 60_000);
  await wallet.reload();
  expect(open()).toEqual([4, 3, 2, 1]);

  // A list that knows of the closing is taken at once.
  await wallet.contract.restake({ jar_id: 1 }, 32);
  markJarAsWithdrawn(dispatch, 1);
  await wallet.reload();
  expect(open()).toEqual([5, 4, 3, 2]);
});

it('counts a claim once on each jar, and offers nothing again while the server lags, but not for ever', async () => {
  const { dispatch, getState } = wallet;
  const claimed = () => getClaimedByJar(getState());
  const before = claimed();
  const owed = getOnChainInterest(getState())!;
  // The server hears nothing of this claim.
  updateJarsClaimedBalances(dispatch, owed, before);
  const after = claimed();
  await wallet.reload();
  expect([claimed(), Object.keys(after).filter((index) => after[index] === before[index])]).toEqual([
    after,
    [],
  ]);
  wallet.setTime(Date.now() + 5 * 60_000);
  await wallet.reload();
  expect(claimed()).toEqual(before);

  // The server knows of this claim before the wallet has its answer.
  await wallet.account.signAndSendTransaction({
    receiverId: 'jars.roziv.near',
    calls: [{ methodName: 'claim_total', args: {}, gas: 50 }],
  });
  await wallet.reload();
  const listed = claimed();
  updateJarsClaimedBalances(dispatch, owed, before);
  expect(claimed()).toEqual(listed);
});

it('takes an emptied deposit out of the staked balance, and not the jar of the same index', async () => {
  const { dispatch, getState } = wallet;
  const withdraw = () => dispatch(growApi.endpoints.withdrawDeposit.initiate({ depositId: 1 }));
  await withdraw();
  expect(await withdraw()).toHaveProperty('error');
  expect([wallet.staked(), hasActiveDeposit(getState()), wallet.held()]).toEqual(['4100', false, '1388.75']);
  expect(getJarByIndex('1')(getState())?.state).toBe('active');
});

it.each([undefined, { principal_amount: null }])(
  'knows what an emptied deposit has paid also when the server answers with %j',
  async (change) => {
    const { control, dispatch, getState } = wallet;
    const [deposit] = getAllDeposits(getState());
    const body = change && { data: { ...deposit, ...change } };
    await control('POST answers', { match: 'withdraw.json', status: 200, carriedOut: true, body });
    expect(await dispatch(emptyDeposit(deposit!))).toBe('138.00');
    expect([wallet.staked(), wallet.shown()]).toEqual(['4100', wallet.held()]);
  },
);

it('finds a deposit that is paid out behind the refusal of a copy, once it can be read', async () => {
  const { control, dispatch, getState } = wallet;
  const refusal = { status: 422, body: { errors: [{ code: 'not_allowed', status: 422 }] } };
  await control('POST answers', { match: 'withdraw.json', carriedOut: true, ...refusal });
  await control('POST answers', { match: 'deposits.json', status: 503 });
  expect(await dispatch(emptyDeposit(getAllDeposits(getState())[0]!))).toBe('138.00');
});

it('finds a deposit that is paid out a while after the answer was lost', async () => {
  const { control, dispatch, getState } = wallet;
  const countReads = async () => (await control<unknown[]>('GET requests?match=deposits.json')).length;
  const before = await countReads();
  await control('POST answers', { match: 'withdraw.json', status: 502 });
  const emptied = dispatch(emptyDeposit(getAllDeposits(getState())[0]!));
  while ((await countReads()) === before);
  await dispatch(growApi.endpoints.withdrawDeposit.initiate({ depositId: 1 }));
  expect(await emptied).toBe('138.00');
  await wallet.expectFigures('4100');
});

it('counts a deposit once that had been paid out before, here or on another phone', async () => {
  const { control, dispatch, getState } = wallet;
  const deposit = getAllDeposits(getState())[0]!;
  await control('POST answers', { match: 'withdraw.json', status: 502, carriedOut: true });
  await dispatch(growApi.endpoints.withdrawDeposit.initiate({ depositId: 1 }));
  await dispatch(updateBalances());
  expect(await dispatch(emptyDeposit(deposit))).toBe('138.00');
  await wallet.expectFigures('4100');
});

it('reads deposits and balance again when nobody could tell whether one was paid out', async () => {
  const { control, dispatch, getState } = wallet;
  await control('POST answers', { match: 'withdraw.json', status: 502, carriedOut: true });
  await control('POST answers', { match: 'deposits.json', status: 503 });
  // The one lost read takes as long as the app is patient.
  const [now, start] = [Date.now, Date.now()];
  jest.spyOn(Date, 'now').mockImplementation(() => start + 20 * (now() - start));
  const emptied = dispatch(emptyDeposit(getAllDeposits(getState())[0]!));
  await expect(emptied).rejects.toHaveProperty('name', 'UnknownOutcomeError');
  await wallet.expectFigures('4100');
});

it.each(['when asked to', 'as the app opens'])(
  'counts once what another phone has emptied, %s, though the server still lists it as open',
  async (moment) => {
    const { control, dispatch, getState, store } = wallet;
    const body = { data: { jars: getJars(getState()) } };
    await control('POST answers', { match: 'jars.json', status: 200, body, times: 99 });
    await control('PATCH near', { behind: [2000] });
    wallet.callFromAnotherPhone('withdraw', 1);
    if (moment === 'when asked to') void dispatch(readJarsAgain());
    else mountHook(store, useJarsTotalInterest);
    await waitFor(() => expect(wallet.staked()).toBe('3720'), { timeout: 10_000 });
    await wallet.reload();
    await wallet.expectFigures('3720');
  },
);

it.each<[string, (views: { id: number }[]) => unknown]>([
  ['names jars by text', (views) => views.map((view) => ({ ...view, id: String(view.id) }))],
  ['names no jars', (views) => views.map((view) => ({ ...view, id: undefined }))],
  ['has gaps', (views) => [...views, null]],
  ['is no list', () => ({})],
])('hides no jar when the contract’s answer %s', async (_, change) => {
  const { dispatch, getState } = wallet;
  const { views } = jarsContract;
  const { get_jars_for_account: read } = views;
  const answer = (...asked: Parameters<typeof read>) => change(read(...asked)) as ReturnType<typeof read>;
  jest.spyOn(views, 'get_jars_for_account').mockImplementation(answer);
  const before = getJars(getState());
  await dispatch(mergeJarsOfContract(getTotalIdleJarsSelector(getState())));
  expect(getJars(getState())).toEqual(before);
});

it('keeps a jar without a term that another phone has just made, though a node has yet to see it', async () => {
  const { control, dispatch, getState } = wallet;
  await control('PATCH near', { behind: [2000] });
  wallet.callFromAnotherPhone('restake', 1);
  await wallet.reload();
  const [made, ...jars] = getJars(getState());
  const termless = {
    ...made!,
    product: { ...made!.product, lockup_seconds: 0 },
    created_at_ms: Number(made!.created_at_ms) - 1000,
  };
  const body = { data: { jars: [termless, ...jars] } };
  await control('POST answers', { match: 'jars.json', status: 200, body, times: 99 });
  await dispatch(readJarsAgain());
  expect(indexes(getTotalIdleJarsSelector(getState()))).toContain(5);
});

it('follows what another phone takes out of jars, and of deposits when asked to, in the balance too', async () => {
  const { control, dispatch, contract } = wallet;
  await control('POST answers', { match: 'withdraw.json', status: 502, carriedOut: true });
  await dispatch(growApi.endpoints.withdrawDeposit.initiate({ depositId: 1 }));
  await contract.withdraw({ jar_id: 1 }, 32);
  expect([wallet.staked(), wallet.shown()]).toEqual(['4220', '1250.75']);

  const { unmount } = mountHook(wallet.store, useJarsTotalInterest);
  await wallet.expectFigures('3720');
  unmount();

  await dispatch(readJarsAgain());
  await wallet.expectFigures('3600');
});
