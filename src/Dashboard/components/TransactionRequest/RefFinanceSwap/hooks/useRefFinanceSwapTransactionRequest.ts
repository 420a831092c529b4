import { useEffect, useEffectEvent, useMemo } from 'react';
import { useIntl } from 'react-intl';
import { triggerHaptic } from 'platform/haptics';
import { tradeActions } from 'src/Portfolio/store/trade/tradeSlice';
import { analytics } from 'src/shared/analytics/analytics';
import { refTradeEvent } from 'src/shared/analytics/refTradeEvents';
import { useAppDispatch } from 'src/shared/store/hooks';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { getSwapTokensFromInstructions } from '../../getSwapTokensFromInstructions';
import { useFailureReport } from '../../hooks/useFailureReport';
import { useTransactionRequestFormattedTransactions } from '../../hooks/useTransactionRequestFormattedTransactions';
import { decodeInstructions, isReadable } from '../../instructions';
import type { RequestSheetControls } from '../../RequestSheet';
import { useRefFinanceNearSwap } from './useRefFinanceNearSwap';
import { useRefFinanceSwapMetaTxn } from './useRefFinanceSwapMetaTxn';

const NOTHING = [] as const;

/** What the swap page has asked for, and how it is approved. */
export function useRefFinanceSwapTransactionRequest(
  encodedInstructions: string,
  controls: RequestSheetControls,
) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const reportFailure = useFailureReport();
  const { close } = controls;

  const instructions = useMemo(() => decodeInstructions(encodedInstructions), [encodedInstructions]);
  const requested = instructions?.transactions ?? NOTHING;
  const canBeSigned = isReadable(requested);
  const { formattedTransactions } = useTransactionRequestFormattedTransactions(requested);
  const summary = useMemo(() => getSwapTokensFromInstructions(instructions), [instructions]);

  const fail = (error: unknown, done: number) => {
    triggerHaptic('notificationError');
    const errorMessage = getErrorMessage(error, intl);
    analytics.trackEvent(refTradeEvent.TRANSACTION_FAILED, { ...summary, errorMessage });
    reportFailure(error, errorMessage, done);
  };
  const options = {
    ...controls,
    onStarted: () => analytics.trackEvent(refTradeEvent.TRANSACTION_APPROVED, summary),
    onCompleted(hash?: string) {
      // The page is opened anew with it, and shows the result.
      dispatch(tradeActions.setRefFinanceTxnHash(hash));
      analytics.trackEvent(refTradeEvent.TRANSACTION_COMPLETED, summary);
      triggerHaptic('notificationSuccess');
      close();
    },
    onFailed: fail,
  };
  const relayed = useRefFinanceSwapMetaTxn(requested, options);
  const direct = useRefFinanceNearSwap(requested, options);
  // The relayer doesn't carry NEAR itself.
  const isDirect = JSON.stringify(requested).includes('near_deposit');

  const noteArrival = useEffectEvent(() => {
    analytics.trackEvent(refTradeEvent.RECEIVED_TRANSACTION, summary);
    if (!canBeSigned && requested.length > 0) fail(new Error('Not supported action type'), 0);
  });
  useEffect(() => noteArrival(), []);

  return {
    transactions: formattedTransactions,
    handleClose() {
      analytics.trackEvent(refTradeEvent.TRANSACTION_REJECTED, summary);
      close();
    },
    renderAction: () => canBeSigned && (isDirect ? direct : relayed).render(),
  };
}
