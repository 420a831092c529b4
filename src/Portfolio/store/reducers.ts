import { feedReducer } from './feed/feedSlice';
import { portfolioReducer } from './portfolioSlice';
import { tgeClaimReducer } from './tgeClaimSlice';
import { tradeReducer } from './trade/tradeSlice';

export const portfolioReducers = {
  portfolio: portfolioReducer,
  feed: feedReducer,
  trade: tradeReducer,
  tgeClaim: tgeClaimReducer,
};
