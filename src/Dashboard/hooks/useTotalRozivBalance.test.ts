/*
 * Runs the hook against a started wallet, first with the jar answers failing and then with them
 * restored, and checks which totals it ever gave out.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { createElement } from 'react';
import { Provider } from 'react-redux';
import { startWallet } from 'src/testing/startWallet';
import { useTotalRozivBalance } from './useTotalRozivBalance';

process.env.RTL_SKIP_AUTO_CLEANUP = 'true';

it('has no total while the jars are missing, and then only the whole one', async () => {
  const { sandbox, store, control } = await startWallet();
  const selectors = await import('src/Grow/store/balanceSelectors');
  await control('POST answers', { match: 'jars.json', status: 400, times: 100 });

  // Takes in the total of each render, so that even one passing partial sum would fail the last
  // check. A set drops repeats and keeps the order of first sight.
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

  // The bare selector did give a smaller sum before, which shows that the hook held it back.
  const whole = selectors.getTotalRozivBalance(store.getState());
  expect(Number(whole)).toBeGreaterThan(Number(part));
  expect([...totals]).toEqual([undefined, whole]);
});
