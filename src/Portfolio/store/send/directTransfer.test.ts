/*
 * Tests that sendDirectly rejects instead of paying when the user changes or when no answer comes.
 * The first test uses the sandbox chain and swaps the user while the first request is under way.
 * The second has a bare store whose answers run out, and lets fake time pass.
 */
import { fetchTokens } from 'src/shared/chain/tokens/tokensSlice';
import { clearState } from 'src/shared/store/clearState';
import { tokens } from '../../../../sandbox/chain/contracts';
import { balancesOf } from '../../../../sandbox/chain/balances';
import { addWallet } from '../../../../sandbox/wallet/wallets';
import type { WalletStore } from 'src/shared/store/hooks';
import { startWallet } from 'src/testing/startWallet';
import type { Units } from 'src/utils/decimal';
import { feeLess } from 'src/utils/transferAmount';
import { sendDirectly } from './directTransfer';

it.each(['ROZIV', 'USDT'])(
  'sends no %s of a user who signed in while a transfer was being prepared',
  async (symbol) => {
    const { sandbox, store, signIn } = await startWallet();
    await store.dispatch(fetchTokens());
    // Holds enough of both tokens, and NEAR for gas, so that a payment from the wrong account
    // could go through and would show in the balances.
    const next = addWallet(sandbox.world, 'next', { ROZIV: '5', USDT: '5', NEAR: '1' });
    const before = balancesOf(sandbox.world, next.accountId);

    // The first answer comes only when the phone has changed hands.
    const changeHands = async () => {
      await clearState(store.dispatch);
      await signIn(next.phrase);
      await store.dispatch(fetchTokens());
    };
    let change: Promise<void> | undefined;
    const dispatch = (action: Parameters<typeof store.dispatch>[0]) => {
      const request = store.dispatch(action) as unknown as { unwrap(): Promise<unknown> };
      // Holds back each answer until the change of user is complete. Only the first one starts the
      // change; later ones wait for the same promise.
      return { unwrap: () => request.unwrap().finally(() => (change ??= changeHands())) };
    };

    const contractAddress = tokens.find(({ metadata }) => metadata.symbol === symbol)!.accountId;
    const sending = sendDirectly(
      { ...store, dispatch: dispatch as typeof store.dispatch },
      {
        token: { symbol, contractAddress },
        receiverId: 'maya.roziv.near',
        amount: feeLess('1' as Units),
      },
    );
    await expect(sending.finally(() => sandbox.close())).rejects.toThrow('logged out');
    expect(balancesOf(sandbox.world, next.accountId)).toEqual(before);
  },
);

it.each([
  ['whether the receiver is registered', []],
  ['the memos', [true]],
])('gives up when nobody answers %s', async (_, answers) => {
  jest.useFakeTimers();
  const given: unknown[] = [...answers];
  // With no answers the lookup of the receiver hangs. With [true] the lookup succeeds and
  // createTransfer hangs.
  const unwrap = () => (given.length > 0 ? Promise.resolve(given.shift()) : new Promise(() => undefined));
  const store = {
    dispatch: () => ({ unwrap }),
    getState: () => ({ session: { session: { authentication_token: 'token' } } }),
  } as unknown as WalletStore;

  const sending = sendDirectly(store, {
    token: { symbol: 'ROZIV' },
    receiverId: 'maya.roziv.near',
    amount: feeLess('1' as Units),
  });
  // Attached before the clock moves, as the rejection would otherwise come with nobody handling
  // it.
  const refusal = expect(sending).rejects.toThrow('Network request failed');
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  await refusal;
});
