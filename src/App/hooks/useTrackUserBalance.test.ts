import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';

it('tells of no balance before the chain has told it', async () => {
  const { sandbox, store } = await startWallet();
  const { engagement } = await import('platform/analyticsServices');
  const { useFetchBalance } = await import('src/shared/chain/balances/useFetchBalance');
  const { useTrackUserBalance } = await import('./useTrackUserBalance');
  const told = jest.spyOn(engagement, 'setUserAttribute');
  const { result, act } = await mountHook(store, () => {
    useTrackUserBalance();
    return useFetchBalance();
  });
  await act(() => result.current());
  sandbox.close();
  const balances = told.mock.calls.filter(([name]) => name === 'ROZIV_available').map(([, amount]) => amount);
  expect(balances).toEqual([expect.any(Number)]);
  expect(balances[0]).toBeGreaterThan(0);
});
