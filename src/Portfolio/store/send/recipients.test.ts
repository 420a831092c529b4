/*
 * Tests the search for recipients, first findRecipient by itself and then useRecipientSearch while
 * the network goes and returns. A lost answer and a plain no both end as USER_NOT_FOUND, but only
 * the lost one may be looked up again.
 */
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { SearchState } from '../../types/SearchState';
import { useRecipientSearch } from '../../hooks/Send/useRecipientSearch';
import { findRecipient } from './recipients';

it('finds people by name, and gives up a search that gets no answer', async () => {
  const { sandbox, store, control } = await startWallet();
  const search = (text: string) => store.dispatch(findRecipient(text));
  expect(await search('maya')).toMatchObject({
    state: SearchState.USER_FOUND,
    account: { account_id: 'maya.roziv.near' },
  });

  // This answer takes 3 seconds, longer than the shortened deadline below.
  await control('POST answers', { match: 'by_username', delayMs: 3000 });
  const { setTimeout: later } = globalThis;
  const hurried = jest.spyOn(globalThis, 'setTimeout');
  // Cuts the 30-second deadline to 300 ms and leaves other timers alone. It calls the function
  // saved above, as the spied one would call itself without end.
  hurried.mockImplementation(((run: () => void, ms = 0) => later(run, ms === 30_000 ? 300 : ms)) as never);
  const { state } = await search('noah');
  hurried.mockRestore();
  sandbox.close();
  expect(state).toBe(SearchState.USER_NOT_FOUND);
});

it('looks up after a gap in the network whom nobody could tell of, and nobody else', async () => {
  const { sandbox, store, control } = await startWallet();
  const { result, act, waitFor } = mountHook(store, useRecipientSearch);
  const type = (text: string) => act(async () => result.current.changeText(text));
  const reach = (state: SearchState) =>
    waitFor(() => expect(result.current.state).toBe(state), { timeout: 5000 });
  const setOnline = (isConnected: boolean) =>
    act(async () => window.rozivWorld!.setNetwork!({ isConnected, isInternetReachable: isConnected }));

  await control('POST answers', { match: 'by_username', drop: true });
  await type('maya');
  await setOnline(false);
  await reach(SearchState.USER_NOT_FOUND);
  await setOnline(true);
  await reach(SearchState.USER_FOUND);

  await type('nobody');
  await reach(SearchState.USER_NOT_FOUND);
  // The same gap as before, but here the server had answered, so the name stays not found.
  for (const isOnline of [false, true]) await setOnline(isOnline);
  expect(result.current.state).toBe(SearchState.USER_NOT_FOUND);
  sandbox.close();
});
