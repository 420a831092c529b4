import { payOnce } from 'src/shared/payments/payOnce';
import { getPaymentRecord, type PaymentRecord } from 'src/shared/payments/paymentNotesSlice';
import type { RunEnd } from 'src/shared/relayer/judgeRun';
import { FeeChangedError } from 'src/shared/relayer/RunError';
import type { RootState } from 'src/App/store/rootReducer';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import type { Id } from 'src/utils/ids';
import { feeLess } from 'src/utils/transferAmount';
import { hasEnded } from './daysTillEnd';
import { daoActions } from './daoSlice';
import { ensureCost, whilePaying } from './paymentDoubt';
import { getPoll, getVotePurpose } from './pollRequests';
import type { PollOption, PollRecord } from './records';

/** What the note of a paid vote says of it. A log-out removes it. */
export interface VoteDetails {
  optionId: Id;
  /** The transaction that votes is found by it. */
  memo: string;
}

export const describeVote = ({ id, memo }: PollOption): VoteDetails => ({ optionId: id, memo });

const detailsOf = (record?: PaymentRecord) => (record?.details ?? {}) as Partial<VoteDetails>;

/** A vote that is paid counts, also before the server has seen it. Its option is unknown after a log-out. */
export const getPaidVote = (pollId: Id) => (state: RootState) => {
  const record = getPaymentRecord(getVotePurpose(pollId))(state);
  return record?.state === 'paid' ? record : undefined;
};

export const getPaidOption = (record?: PaymentRecord) => detailsOf(record).optionId;

/** Nobody knows yet whether the user has voted. */
export const getIsVoteInDoubt = (pollId: Id) => (state: RootState) =>
  getPaymentRecord(getVotePurpose(pollId))(state)?.state === 'unknown';

/**
 * Right before a vote is paid: reads the poll again. Fails if that can't be done, the poll is over, or it costs something
 * else than the user has seen. Says whether there is still a vote to cast.
 */
export async function isVoteDue({ dispatch }: WalletStore, shown: PollRecord): Promise<boolean> {
  const { data } = await dispatch(getPoll({ id: shown.id })).unwrap();
  if (data?.answer) return false;
  if (!data?.poll || hasEnded(data.poll)) throw new Error('The poll is over');
  if (data.poll.required_roziv.roziv !== shown.required_roziv.roziv) throw new FeeChangedError();
  return true;
}

/** Votes by a transfer of the wallet's own, unless the user has voted already. Fails when nothing was paid. */
export async function payForVote(
  store: WalletStore,
  poll: PollRecord,
  option: PollOption,
): Promise<Extract<RunEnd, 'done' | 'unknown'>> {
  const purpose = getVotePurpose(poll.id);
  const { roziv } = poll.required_roziv;
  const transfer = {
    isWalletRegistered: true,
    amount: feeLess(roziv),
    transaction: { receiverId: poll.near_account_address, memo: option.memo },
  };
  const session = watchSession(store);
  return whilePaying(store, purpose, async () => {
    if (!(await isVoteDue(store, poll))) return 'done';
    // Whoever has signed in meanwhile would pay.
    session.ensureCurrent();
    ensureCost(roziv);
    const end = await payOnce(store, purpose, transfer, { ...describeVote(option), price: roziv });
    if (end === 'done') {
      // An earlier payment may have been for another one.
      const option_id = getPaidOption(getPaidVote(poll.id)(store.getState())) ?? option.id;
      const answer = { option_id, created_at: Date.now() };
      store.dispatch(daoActions.setLocalAnswer({ pollId: poll.id, answer }));
    }
    return end;
  });
}
