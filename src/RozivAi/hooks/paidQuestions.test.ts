/*
 * Runs the history and payment hooks against a started wallet and its store. The payment tests
 * mount no widget: they take the callbacks from the element that `render` returns and call them in
 * the order of a run, first the quote, then the start, then the end. The tests share one store, so
 * what one leaves there the next one finds.
 */
import { metaActions } from 'src/shared/relayer/metaSlice';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { rozivAiApi } from '../store/rozivAiApi';
import { useAiQuestionMetaTransaction } from './useAiQuestionMetaTransaction';
import { useHistory } from './useHistory';

let wallet: Awaited<ReturnType<typeof startWallet>>;
beforeAll(async () => {
  wallet = await startWallet();
});
afterAll(() => wallet.sandbox.close());

it('lists an answer that was liked since the liked ones were last shown', async () => {
  // The mounted hook reads this variable at each render, so a new value takes effect with
  // `rerender`.
  let isLiked = true;
  const { result, rerender, act, waitFor } = mountHook(wallet.store, () => useHistory('', isLiked));
  // `currentData` is undefined while a changed filter has no data yet, hence the optional chaining
  // and the waiting.
  const ids = () => result.current.currentData?.questions.map(({ id }) => id);
  await waitFor(() => expect(ids()).toEqual(['q101']));

  // The like is given while the unfiltered list is shown. Back at the liked ones, the earlier
  // result with `q101` alone must not remain.
  isLiked = false;
  rerender();
  const like = { id: 'q102-llama', data: { like: true } };
  await act(() => wallet.store.dispatch(rozivAiApi.endpoints.updateAnswer.initiate(like)).unwrap());
  isLiked = true;
  rerender();
  await waitFor(() => expect(ids()).toEqual(['q101', 'q102']));
});

const ignore = () => undefined;
const ask = () =>
  mountHook(wallet.store, () =>
    useAiQuestionMetaTransaction('How far is it?', {
      onTransactionStarted: ignore,
      onTransactionCompleted: ignore,
      onCutShort: ignore,
    }),
  );

it('is being paid from its own swipe to its own end, whatever else is', async () => {
  // Marks the relayer as busy with some other run, which must not count as this question's
  // payment.
  wallet.store.dispatch(metaActions.setProcessing(true));
  const { result, act } = ask();
  // Fetched anew for each call, since a render builds new callbacks around the current question.
  const callbacks = () => result.current.render().props.callbacks!;
  // Loading the quote creates the question but pays nothing; paying begins with the next callback.
  await act(async () => void (await callbacks().onQuoteBeforeLoaded?.()));
  expect(result.current.isPaying).toBe(false);
  await act(async () => void (await callbacks().onTransactionsBeforeStarted?.()));
  expect(result.current.isPaying).toBe(true);
  // Nothing completed and nothing unknown: a plain failure, which ends the paying.
  void act(() => callbacks().onTransactionsFailed?.(new Error(), { completed: [], isUnknown: false }));
  expect(result.current.isPaying).toBe(false);
  // Puts the shared store back for the tests that follow.
  wallet.store.dispatch(metaActions.setProcessing(false));
});

it('leaves nothing to tell at a restart when the answers are read before the fee is paid', async () => {
  const { result, act } = ask();
  const callbacks = () => result.current.render().props.callbacks!;
  // Counts the notes of the whole store, so the expected single note also relies on earlier tests
  // having left none.
  const notes = () => Object.values(wallet.store.getState().paymentNotes.notes);
  await act(async () => void (await callbacks().onQuoteBeforeLoaded?.()));
  await act(async () => void (await callbacks().onTransactionsBeforeStarted?.()));
  expect(notes()).toHaveLength(1);

  // Settles before the run ends. The completion that follows must not bring the note back.
  act(() => result.current.settle());
  void act(() => callbacks().onTransactionsCompleted?.({ total: '2' } as never));
  expect(notes()).toEqual([]);
});
