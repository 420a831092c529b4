import type { Store } from '@reduxjs/toolkit';
import axios, { isAxiosError } from 'axios';
import type { RootState } from 'src/App/store/rootReducer';
import { DEADLINE } from 'src/shared/chain/patience';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { ensureOwnAnswer } from './answers';
import { HARD_UPDATE_STATUS } from './axiosBaseQuery';
import { axiosParamsSerializer } from './axiosParamsSerializer';
import { getApiHost } from './hosts';
import { getIdentification } from './identification';

/** The client of the store's "api/" actions. A refused session does not log out here: only the cached APIs do that. */
export const httpClient = axios.create({
  paramsSerializer: { serialize: axiosParamsSerializer },
  timeoutErrorMessage: 'Network request failed',
});

/** Lets the global client read session and settings from the store. Called once, before the first render. */
export function configureAxios(store: Pick<Store<RootState>, 'getState' | 'dispatch'>): void {
  httpClient.interceptors.request.use(async (request) => {
    const state = store.getState();
    request.baseURL = `${getApiHost(state)}/wallet`;
    // By itself a phone may wait for ever. What changes something has no limit here: whoever asks for it knows what a
    // lost answer means.
    if (request.method === 'get') request.timeout ||= DEADLINE;
    request.headers.set(await getIdentification(httpClient, state));
    return request;
  });

  httpClient.interceptors.response.use(ensureOwnAnswer, (error: unknown) => {
    if (isAxiosError(error) && error.response?.status === HARD_UPDATE_STATUS) {
      store.dispatch(systemActions.setAppUpdateRequireHard());
    }
    throw error;
  });
}
