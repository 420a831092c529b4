import { useState } from 'react';
import type { Entity } from 'src/shared/relayer/entityTypes';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import type { FeeableActionCallbacks } from 'src/shared/ui/FeeableAction/types';

/**
 * For operations that the server makes: the first quote brings the entity as the server keeps it, and from then on that
 * one is paid, under the quote's own id.
 */
export function useServerEntity(draft: Entity) {
  const { id: firstId, regenerateId } = useQuoteId(draft.type);
  const [{ id, entity }, setQuoted] = useState({ id: firstId, entity: draft });
  const onQuoteLoaded: FeeableActionCallbacks['onQuoteLoaded'] = (quote, made) =>
    setQuoted((now) => ({ id: quote.id, entity: made ?? now.entity }));
  return { id, entity, regenerateId, onQuoteLoaded };
}
