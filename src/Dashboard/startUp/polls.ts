/*
 * Empties the stored polls and topics at each start, then loads them again while the user is
 * signed in. It also registers how a cut-off poll payment is treated.
 */
import { useMount } from 'src/shared/hooks/useMount';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import { LAST_PAYMENT, type CutOffPayments } from 'src/shared/payments/cutOffPayments';
import type { StartUpHook } from 'src/shared/startUp';
import { useAppStore } from 'src/shared/store/hooks';
import { daoActions } from '../store/polls/daoSlice';
import { loadPolls, loadTopics } from '../store/polls/loadVotes';

// Each start begins without entries: nothing else removes what the server no longer lists. A log-out empties them too.

function useRemotePolls(): void {
  const store = useAppStore();
  // Comes before the refresh, so that it doesn't empty what that one brings.
  useMount(() => void store.dispatch(daoActions.resetPolls()));
  useRefreshWhileSignedIn(() => loadPolls(store));
}

function useRemoteTopics(): void {
  const store = useAppStore();
  // The same order holds here: first empty, then load.
  useMount(() => void store.dispatch(daoActions.resetTopics()));
  useRefreshWhileSignedIn(() => loadTopics(store));
}

export const hooks: StartUpHook[] = [useRemotePolls, useRemoteTopics];

export const payments = { poll_answer: LAST_PAYMENT } satisfies CutOffPayments;
