import { tradeApi } from '../../store/trade/marketApi';

/** What the exchange takes as an order, by market. */
export function useOrderlyLimits() {
  const { data, isFetching } = tradeApi.useGetOrderlyLimitsQuery();
  return { loading: isFetching, orderlyLimits: data };
}
