/*
 * Counts the sandbox's requests to show when a warmed-up answer is reused.
 */
import { appApi } from 'src/shared/api/appApi';
import { startWallet } from 'src/testing/startWallet';
import { warm } from './startUp';

it('reads an answer anew that came while the clock ran ahead', async () => {
  const { store, control, sandbox } = await startWallet();
  const { read } = warm(appApi.endpoints.getDemographicData, undefined);
  const readIfStale = async () => {
    await read(store.dispatch, { subscribe: false, forceRefetch: 30 });
    return (await control<unknown[]>('GET requests?match=demographics')).length;
  };
  expect(await readIfStale()).toBe(1);
  expect(await readIfStale()).toBe(1);
  // With the clock an hour back, the answer's age is about minus 3600 seconds, which never exceeds
  // 30: only a forced read asks again.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 3_600_000);
  expect(await readIfStale()).toBe(2);
  jest.restoreAllMocks();
  sandbox.close();
});
