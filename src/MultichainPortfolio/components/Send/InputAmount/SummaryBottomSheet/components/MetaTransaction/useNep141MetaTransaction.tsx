import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { toNep141Entity, type Order } from './entities';
import { useTransfer } from './useTransfer';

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

/** A transfer on NEAR. */
export const useNep141MetaTransaction = (order: Order, onSuccess: () => void, onFailure: () => void) =>
  useTransfer(
    { ...useQuoteId('nep141_transfer'), entity: toNep141Entity(order) },
    messages,
    onSuccess,
    onFailure,
  );
