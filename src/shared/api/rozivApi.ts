import { createApi } from '@reduxjs/toolkit/query/react';
import { registerResetHandler } from 'src/shared/store/resetHandlers';
import { axiosBaseQuery } from './axiosBaseQuery';
import { restoreCache } from './savedCache';

/** The wallet server's API. Every feature injects its endpoints here. */
export const rozivApi = createApi({
  reducerPath: 'rozivApi',
  baseQuery: axiosBaseQuery({ basePath: '/wallet/api/v1/' }),
  refetchOnReconnect: true,
  keepUnusedDataFor: 60,
  tagTypes: ['Account', 'Demographics'],
  extractRehydrationInfo: restoreCache,
  endpoints: () => ({}),
});

registerResetHandler('rozivApi', (dispatch) => dispatch(rozivApi.util.resetApiState()));
