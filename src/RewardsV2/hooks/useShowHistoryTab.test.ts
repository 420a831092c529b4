import { clearState } from 'src/shared/store/clearState';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { addWallet } from '../../../sandbox/wallet/wallets';

it('shows the tab to whoever asks for it, until it is known to be empty', async () => {
  const wallet = await startWallet();
  const { useShowHistoryTab } = await import('./useShowHistoryTab');
  const { reloadPurchases } = await import('../store/redeemableRewardsApi');
  await clearState(wallet.store.dispatch);
  await wallet.signIn(addWallet(wallet.sandbox.world, 'next', {}).phrase);

  const asked = mountHook(wallet.store, () => useShowHistoryTab(true));
  const unasked = mountHook(wallet.store, () => useShowHistoryTab(false));
  expect([asked.result.current, unasked.result.current]).toEqual([true, false]);

  await asked.act(async () => void (await wallet.store.dispatch(reloadPurchases())));
  await asked.waitFor(() => expect(asked.result.current).toBe(false));
  wallet.sandbox.close();
});
