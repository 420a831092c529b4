import { toReading } from 'src/shared/store/reading';
import { tradeApi } from '../../store/trade/marketApi';
import type { FiatMetadata } from '../../trade/records';

const EMPTY: FiatMetadata = { short: {}, full: {}, fullList: [] };

/** The world's currencies; none until they are known. */
export function useFiatMetadata() {
  const { data, isLoading, isError, refetch } = tradeApi.useGetFiatMetadataQuery();
  return {
    loading: isLoading,
    error: isError,
    data: data ?? EMPTY,
    reading: toReading({ data: data ?? undefined, isError: isError || data === null, refetch }),
  };
}
