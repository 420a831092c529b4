import type { RootState } from 'src/App/store/rootReducer';

/** By the token's symbol in lower case; empty before the first prices have come. */
export const getPrices = (state: RootState) => state.portfolio.data;
