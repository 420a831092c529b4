/*
 * Sets up two RTK Query APIs that reach the exchange through the wallet server's proxy, one with
 * signed requests and one without. Both start without endpoints, which other modules inject. A
 * request passes through retry, then through the API's base query, which wraps or signs its data,
 * and leaves as a POST even when it only reads. Each API has its own cache, and its reset handler
 * empties it.
 */
import { createApi, retry, type BaseQueryFn } from '@reduxjs/toolkit/query/react';
import type { RootState } from 'src/App/store/rootReducer';
import { axiosBaseQuery } from 'src/shared/api/axiosBaseQuery';
import type { Path } from 'src/shared/api/path';
import { restoreCache } from 'src/shared/api/savedCache';
import { registerResetHandler } from 'src/shared/store/resetHandlers';

interface ProxyRequest {
  /** Its path at the wallet server's proxy. */
  url: Path;
  data?: unknown;
}

interface SignedProxyRequest extends ProxyRequest {
  /** Its path at the exchange, which is signed. */
  orderlyUrl: string;
}

type ProxyQuery<Request> = BaseQueryFn<Request, unknown, unknown, object, object>;

const proxy = axiosBaseQuery({ basePath: '/wallet/api/v1/portfolio/trade/orderly/' });

const orderlyPublicBaseQuery: ProxyQuery<ProxyRequest> = ({ url, data }, ...context) =>
  proxy({ url, method: 'POST', data: { body: data } }, ...context);

/** Each attempt signs anew: the exchange refuses old signatures. */
const orderlyPrivateBaseQuery: ProxyQuery<SignedProxyRequest> = async (
  { url, orderlyUrl, data },
  ...context
) => {
  try {
    const { signRequestForOrderly } = await import('../trade/signRequestForOrderly');
    const signed = await signRequestForOrderly(data, context[0].getState() as RootState, orderlyUrl);
    // Awaited here so that a rejection still lands in the catch below.
    return await proxy({ url, method: 'POST', data: signed }, ...context);
  } catch (error) {
    // As a string the error can be kept in the store, which an Error object can't.
    return { error: String(error) };
  }
};

const options = {
  refetchOnReconnect: true,
  keepUnusedDataFor: 60,
  extractRehydrationInfo: restoreCache,
  // Filled later by injectEndpoints, so that this module needn't know them.
  endpoints: () => ({}),
};

/** The user's account at the exchange. */
export const orderlyPrivateApi = createApi({
  ...options,
  reducerPath: 'orderlyPrivateApi',
  baseQuery: retry(orderlyPrivateBaseQuery),
});
/** What anybody may know of the exchange. */
export const orderlyPublicApi = createApi({
  ...options,
  reducerPath: 'orderlyPublicApi',
  baseQuery: retry(orderlyPublicBaseQuery),
});

registerResetHandler('orderlyPrivateApi', (dispatch) => dispatch(orderlyPrivateApi.util.resetApiState()));
registerResetHandler('orderlyPublicApi', (dispatch) => dispatch(orderlyPublicApi.util.resetApiState()));
