import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { mapTransactionsToSectionsByDay } from '../store/feed/daySections';
import { getFeed as requestFeed, type PageRequest } from '../store/feed/feedRequests';
import { getFeed } from '../store/feed/feedSlice';
import type { FeedCursor, Timed } from '../store/feed/types';

type Status = 'idle' | 'loading' | 'refreshing' | 'failed';

/** Pages through a stored list, beginning when the caller is first shown. After a failure only a refresh goes on. */
export function usePagedList<Item extends Timed>(request: PageRequest<Item>, items: Item[]) {
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<Status>('loading');
  const paging = useRef({ cursor: '' as FeedCursor | null, isRunning: false, isStopped: false });

  const read = useCallback(
    async (as: Status, page?: FeedCursor) => {
      const { current } = paging;
      current.isRunning = true;
      setStatus(as);
      const answer = await dispatch(request({ page }))
        .unwrap()
        .catch(() => undefined);
      if (answer) current.cursor = answer.meta?.next_page ?? null;
      current.isStopped = !answer;
      current.isRunning = false;
      setStatus(answer ? 'idle' : 'failed');
    },
    [dispatch, request],
  );

  const load = useCallback(async () => {
    const { cursor, isRunning, isStopped } = paging.current;
    if (!isRunning && !isStopped && cursor !== null) await read('loading', cursor);
  }, [read]);

  const refresh = useCallback(async () => {
    if (!paging.current.isRunning) await read('refreshing');
  }, [read]);

  useEffect(() => {
    void load();
  }, [load]);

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

/** The user's transactions, newest first. */
export const useFeed = () =>
  usePagedList(
    requestFeed,
    useAppSelector((state) => getFeed(state).items),
  );
