import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';

const PREFIX = 'SPOT_';
const SUFFIX = `_${TokenSymbol.USDC}`;

/** The market on which a token is priced in USDC.e. */
export const getOrderlyFriendlyTokenSymbol = (symbol: string) => `${PREFIX}${symbol}${SUFFIX}`;

/** The token of a market. */
export const extractTokenSymbol = (market: string) =>
  market.slice(market.indexOf(PREFIX) + PREFIX.length, market.lastIndexOf(SUFFIX));
