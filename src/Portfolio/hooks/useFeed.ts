/*
 * Gives a screen paged access to a list that lives in the store. Items and cursor are shared
 * through the store, while the status and the running and stopped flags belong to each caller.
 * Opening, `load` and `refresh` all go through `read`, which lets one request run at a time.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { RootState } from 'src/App/store/rootReducer';
import { withDeadline } from 'src/shared/relayer/withDeadline';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { mapTransactionsToSectionsByDay } from '../store/feed/daySections';
import { getFeed as requestFeed, type PageRequest } from '../store/feed/feedRequests';
import { getFeed } from '../store/feed/feedSlice';
import type { FeedCursor, Timed } from '../store/feed/types';

type Status = 'idle' | 'loading' | 'refreshing' | 'failed';

/** Pages through a stored list, beginning when the caller is first shown. After a failure only a refresh goes on. */
export function usePagedList<Item extends Timed>(
  request: PageRequest<Item>,
  items: Item[],
  getNextPage: (state: RootState) => FeedCursor | null,
) {
  const store = useAppStore();
  const [status, setStatus] = useState<Status>('loading');
  // A ref, because a second call before the next render must already see that the first is
  // running.
  const paging = useRef({ isRunning: false, isStopped: false });

  const read = useCallback(
    async (as: Status, page?: FeedCursor) => {
      const { current } = paging;
      if (current.isRunning) return;
      current.isRunning = true;
      setStatus(as);
      // A rejection becomes `undefined`, so the lines below still run. Otherwise `isRunning` would
      // stay true and block each later read.
      const answer = await withDeadline(store.dispatch(request({ page })))
        .unwrap()
        .catch(() => undefined);
      current.isStopped = !answer;
      current.isRunning = false;
      setStatus(answer ? 'idle' : 'failed');
    },
    [request, store],
  );

  const load = useCallback(async () => {
    // Read from the store at the time of the call, so it follows a list that another screen has
    // replaced.
    const page = getNextPage(store.getState());
    if (!paging.current.isStopped && page !== null) await read('loading', page);
  }, [getNextPage, read, store]);

  // Passes by the `isStopped` check in `load`, and its success clears that flag.
  const refresh = useCallback(() => read('refreshing'), [read]);

  // `request` must keep its identity between renders: a new function makes a new `read`, and the
  // first page would be asked for again.
  useEffect(() => {
    void read('loading', '');
  }, [read]);

  return {
    items,
    sections: useMemo(() => mapTransactionsToSectionsByDay(items), [items]),
    load,
    refresh,
    loading: status === 'loading' || status === 'refreshing',
    refreshing: status === 'refreshing',
    hasFailed: status === 'failed',
  };
}

const getNextFeedPage = (state: RootState) => getFeed(state).nextPage;

/** The user's transactions, newest first. */
export const useFeed = () =>
  usePagedList(
    requestFeed,
    useAppSelector((state) => getFeed(state).items),
    getNextFeedPage,
  );
