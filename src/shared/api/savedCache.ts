import type { Action } from '@reduxjs/toolkit';
import { REHYDRATE, createTransform } from 'redux-persist';

interface Query {
  endpointName?: string;
  status?: string;
  /** The last answer. It stays while the query is read again, and after a failure. */
  data?: unknown;
  error?: unknown;
  fulfilledTimeStamp?: number;
}

/** What the root record saves of a server cache. */
interface CacheState {
  queries: Record<string, Query | undefined>;
  mutations: Record<string, unknown>;
  /** Which tags a query provides, by its name and arguments. */
  provided: { tags: object; keys: Record<string, unknown> };
}

/** Answers and arguments of the sign-in hold tokens, and what the relayer had pending is soon over. */
const UNSAVED_ENDPOINTS: ReadonlySet<string> = new Set([
  'authenticate',
  'getFastauthAccountByUsername',
  'getAccountByToken',
  'createAccount',
  'addKey',
  'getAddKey',
  'getQuoteById',
  'getTransaction',
  'getAcceptedTransaction',
]);

/** The caches that outlive the app. */
export const SAVED_CACHES = ['rozivApi', 'orderlyPrivateApi', 'orderlyPublicApi'];

/** An answer that was being replaced has no age: whoever needs it after a restart sees it, and has it read anew. */
const asAnswered = (query: Query): Query =>
  query.status === 'fulfilled'
    ? query
    : { ...query, status: 'fulfilled', error: undefined, fulfilledTimeStamp: undefined };

/** Keeps all answers to reads. What an endpoint changed, or was asked to change, is of no use after a restart. */
export const savedCacheTransform = createTransform<CacheState, CacheState>(
  (cache) => {
    const queries = Object.fromEntries(
      Object.entries(cache.queries).flatMap(([key, query]) =>
        query?.data === undefined || UNSAVED_ENDPOINTS.has(query.endpointName ?? '')
          ? []
          : [[key, asAnswered(query)]],
      ),
    );
    const keys = Object.fromEntries(Object.entries(cache.provided.keys).filter(([key]) => key in queries));
    return { ...cache, mutations: {}, queries, provided: { ...cache.provided, keys } };
  },
  null,
  { whitelist: SAVED_CACHES },
);

/** Gives an API its own part of the restored root record. */
export function restoreCache<Cache>(
  action: Action,
  { reducerPath }: { reducerPath: string },
): Cache | undefined {
  if (action.type !== REHYDRATE) return undefined;
  const { key, payload } = action as Action & { key?: string; payload?: Record<string, Cache> };
  return key === 'root' ? payload?.[reducerPath] : undefined;
}
