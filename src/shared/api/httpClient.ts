import type { Store } from '@reduxjs/toolkit';
import axios, { getAdapter, isAxiosError, type AxiosResponse } from 'axios';
import type { RootState } from 'src/App/store/rootReducer';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { ensureOwnAnswer } from './answers';
import { HARD_UPDATE_STATUS } from './axiosBaseQuery';
import { axiosParamsSerializer } from './axiosParamsSerializer';
import { getApiHost } from './hosts';
import { getIdentification } from './identification';
import { despiteGap } from './despiteGap';
import { createOrderedReader } from './orderedReader';
import { getTimeLimit } from './timeLimit';

const send = getAdapter(axios.defaults.adapter);
const readInOrder = createOrderedReader<AxiosResponse>();

/** The client of the store's "api/" actions. A refused session does not log out here: only the cached APIs do that. */
export const httpClient = axios.create({
  paramsSerializer: { serialize: axiosParamsSerializer },
  timeoutErrorMessage: 'Network request failed',
  adapter: (request) =>
    request.method === 'get'
      ? readInOrder(axios.getUri(request), () => despiteGap(() => send(request)))
      : send(request),
});

/** Lets the global client read session and settings from the store. Called once, before the first render. */
export function configureAxios(store: Pick<Store<RootState>, 'getState' | 'dispatch'>): void {
  httpClient.interceptors.request.use(async (request) => {
    const state = store.getState();
    request.baseURL = `${getApiHost(state)}/wallet`;
    request.timeout ||= getTimeLimit(request.method);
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
