/*
 * Follows one mounted hook through a wallet's life: before any fetch, after balances and prices
 * have come, a day later, and after two useless price answers. Each step builds on the store as
 * the last one left it.
 */
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { getTokensPrice } from 'src/shared/store/prices/pricesSlice';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { usePricesState } from './usePricesState';
import { useTokensData } from './useTokensData';

it('lists Roziv first and the other tokens by their worth, which moves with the prices', async () => {
  const { sandbox, store, control } = await startWallet();
  const balances = { ROZIV: '1', NEAR: '20', USDT: '84.5', ETH: '1.234567890199999999', WBTC: '0.00000001' };
  await control('PATCH balances/sandy.roziv.near', balances);
  const symbols = Object.keys(balances);
  const { result, act, unmount } = mountHook(store, () => ({
    fetchBalance: useFetchBalance(),
    rows: useTokensData(symbols),
    prices: usePricesState(),
  }));
  // Loading before anything was asked for, because no price has come yet.
  expect(result.current.prices).toEqual([true, false, false]);
  await act(() => Promise.all([result.current.fetchBalance(), store.dispatch(getTokensPrice())]));

  const { rows, prices } = result.current;
  expect(prices).toEqual([false, false, true]);
  expect(rows.map(({ symbol }) => symbol)).toEqual(['ROZIV', 'ETH', 'USDT', 'NEAR', 'WBTC']);
  // ETH is cut after ten decimals; rounding would give 1.2345678902. WBTC keeps its single unit in
  // the eighth.
  expect(rows).toMatchObject([{}, { amount: 1.2345678901 }, { fiatValue: 84.5 }, {}, { amount: 0.00000001 }]);

  // One day on, the new price over the old must match the reported daily change: a change of 5
  // means a ratio of about 1.05.
  await control('POST clock', { advanceMs: 86_400_000 });
  await act(() => store.dispatch(getTokensPrice()));
  const { usd, usd_24h_change } = store.getState().portfolio.data.roziv!;
  expect(result.current.rows[0]!.fiatPrice).toBe(usd);
  expect(usd).not.toBe(rows[0]!.fiatPrice);
  expect(usd / rows[0]!.fiatPrice).toBeCloseTo(1 + usd_24h_change / 100, 2);

  // Both answers have status 200 but hold no prices. They count as errors, and the last good price
  // stays.
  for (const body of [undefined, { data: {} }]) {
    await control('POST answers', { match: 'rates.json', status: 200, body });
    await act(() => store.dispatch(getTokensPrice()));
    expect([store.getState().portfolio.error, result.current.rows[0]!.fiatPrice]).toEqual([true, usd]);
  }
  unmount();
  sandbox.close();
});
