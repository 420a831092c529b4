import { fetchTokens } from 'src/shared/chain/tokens/tokensSlice';
import { getRozivTokenContractId } from 'src/shared/chain/rozivNetwork/rozivNetworkSelectors';
import { saveNow, storage } from 'src/shared/store/persistence';
import { loadCore } from 'src/testing/loadCore';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { useCustomMigrations } from './useCustomMigrations';

it('finds the token’s contract again after its record was damaged', async () => {
  const { sandbox, store } = await startWallet();
  await store.dispatch(fetchTokens()).unwrap();
  store.dispatch(saveNow());
  const contract = getRozivTokenContractId(store.getState());
  expect(contract).toBeTruthy();

  storage.remove('persist:rozivNetwork');
  const { store: restarted } = await loadCore();
  expect(getRozivTokenContractId(restarted.getState())).toBe('');
  const { unmount } = mountHook(restarted, useCustomMigrations);
  expect(getRozivTokenContractId(restarted.getState())).toBe(contract);
  unmount();
  sandbox.close();
});
