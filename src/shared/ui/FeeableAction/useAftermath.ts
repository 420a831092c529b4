import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { findOutWhatMoved } from 'src/shared/relayer/aftermath';
import type { MetaTransactionEntityType } from 'src/shared/relayer/entityTypes';
import type { TransactionSequence } from 'src/shared/relayer/metaApi';
import { getAftermath, getIsSequenceIgnored } from 'src/shared/relayer/metaSelectors';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';

/** What became of an earlier payment of this kind. A pending sequence that ends by itself is looked into. */
export function useAftermath(type: MetaTransactionEntityType, pending?: TransactionSequence) {
  const store = useAppStore();
  const aftermath = useAppSelector(getAftermath(type));
  const lastPending = useRef(pending);

  const lookInto = async ({ id, transactions }: TransactionSequence, { isCancelled = false } = {}) => {
    // What a new phrase has cost, say, is no news of the transfer that it stood in the way of.
    const ownType = store.getState().meta.sequenceTypes[id] ?? type;
    await findOutWhatMoved(store, { type: ownType, sequenceId: id, entries: transactions, isCancelled });
    return getAftermath(ownType)(store.getState());
  };

  const noteEnd = useEffectEvent((sequence: TransactionSequence) => {
    const state = store.getState();
    // Its run, its cancellation or a question under way sees to it.
    if (getIsSequenceIgnored(sequence.id)(state) || getAftermath(type)(state)?.isAsking) return;
    void lookInto(sequence);
  });
  // Noted before the swipe that has come back can be seen.
  useLayoutEffect(() => {
    const former = lastPending.current;
    lastPending.current = pending;
    if (former && former.id !== pending?.id) noteEnd(former);
  }, [pending]);

  return { aftermath, lookInto };
}
