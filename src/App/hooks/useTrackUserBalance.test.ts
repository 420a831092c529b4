/*
 * Mounts the tracking hook beside the real balance fetch in a sandboxed wallet and inspects what
 * the engagement service was told.
 */
import { engagement } from 'platform/analyticsServices';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { useTrackUserBalance } from './useTrackUserBalance';

it('tells of no balance before the chain has told it', async () => {
  const { sandbox, store } = await startWallet();
  // Spied on before mounting, so a premature 0 would be recorded and make the list below longer
  // than its single entry.
  const told = jest.spyOn(engagement, 'setUserAttribute');
  const { result, act } = mountHook(store, () => {
    useTrackUserBalance();
    return useFetchBalance();
  });
  await act(() => result.current());
  sandbox.close();
  const balances = told.mock.calls.filter(([name]) => name === 'ROZIV_available').map(([, amount]) => amount);
  expect(balances).toEqual([expect.any(Number)]);
  expect(balances[0]).toBeGreaterThan(0);
});
