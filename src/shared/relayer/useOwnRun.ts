import { useState } from 'react';
import { useWhileInFront } from 'src/shared/hooks/useWhileInFront';
import type { RunCallbacks } from './runQuote';

/**
 * Whether the payment that was swiped on this very screen runs. Another one may still be under way, whose screen the user has
 * left: it keeps nobody here. `follow` wraps the callbacks of the fee widget.
 */
export function useOwnRun() {
  const [isPaying, setPaying] = useState(false);

  const follow = <Callbacks extends RunCallbacks>(callbacks: Callbacks): Callbacks => ({
    ...callbacks,
    onTransactionsBeforeStarted() {
      setPaying(true);
      return callbacks.onTransactionsBeforeStarted?.();
    },
    onTransactionsCompleted(result) {
      setPaying(false);
      callbacks.onTransactionsCompleted?.(result);
    },
    onTransactionsFailed(error, progress) {
      setPaying(false);
      callbacks.onTransactionsFailed?.(error, progress);
    },
  });

  return { isPaying: useWhileInFront(isPaying), follow };
}
