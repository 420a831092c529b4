/*
 * Renders the swipe for a transfer that goes straight to the recipient, with no token contract
 * involved. The draft made from the order is only the starting value of the quoted state, so a
 * changed order takes effect with a new mount and not before.
 */
import { toEvmEntity, type Order } from './entities';
import { useServerEntity } from './useServerEntity';
import { useTransfer } from './useTransfer';
import type { TransferEvents } from './useTransferCallbacks';

/**
 * The ids are this hook's own, so its words can be translated apart from the other transfers'.
 */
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

/** A transfer of an EVM network's own coin. */
export const useEvmMetaTransaction = (order: Order, events: TransferEvents) =>
  useTransfer(useServerEntity(toEvmEntity(order)), messages, events);
