import { createApi } from '@reduxjs/toolkit/query/react';
import { buildSettings } from 'platform/buildSettings';
import { axiosBaseQuery } from 'src/shared/api/axiosBaseQuery';
import { registerResetHandler } from 'src/shared/store/resetHandlers';

export const HERO_BASE_URL = `${buildSettings.apiHost}/hero/api/v1/`;

/** The game server's API. */
export const heroApi = createApi({
  reducerPath: 'heroApi',
  baseQuery: axiosBaseQuery({ baseUrl: HERO_BASE_URL }),
  refetchOnReconnect: true,
  keepUnusedDataFor: 60,
  endpoints: () => ({}),
});

registerResetHandler('heroApi', (dispatch) => dispatch(heroApi.util.resetApiState()));
