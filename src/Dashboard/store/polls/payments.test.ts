import { startWallet } from 'src/testing/startWallet';
import { transfersTo } from '../../../../sandbox/chain/transfers';

let wallet: Awaited<ReturnType<typeof startWallet>>;

const getMemos = () => transfersTo(wallet.sandbox.world, 'polls.roziv.near').map(({ memo }) => memo);

beforeEach(async () => {
  wallet = await startWallet();
});
afterEach(() => wallet.sandbox.close());

it('pays one stake when the topic is opened and submitted again meanwhile', async () => {
  const { sendReply, getIsReplyInDoubt, getReplyNote } = await import('./topicPayment');
  const { getReplyPurpose, topicsApi } = await import('./topicsApi');
  const { lookUpPayment } = await import('./paymentDoubt');
  const { store } = wallet;
  const { topic } = (await store.dispatch(topicsApi.endpoints.getTopic.initiate({ id: 3 })).unwrap())!;
  const answers = ['USD;5', '31', 'Air'].map((value, index) => {
    const { id, type } = topic.questions[index]!;
    return { id, type, value };
  });

  await wallet.control('PATCH votes', { countAfterMs: 3_600_000 });

  // Each look of the reopened screen finds the stake noted, and not yet signed.
  const looks: Promise<void>[] = [];
  const unsubscribe = store.subscribe(() => {
    if (looks.length < 9 && getIsReplyInDoubt(3)(store.getState())) {
      looks.push(lookUpPayment(store, getReplyPurpose(3)));
    }
  });
  const first = sendReply(store, topic, answers);
  await expect(sendReply(store, topic, answers)).rejects.toMatchObject({ name: 'BusyError' });
  await first;
  await Promise.all(looks);
  unsubscribe();
  expect(looks.length).toBeGreaterThan(0);
  expect(getMemos()).toEqual(['reply:3:1000']);
  expect(getReplyNote(3)(store.getState())?.state).toBe('paid');
});

it('pays one vote when the poll is opened and swiped again meanwhile', async () => {
  const { getPoll } = await import('./pollRequests');
  const { payForVote } = await import('./votePayment');
  const { store } = wallet;
  const poll = (await store.dispatch(getPoll({ id: 9 })).unwrap()).data!.poll!;
  const [option, other] = poll.options;
  const first = payForVote(store, poll, option!);
  await expect(payForVote(store, poll, other!)).rejects.toMatchObject({ name: 'BusyError' });
  await expect(first).resolves.toBe('done');
  expect(getMemos()).toEqual([option!.memo]);
});
