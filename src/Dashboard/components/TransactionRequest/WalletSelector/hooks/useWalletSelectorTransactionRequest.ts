/*
 * Follows a wallet selector request from its opening to its end. The first quote to be read
 * supplies the rows, and later ones change nothing. The callbacks for the start and the outcome
 * log an event each; completing and closing also call `close`, while a failure is reported to the
 * user without it.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { walletSelectorEvent } from 'src/shared/analytics/walletSelectorEvents';
import { useMount } from 'src/shared/hooks/useMount';
import { useDeserialization } from 'src/shared/relayer/deserialization';
import type { Quote, QuoteTransaction } from 'src/shared/relayer/metaApi';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { useFailureReport } from '../../hooks/useFailureReport';
import { useTransactionRequestFormattedTransactions } from '../../hooks/useTransactionRequestFormattedTransactions';
import { isReadable, type RequestedTransaction } from '../../instructions';
import { readQuotedTransactions } from '../../readQuotedTransactions';

const messages = {
  error: {
    id: 'Dashboard.components.TransactionRequest.WalletSelector.hooks.useWalletSelectorTransactionRequest.error',
    defaultMessage: 'Something went wrong',
  },
};

/**
 * Both lists are set in one step, so the rows and the quoted transactions stem from the same
 * quote.
 */
interface Quoted {
  transactions: readonly QuoteTransaction[];
  requested: readonly RequestedTransaction[];
}

/**
 * One shared array, so that the memos of the formatting hook don't run again on each render before
 * a quote is there.
 */
const NOTHING = [] as const;

/** A request that only the wallet server knows: what it does is told by its first quote. */
export function useWalletSelectorTransactionRequest(requesterName: string, close: () => void) {
  const intl = useIntl();
  const reportFailure = useFailureReport();
  const { withoutFee } = useDeserialization();
  const [quoted, setQuoted] = useState<Quoted>();
  const { formattedTransactions } = useTransactionRequestFormattedTransactions(quoted?.requested ?? NOTHING);

  const track = (event: string, error?: unknown) =>
    analytics.trackEvent(event, {
      requesterName,
      actions: '[]',
      ...(error !== undefined && { error: getErrorMessage(error) }),
    });
  useMount(() => track(walletSelectorEvent.request_opened));

  return {
    transactions: formattedTransactions,
    /** What the user is told of, as soon as all of it can be. */
    shown: quoted && isReadable(quoted.requested) ? quoted.transactions : undefined,
    onQuoteLoaded(quote: Quote) {
      if (quoted) return;
      const transactions = withoutFee(quote);
      // The check above can't see a quote that is still being read. The setter therefore looks
      // again, and the reading that ends first stays.
      readQuotedTransactions(transactions).then(
        (requested) => setQuoted((first) => first ?? { transactions, requested }),
        // Without rows there is no swipe.
        () => undefined,
      );
    },
    onStarted: () => track(walletSelectorEvent.request_approved),
    onCompleted() {
      track(walletSelectorEvent.request_completed);
      triggerHaptic('notificationSuccess');
      close();
    },
    // `done` is passed on so that a request carried out in part is not told as a plain failure.
    onFailed(error: unknown, done: number) {
      track(walletSelectorEvent.request_failed, error);
      triggerHaptic('notificationError');
      reportFailure(error, intl.formatMessage(messages.error), done);
    },
    onClose() {
      track(walletSelectorEvent.request_closed);
      close();
    },
  };
}
