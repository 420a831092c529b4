/*
 * Plays a relayed run by calling the handlers from keepNote by hand, and reads from the hook what
 * the payment's note says after each. No relayer takes part: the tests themselves supply the
 * sequence id, the error and the progress.
 */
import type { DecodedTransaction } from 'src/shared/relayer/deserialization';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import { usePaymentNote } from './usePaymentNote';

const fee = {
  position: 0,
  transaction_hash: '',
  transaction: { contract: 'learn.roziv.near' as const, actions: [] },
};
const progress = (isUnknown: boolean, ...completed: (typeof fee)[]) => ({ completed, isUnknown });

async function swipe() {
  const store = createWalletStore({ isSignedIn: true });
  const { result, act } = mountHook(store, () => usePaymentNote('lesson/7'));
  const payment = {
    isPurpose: ({ contract }: DecodedTransaction) => contract === 'learn.roziv.near',
    details: 'page 3',
  };
  // The first handler is called here, since a note has to exist before the others can add to it.
  // The tests get the rest.
  const { onTransactionsBeforeStarted, ...run } = result.current.keepNote(payment, {});
  await act(async () => void (await onTransactionsBeforeStarted?.()));
  // A function, because each render replaces result.current and a record read here would be out of
  // date.
  return { act, run, getRecord: () => result.current.record };
}

it('knows of a payment before it is signed, and by what it is found again', async () => {
  const { act, run, getRecord } = await swipe();
  expect(getRecord()).toEqual({ state: 'unknown', details: 'page 3' });
  act(() => run.onSequenceAccepted?.('s1'));
  expect(getRecord()).toMatchObject({ state: 'unknown', trace: { sequenceId: 's1' } });
});

// A failed run leaves no note if surely nothing was carried out. It leaves "paid" if the completed
// transactions include one that isPurpose accepts, even though the run as a whole has failed.
it.each([
  ['nothing was paid', progress(false), undefined],
  ['the answer was lost', progress(true), 'unknown'],
  ['only the gas is missing', progress(false, fee), 'paid'],
])('keeps what a run has left when %s', async (_, told, state) => {
  const { act, run, getRecord } = await swipe();
  act(() => run.onTransactionsFailed?.(new Error(), told));
  expect(getRecord()?.state).toBe(state);
});
