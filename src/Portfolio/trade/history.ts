import type { WalletStore } from 'src/shared/store/hooks';
import { getTradeHistory } from '../store/feed/feedRequests';
import type { TradeHistoryItem } from '../store/feed/types';
import type { SentTrade } from './openTrades';

type Pair = Pick<SentTrade, 'payment' | 'purchase'>;

const getStart = ({ timestamp }: TradeHistoryItem) => Number(timestamp) / 1000;

async function readTrades(
  { dispatch }: WalletStore,
  { payment, purchase }: Pair,
): Promise<TradeHistoryItem[]> {
  const { data } = await dispatch(getTradeHistory({})).unwrap();
  return data.filter(
    ({ resource }) => resource.sell_currency === payment && resource.purchase_currency === purchase,
  );
}

/** When the last trade of a pair began, in milliseconds; 0 if there was none. */
export const readLastStart = async (store: WalletStore, pair: Pair): Promise<number> =>
  Math.max(0, ...(await readTrades(store, pair)).map(getStart));

/** How a trade stands whose answer never came; nothing if the server has not taken it. */
export async function readSentTrade(
  store: WalletStore,
  { after, ...pair }: SentTrade,
): Promise<TradeHistoryItem['resource']['status'] | undefined> {
  const later = (await readTrades(store, pair)).filter((item) => getStart(item) > after);
  return later.sort((one, other) => getStart(one) - getStart(other))[0]?.resource.status;
}
