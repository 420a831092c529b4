/*
 * Builds the swipeable action that sends a token through the relayer, and reports how the transfer
 * ended. The amount is first turned into the token's smallest units, and that one value goes into
 * the relayer's request, the check of the transactions that come back, and the trace given to the
 * caller. Before a quote is loaded the receiver's registration is looked up, which decides whether
 * a storage deposit is asked for. When a run fails, its progress is judged first, because the
 * transfer itself may have gone through.
 */
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { getIsWalletRegistered } from 'src/shared/chain/getIsWalletRegistered';
import { useDeserialization } from 'src/shared/relayer/deserialization';
import { judgeRun } from 'src/shared/relayer/judgeRun';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppDispatch } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks } from 'src/shared/ui/FeeableAction/types';
import { getAmountToSend } from 'src/utils/amounts';
import type { Tokens } from 'src/utils/decimal';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { makesTransfer } from '../../store/send/relayedOutcome';
import type { TransferTrace } from '../../store/send/sendSlice';
import type { TokenRow } from '../../store/tokenRows';

const messages = {
  cta: { id: 'Portfolio.components.FT.useNep141MetaTransaction.cta', defaultMessage: 'Swipe to send' },
  failedTitle: {
    id: 'Portfolio.components.FT.useNep141MetaTransaction.failedTitle',
    defaultMessage: 'Sending encountered an error',
  },
  failedBody: {
    id: 'Portfolio.components.FT.useNep141MetaTransaction.failedBody',
    defaultMessage: 'Something went wrong',
  },
};

interface Options {
  token: TokenRow;
  amount: Tokens;
  receiverId: string;
  /**
   * An empty memo is sent as none at all.
   */
  memo?: string;
  /** Its result is being opened. */
  isOver?: boolean;
  /**
   * Called with the units alone when the transaction starts, then with the sequence id added once
   * that is accepted, so it has to bear a second call for the same transfer.
   */
  onSent: (trace: TransferTrace) => void;
  /** The tokens have arrived, whatever became of the fee. */
  onSuccess: () => void;
  /** Runs for an unknown outcome too. */
  onFailure: (error: unknown) => void;
}

const renderActive = () => <FormattedMessage {...messages.cta} />;

/** A transfer of a token through the relayer. */
export function useNep141MetaTransaction({
  token,
  amount,
  receiverId,
  memo,
  isOver,
  onSent,
  onSuccess,
  onFailure,
}: Options) {
  const { formatMessage } = useIntl();
  const toast = useToast();
  const dispatch = useAppDispatch();
  // The id is also the element's key: a new one mounts the action afresh and drops whatever state
  // it held.
  const { id, regenerateId } = useQuoteId('nep141_transfer', { renewOnMount: true });
  // Until the lookup has answered, the receiver counts as unregistered and the entity asks for a
  // storage deposit.
  const [isRegistered, setRegistered] = useState(false);
  const contractId = token.contractAddress;
  // For example, 1.5 of a token with six decimals becomes 1500000.
  const units = getAmountToSend(amount, token.symbol, token.decimals);

  const { deserializeTransactions } = useDeserialization();
  // The same test serves twice: on the transactions about to be accepted, and on the progress of a
  // failed run. Both must mean the same transfer, or a failure would be judged by another one.
  const isOurs = makesTransfer({ receiverId, amount: units });

  // After an unknown outcome the tokens may still have moved, so no toast claims a failure. The
  // caller is told either way.
  const fail = (error: unknown) => {
    if (!isUnknownOutcome(error)) {
      const [title, body] = [formatMessage(messages.failedTitle), formatMessage(messages.failedBody)];
      toast.show(ToastFabric.notification(title, body, { eventType: NotificationEventType.FAILURE }));
    }
    onFailure(error);
  };

  const callbacks: FeeableActionCallbacks = {
    // If the lookup fails, `unwrap` throws, the flag keeps its former value and the rejection
    // passes on to whoever called this.
    onQuoteBeforeLoaded: async () =>
      setRegistered(await dispatch(getIsWalletRegistered({ receiverId, contractId })).unwrap()),
    onTransactionStarted: () => onSent({ units }),
    onSequenceAccepted: (sequenceId) => onSent({ units, sequenceId }),
    onTransactionsCompleted: onSuccess,
    // A run can fail after the transfer was carried out. Reporting that as a failure would invite
    // the user to send the same tokens again.
    onTransactionsFailed(error, progress) {
      const end = judgeRun(progress, isOurs);
      if (end === 'done') onSuccess();
      else fail(error);
    },
  };

  const render = () => (
    <FeeableAction
      key={id}
      id={id}
      entity={{
        type: 'nep141_transfer',
        // NEAR alone has none, and isn't relayed.
        receiver_id: contractId!,
        nep141_receiver_id: receiverId,
        nep141_amount: units,
        nep141_memo: memo || undefined,
        storage_deposit: !isRegistered,
      }}
      configs={{
        isBusy: isOver,
        renderActive,
        regenerateQuoteId: regenerateId,
        isExpected: ({ transactions }) => deserializeTransactions(transactions).some(isOurs),
      }}
      callbacks={callbacks}
    />
  );

  return { render, regenerateId };
}
