import { clearState } from 'src/shared/store/clearState';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { sleep } from 'src/utils/sleep';
import { addWallet } from '../../../sandbox/wallet/wallets';

it('shows the tab to whoever asks for it, until it is known to be empty', async () => {
  const wallet = await startWallet();
  const { useShowHistoryTab } = await import('./useShowHistoryTab');
  const { reloadPurchases } = await import('../store/redeemableRewardsApi');
  const { getHistoryReading } = await import('../store/rewardsV2Selectors');
  await clearState(wallet.store.dispatch);
  await wallet.signIn(addWallet(wallet.sandbox.world, 'next', {}).phrase);

  const asked = mountHook(wallet.store, () => useShowHistoryTab(true));
  const unasked = mountHook(wallet.store, () => useShowHistoryTab(false));
  expect([asked.result.current, unasked.result.current]).toEqual([true, false]);

  // Somebody may look for a code that the server can't give now, and ask again there.
  const match = 'purchases.json';
  await wallet.control('POST answers', { match, status: 503 });
  await asked.act(async () => void (await wallet.store.dispatch(reloadPurchases())));
  await unasked.waitFor(() => expect(unasked.result.current).toBe(true));
  await wallet.control('POST answers', { match, delayMs: 1000 });
  await asked.act(async () => {
    void wallet.store.dispatch(reloadPurchases());
    // The store tells of it with the next frame.
    await sleep(100);
  });
  expect([getHistoryReading(wallet.store.getState()), unasked.result.current]).toEqual([undefined, true]);
  await asked.waitFor(() => expect([asked.result.current, unasked.result.current]).toEqual([false, false]));
  wallet.sandbox.close();
});
