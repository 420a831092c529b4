/*
 * Hands a quote and the app's store to `runQuote`, and keeps the id that the run reports through
 * `onSequence` as state of the view until `clear` drops it.
 */
import { useCallback, useState } from 'react';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useAppStore } from 'src/shared/store/hooks';
import type { Quote } from './metaApi';
import { runQuote, type RunCallbacks } from './runQuote';

interface Options {
  shouldUpdateBalanceImmediately?: boolean;
  callbacks?: RunCallbacks;
}

const NO_CALLBACKS: RunCallbacks = {};

/** Runs quotes, one at a time. A run goes on when the view that began it goes away. */
export function useMakeTransactions({ shouldUpdateBalanceImmediately, callbacks = NO_CALLBACKS }: Options) {
  const store = useAppStore();
  const [transactionId, setTransactionId] = useState<string>();
  const latest = useLatest(callbacks);

  const make = useCallback(
    (quote: Quote, renewQuote?: () => Promise<Quote>) =>
      runQuote(store, quote, {
        renewQuote,
        shouldUpdateBalanceImmediately,
        // A getter, not the callbacks themselves: `runQuote` gets whatever `latest` holds when it
        // asks, not what it held when the run began.
        getCallbacks: () => latest.current,
        onSequence: setTransactionId,
      }),
    [latest, shouldUpdateBalanceImmediately, store],
  );
  const clear = useCallback(() => setTransactionId(undefined), []);

  return { make, clear, transactionId };
}
