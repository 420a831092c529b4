/*
 * Joins the exchange's listing with the wallet's token metadata by contract address and gives the
 * wallet's symbols, not the exchange's. The order is that of the listing, and the list is empty
 * until it has arrived.
 */
import { useMemo } from 'react';
import { getTokenMetadataList } from 'src/shared/chain/tokens/tokensSelectors';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useAppSelector } from 'src/shared/store/hooks';
import { toReading } from 'src/shared/store/reading';
import { orderlyPublic } from '../../store/trade/marketApi';
import { useReadSinceStart } from './useReadSinceStart';

/** The wallet's tokens that the exchange lists, in its order. */
export function useListedCrypto() {
  const query = orderlyPublic.useGetListedTokensQuery(undefined, useReadSinceStart());
  const { data, isLoading, isError } = query;
  const metadata = useAppSelector(getTokenMetadataList);
  const symbols = useMemo(() => {
    const tokens = Object.values(metadata);
    return (data ?? []).flatMap(({ token, token_account_id }) => {
      const known = tokens.find(({ contract_address }) => contract_address === token_account_id);
      // The empty array makes flatMap drop a token that the wallet doesn't know. NEAR stays in
      // even if no metadata has its account id.
      return known?.symbol ?? (token === TokenSymbol.NEAR ? token : []);
    });
  }, [data, metadata]);
  return { data: symbols, loading: isLoading, error: isError, reading: toReading(query) };
}
