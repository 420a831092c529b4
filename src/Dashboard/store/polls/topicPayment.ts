import type { RootState } from 'src/App/store/rootReducer';
import { sendToken } from 'src/shared/chain/sendToken';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import { getPaymentRecord } from 'src/shared/payments/paymentNotesSlice';
import { FeeChangedError, UnknownOutcomeError } from 'src/shared/relayer/RunError';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import type { Id } from 'src/utils/ids';
import { feeLess } from 'src/utils/transferAmount';
import { hasEnded } from './daysTillEnd';
import { ensureCost, whilePaying } from './paymentDoubt';
import type { ReplyAnswer, TopicRecord, TopicReply } from './records';
import { readAfterChange } from 'src/shared/api/fresh';
import type { Units } from 'src/utils/decimal';
import { getReplyMark, getReplyPurpose, topicsApi } from './topicsApi';

/** What the note of a reply says of it. A log-out removes it. */
interface ReplyDetails {
  replyId: Id;
  answers: ReplyAnswer<string>[];
  begunAt: number;
  price: Units;
}

const { getTopic, getTopicReplies, replyOnTopic } = topicsApi.endpoints;

const getNote = (topicId: Id) => (state: RootState) => getPaymentRecord(getReplyPurpose(topicId))(state);

/** Nobody knows yet whether the reply's stake was paid. */
export const getIsReplyInDoubt = (topicId: Id) => (state: RootState) =>
  getNote(topicId)(state)?.state === 'unknown';

/** The id of the reply whose stake is in doubt. */
export const getDoubtfulReplyId = (topicId: Id) => (state: RootState) => {
  const note = getNote(topicId)(state);
  return note?.state === 'unknown' ? (note.details as Partial<ReplyDetails> | undefined)?.replyId : undefined;
};

/** An amount of money that was sent as one text, in the form in which it is read back. */
export function readMoney(answer: string): { amount: number; currency: string } {
  const [currency = 'USD', amount] = answer.split(';');
  return { currency, amount: Number(amount) || 0 };
}

const asRead = ({ id, type, value }: ReplyAnswer<string>): ReplyAnswer => ({
  id,
  type,
  value: type === 'currency' ? readMoney(value) : value,
});

/** The user's reply, until the server lists it. */
export function getSentReply(note: ReturnType<ReturnType<typeof getNote>>): TopicReply | undefined {
  const { replyId, answers } = (note?.details ?? {}) as Partial<ReplyDetails>;
  if (note?.state !== 'paid' || replyId === undefined || !answers) return undefined;
  return { id: replyId, answers: answers.map(asRead) };
}

export const getReplyNote = getNote;

/** Fails unless the topic still takes replies, for the stake that the user has seen. */
export async function ensureOpen({ dispatch }: WalletStore, shown: TopicRecord): Promise<void> {
  const data = await dispatch(readAfterChange(getTopic, { id: shown.id })).unwrap();
  if (!data?.topic || hasEnded(data.topic)) throw new Error('The topic is over');
  if (data.topic.required_roziv.roziv !== shown.required_roziv.roziv) throw new FeeChangedError();
}

/** Posts a reply and pays its stake, if the server asks for one. Fails if either has not been done. */
export async function sendReply(
  store: WalletStore,
  topic: TopicRecord,
  answers: ReplyAnswer<string>[],
): Promise<void> {
  const { dispatch, getState } = store;
  const session = watchSession(store);
  await whilePaying(store, getReplyPurpose(topic.id), async () => {
    if (getIsReplyInDoubt(topic.id)(getState())) throw new UnknownOutcomeError();
    await ensureOpen(store, topic);
    // Whoever has signed in meanwhile would reply, and pay.
    session.ensureCurrent();
    const reply = await dispatch(replyOnTopic.initiate({ id: topic.id, answers })).unwrap();
    session.ensureCurrent();
    await payStake(store, topic, reply, answers);
  });
  // The reply counts, whatever becomes of these.
  await dispatch(readAfterChange(getTopic, { id: topic.id }));
  await dispatch(readAfterChange(getTopicReplies, { id: topic.id }));
}

async function payStake(
  store: WalletStore,
  { id, required_roziv: { roziv } }: TopicRecord,
  reply: TopicReply,
  answers: ReplyAnswer<string>[],
): Promise<void> {
  const note = new PaymentNote(store, getReplyPurpose(id));
  const mark = getReplyMark(reply.id);
  const details: ReplyDetails = { replyId: reply.id, answers, begunAt: Date.now(), price: roziv };
  if (reply.state !== 'pending' || !reply.confirm_args) {
    note.begin(details);
    note.add({ state: 'paid', mark });
    return;
  }
  ensureCost(roziv);
  const { receiver_id: receiverId, memo } = reply.confirm_args;
  const transfer = {
    isWalletRegistered: true,
    amount: feeLess(roziv),
    transaction: { receiverId, memo },
  };
  await note.payDirectly(({ onSigned }) => {
    note.add({ mark });
    return store.dispatch(sendToken({ ...transfer, onSigned })).unwrap();
  }, details);
}
