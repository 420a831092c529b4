import { clearState } from 'src/shared/store/clearState';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import type { Units } from 'src/utils/decimal';
import { feeLess } from 'src/utils/transferAmount';
import { addWallet } from '../../../../sandbox/wallet/wallets';
import { ChainAccount } from '../ChainAccount';
import { getCurrentRozivBalance } from './balancesSelectors';
import { updateBalances } from './balancesSlice';
import { useFetchBalance } from './useFetchBalance';

let wallet: Awaited<ReturnType<typeof startWallet>>;
let fetchBalance: () => Promise<void>;

beforeEach(async () => {
  wallet = await startWallet();
  fetchBalance = mountHook(wallet.store, useFetchBalance).result.current;
  await fetchBalance();
});
afterEach(() => {
  jest.restoreAllMocks();
  wallet.sandbox.close();
});

/** Starts a reading whose token balances, say, are read at once, and held back. Gives what lets it end. */
async function holdAnswer(start: () => Promise<unknown>, method = 'ft_balance_of') {
  const { view } = ChainAccount.prototype;
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  const spy = jest.spyOn(ChainAccount.prototype, 'view');
  let reading: Promise<unknown>;
  await new Promise<void>((onHeld) => {
    spy.mockImplementation(async function (this: unknown, ...call) {
      const answer = await view.apply(this, call);
      if (call[1] !== method) return answer;
      setTimeout(onHeld, 300);
      await released;
      return answer;
    });
    reading = start();
  });
  spy.mockRestore();
  return () => {
    release();
    return reading;
  };
}

it('does not mark the next user’s balances as read when a reading outlives the log-out', async () => {
  const finish = await holdAnswer(fetchBalance);
  await clearState(wallet.store.dispatch);
  await wallet.signIn(addWallet(wallet.sandbox.world, 'next', { ROZIV: '5' }).phrase);

  await finish();
  expect(wallet.store.getState().balances.hasLoaded).toBeUndefined();
});

it('reads the Roziv balance also when the server’s list of tokens lacks it', async () => {
  const { tokens, balances } = wallet.store.getState();
  const data = Object.values(tokens.metadataList).filter(({ symbol }) => symbol !== 'ROZIV');
  await wallet.control('POST answers', { match: 'tokens_metadata', status: 200, body: { data } });
  await wallet.control('PATCH balances/sandy.roziv.near', { ROZIV: '7' });
  await fetchBalance();
  expect(wallet.store.getState().tokens.metadataList).not.toHaveProperty('ROZIV');
  expect(Object.keys(wallet.store.getState().balances.currentBalances).sort()).toEqual(
    Object.keys(balances.currentBalances).sort(),
  );
  expect(getCurrentRozivBalance(wallet.store.getState()).shiftedBy(-18).toString()).toBe('7');
});

it('does not put a late answer in the place of a newer one', async () => {
  const { dispatch, getState } = wallet.store;
  const finish = await holdAnswer(() => dispatch(updateBalances()));
  await wallet.control('PATCH balances/sandy.roziv.near', { ROZIV: '7' });
  await dispatch(updateBalances());

  await finish();
  expect(getCurrentRozivBalance(getState()).shiftedBy(-18).toString()).toBe('7');
});

it('shows no failure of a reading that a later one has overtaken', async () => {
  const finish = await holdAnswer(fetchBalance);
  await fetchBalance();
  await wallet.control('POST answers', { match: '/near/', status: 400, times: 1000 });
  await finish();
  expect(wallet.store.getState().balances).toMatchObject({ error: false, loading: false });

  await fetchBalance();
  expect(wallet.store.getState().balances).toMatchObject({ error: true, loading: false });
});

it('counts a lock-up once that pays out while the balance is read', async () => {
  const { updateBalances } = await import('./balancesSlice');
  const { getCurrentRozivBalance } = await import('./balancesSelectors');
  const { getAvailableBalance, getLockedBalance } = await import('../lockups/rozivLockupsSelectors');
  const { claimRozivLockups } = await import('../lockups/rozivLockupsSlice');
  const { dispatch, getState } = wallet.store;
  const countAll = () => getCurrentRozivBalance(getState()).plus(getLockedBalance(getState())).toString();
  const all = countAll();
  expect(getAvailableBalance(getState()).gt(0)).toBe(true);

  const finish = await holdAnswer(() => dispatch(updateBalances()));
  await dispatch(claimRozivLockups()).unwrap();
  await finish();
  expect([countAll(), getAvailableBalance(getState()).toString()]).toEqual([all, '0']);
});

it.each(['ft_balance_of', 'get_account_lockups'])('counts what is sent while %s is read', async (method) => {
  const { sendToken } = await import('../sendToken');
  const { dispatch, getState } = wallet.store;
  const before = getCurrentRozivBalance(getState());
  const amount = feeLess('1000' as Units);
  const request = { amount, isWalletRegistered: false, transaction: { receiverId: 'noah.roziv.near' } };

  const finish = await holdAnswer(() => dispatch(updateBalances()), method);
  await dispatch(sendToken(request)).unwrap();
  await finish();
  expect(before.minus(getCurrentRozivBalance(getState())).toString()).toBe('1000');
});

it('ends with the figures from after a payment, though the nodes still tell those from before it', async () => {
  const { sendToken } = await import('../sendToken');
  const { dispatch, getState } = wallet.store;
  const before = getCurrentRozivBalance(getState());
  const pay = async () => {
    const transaction = { receiverId: 'maya.roziv.near' };
    await dispatch(
      sendToken({ isWalletRegistered: true, amount: feeLess('1000' as Units), transaction }),
    ).unwrap();
    await dispatch(updateBalances()).unwrap();
    return before.minus(getCurrentRozivBalance(getState())).toString();
  };
  await wallet.control('PATCH near', { behind: [2500] });
  expect([await pay(), await pay()]).toEqual(['1000', '2000']);
});

it('leaves no lock-ups of a user who logs out while they are read', async () => {
  const { dispatch, getState } = wallet.store;
  const finish = await holdAnswer(() => dispatch(updateBalances()), 'get_account_lockups');
  await clearState(dispatch);
  await finish();
  expect(getState().rozivLockups.lockups.roziv).toEqual({});
});
