import { getTokenMetadataBySymbol } from 'src/shared/chain/tokens/tokensSelectors';
import { useAppSelector } from 'src/shared/store/hooks';

/** What the server's list says of a token; nothing for one that it lacks. */
export const useMetadata = (symbol: string) => useAppSelector(getTokenMetadataBySymbol(symbol));
