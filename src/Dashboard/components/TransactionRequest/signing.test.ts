/*
 * Checks a web app's request on its way from loose input to the chain. The first group builds
 * single actions with `createAction`, and compares what `readAction` makes of them before and
 * after a trip through a quote. The second runs whole requests through `signAndSendTransactions`,
 * with a new wallet and sandbox for each test, and judges by the sandbox's balances and by the
 * hashes that `onExecuted` has heard.
 */
import type { Sandbox } from '../../../../sandbox/startSandbox';
import { balancesOf, setBalances } from '../../../../sandbox/chain/balances';
import { storedBy } from '../../../../sandbox/chain/contract';
import { lockup } from '../../../../sandbox/chain/contracts/lockup';
import { demoWallet } from '../../../../sandbox/createWorld';
import { startWallet } from 'src/testing/startWallet';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { createAction, MOST_RELAYED_GAS } from './createAction';
import { readAction, type RequestedAction } from './instructions';
import { readQuotedTransactions } from './readQuotedTransactions';
import { signAndSendTransactions } from './signAndSendTransactions';

/**
 * Expected gas is counted in this unit: `300n` in a table row means 300000000000000.
 */
const TERA = 10n ** 12n;
const KEY = 'ed25519:6wX36oqnu1HWJ63LnvXy88vf3tioUGyvSuKeecroY1Gp';

describe('what a web app asks for', () => {
  // Being async, it turns whatever `createAction` throws into a rejection, which the `rejects`
  // checks below rely on.
  const create = async (action: RequestedAction, mostGas?: bigint) =>
    createAction(await import('src/shared/chain/client'), action, mostGas);
  // `params` is spread last, so a case can put its own `methodName` in place of 'swap'.
  const call = (params: object) => ({ type: 'FunctionCall', params: { methodName: 'swap', ...params } });

  // Each row holds the params, the cap and the expected gas. Without a cap of its own, 500 TERA
  // comes down to 300 while 30 stays as it is; under `MOST_RELAYED_GAS` 300 comes down to 280.
  // Absent gas is read as 0.
  it.each([
    [{ gas: '500000000000000' }, undefined, 300n],
    [{ gas: '30000000000000' }, undefined, 30n],
    [{ gas: '300000000000000' }, MOST_RELAYED_GAS, 280n],
    [{}, undefined, 0n],
  ])('gets no more gas than there is: %o', async (params, cap, expected) => {
    const { functionCall } = await create(call(params), cap);
    expect(functionCall).toMatchObject({ gas: expected * TERA, deposit: 0n, methodName: 'swap' });
  });

  it('gives a key the access that was asked for', async () => {
    const add = async (permission: unknown) =>
      (await create({ type: 'AddKey', params: { publicKey: KEY, accessKey: { permission } } })).addKey
        ?.accessKey.permission;
    expect(await add('FullAccess')).toHaveProperty('fullAccess');
    // Absent `methodNames` become an empty list, which on NEAR lets the key call every method of
    // that contract.
    expect((await add({ receiverId: 'game.near' }))?.functionCall).toMatchObject({
      receiverId: 'game.near',
      methodNames: [],
    });
    // A missing or misspelt permission has to fail, as falling back to full access would give the
    // key more than was asked for.
    await expect(add(undefined)).rejects.toThrow('permission');
    await expect(add('fullaccess')).rejects.toThrow('permission');
  });

  // The limits differ in their allowance on purpose: none at all, 250 and 0. A zero has to come
  // back as `0n`, since a key without an allowance is an unlimited one.
  it.each([
    call({ args: { amount: '5' }, gas: '7', deposit: '1' }),
    { type: 'Transfer', params: { deposit: '1' } },
    { type: 'Stake', params: { stake: '900', publicKey: KEY } },
    ...[{}, { allowance: '250' }, { allowance: '0', methodNames: ['play'] }].map((limits) => ({
      type: 'AddKey',
      params: { publicKey: KEY, accessKey: { permission: { receiverId: 'game.near', ...limits } } },
    })),
    { type: 'AddKey', params: { publicKey: KEY, accessKey: { permission: 'FullAccess' } } },
    { type: 'DeleteKey', params: { publicKey: KEY } },
    { type: 'DeleteAccount', params: { beneficiaryId: 'heir.near' } },
    { type: 'DeployContract', params: { code: [0, 1, 255] } },
    { type: 'CreateAccount' },
  ])('is told the same when only the server knows it: %o', async (action) => {
    const { serializeNearAction } = await import('src/shared/chain/client');
    const actions = [serializeNearAction(await create(action))];
    const [quoted] = await readQuotedTransactions([{ receiver_id: 'game.near', actions }]);
    // Both sides go through `readAction`, so that defaults are filled in alike: absent
    // `methodNames` equal the empty list that comes back from the quote.
    expect(quoted!.actions.map(readAction)).toEqual([readAction(action)]);
  });

  // Each case fails at another check. 2^128 + 5 has 39 digits and passes the pattern, so only the
  // upper bound stops it from wrapping around to 5. `['5']` would turn into the text '5', so the
  // type of the value is checked before its digits.
  it.each([
    { type: 'transfer', params: { deposit: '1' } },
    { type: 'SignedDelegate' },
    { type: 'Transfer', params: { deposit: '1e24' } },
    { type: 'Transfer', params: { deposit: String(2n ** 128n + 5n) } },
    { type: 'Transfer', params: { deposit: ['5'] } },
    { type: 'DeleteKey', params: { publicKey: KEY.replace('ed', 'ED') } },
    // Contracts take it for named arguments, which the user would not be shown.
    call({ methodName: 'ft_transfer', args: ['thief.near', '1000', null] }),
  ])('is refused where it can not be read beyond doubt: %o', (action) =>
    expect(create(action)).rejects.toThrow(),
  );
});

describe('a request that the user has approved', () => {
  let sandbox: Sandbox;
  let wallet: Awaited<ReturnType<typeof startWallet>>;

  beforeEach(async () => {
    wallet = await startWallet();
    // The sandbox comes with the started wallet, so balances can be set only after that.
    ({ sandbox } = wallet);
    setBalances(sandbox.world, demoWallet.accountId, { NEAR: '10' });
  });
  afterEach(() => sandbox.close());

  // Takes whole NEAR only, as it appends 24 zeros to the number: 2 becomes a 2 with 24 zeros, but
  // 1.5 would keep its point and be refused as an amount.
  const pay = (receiverId: string, near: number) => ({
    receiverId,
    actions: [{ type: 'Transfer', params: { deposit: `${near}${'0'.repeat(24)}` } }],
  });
  const nearOf = (accountId: string) => Number(balancesOf(sandbox.world, accountId).NEAR);
  // `executed` is handed out at once and fills during the run, so look at it after `result` has
  // settled. `unwrap` makes a failed thunk reject; the dispatch alone would resolve even then.
  const sign = (...transactions: Parameters<typeof signAndSendTransactions>[0]['transactions'][number][]) => {
    const executed: string[] = [];
    const result = wallet.store.dispatch(
      signAndSendTransactions({ transactions, onExecuted: (hash) => executed.push(hash) }),
    );
    return { executed, result: result.unwrap() };
  };

  it('runs in its order, and gives the hashes', async () => {
    const { result, executed } = sign(pay('maya.roziv.near', 1), pay('noah.roziv.near', 2));
    const hashes = await result;
    expect(hashes).toEqual(executed);
    const [first, second] = hashes.map(
      (hash) => sandbox.world.chain.findTransaction(hash)?.signed.transaction,
    );
    expect([first?.receiverId, second?.receiverId]).toEqual(['maya.roziv.near', 'noah.roziv.near']);
    // A request without transactions succeeds with no hashes.
    expect(await sign().result).toEqual([]);
  });

  it('ends at the first failure, and tells what was carried out before', async () => {
    const before = nearOf('noah.roziv.near');
    // The failing payment stands in the middle: the one before it gives the single hash, and the
    // one after it must leave the balance unchanged.
    const { result, executed } = sign(
      pay('maya.roziv.near', 1),
      pay('nobody.near', 1),
      pay('noah.roziv.near', 1),
    );
    await expect(result).rejects.toMatchObject({ type: 'AccountDoesNotExist' });
    expect(executed).toHaveLength(1);
    expect(nearOf('noah.roziv.near')).toBe(before);
    expect(wallet.store.getState().runningPayments.payments).toEqual({});
  });

  it('is not told as failed when only its last step did: what came before may have paid', async () => {
    sandbox.world.chain.change((state) => {
      const held = { owner: demoWallet.accountId, total: 10n ** 30n, claimed: 0n, from: 0, until: 1 };
      storedBy(lockup, state).lockups.push(held);
    });
    const claim = { methodName: 'claim', args: {}, gas: String(100n * TERA) };
    const request = { receiverId: lockup.accountId, actions: [{ type: 'FunctionCall', params: claim }] };
    // A success gives 'done', which matches neither expectation below, so both runs have to fail
    // and differ only in the kind of failure. Their order matters, as the second meets the state
    // that the first has left.
    const isUnknown = () => sign(request).result.then(() => 'done', isUnknownOutcome);
    expect(await isUnknown()).toBe(true);
    // Now its first step fails, and nothing has happened.
    expect(await isUnknown()).toBe(false);
  });

  it('sends nothing when a later part can not be built', async () => {
    const before = nearOf('maya.roziv.near');
    // The good payment comes first, so the unchanged balance shows that all actions are built
    // before anything is sent.
    const unknown = { receiverId: 'maya.roziv.near', actions: [{ type: 'Steal' }] };
    await expect(sign(pay('maya.roziv.near', 1), unknown).result).rejects.toMatchObject({
      message: 'Not supported action type',
    });
    expect(nearOf('maya.roziv.near')).toBe(before);
  });
});
