import { tradeApi } from '../../store/trade/marketApi';
import type { FiatMetadata } from '../../trade/records';

const EMPTY: FiatMetadata = { short: {}, full: {}, fullList: [] };

/** The world's currencies; none while they load, or when that has failed. */
export function useFiatMetadata() {
  const { data, isLoading, isError } = tradeApi.useGetFiatMetadataQuery();
  return { loading: isLoading, error: isError, data: (!isError && data) || EMPTY };
}
