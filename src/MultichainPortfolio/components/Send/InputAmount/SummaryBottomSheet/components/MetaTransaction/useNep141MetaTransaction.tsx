import { FormattedMessage } from 'react-intl';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import { toNep141Entity, type Order } from './entities';
import { useTransferCallbacks } from './useTransferCallbacks';

const messages = {
  cta: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.MetaTransaction.useNep141MetaTransaction.cta',
    defaultMessage: 'Swipe to send',
  },
  failedTitle: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.MetaTransaction.useNep141MetaTransaction.failedTitle',
    defaultMessage: 'Sending encountered an error',
  },
  failedBody: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.MetaTransaction.useNep141MetaTransaction.failedBody',
    defaultMessage: 'Something went wrong',
  },
};

const renderActive = () => <FormattedMessage {...messages.cta} />;

/** A transfer on NEAR. */
export function useNep141MetaTransaction(order: Order, onSuccess: () => void, onFailure: () => void) {
  const { id, regenerateId } = useQuoteId('nep141_transfer');
  const { failedTitle, failedBody } = messages;
  const callbacks = useTransferCallbacks({
    quoteId: id,
    ...{ failedTitle, failedBody, regenerateId, onSuccess, onFailure },
  });
  const configs = { renderActive, regenerateQuoteId: regenerateId, shouldUpdateBalanceImmediately: true };
  return <FeeableAction key={id} {...{ id, configs, callbacks }} entity={toNep141Entity(order)} />;
}
