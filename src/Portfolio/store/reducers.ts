/*
 * Gathers the portfolio's reducers under the keys by which selectors read their state, such as
 * state.send and state.tgeClaim.
 */
import { portfolioReducer } from 'src/shared/store/prices/pricesSlice';
import { feedReducer } from './feed/feedSlice';
import { sendReducer } from './send/sendSlice';
import { tgeClaimReducer } from './tgeClaimSlice';
import { tradeReducer } from './trade/tradeSlice';

export const portfolioReducers = {
  portfolio: portfolioReducer,
  feed: feedReducer,
  trade: tradeReducer,
  send: sendReducer,
  tgeClaim: tgeClaimReducer,
};
