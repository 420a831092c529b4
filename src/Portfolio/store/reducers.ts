import { emptyReducer } from 'src/shared/store/emptyReducer';
import { portfolioReducer } from './portfolioSlice';

export const portfolioReducers = {
  portfolio: portfolioReducer,
  feed: emptyReducer,
  trade: emptyReducer,
  tgeClaim: emptyReducer,
};
