/*
 * Reads the promo flag from the root state, for the home banner's hook.
 */
import type { RootState } from 'src/App/store/rootReducer';

export const getIsPromoAvailable = (state: RootState) => state.promos.isPromoAvailable;
