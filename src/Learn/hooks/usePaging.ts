/*
 * Fetches a paged list into the slice and tells a view how its requests fare. `load` goes on from
 * the stored cursor and `refresh` starts over; both pass through `request`, which runs one at a
 * time per view.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import type { RootState } from 'src/App/store/rootReducer';
import { useNetworkReturn } from 'src/shared/hooks/useNetworkReturn';
import { useAppStore } from 'src/shared/store/hooks';
import type { getLessons, getQuests } from '../store/learnRequests';
import type { Cursor } from '../store/learnSlice';

type Activity = 'loading' | 'refreshing';

/** Pages a list of the slice, where its cursor stands too. Each view that shows the list begins with its first page. */
export function usePaging(
  getPage: typeof getLessons | typeof getQuests,
  getCursor: (state: RootState) => Cursor,
  isEnabled = true,
) {
  const store = useAppStore();
  // The first page is asked for at once.
  const [activity, setActivity] = useState<Activity | undefined>(isEnabled ? 'loading' : undefined);
  const [hasFailed, setFailed] = useState(false);
  // A ref changes at once, so a second call before the next render is held back too.
  const isBusy = useRef(false);
  const hasBegun = useRef(false);

  const request = useCallback(
    async (kind: Activity) => {
      // `undefined` asks for the first page, until a request of this view has succeeded. A `null`
      // cursor means the list has ended, and nothing is sent.
      const page = kind === 'loading' && hasBegun.current ? getCursor(store.getState()) : undefined;
      if (!isEnabled || isBusy.current || page === null) return;
      isBusy.current = true;
      setActivity(kind);
      const { meta } = await store.dispatch((getPage as typeof getLessons)({ page }));
      const isDone = meta.requestStatus === 'fulfilled';
      hasBegun.current ||= isDone;
      setFailed(!isDone);
      isBusy.current = false;
      setActivity(undefined);
    },
    [getCursor, getPage, isEnabled, store],
  );
  const load = useCallback(() => request('loading'), [request]);
  const refresh = useCallback(() => request('refreshing'), [request]);

  // `load` is a new function once `isEnabled` changes, so a list that is enabled later gets its
  // first page then.
  useEffect(() => void load(), [load]);
  useNetworkReturn(() => hasFailed && load());

  return {
    load,
    loading: activity !== undefined,
    refresh,
    refreshing: activity === 'refreshing',
    hasFailed,
  };
}
