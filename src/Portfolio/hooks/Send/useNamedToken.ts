import { getTokenMetadataList } from 'src/shared/chain/tokens/tokensSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { useToken } from '../useTokensData';

/** The token that a link may have named in any case. It is unknown only once the list has come. */
export function useNamedToken(name: string) {
  const symbols = Object.keys(useAppSelector(getTokenMetadataList));
  const symbol = symbols.includes(name)
    ? name
    : symbols.find((listed) => listed.toLowerCase() === name.toLowerCase());
  return { token: useToken(symbol ?? name), isUnknown: symbols.length > 0 && symbol === undefined };
}
