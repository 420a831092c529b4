import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useMetadata } from 'src/shared/hooks/useMetadata';

/** The network that tokens are sent on, as the summary names and pictures it. */
export function useNetwork() {
  const near = useMetadata(TokenSymbol.NEAR);
  return { name: near?.name ?? TokenSymbol.NEAR, iconUrl: near?.icon_url };
}
