/*
 * Joins an entity, its quote id and its texts into the widget that pays for it, and returns that
 * widget as an element. The flows differ in the payment they pass, while the handling of the end
 * is shared.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import type { Entity } from 'src/shared/relayer/entityTypes';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks, FeeableActionConfigs } from 'src/shared/ui/FeeableAction/types';
import { useTransferCallbacks, type TransferEvents } from './useTransferCallbacks';

interface Payment {
  id: string;
  entity: Entity;
  regenerateId: () => void;
  /**
   * Given by the flows whose entity a quote may replace.
   */
  onQuoteLoaded?: FeeableActionCallbacks['onQuoteLoaded'];
  /**
   * Given by the NEAR flow alone.
   */
  isExpected?: FeeableActionConfigs['isExpected'];
}

interface Texts {
  cta: MessageDescriptor;
  failedTitle: MessageDescriptor;
  failedBody: MessageDescriptor;
}

/** The swipe that pays for a transfer of any kind. */
export function useTransfer(
  { id, entity, regenerateId, onQuoteLoaded, isExpected }: Payment,
  { cta, ...failure }: Texts,
  events: TransferEvents,
) {
  const ends = useTransferCallbacks({ quoteId: id, ...failure, regenerateId, ...events });
  const configs = {
    renderActive: () => <FormattedMessage {...cta} />,
    regenerateQuoteId: regenerateId,
    shouldUpdateBalanceImmediately: true,
    isExpected,
  };
  // The id is also the key, so a new id mounts a fresh widget without the old one's state.
  return <FeeableAction key={id} {...{ id, entity, configs }} callbacks={{ onQuoteLoaded, ...ends }} />;
}
