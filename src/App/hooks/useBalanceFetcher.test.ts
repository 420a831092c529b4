import { appApi } from 'src/shared/api/appApi';
import { FRESH } from 'src/shared/api/fresh';
import { getLockedBalance } from 'src/shared/chain/lockups/rozivLockupsSelectors';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { useBalanceFetcher } from './useBalanceFetcher';

it('counts the lock-ups as soon as the server names their contract', async () => {
  const { sandbox, store, control } = await startWallet();
  const readAccount = () => store.dispatch(appApi.endpoints.getAccount.initiate(undefined, FRESH)).unwrap();

  const body = { data: { ...(await readAccount()), tge_lockup_contract_address: null } };
  await control('POST answers', { match: 'accounts/me.json', status: 200, body });
  await readAccount();
  const { waitFor } = mountHook(store, useBalanceFetcher);
  await waitFor(() => expect(store.getState().balances.hasNearLoaded).toBe(true));
  expect(getLockedBalance(store.getState()).toString()).toBe('0');

  await readAccount();
  await waitFor(() => expect(getLockedBalance(store.getState()).gt(0)).toBe(true));
  sandbox.close();
});
