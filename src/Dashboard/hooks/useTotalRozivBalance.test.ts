import type { ReactNode } from 'react';
import { startWallet } from 'src/testing/startWallet';

process.env.RTL_SKIP_AUTO_CLEANUP = 'true';

it('has no total while the jars are missing, and then only the whole one', async () => {
  const { sandbox, store, control } = await startWallet();
  const { createElement } = await import('react');
  const { Provider } = await import('react-redux');
  const { act, renderHook, waitFor } = await import('@testing-library/react');
  const selectors = await import('src/Grow/store/balanceSelectors');
  const { useTotalRozivBalance } = await import('./useTotalRozivBalance');
  await control('POST answers', { match: 'jars.json', status: 400, times: 100 });

  const totals = new Set<string | undefined>();
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store, children });
  const { result, unmount } = renderHook(
    () => {
      const balance = useTotalRozivBalance();
      totals.add(balance.total);
      return balance;
    },
    { wrapper },
  );
  await act(() => result.current.reload());
  await waitFor(() => expect(result.current.hasError).toBe(true));
  const part = selectors.getTotalRozivBalance(store.getState());

  await control('DELETE answers');
  await act(() => result.current.reload());
  await waitFor(() => expect(result.current.hasError).toBe(false));
  unmount();
  sandbox.close();

  const whole = selectors.getTotalRozivBalance(store.getState());
  expect(Number(whole)).toBeGreaterThan(Number(part));
  expect([...totals]).toEqual([undefined, whole]);
});
