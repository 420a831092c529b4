import { updateBalances, updateNearBalance } from 'src/shared/chain/balances/balancesSlice';
import { fetchTokens } from 'src/shared/chain/tokens/tokensSlice';
import { getTokensPrice } from 'src/shared/store/prices/pricesSlice';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { useMaximumTransferAmount, useMinimumTransferAmount } from './useTransferLimits';

it('keeps the limits above zero, within the balance and within what a token can be split into', async () => {
  const { sandbox, store } = await startWallet();

  // Symbol, decimals, dollars, base units held; minimum, maximum.
  const cases = [
    ['NEAR', 24, 5, '900000000000000000000', '0.02', '0.000000'],
    ['WBTC', 8, 60_000, '123456789', '0.000002', '1.234567'],
    ['DEAR', 18, 300_000, '999999999999999999', '0.000001', '0.999999'],
    ['CENTS', 2, 30, '1999', '0.01', '19.99'],
    ['WHOLE', 0, 0, '7', '1', '7'],
    ['UNPRICED', 6, 0, '90071992547409931234', '0.1', '90071992547409.931234'],
  ] as const;
  const tokens = cases.map(([symbol, decimals]) => ({
    symbol,
    decimals,
    name: symbol,
    icon_url: '',
    contract_address: symbol === 'NEAR' ? undefined : symbol,
  }));
  const prices = cases.map(([symbol, , usd]) => [symbol.toLowerCase(), { usd, usd_24h_change: 0 }]);
  const near = cases[0][3];
  const answer = ({ fulfilled }: { fulfilled: { type: string } }, payload: unknown) =>
    store.dispatch({ type: fulfilled.type, payload });
  answer(fetchTokens, tokens);
  answer(getTokensPrice, { data: Object.fromEntries(prices) });
  answer(updateBalances, Object.fromEntries(cases.map((row) => [row[0], row[3]])));
  answer(updateNearBalance, { available: near });

  for (const [symbol, , , , minimum, maximum] of cases) {
    const { result, unmount } = mountHook(store, () => [
      symbol,
      useMinimumTransferAmount(symbol).toString(),
      useMaximumTransferAmount(symbol),
    ]);
    expect(result.current).toEqual([symbol, minimum, maximum]);
    unmount();
  }
  sandbox.close();
});
