/*
 * Renders the swipe for an ERC-20 transfer by chaining three steps. The order becomes a draft
 * entity, the draft goes into state that a loaded quote can replace, and the shared transfer hook
 * turns that state into the widget.
 */
import { toErc20Entity, type Order } from './entities';
import { useServerEntity } from './useServerEntity';
import { useTransfer } from './useTransfer';
import type { TransferEvents } from './useTransferCallbacks';

/**
 * The keys have to match what the shared hook takes: the first labels the swipe, the other two
 * make up the failure toast.
 */
const messages = {
  cta: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.MetaTransaction.useErc20MetaTransaction.cta',
    defaultMessage: 'Swipe to send',
  },
  failedTitle: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.MetaTransaction.useErc20MetaTransaction.failedTitle',
    defaultMessage: 'Sending encountered an error',
  },
  failedBody: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.MetaTransaction.useErc20MetaTransaction.failedBody',
    defaultMessage: 'Something went wrong',
  },
};

/** A transfer of a token that has a contract on an EVM network. */
export const useErc20MetaTransaction = (order: Order, events: TransferEvents) =>
  useTransfer(useServerEntity(toErc20Entity(order)), messages, events);
