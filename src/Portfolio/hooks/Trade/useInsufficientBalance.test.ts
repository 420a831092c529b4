/*
 * Mounts the hook in a started wallet that has loaded its tokens and the exchange's listing, but
 * has not asked for balances. The reading has to go from unknown to known by its own reload.
 */
import { fetchTokens } from 'src/shared/chain/tokens/tokensSlice';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { orderlyPublic } from '../../store/trade/marketApi';
import type { TradeToken } from '../../trade/records';

it('knows nothing of a shortage before the balance has been read', async () => {
  const { sandbox, store } = await startWallet();
  await store.dispatch(fetchTokens());
  await store.dispatch(orderlyPublic.endpoints.getListedTokens.initiate());
  const { useInsufficientBalance } = await import('./useInsufficientBalance');
  const token = (symbol: string) => ({ symbol, name: symbol, icon_url: '', balance: '' }) as TradeToken;
  const payment = { type: 'crypto', data: token('NEAR') } as const;
  const { result, act } = mountHook(store, () => useInsufficientBalance('100', payment, token('ROZIV')));

  // Not known must stay distinct from failed, since nothing has gone wrong before the first read.
  expect(result.current.reading).toMatchObject({ isKnown: false, hasFailed: false });
  await act(async () => result.current.reading.reload());
  expect(result.current.reading).toMatchObject({ isKnown: true, hasFailed: false });
  sandbox.close();
});
