import { startWallet } from 'src/testing/startWallet';
import { SearchState } from '../../types/SearchState';
import { findRecipient } from './recipients';

it('finds people by name, and gives up a search that gets no answer', async () => {
  const { sandbox, store, control } = await startWallet();
  const search = (text: string) => store.dispatch(findRecipient(text));
  expect(await search('maya')).toMatchObject({
    state: SearchState.USER_FOUND,
    account: { account_id: 'maya.roziv.near' },
  });

  await control('POST answers', { match: 'by_username', delayMs: 3000 });
  const { setTimeout: later } = globalThis;
  const hurried = jest.spyOn(globalThis, 'setTimeout');
  hurried.mockImplementation(((run: () => void, ms = 0) => later(run, ms === 30_000 ? 300 : ms)) as never);
  const { state } = await search('noah');
  hurried.mockRestore();
  sandbox.close();
  expect(state).toBe(SearchState.USER_NOT_FOUND);
});
