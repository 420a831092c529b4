import { toReading } from 'src/shared/store/reading';
import { tradeApi } from '../../store/trade/marketApi';

/** What the exchange takes as an order, by market. */
export function useOrderlyLimits() {
  const query = tradeApi.useGetOrderlyLimitsQuery();
  return { loading: query.isFetching, orderlyLimits: query.data, reading: toReading(query) };
}
