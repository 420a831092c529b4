import type { QuoteRequest } from 'src/shared/relayer/metaApi';
import { clearState } from 'src/shared/store/clearState';
import { startWallet } from 'src/testing/startWallet';
import { toWireAmount } from 'src/utils/decimal';
import { demoWallet } from '../../../../sandbox/createWorld';
import { transfersTo } from '../../../../sandbox/chain/transfers';
import { ftTransfer, transaction } from '../../../../sandbox/relayer/operations';

// A second of the app's waiting takes a hundredth.
jest.mock('src/utils/sleep', () => ({
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 100)),
}));

let wallet: Awaited<ReturnType<typeof startWallet>>;

const getMemos = () => transfersTo(wallet.sandbox.world, 'polls.roziv.near').map(({ memo }) => memo);

beforeEach(async () => {
  wallet = await startWallet();
});
afterEach(() => {
  jest.restoreAllMocks();
  return wallet.sandbox.close();
});

async function openTopic() {
  const { topicsApi } = await import('./topicsApi');
  const read = () =>
    wallet.store.dispatch(topicsApi.endpoints.getTopic.initiate({ id: 3 }, { forceRefetch: true })).unwrap();
  const { topic } = (await read())!;
  const answers = ['USD;5', '31', 'Air'].map((value, index) => {
    const { id, type } = topic.questions[index]!;
    return { id, type, value };
  });
  return { topic, answers, read };
}

it('pays one stake when the topic is opened and submitted again meanwhile', async () => {
  const { sendReply, getIsReplyInDoubt, getReplyNote } = await import('./topicPayment');
  const { getReplyPurpose } = await import('./topicsApi');
  const { lookUpPayment } = await import('./paymentDoubt');
  const { store } = wallet;
  const { topic, answers } = await openTopic();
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

it('remembers a stake through a log-out, though the user has an earlier reply', async () => {
  const { sendReply, getReplyNote } = await import('./topicPayment');
  const { store } = wallet;
  const { topic, answers, read } = await openTopic();
  const getState = () => getReplyNote(3)(store.getState())?.state;
  await wallet.control('PATCH votes', { countAfterMs: 0 });
  await sendReply(store, topic, answers);
  await read();
  expect(getState()).toBeUndefined();

  await wallet.control('POST clock', { advanceMs: 7_200_000 });
  await wallet.control('PATCH votes', { countAfterMs: 3_600_000 });
  await sendReply(store, topic, answers);
  await clearState(store.dispatch);
  await wallet.signIn(demoWallet.phrase);
  expect((await read())!.replies).toHaveLength(1);
  expect(getState()).toBe('paid');

  await wallet.control('PATCH votes', { countAfterMs: 0 });
  await read();
  expect(getState()).toBeUndefined();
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

it('counts no vote and no stake by a transfer that costs nothing, as it would reach nobody', async () => {
  const { getPoll } = await import('./pollRequests');
  const { payForVote } = await import('./votePayment');
  const { store } = wallet;
  await wallet.control('PATCH polls/9', { required_roziv: { roziv: '0', human: '0' } });
  const poll = (await store.dispatch(getPoll({ id: 9 })).unwrap()).data!.poll!;
  await expect(payForVote(store, poll, poll.options[0]!)).rejects.toMatchObject({
    message: 'There is nothing to send',
  });
  expect(store.getState().polls.polls[9]?.localAnswer).toBeUndefined();

  const { sendReply, getReplyNote } = await import('./topicPayment');
  await wallet.control('PATCH topics/3', { required_roziv: { roziv: '0', human: '0' } });
  const { topic, answers } = await openTopic();
  await expect(sendReply(store, topic, answers)).rejects.toThrow('nothing to send');
  expect(getReplyNote(3)(store.getState())?.state).not.toBe('paid');
});

it('sends a vote that never left the phone again on a tap, once, while the poll is open at that price', async () => {
  const { getPoll, getVotePurpose } = await import('./pollRequests');
  const { payForVote, isVoteDue, getPaidVote } = await import('./votePayment');
  const { getCanSendAgain, lookUpPayment, sendAgain } = await import('./paymentDoubt');
  const { store } = wallet;
  const purpose = getVotePurpose(9);
  const poll = (await store.dispatch(getPoll({ id: 9 })).unwrap()).data!.poll!;
  const canSendAgain = (price = poll.required_roziv.roziv) =>
    getCanSendAgain(purpose, price)(store.getState());
  const send = () => sendAgain(store, purpose, () => isVoteDue(store, poll));

  await wallet.control('POST answers', { match: 'send_tx', drop: true, times: 999 });
  await expect(payForVote(store, poll, poll.options[1]!)).resolves.toBe('unknown');
  await wallet.control('DELETE answers');
  expect(canSendAgain()).toBe(false);
  await lookUpPayment(store, purpose);
  expect([canSendAgain(), canSendAgain(toWireAmount(1n))]).toEqual([true, false]);

  const expires_at = poll.expires_at;
  await wallet.control('PATCH polls/9', { expires_at: 1 });
  await expect(send()).rejects.toThrow('over');
  expect(getMemos()).toEqual([]);

  await wallet.control('PATCH polls/9', { expires_at });
  await Promise.allSettled([send(), send()]);
  expect(getMemos()).toEqual([poll.options[1]!.memo]);
  expect(getPaidVote(9)(store.getState())).toBeDefined();
});

it('a relayed vote that was cut off before its turn can be cast again once the relayer takes it no more', async () => {
  const { lookUpPayment } = await import('./paymentDoubt');
  const { getVotePurpose } = await import('./pollRequests');
  const { PaymentNote } = await import('src/shared/payments/PaymentNote');
  const { metaApi } = await import('src/shared/relayer/metaApi');
  const { runQuote } = await import('src/shared/relayer/runQuote');
  const { store } = wallet;
  const data: QuoteRequest = {
    entity: { type: 'tge_lockup_claim', tge_lockup_claimable_amount: toWireAmount(1n) },
    token_balance: '0',
    tge_lockup_claimable_amount: toWireAmount(1n),
    claim_contract_claimable_amount: '0',
  };
  const quote = await store.dispatch(metaApi.endpoints.getQuoteById.initiate({ id: 'q1', data })).unwrap();

  const purpose = getVotePurpose(9);
  const note = new PaymentNote(store, purpose);
  const states: unknown[] = [];
  const look = () => lookUpPayment(store, purpose).then(() => states.push(note.record?.state));
  let first: Promise<unknown> | undefined;
  const onSequenceAccepted = (sequenceId: string) => {
    note.add({ trace: { sequenceId }, details: { memo: 'poll:9:1' } });
    first = look();
  };
  await runQuote(store, quote, { getCallbacks: () => ({ onSequenceAccepted }) });
  await first;
  await look();
  expect(states).toEqual(['unknown', undefined]);
});

it('a relayed vote that was cancelled can be cast again ten minutes after the relayer has forgotten it', async () => {
  const { lookUpPayment } = await import('./paymentDoubt');
  const { getVotePurpose } = await import('./pollRequests');
  const { PaymentNote } = await import('src/shared/payments/PaymentNote');
  const { noteCarriedOut } = await import('src/shared/payments/noteCarriedOut');
  const { control, store } = wallet;
  const memo = 'poll:9:1';
  const note = new PaymentNote(store, getVotePurpose(9));
  note.add({ trace: { sequenceId: 's1' }, details: { memo } });

  const payment = transaction(
    'token.roziv.near',
    ftTransfer({ receiver_id: 'polls.near', amount: '1', memo }),
  );
  const held = { id: 's1', transactions: [{ ...payment, position: 0, status: 'accepted' }] };
  const match = 'GET /wallet/api/v1/relayer/transaction_sequences/s1';
  const start = Date.now();
  const look = async (minutes: number, answer: object) => {
    jest.spyOn(Date, 'now').mockReturnValue(start + minutes * 60_000);
    await control('POST answers', { match, ...answer });
    await lookUpPayment(store, getVotePurpose(9));
    return note.record?.state;
  };
  const holding = { status: 200, body: { data: { transaction_sequence: held } } };
  const refusal = (status: number) => ({ status, body: { errors: [{ status }] } });
  expect(await look(0, holding)).toBe('unknown');

  await control('POST answers', { match, ...holding });
  await noteCarriedOut(store, 's1');
  expect([
    await look(11, refusal(404)),
    await look(20, refusal(404)),
    await look(22, refusal(401)),
    await look(22, refusal(404)),
  ]).toEqual(['unknown', 'unknown', 'unknown', undefined]);
});

describe('a relayed vote without an end', () => {
  const start = Date.now();

  async function prepare() {
    const { getPoll, getVotePurpose } = await import('./pollRequests');
    const { lookUpPayment } = await import('./paymentDoubt');
    const { describeVote } = await import('./votePayment');
    const { PaymentNote } = await import('src/shared/payments/PaymentNote');
    const { metaApi } = await import('src/shared/relayer/metaApi');
    const { generateSDAs } = await import('src/shared/relayer/generateSDAs');
    const { submit } = await import('src/shared/relayer/sequenceRequests');
    const { store, control } = wallet;
    const { options } = (await store.dispatch(getPoll({ id: 9 })).unwrap()).data!.poll!;
    const data: QuoteRequest = {
      entity: { type: 'poll_answer', poll_option_id: options[0]!.id },
      token_balance: '0',
      tge_lockup_claimable_amount: '0',
      claim_contract_claimable_amount: '0',
    };
    const quote = await store.dispatch(metaApi.endpoints.getQuoteById.initiate({ id: 'q1', data })).unwrap();
    const note = new PaymentNote(store, getVotePurpose(9));
    return {
      quote,
      note,
      begin: (option = options[0]!) => note.begin(describeVote(option)),
      other: options[1]!,

      /** What is known after a look so many minutes later. */
      async look(minutes: number) {
        const clock = jest.spyOn(Date, 'now').mockReturnValue(start + minutes * 60_000);
        await lookUpPayment(store, getVotePurpose(9));
        clock.mockRestore();
        return note.record?.state;
      },

      /** The relayer takes the vote and doesn't carry it out. The app ends before the answer. */
      async hold() {
        await control('PATCH relayer', { holdAt: 0 });
        const [signedDelegateAction] = await generateSDAs(store.getState(), quote);
        const submission = {
          quote,
          position: 0,
          signedDelegateAction: signedDelegateAction!,
          formerId: null,
        };
        return submit({ dispatch: store.dispatch, isSignedIn: () => true }, submission);
      },
    };
  }

  it('can be cast again ten minutes after the relayer first lacked it, also where the phone slept or was offline', async () => {
    const { runQuote } = await import('src/shared/relayer/runQuote');
    const { quote, note, look, begin } = await prepare();
    const match = 'POST /wallet/api/v1/relayer/transaction_sequences';
    await wallet.control('POST answers', { match, status: 500, delayMs: 1000 });
    const run = runQuote(wallet.store, quote, {
      getCallbacks: () => ({
        onTransactionsBeforeStarted: () => begin(),
        onTransactionStarted: () => void look(0).then(() => look(11)),
        onTransactionsFailed: () => note.end('unknown'),
      }),
    });
    await expect(run).rejects.toMatchObject({ name: 'UnknownOutcomeError' });

    await wallet.control('POST answers', { match: 'accepted.json', status: 500, times: 99 });
    expect(await look(12)).toBe('unknown');
    await wallet.control('DELETE answers');
    expect([await look(30), await look(39), await look(40)]).toEqual(['unknown', 'unknown', undefined]);
  });

  it('can’t be cast again while the relayer has it, but ten minutes after it was cancelled', async () => {
    const { clearSequence } = await import('src/shared/payments/findTracedEnd');
    const { look, begin, hold } = await prepare();
    begin();
    const id = await hold();
    expect([await look(0), await look(11)]).toEqual(['unknown', 'unknown']);

    const lookInVain = async (minutes: number) => {
      const match = `GET /wallet/api/v1/relayer/transaction_sequences/${id}`;
      await wallet.control('POST answers', { match, status: 404, body: { errors: [{ status: 404 }] } });
      return look(minutes);
    };
    expect([await lookInVain(20), await look(30), await lookInVain(31)]).toEqual(Array(3).fill('unknown'));

    await clearSequence(wallet.store, id);
    expect([await look(40), await look(49), await look(50)]).toEqual(['unknown', 'unknown', undefined]);
  });

  it('counts once it was carried out, though its first answer was lost and the relayer holds it no more', async () => {
    const { metaApi } = await import('src/shared/relayer/metaApi');
    const { look, begin, hold } = await prepare();
    begin();
    const id = await hold();
    expect(await look(0)).toBe('unknown');
    await wallet.control('PATCH relayer', { holdAt: null });
    await wallet.control('POST clock', { advanceMs: 2000 });
    // Another phone cancels what is left of it.
    await wallet.store.dispatch(metaApi.endpoints.deleteTransaction.initiate(id)).unwrap();
    expect(await look(11)).toBe('paid');
  });

  it('doesn’t take another payment that the relayer holds for its own', async () => {
    const { look, begin, hold, other } = await prepare();
    begin(other);
    await hold();
    expect([await look(0), await look(10)]).toEqual(['unknown', undefined]);
  });
});
