import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';

/** The market on which a token is priced in USDC.e. */
export const getOrderlyFriendlyTokenSymbol = (symbol: string) => `SPOT_${symbol}_${TokenSymbol.USDC}`;
