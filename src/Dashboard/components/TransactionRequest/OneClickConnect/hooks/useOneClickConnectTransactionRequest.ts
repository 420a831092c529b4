import { useMemo, useRef } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { triggerHaptic } from 'platform/haptics';
import { oneClickConnectEvent } from 'src/Learn/events';
import { analytics } from 'src/shared/analytics/analytics';
import { useDirectRun } from 'src/shared/hooks/useDirectRun';
import { openUrl } from 'src/shared/links/openUrl';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch } from 'src/shared/store/hooks';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { feature_one_click_connect_white_list } from '../../../../store/transactionRequests/flags';
import { useFailureReport } from '../../hooks/useFailureReport';
import { useTransactionRequestFormattedTransactions } from '../../hooks/useTransactionRequestFormattedTransactions';
import { decodeInstructions } from '../../instructions';
import { getReturnPage, withRejection } from '../../returnPage';
import { signAndSendTransactions } from '../../signAndSendTransactions';

const messages = {
  error: {
    id: 'Dashboard.components.TransactionRequest.OneClickConnect.hooks.useOneClickConnectTransactionRequest.error',
    defaultMessage: 'Something went wrong',
  },
  errorWhiteList: {
    id: 'Dashboard.components.TransactionRequest.OneClickConnect.hooks.useOneClickConnectTransactionRequest.errorWhiteList',
    defaultMessage: 'Receiver is not in the white list',
  },
  errorNoInstructions: {
    id: 'Dashboard.components.TransactionRequest.OneClickConnect.hooks.useOneClickConnectTransactionRequest.errorNoInstructions',
    defaultMessage: 'There are no instructions for transactions',
  },
} satisfies Record<string, MessageDescriptor>;

const NOTHING = [] as const;

/** A request that a web app has sent by a link: what it asks for, and what approval and rejection do. */
export function useOneClickConnectTransactionRequest(encodedInstructions: string) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const reportFailure = useFailureReport();
  const whiteList = useFeatureFlag(feature_one_click_connect_white_list);
  const { run, isRunning: loading } = useDirectRun();
  const done = useRef(0);

  const instructions = useMemo(() => decodeInstructions(encodedInstructions), [encodedInstructions]);
  const { formattedTransactions, actions } = useTransactionRequestFormattedTransactions(
    instructions?.transactions ?? NOTHING,
  );
  const page = getReturnPage(instructions?.redirectUrl);
  const appDomain = page ? new URL(page).hostname : '';
  const isAppInWhiteList = whiteList.includes(appDomain);

  const track = (event: string, error?: unknown) =>
    analytics.trackEvent(event, {
      // What follows may be a secret of the web app's.
      redirectUrl: instructions?.redirectUrl?.replace(/[?#].*/s, '') ?? '',
      actions: JSON.stringify(actions),
      ...(error !== undefined && { error: getErrorMessage(error) }),
    });

  const sign = async () => {
    if (!isAppInWhiteList) throw new Error(intl.formatMessage(messages.errorWhiteList));
    const transactions = instructions?.transactions;
    if (!transactions) throw new Error(intl.formatMessage(messages.errorNoInstructions));
    await dispatch(signAndSendTransactions({ transactions, onExecuted: () => void done.current++ })).unwrap();
    track(oneClickConnectEvent.request_completed);
    triggerHaptic('notificationSuccess');
    if (page) void openUrl(page);
  };

  const fail = (error: unknown) => {
    track(oneClickConnectEvent.request_failed, error);
    triggerHaptic('notificationError');
    reportFailure(error, intl.formatMessage(messages.error), done.current);
  };

  return {
    appDomain,
    isAppInWhiteList,
    transactions: formattedTransactions,
    loading,
    track,
    /** Signs all of it, once. `onEnd` follows in any case. */
    onApprove: (onEnd: () => void) => run(() => sign().finally(onEnd), fail),
    onClose() {
      if (page) void openUrl(withRejection(page));
    },
  };
}
