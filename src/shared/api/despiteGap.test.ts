import { cardsApi } from 'src/Dashboard/store/home/cardsApi';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';

it('reads again what a gap in the network has cost its answer, though that is told only after it', async () => {
  const { sandbox, store, control } = await startWallet();
  await control('POST answers', { match: 'screen_blocks', drop: true, delayMs: 3000 });
  const { result, act, waitFor } = mountHook(store, () => cardsApi.useGetCardsQuery());
  for (const isConnected of [false, true])
    await act(async () => window.rozivWorld!.setNetwork!({ isConnected, isInternetReachable: isConnected }));
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.isLoading).toBe(false), { timeout: 5000 });
  expect(result.current.isSuccess).toBe(true);
  sandbox.close();
});
