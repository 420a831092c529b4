import { emptyReducer } from 'src/shared/store/emptyReducer';
import { portfolioReducer } from './portfolioSlice';
import { tgeClaimReducer } from './tgeClaimSlice';
import { tradeReducer } from './trade/tradeSlice';

export const portfolioReducers = {
  portfolio: portfolioReducer,
  feed: emptyReducer,
  trade: tradeReducer,
  tgeClaim: tgeClaimReducer,
};
