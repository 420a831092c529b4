import type { BaseQueryFn } from '@reduxjs/toolkit/query';
import axios, { isAxiosError, type AxiosResponse } from 'axios';
import type { RootState } from 'src/App/store/rootReducer';
import { clearState } from 'src/shared/store/clearState';
import { getSession } from 'src/shared/store/session/sessionSelectors';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { withMinExecutionTime } from 'src/utils/withMinExecutionTime';
import { ensureOwnAnswer, getErrorBody } from './answers';
import { axiosParamsSerializer, type RequestParams } from './axiosParamsSerializer';
import { despiteGap } from './despiteGap';
import { getApiHost } from './hosts';
import { getIdentification } from './identification';
import type { Path } from './path';
import { getTimeLimit } from './timeLimit';

export interface RequestDescription {
  url: Path;
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  data?: unknown;
  params?: RequestParams;
  /** The answer is held back until this many milliseconds have passed since the request. */
  minRequestExecutionTime?: number;
  /** Takes the place of the API's own. */
  timeout?: number;
}

interface ApiSettings {
  /** Where the API lies on the maker's servers, as in "/wallet/api/v1/". */
  basePath: string;
  /** Requests without an answer are given up after this many milliseconds, in place of `getTimeLimit`. */
  timeout?: number;
}

export const HARD_UPDATE_STATUS = 450;
const LOG_OUT_STATUS = 452;

export type ApiBaseQuery = BaseQueryFn<Path | RequestDescription, unknown, unknown, object, object>;

/**
 * The client of every cached API. The servers answer with an envelope {data, meta}, which is also the form in
 * which the query cache takes a result.
 */
export function axiosBaseQuery({ basePath, timeout }: ApiSettings): ApiBaseQuery {
  const client = axios.create({
    paramsSerializer: { serialize: axiosParamsSerializer },
    timeoutErrorMessage: 'Network request failed',
  });

  return async (description, { getState, dispatch, signal, type }) => {
    const { minRequestExecutionTime = 0, ...request }: RequestDescription =
      typeof description === 'string' ? { url: description } : description;
    const state = getState() as RootState;
    const token = getSession(state)?.authentication_token;

    const sendOnce = async () =>
      client.request({
        // Some reads are posts.
        timeout: timeout ?? getTimeLimit(type === 'query' ? 'GET' : request.method),
        ...request,
        signal,
        baseURL: getApiHost(state) + basePath,
        headers: await getIdentification(client, state),
      });
    const send = () => (type === 'query' ? despiteGap(sendOnce) : sendOnce());

    try {
      const response: AxiosResponse =
        minRequestExecutionTime > 0
          ? await withMinExecutionTime(send, minRequestExecutionTime)
          : await send();
      return ensureOwnAnswer(response).data || { data: null };
    } catch (error) {
      const status = isAxiosError(error) ? error.response?.status : undefined;
      if (status === HARD_UPDATE_STATUS) {
        dispatch(systemActions.setAppUpdateRequireHard());
      } else if (status === LOG_OUT_STATUS) {
        // A late refusal of a former session must not end the one that followed it.
        const current = getSession(getState() as RootState)?.authentication_token;
        if (token && token === current) void clearState(dispatch);
      }
      return { error: getErrorBody(error) ?? String(error) };
    }
  };
}
