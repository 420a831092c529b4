/*
 * Tests the runs that pay the fee of a draw and send the entry, against a sandbox of server, chain
 * and relayer. Each test starts a new wallet, sets the scene through `wallet.control`, begins runs
 * with `newRun` or takes up an earlier one with `finishEntry`, and checks the outcome. Two facts
 * go with it: how many fees have reached the chain, and the state of the payment note in the
 * store. The note carries what is known of a fee from one run to the next, so the order of the
 * runs within a test matters.
 */
import { appApi } from 'src/shared/api/appApi';
import { DEADLINE } from 'src/shared/chain/patience';
import { sendToken } from 'src/shared/chain/sendToken';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import { paymentNotesActions, type PaymentRecord } from 'src/shared/payments/paymentNotesSlice';
import { generateSDAs } from 'src/shared/relayer/generateSDAs';
import { metaApi, type QuoteRequest } from 'src/shared/relayer/metaApi';
import { readAccepted, submit } from 'src/shared/relayer/sequenceRequests';
import { clearState } from 'src/shared/store/clearState';
import { startWallet } from 'src/testing/startWallet';
import { feeLess } from 'src/utils/transferAmount';
import { transfersTo } from '../../../sandbox/chain/transfers';
import { enter } from '../../../sandbox/features/rewards/draws';
import { demoWallet } from '../../../sandbox/createWorld';
import { ftTransfer, transaction } from '../../../sandbox/relayer/operations';
import { addWallet } from '../../../sandbox/wallet/wallets';
import type { EntryRun } from './entryRun';
import { rewardsApi } from './rewardsApi';
import { getRewardOfferById } from './rewardsSelectors';

const DRAW = 102;
const HOUR = 3_600_000;
/**
 * What `endRelaying` is told of the relayed payment. Both name nothing as completed, but only
 * `isUnknown: false` makes it certain that no fee has moved.
 */
const NOTHING_MOVED = { completed: [], isUnknown: false };
const UNKNOWN = { completed: [], isUnknown: true };

// The app's pauses between two looks take a twentieth of their time.
jest.mock('src/utils/sleep', () => ({
  // A pause of 1000 ms lasts 50 ms. Code that calls `setTimeout` directly, as some tests below do,
  // keeps its full time.
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 20)),
}));

/**
 * Bound anew before each test, so that runs, reads and payments belong to the store of that test.
 */
let wallet: Awaited<ReturnType<typeof startWallet>>;
let newRun: () => EntryRun;
let readDraws: () => Promise<unknown>;
let payOutside: (onSigned?: (hash: string) => void) => Promise<unknown>;

/**
 * Undefined when the signed-in user has no note for the draw, which is also how a finished entry
 * leaves it.
 */
const note = () => wallet.store.getState().paymentNotes.notes[`draw/${DRAW}`]?.state;
/**
 * Counts on the chain itself, by memo, so it sees a fee no matter whether a run, `payOutside` or
 * the relayer has sent it.
 */
const countFees = () =>
  transfersTo(wallet.sandbox.world, 'rewards.roziv.near').filter(({ memo }) => memo === `opt_in:${DRAW}`)
    .length;
const answerEntry = (plan: object) => wallet.control('POST answers', { match: 'optin.json', ...plan });
const refusal = (status: number) => ({ status, body: { errors: [{ code: 'no', status }] } });

beforeEach(async () => {
  wallet = await startWallet();
  const { dispatch, getState } = wallet.store;
  // Loaded only after the wallet has started; the import at the top is of the type alone and loads
  // nothing.
  const entryRun = await import('./entryRun');

  readDraws = () =>
    dispatch(rewardsApi.endpoints.getRewardOffers.initiate(undefined, { forceRefetch: true }));
  // Both reads have to be finished before the offer is picked from the store; the non-null
  // assertions below rely on it.
  await Promise.all([readDraws(), dispatch(appApi.endpoints.getAccount.initiate())]);
  const offer = getRewardOfferById(DRAW)(getState())!;
  const { amount, memo } = offer.required_opt_in_payment!;
  // Each call gives a new run, but all of them share the offer as read here. A fee or an end that
  // a test changes later is therefore not in the run's own offer.
  newRun = () => new entryRun.EntryRun(wallet.store, { offer, email: 'sandy@mail.example' });
  // Pays the same amount with the same memo but without an `EntryRun`. It serves as a fee paid on
  // another device, or as one whose run did not live to see its end.
  payOutside = (onSigned) =>
    dispatch(
      sendToken({
        isWalletRegistered: true,
        amount: feeLess(amount),
        transaction: { receiverId: 'rewards.roziv.near', memo },
        onSigned,
      }),
    ).unwrap();
});
afterEach(() => wallet.sandbox.close());

it('pays once for two swipes, and takes a lost answer for the entry that it was', async () => {
  // The server does carry out the entry, but its answer is a 502. The run has to find out that the
  // user is in instead of reporting a failure.
  await answerEntry({ status: 502, carriedOut: true });
  // The three start together. The first takes the draw, and the others end as 'busy' without
  // paying, although one of them pays by another way.
  const outcomes = await Promise.all([
    newRun().payAndEnter(),
    newRun().payAndEnter(),
    newRun().startRelaying(),
  ]);

  expect(outcomes).toEqual([{ type: 'entered' }, { type: 'busy' }, { type: 'busy' }]);
  expect([countFees(), note()]).toEqual([1, undefined]);
});

it('never pays a paid fee again, whatever the server answers', async () => {
  // Two refusals for the two paying runs: the first pays and is refused, the second finds the note
  // and is refused without paying. The third request gets the real answer.
  await answerEntry({ ...refusal(422), times: 2 });
  expect((await newRun().payAndEnter()).type).toBe('failed');
  expect((await newRun().payAndEnter()).type).toBe('failed');
  expect([countFees(), note()]).toEqual([1, 'paid']);
  // `enter` sends the entry without paying, which is enough as the fee is already there.
  expect(await newRun().enter()).toEqual({ type: 'entered' });
});

it('remembers a paid fee over a log-out, for its payer alone and without naming them', async () => {
  await answerEntry(refusal(500));
  expect((await newRun().payAndEnter()).type).toBe('failed');

  // The log-out keeps the note for the payer's return, but in a form without their name. The next
  // user must not see it, and the payer gets it back as 'paid' after signing in again.
  await clearState(wallet.store.dispatch);
  expect(JSON.stringify(wallet.store.getState().paymentNotes)).not.toContain('sandy');
  await wallet.signIn(addWallet(wallet.sandbox.world, 'next', {}).phrase);
  expect(note()).toBeUndefined();

  await clearState(wallet.store.dispatch);
  await wallet.signIn(demoWallet.phrase);
  expect(note()).toBe('paid');
  expect([await newRun().payAndEnter(), countFees()]).toEqual([{ type: 'entered' }, 1]);

  // The entry has settled the note, so this log-out has nothing to keep.
  await clearState(wallet.store.dispatch);
  expect(wallet.store.getState().paymentNotes.left).toEqual({});
});

it.each(['payAndEnter', 'startRelaying'] as const)(
  'pays nothing for a draw that was entered on another device (%s)',
  async (start) => {
    // The fee is on the chain and the entry is on the server, but this store has no note of
    // either. The run has to ask before it pays, and the one fee counted is this one.
    await payOutside();
    enter(wallet.sandbox.world, 'sandy.roziv.near', DRAW, 'sandy@mail.example');

    const outcome = await newRun()[start]();
    expect([outcome, countFees(), note()]).toEqual([{ type: 'entered' }, 1, undefined]);
  },
);

it('enters although an earlier look at the draw gets no answer', async () => {
  const { setTimeout } = globalThis;
  // Shortens only the timers that last exactly `DEADLINE`. It calls the `setTimeout` saved above,
  // since the spied one would call itself without end.
  const soon = (act: () => void, ms?: number) => setTimeout(act, ms === DEADLINE ? 1000 : ms);
  const timers = jest.spyOn(globalThis, 'setTimeout').mockImplementation(soon as typeof setTimeout);
  // The answer takes 4000 ms and so comes well after the shortened deadline of 1000 ms.
  await wallet.control('POST answers', { match: `reward_offers/${DRAW}.json`, delayMs: 4000 });
  // Not awaited, so this look is still open when the run begins its own.
  void wallet.store.dispatch(rewardsApi.endpoints.getRewardOffer.initiate(DRAW));
  expect(await newRun().payAndEnter()).toEqual({ type: 'entered' });
  timers.mockRestore();
});

/** The phone's clock stays behind the world's by so much. */
async function endDraw(advanceMs: number) {
  // With an advance of one hour the draw ended 10 seconds ago for the world, yet by the phone's
  // clock its end is still 59 minutes and 50 seconds ahead. Comparing with the phone's clock alone
  // would take the draw for open.
  await wallet.control('POST clock', { advanceMs });
  await wallet.control(`PATCH draws/${DRAW}`, { endsInMs: -10_000 });
}

it.each([0, HOUR])('pays nothing for a draw that has ended (clock %i ms behind)', async (lag) => {
  await endDraw(lag);
  // The store now knows of the end, while the runs below still carry the offer from before it.
  await readDraws();

  expect([await newRun().payAndEnter(), await newRun().startRelaying()]).toEqual([
    { type: 'ended', isFeeInDoubt: false },
    { type: 'ended', isFeeInDoubt: false },
  ]);
  expect([countFees(), note()]).toEqual([0, undefined]);
});

it.each([0, HOUR])('does not deny a fee when the draw has ended since (clock %i ms behind)', async (lag) => {
  const relayed = newRun();
  await relayed.startRelaying();
  // Takes the part of the relayed fee: it does reach the chain, but the run is told only that the
  // end is unknown.
  await payOutside();
  await endDraw(lag);
  expect([await relayed.endRelaying(UNKNOWN), note()]).toEqual([{ type: 'unknown' }, 'unknown']);
  // The draw is over, so nothing more is paid, but the note of the earlier fee is still open. That
  // is what sets `isFeeInDoubt`, and with it the user isn't told that no fee was taken.
  expect([await newRun().payAndEnter(), countFees()]).toEqual([{ type: 'ended', isFeeInDoubt: true }, 1]);
});

it.each([0, HOUR])(
  'sends nobody to a draw that has ended since the app did (clock %i ms behind)',
  async (lag) => {
    const { finishEntry } = await import('./finishEntry');
    noteCutOff();
    await payOutside();
    await endDraw(lag);
    // The entry can no longer be made although its fee is on the chain, so the end must read
    // 'ended' and not invite the user to go on.
    expect(await finishEntry(wallet.store, `draw/${DRAW}`)).toMatchObject({ end: 'ended' });
  },
);

it('asks for a fee that a log-out has made untraceable again only after ten minutes', async () => {
  // This run is left without an end, and after the log-out its note holds nothing by which the
  // payment could be traced.
  await newRun().startRelaying();
  await clearState(wallet.store.dispatch);
  await wallet.signIn(demoWallet.phrase);
  await readDraws();
  expect(await newRun().enter()).toEqual({ type: 'unknown' });
  expect(await newRun().payAndEnter()).toEqual({ type: 'unknown' });
  expect([countFees(), note()]).toEqual([0, 'unknown']);

  // Moves `Date.now` on by 600,000 ms for good, while timers go on as before.
  const later = Date.now() + 10 * 60_000;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => later);
  // Waiting is not enough to pay again. `enter` itself pays nothing, but its refusal now turns the
  // note from 'unknown' into 'unconfirmed', and only from there does the next run ask for the fee.
  expect(await newRun().enter()).toEqual({ type: 'unknown' });
  expect(note()).toBe('unconfirmed');
  expect(await newRun().payAndEnter()).toEqual({ type: 'entered' });
  expect(countFees()).toBe(1);
  clock.mockRestore();
});

it.each([undefined, 'unconfirmed'] as const)(
  'pays nothing while it can’t read whether the user is in (earlier fee: %s)',
  async (earlier) => {
    // The first case passes an undefined record and so starts without a note. The second starts as
    // 'unconfirmed', a state in which a run may pay again, and must still hold back here.
    const record = earlier && { state: earlier };
    wallet.store.dispatch(
      paymentNotesActions.noted({ accountId: 'sandy.roziv.near', purpose: `draw/${DRAW}`, record }),
    );
    await payOutside();
    enter(wallet.sandbox.world, 'sandy.roziv.near', DRAW, 'sandy@mail.example');
    // 99 times, so that repeated looks fail too until the answers are deleted.
    await wallet.control('POST answers', { match: `reward_offers/${DRAW}.json`, status: 500, times: 99 });

    // The one fee is that of `payOutside`. Being unable to read the draw has to count as a
    // failure, not as 'not entered', or a second fee would follow.
    expect([(await newRun().payAndEnter()).type, countFees()]).toEqual(['failed', 1]);
    await wallet.control('DELETE answers');
    expect([(await newRun().payAndEnter()).type, countFees()]).toEqual(['entered', 1]);
  },
);

it.each([99, 1])('does not pay a fee that has changed to %i since it was shown', async (fee) => {
  // Changes the fee on the server only. The run compares it with the offer that the user was shown
  // and stops before it pays or notes anything.
  await wallet.control(`PATCH draws/${DRAW}`, { fee });
  expect(await newRun().payAndEnter()).toMatchObject({ type: 'failed', error: { name: 'FeeChangedError' } });
  expect([countFees(), note()]).toEqual([0, undefined]);
});

it('leaves no note of a payment that has surely failed', async () => {
  await wallet.control('PATCH balances/sandy.roziv.near', { ROZIV: '0' });
  const relayed = newRun();
  await relayed.startRelaying();
  // Written as soon as relaying starts, before anything is known of the payment, so that an app
  // that ends now leaves a trace of it.
  expect(note()).toBe('unknown');
  // It is certain that nothing has moved, so the note can go. With `UNKNOWN` it would have to
  // stay.
  expect(await relayed.endRelaying(NOTHING_MOVED)).toEqual({ type: 'unpaid' });
  expect(note()).toBeUndefined();

  expect((await newRun().payAndEnter()).type).toBe('failed');
  expect(note()).toBeUndefined();
});

it('asks for a payment of unknown end again only after a refusal, and not if it arrives late', async () => {
  const relayed = newRun();
  await relayed.startRelaying();
  // A 429 says nothing about the fee, so the note stays 'unknown' and nobody is asked to pay
  // again.
  await answerEntry(refusal(429));
  expect(await relayed.endRelaying(UNKNOWN)).toEqual({ type: 'unknown' });
  expect(note()).toBe('unknown');

  // Now the server answers for itself, and its refusal while no fee has arrived makes the note
  // 'unconfirmed'.
  expect(await newRun().enter()).toEqual({ type: 'unknown' });
  expect(note()).toBe('unconfirmed');

  // The payment arrives after all. Although the note would allow another fee, the run enters with
  // this one and the count stays at 1.
  await payOutside();
  expect(await newRun().payAndEnter()).toEqual({ type: 'entered' });
  expect([countFees(), note()]).toEqual([1, undefined]);
});

it.each([
  ['enter', 'unknown'],
  ['payAndEnter', 'unconfirmed'],
  ['startRelaying', 'unconfirmed'],
] as const)(
  'finds its fee on the chain when the entry is refused for another reason (%s, %s)',
  async (start, state) => {
    let hash = '';
    // `onSigned` hands over the hash of the transaction, which goes into the note as its trace.
    await payOutside((signed) => (hash = signed));
    const record = { state, trace: { hash } };
    wallet.store.dispatch(
      paymentNotesActions.noted({ accountId: 'sandy.roziv.near', purpose: `draw/${DRAW}`, record }),
    );
    await answerEntry(refusal(422));

    // The refusal has another reason than the fee, and the trace proves that the fee has arrived,
    // so both states turn into 'paid'. `?.` is there because `startRelaying` gives no outcome when
    // relaying may go ahead.
    expect((await newRun()[start]())?.type).toBe('failed');
    expect([countFees(), note()]).toEqual([1, 'paid']);
  },
);

/** What a start finds of a relayed run whose app has ended before the first answer. */
const noteCutOff = () =>
  wallet.store.dispatch(
    paymentNotesActions.noted({
      accountId: 'sandy.roziv.near',
      purpose: `draw/${DRAW}`,
      record: { state: 'unknown', details: { email: 'sandy@mail.example' } },
    }),
  );

/** Hands the relayer the entry fee, and nothing after it. */
async function relayFee(): Promise<void> {
  const { dispatch, getState } = wallet.store;
  const data: QuoteRequest = {
    entity: { type: 'reward_offer_opt_in_payment', id: String(DRAW) },
    token_balance: '0',
    tge_lockup_claimable_amount: '0',
    claim_contract_claimable_amount: '0',
  };
  const quote = await dispatch(metaApi.endpoints.getQuoteById.initiate({ id: 'q1', data })).unwrap();
  // Of everything signed for the quote only the first action is used, and it is submitted as
  // position 0.
  const [signed] = await generateSDAs(getState(), quote);
  const submission = { quote, position: 0, signedDelegateAction: signed!, formerId: null };
  await submit({ dispatch, isSignedIn: () => true }, submission);
}

it('finds a fee that the relayer still holds, though the app ended before it was named', async () => {
  noteCutOff();
  await relayFee();
  // One refusal is for `finishEntry` and one for `payAndEnter`, so the last `enter` gets through.
  // The note has no trace, and the fee has to be found through what the relayer holds.
  await answerEntry({ ...refusal(422), times: 2 });

  const { finishEntry } = await import('./finishEntry');
  expect(await finishEntry(wallet.store, `draw/${DRAW}`)).toMatchObject({ end: 'waiting' });
  expect([countFees(), note()]).toEqual([1, 'paid']);
  expect((await newRun().payAndEnter()).type).toBe('failed');
  expect([await newRun().enter(), countFees()]).toEqual([{ type: 'entered' }, 1]);
});

it('sends the entry of a paid fee after a gap in the network, and tells nothing before', async () => {
  const { finishEntry } = await import('./finishEntry');
  noteCutOff();
  await payOutside();
  await answerEntry({ drop: true, times: 99 });
  // The chain is cut off as well as the server, so nothing can be learnt of the fee. `finishEntry`
  // then gives undefined instead of an end, and the note stays for the next attempt.
  await wallet.control('POST answers', { match: 'near/mainnet', drop: true, times: 99 });
  expect(await finishEntry(wallet.store, `draw/${DRAW}`)).toBeUndefined();
  await wallet.control('DELETE answers');
  expect(await finishEntry(wallet.store, `draw/${DRAW}`)).toMatchObject({ end: 'entered' });
  expect([countFees(), note()]).toEqual([1, undefined]);
});

it('leaves the next user of the phone without a note when the payer logs out during the look at a cut-off entry', async () => {
  const { finishEntry } = await import('./finishEntry');
  noteCutOff();
  await clearState(wallet.store.dispatch);
  await wallet.signIn(addWallet(wallet.sandbox.world, 'next', {}).phrase);
  // The look starts under the next user, who has no note for this draw, so it has nothing to tell
  // and must not write one.
  expect([await finishEntry(wallet.store, `draw/${DRAW}`), note()]).toEqual([undefined, undefined]);
});

it.each(['failed', 'not traceable since a log-out'])(
  'leaves the note alone of what the user pays during the look at an earlier fee (%s)',
  async (earlier) => {
    const { finishEntry } = await import('./finishEntry');
    // The instant 1 lies far more than ten minutes back, so this doubt is old enough for the fee
    // to be asked for again.
    let record: PaymentRecord = { state: 'unknown', doubtedSince: 1 };
    if (earlier === 'failed') {
      await wallet.control('PATCH balances/sandy.roziv.near', { ROZIV: '0' });
      // The hash is known once the payment is signed, before it fails for lack of balance. The
      // callback therefore replaces the record with one that can be traced.
      const pay = payOutside((hash) => (record = { state: 'unknown', trace: { hash } }));
      await expect(pay).rejects.toBeDefined();
    }
    wallet.store.dispatch(
      paymentNotesActions.noted({ accountId: 'sandy.roziv.near', purpose: `draw/${DRAW}`, record }),
    );
    // Holds up the request on which each case depends, the draw or the chain, so that the look is
    // still under way when the new run starts.
    const match = earlier === 'failed' ? `reward_offers/${DRAW}.json` : 'near/mainnet';
    await wallet.control('POST answers', { match, delayMs: 3000 });
    const look = finishEntry(wallet.store, `draw/${DRAW}`);
    // 500 ms let the look begin, and its delayed answer of 3000 ms is still well ahead.
    await new Promise((resolve) => setTimeout(resolve, 500));
    expect(await newRun().startRelaying()).toBeUndefined();
    const { notes } = wallet.store.getState().paymentNotes;
    expect(notes[`draw/${DRAW}`]).toMatchObject({ details: { email: 'sandy@mail.example' } });
    expect(await look).toBeUndefined();
    // `toBe` compares identity: had the late look written anything, the notes would be a new
    // object. What it found concerns the earlier fee and must not touch the note of the new run.
    expect(wallet.store.getState().paymentNotes.notes).toBe(notes);
  },
);

it('finds a fee for which the relayer took its time, though the user has cancelled the rest since', async () => {
  const { dispatch } = wallet.store;
  noteCutOff();
  // With the hold at position 0 the relayer has accepted the fee but doesn't carry it out, so the
  // count below is 0.
  await wallet.control('PATCH relayer', { holdAt: 0 });
  await relayFee();
  await answerEntry({ ...refusal(422), times: 9 });
  expect(await newRun().enter()).toEqual({ type: 'unknown' });
  expect([countFees(), note()]).toEqual([0, 'unconfirmed']);

  // Lifting the hold lets the fee through. What is deleted next is only the rest of the sequence,
  // and the following run has to find the fee instead of paying a second one.
  await wallet.control('PATCH relayer', { holdAt: null });
  const held = await readAccepted(dispatch);
  await dispatch(metaApi.endpoints.deleteTransaction.initiate(held!.id)).unwrap();
  expect((await newRun().payAndEnter()).type).toBe('failed');
  expect([countFees(), note()]).toEqual([1, 'paid']);
});

const LATER = 10 * 60_000;

/** Cancels what the relayer holds, as the fee widget does. From then on it answers that it knows of no such thing. */
async function cancelForGood(): Promise<void> {
  const { clearSequence } = await import('src/shared/payments/findTracedEnd');
  // Read before the clearing, since the id is needed for that and for the answers scripted after
  // it.
  const held = await readAccepted(wallet.store.dispatch);
  await clearSequence(wallet.store, held!.id);
  const match = `GET /wallet/api/v1/relayer/transaction_sequences/${held!.id}`;
  await wallet.control('POST answers', { match, ...refusal(404), times: 999 });
}

it.each([false, true])(
  'asks for a cancelled fee that the relayer has forgotten again after ten minutes (log-out: %s)',
  async (logsOut) => {
    noteCutOff();
    await wallet.control('PATCH relayer', { holdAt: 0 });
    await relayFee();
    expect(await newRun().enter()).toEqual({ type: 'unknown' });
    expect(note()).toBe('unconfirmed');

    await cancelForGood();
    if (logsOut) {
      await clearState(wallet.store.dispatch);
      await wallet.signIn(demoWallet.phrase);
      await Promise.all([readDraws(), wallet.store.dispatch(appApi.endpoints.getAccount.initiate())]);
    }
    // The cancelled fee might still have gone through, and the relayer can't be asked any more. So
    // the note falls back from 'unconfirmed' to 'unknown', and neither way of paying goes ahead.
    expect([await newRun().payAndEnter(), await newRun().startRelaying()]).toEqual([
      { type: 'unknown' },
      { type: 'unknown' },
    ]);
    expect([countFees(), note()]).toEqual([0, 'unknown']);

    // From here `Date.now` gives one fixed instant, 600,000 ms later than now.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + LATER);
    expect([await newRun().enter(), note()]).toEqual([{ type: 'unknown' }, 'unconfirmed']);
    // The single fee counted is the one paid here, as the cancelled one did not reach the chain.
    expect([await newRun().payAndEnter(), countFees()]).toEqual([{ type: 'entered' }, 1]);
    clock.mockRestore();
  },
);

it('knows of a cancelled fee that it was carried out, though the relayer has forgotten it', async () => {
  noteCutOff();
  await wallet.control('PATCH relayer', { holdAt: 0 });
  await relayFee();
  await answerEntry({ ...refusal(422), times: 9 });
  expect(await newRun().enter()).toEqual({ type: 'unknown' });
  await wallet.control('PATCH relayer', { holdAt: null });
  // No run comes after this, so it is the clearing itself that has to bring the note to 'paid',
  // while the relayer can still be asked.
  await cancelForGood();
  expect([countFees(), note()]).toEqual([1, 'paid']);
});

it('knows of a fee that was carried out also where the user cancelled its rest before anybody had found it', async () => {
  const relayed = newRun();
  await relayed.startRelaying();
  await wallet.control('PATCH relayer', { delayMs: 0 });
  await relayFee();
  // The 429 keeps the run from learning anything about the fee, which has been carried out by now.
  // The note is still 'unknown' when the user cancels.
  await answerEntry(refusal(429));
  expect(await relayed.endRelaying(UNKNOWN)).toEqual({ type: 'unknown' });

  await cancelForGood();
  await answerEntry({ ...refusal(422), times: 9 });
  expect((await newRun().payAndEnter()).type).toBe('failed');
  expect([countFees(), note()]).toEqual([1, 'paid']);
});

it('takes no other part of a cancelled payment for its fee', async () => {
  const relayed = newRun();
  await relayed.startRelaying();
  await wallet.control('PATCH relayer', { holdAt: 0 });
  await relayFee();
  const { id, transactions } = (await readAccepted(wallet.store.dispatch))!;
  // Ties the note to the sequence, so that clearing it looks for the fee among its transactions.
  relayed.noteSequence(id);
  const other = transaction('token.roziv.near', ftTransfer({ receiver_id: 'maya.near', amount: '1' }));
  // A transfer to somebody else is put in front as the only executed part. Looking at the first
  // position or at any executed part would mistake it for the fee; the note has to stay 'unknown'.
  const held = { id, transactions: [{ ...other, position: 0, status: 'executed' }, ...transactions] };
  await wallet.control('POST answers', {
    match: `GET /wallet/api/v1/relayer/transaction_sequences/${id}`,
    status: 200,
    body: { data: { transaction_sequence: held } },
  });
  await cancelForGood();
  expect([countFees(), note()]).toEqual([0, 'unknown']);
});

it('doubts no fee because the relayer once said that it knows of none', async () => {
  noteCutOff();
  await relayFee();
  await answerEntry({ ...refusal(422), times: 9 });
  const { id } = (await readAccepted(wallet.store.dispatch))!;
  new PaymentNote(wallet.store, `draw/${DRAW}`).add({ trace: { sequenceId: id } });
  // Applies once only; afterwards the relayer knows the sequence again.
  await wallet.control('POST answers', { match: `transaction_sequences/${id}`, ...refusal(404) });
  expect([await newRun().enter(), note()]).toEqual([{ type: 'unknown' }, 'unknown']);

  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + LATER);
  // Ten minutes have passed, but that single 404 must not count as the end of the fee. The run
  // finds it, pays nothing and fails only because of the scripted 422.
  expect((await newRun().payAndEnter()).type).toBe('failed');
  clock.mockRestore();
  expect([countFees(), note()]).toEqual([1, 'paid']);
});

it('pays nothing while the relayer can’t say whether it holds an earlier fee', async () => {
  noteCutOff();
  await answerEntry(refusal(422));
  // The refused entry alone would move the note on to 'unconfirmed'. As the relayer gives no
  // answer on what it holds, the note has to stay 'unknown', which rules out a second fee.
  await wallet.control('POST answers', { match: 'accepted.json', status: 500, times: 999 });
  expect([await newRun().enter(), note()]).toEqual([{ type: 'unknown' }, 'unknown']);
});
