import { createApi, fakeBaseQuery } from '@reduxjs/toolkit/query';
import { registerResetHandler } from 'src/shared/store/resetHandlers';

export const mpcApi = createApi({ reducerPath: 'mpcApi', baseQuery: fakeBaseQuery(), endpoints: () => ({}) });

registerResetHandler('mpcApi', (dispatch) => dispatch(mpcApi.util.resetApiState()));
