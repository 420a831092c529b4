import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';

it('counts the lock-ups as soon as the server names their contract', async () => {
  const { sandbox, store, control } = await startWallet();
  const { appApi } = await import('src/shared/api/appApi');
  const { FRESH } = await import('src/shared/api/fresh');
  const { getLockedBalance } = await import('src/shared/chain/lockups/rozivLockupsSelectors');
  const { useBalanceFetcher } = await import('./useBalanceFetcher');
  const readAccount = () => store.dispatch(appApi.endpoints.getAccount.initiate(undefined, FRESH)).unwrap();

  const body = { data: { ...(await readAccount()), tge_lockup_contract_address: null } };
  await control('POST answers', { match: 'accounts/me.json', status: 200, body });
  await readAccount();
  const { waitFor } = await mountHook(store, useBalanceFetcher);
  const until = (check: () => void) => waitFor(check, { timeout: 5000 });
  await until(() => expect(store.getState().balances.hasNearLoaded).toBe(true));
  expect(getLockedBalance(store.getState()).toString()).toBe('0');

  await readAccount();
  await until(() => expect(getLockedBalance(store.getState()).gt(0)).toBe(true));
  sandbox.close();
});
