import { createApi, fakeBaseQuery } from '@reduxjs/toolkit/query/react';
import { restoreCache } from 'src/shared/api/savedCache';
import { registerResetHandler } from 'src/shared/store/resetHandlers';

/** Caches of the trading proxy. They get their base queries with their first endpoints. */
const options = {
  baseQuery: fakeBaseQuery(),
  refetchOnReconnect: true,
  keepUnusedDataFor: 60,
  extractRehydrationInfo: restoreCache,
  endpoints: () => ({}),
};

export const orderlyPrivateApi = createApi({ ...options, reducerPath: 'orderlyPrivateApi' });
export const orderlyPublicApi = createApi({ ...options, reducerPath: 'orderlyPublicApi' });

registerResetHandler('orderlyPrivateApi', (dispatch) => dispatch(orderlyPrivateApi.util.resetApiState()));
registerResetHandler('orderlyPublicApi', (dispatch) => dispatch(orderlyPublicApi.util.resetApiState()));
