/*
 * Renders the swipe for a transfer on NEAR and adds a check of the quote against the order. Unlike
 * in the EVM flows, the entity is built anew from the order on each render and no quote replaces
 * it. For a fungible token the quoted transactions are deserialized and searched for the ordered
 * transfer.
 */
import { makesTransfer } from 'src/Portfolio/store/send/relayedOutcome';
import { useDeserialization } from 'src/shared/relayer/deserialization';
import type { Quote } from 'src/shared/relayer/metaApi';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { getUnits, toNep141Entity, type Order } from './entities';
import { useTransfer } from './useTransfer';
import type { TransferEvents } from './useTransferCallbacks';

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
export function useNep141MetaTransaction(order: Order, events: TransferEvents) {
  const quoteId = useQuoteId('nep141_transfer');
  const { deserializeTransactions } = useDeserialization();
  // Uses the same units as the entity below, so that the request and the check cannot differ in
  // the amount.
  const isOurs = makesTransfer({ receiverId: order.address, amount: getUnits(order) });
  // NEAR itself is no contract's to move.
  const isExpected = ({ transactions }: Quote) =>
    order.token.type !== 'fungible_token' || deserializeTransactions(transactions).some(isOurs);
  // One matching transaction among those quoted is enough for a token to pass the check, and the
  // spread brings the quote's id together with the function that renews it.
  const payment = { ...quoteId, entity: toNep141Entity(order), isExpected };
  return useTransfer(payment, messages, events);
}
