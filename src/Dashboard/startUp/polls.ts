import { FRESH } from 'src/shared/api/fresh';
import { useMount } from 'src/shared/hooks/useMount';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import type { StartUpHook } from 'src/shared/startUp';
import { useAppStore } from 'src/shared/store/hooks';
import type { Id } from 'src/utils/ids';
import { daoActions } from '../store/polls/daoSlice';
import { getPoll, getPolls, getVotePurpose } from '../store/polls/pollRequests';
import { lookUpPayment } from '../store/polls/paymentDoubt';
import { getReplyPurpose, topicsApi } from '../store/polls/topicsApi';

// Each start begins without entries: nothing else removes what the server no longer lists. A log-out empties them too.

function useRemotePolls(): void {
  const store = useAppStore();
  const { dispatch } = store;
  useMount(() => void dispatch(daoActions.resetPolls()));
  useRefreshWhileSignedIn(async () => {
    const list = await dispatch(getPolls());
    if (!getPolls.fulfilled.match(list)) return;
    for (const { id } of list.payload.data?.polls ?? []) {
      // The app may have ended while a vote was being paid.
      void dispatch(getPoll({ id })).then(() => lookUpPayment(store, getVotePurpose(id)));
    }
  });
}

const { getTopics, getTopic } = topicsApi.endpoints;

function useRemoteTopics(): void {
  const store = useAppStore();
  const { dispatch } = store;
  useMount(() => void dispatch(daoActions.resetTopics()));
  useRefreshWhileSignedIn(async () => {
    const { data, isSuccess } = await dispatch(getTopics.initiate(undefined, FRESH));
    if (!isSuccess) return;
    const read = async ({ id }: { id: Id }) => {
      await dispatch(getTopic.initiate({ id }, FRESH));
      await lookUpPayment(store, getReplyPurpose(id));
    };
    await Promise.all(data.map(read));
  });
}

export const hooks: StartUpHook[] = [useRemotePolls, useRemoteTopics];
