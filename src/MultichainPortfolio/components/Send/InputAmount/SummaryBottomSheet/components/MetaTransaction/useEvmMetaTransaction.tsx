import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import { toEvmEntity, type Order } from './entities';
import { useServerEntity } from './useServerEntity';
import { useTransferCallbacks } from './useTransferCallbacks';

const messages = {
  cta: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.MetaTransaction.useEvmMetaTransaction.cta',
    defaultMessage: 'Swipe to send',
  },
  failedTitle: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.MetaTransaction.useEvmMetaTransaction.failedTitle',
    defaultMessage: 'Sending encountered an error',
  },
  failedBody: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.MetaTransaction.useEvmMetaTransaction.failedBody',
    defaultMessage: 'Something went wrong',
  },
};

const renderActive = () => <FormattedMessage {...messages.cta} />;

/** A transfer of an EVM network's own coin. */
export function useEvmMetaTransaction(order: Order, onSuccess: () => void, onFailure: () => void) {
  const [draft] = useState(() => toEvmEntity(order));
  const { id, entity, regenerateId, onQuoteLoaded } = useServerEntity(draft);
  const { failedTitle, failedBody } = messages;
  const ends = useTransferCallbacks({
    quoteId: id,
    ...{ failedTitle, failedBody, regenerateId, onSuccess, onFailure },
  });
  const configs = { renderActive, regenerateQuoteId: regenerateId, shouldUpdateBalanceImmediately: true };
  return <FeeableAction key={id} {...{ id, entity, configs }} callbacks={{ onQuoteLoaded, ...ends }} />;
}
