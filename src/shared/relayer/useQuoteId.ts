import { useCallback } from 'react';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import type { MetaTransactionEntityType } from './entityTypes';
import { getIds } from './metaSelectors';
import { metaActions } from './metaSlice';

/**
 * The quote id of a kind of payment, which is the fee widget's `id` and `key`, and what renews it: after a run, and as
 * the widget's `regenerateQuoteId`. With `renewOnMount` each visit of the screen begins with a quote of its own.
 */
export function useQuoteId(type: MetaTransactionEntityType, { renewOnMount = false } = {}) {
  const dispatch = useAppDispatch();
  const id = useAppSelector((state) => getIds(state)[type]);
  const regenerateId = useCallback(() => void dispatch(metaActions.regenerateId(type)), [dispatch, type]);
  useMount(() => {
    if (renewOnMount) regenerateId();
  });
  return { id, regenerateId };
}
