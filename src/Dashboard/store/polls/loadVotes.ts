import { FRESH } from 'src/shared/api/fresh';
import type { WalletStore } from 'src/shared/store/hooks';
import type { Id } from 'src/utils/ids';
import { lookUpPayment } from './paymentDoubt';
import { getPoll, getPolls, getVotePurpose } from './pollRequests';
import { getReplyPurpose, topicsApi } from './topicsApi';

const { getTopics, getTopic } = topicsApi.endpoints;

/** Reads all polls. Resolves with whether that went well. */
export async function loadPolls(store: WalletStore): Promise<boolean> {
  const list = await store.dispatch(getPolls());
  if (!getPolls.fulfilled.match(list)) return false;
  const read = async ({ id }: { id: Id }) => {
    const answer = await store.dispatch(getPoll({ id }));
    // The app may have ended while a vote was being paid.
    void lookUpPayment(store, getVotePurpose(id));
    return getPoll.fulfilled.match(answer);
  };
  return (await Promise.all((list.payload.data?.polls ?? []).map(read))).every(Boolean);
}

/** Reads all topics. Resolves with whether that went well. */
export async function loadTopics(store: WalletStore): Promise<boolean> {
  const { data, isSuccess } = await store.dispatch(getTopics.initiate(undefined, FRESH));
  if (!isSuccess) return false;
  const read = async ({ id }: { id: Id }) => {
    const answer = await store.dispatch(getTopic.initiate({ id }, FRESH));
    void lookUpPayment(store, getReplyPurpose(id));
    return answer.isSuccess;
  };
  return (await Promise.all(data.map(read))).every(Boolean);
}
