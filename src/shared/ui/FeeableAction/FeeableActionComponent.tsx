import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildSettings } from 'platform/buildSettings';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, rem } from 'src/shared/design';
import { useWhileInFront } from 'src/shared/hooks/useWhileInFront';
import { noteCarriedOut } from 'src/shared/payments/noteCarriedOut';
import { useDeserialization } from 'src/shared/relayer/deserialization';
import type { Entity } from 'src/shared/relayer/entityTypes';
import type { Quote, TransactionSequence } from 'src/shared/relayer/metaApi';
import { getIsPendingKnown } from 'src/shared/relayer/metaSelectors';
import { RunError } from 'src/shared/relayer/RunError';
import { useMakeTransactions } from 'src/shared/relayer/useMakeTransactions';
import { useMetaTransactions } from 'src/shared/relayer/useMetaTransactions';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import type { UnitsValue } from 'src/utils/decimal';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { isEqual } from 'src/utils/isEqual';
import { sleep } from 'src/utils/sleep';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { UnreadAction } from '../Unread';
import { AftermathNotice } from './AftermathNotice';
import { events, useDebug } from './settings';
import { FeeableActionSkeleton } from './Quote/FeeableActionSkeleton';
import { QuoteView } from './Quote/QuoteView';
import { Toast } from './Toast/Toast';
import type { FeeableActionCallbacks, FeeableActionProps } from './types';
import { useAftermath } from './useAftermath';
import { useNotices } from './useNotices';
import { useQuoteRequests } from './useQuoteRequests';

interface Props extends FeeableActionProps {
  quote?: Quote;
  /** What the quote was made for. */
  quotedEntity?: Entity;
  /** The gift pop-up comes before the quote. */
  shouldWaitForPopup: boolean;
}

const NO_CALLBACKS: FeeableActionCallbacks = {};

/** The same object as long as its content is the same: features may build a new one each time they draw. */
function useStable<Value>(value: Value): Value {
  const [kept, setKept] = useState(value);
  if (isEqual(kept, value)) return kept;
  setKept(value);
  return value;
}

/** Whether the quote moves something else than the screen says. */
function useIsPriceOff(quote?: Quote, price?: UnitsValue): boolean {
  const { deserializeGasAmount, deserializeTotalAmount } = useDeserialization();
  if (!quote || price === undefined) return false;
  const gas = deserializeGasAmount(quote.id, quote.transactions);
  return !deserializeTotalAmount(quote.transactions).minus(gas).eq(price);
}

/** Quotes an operation, has the user confirm it and runs it. */
export function FeeableActionComponent({
  id,
  configs,
  callbacks = NO_CALLBACKS,
  style,
  quote,
  quotedEntity,
  shouldWaitForPopup,
  ...props
}: Props) {
  const entity = useStable(props.entity);
  const isOutdated = quotedEntity !== undefined && !isEqual(quotedEntity, entity);
  const isPriceOff = useIsPriceOff(quote, configs?.price);
  const { pending, processing, discountsEnabled } = useMetaTransactions();
  const { delayAfterAd } = useDebug();
  const { make, clear, transactionId } = useMakeTransactions({
    shouldUpdateBalanceImmediately: configs?.shouldUpdateBalanceImmediately,
    callbacks,
  });
  const store = useAppStore();
  const isPendingKnown = useAppSelector(getIsPendingKnown);
  const { aftermath, lookInto } = useAftermath(entity.type, pending.transaction);
  const navigation = useContext(NavigationContext);
  const isWorking = useRef(false);
  const [isLoading, setLoading] = useState(false);
  // A payment goes on after its widget has gone. Until it ends, no other widget may pay: it might be the same thing.
  const isBusy = useWhileInFront(isLoading || processing || configs?.isBusy === true);
  // What the user sees and what is paid are the same, and nothing is paid while it may have been paid already.
  const isWaiting = isOutdated || isPriceOff || !isPendingKnown || Boolean(aftermath?.isAsking);

  const { failure, isFetching, refresh, getPayable } = useQuoteRequests({
    id,
    entity,
    quote,
    isPriceOff,
    isExpected: configs?.isExpected,
    isWorking,
    isBusy: configs?.isBusy,
    isInFront: () => navigation?.isFocused() !== false,
    callbacks,
    onPreloadFailed: (error) => showError(error),
  });
  const { toast, showToast, showError } = useNotices({
    isIdle: !isFetching && !isBusy,
    isPending: Boolean(pending.transaction),
  });

  const work = async (task: () => Promise<void>) => {
    if (isWorking.current || isBusy) return;
    isWorking.current = true;
    setLoading(true);
    try {
      await task();
    } finally {
      isWorking.current = false;
      setLoading(false);
    }
  };

  const pay = async (shown: Quote) => {
    const promo_txn = discountsEnabled && shown.left_promo_discounts > 0;
    analytics.trackEvent(events.SWIPED, { flow: entity.type, promo_txn });
    try {
      await make(await getPayable(shown), () => getPayable(shown));
    } catch (error) {
      // Only a notice: nothing was tried.
      if (error instanceof RunError && !isUnknownOutcome(error)) return void showError(error);
      // An unknown outcome has a notice that stays, and what covers the widget tells the rest.
      const isTold = isUnknownOutcome(error) || navigation?.isFocused() === false;
      const message = isTold ? getErrorMessage(error) : showError(error);
      analytics.trackEvent(events.EXECUTION_FAILED, { message });
      // The relayer may hold a part of it, and has used up the quote. Both must be known before the next swipe.
      // In this order, what the new quote asks of the relayer joins the first reading.
      await Promise.all([pending.fetch(), refresh()]);
    } finally {
      clear();
    }
  };

  const cancel = async (sequence: TransactionSequence) => {
    await noteCarriedOut(store, sequence.id);
    const answer = await pending.cancel(sequence.id);
    const isCancelled = !('error' in answer);
    const found = await lookInto(sequence, { isCancelled });
    if (isCancelled) configs?.regenerateQuoteId?.();
    // Cancelled too late: a red error would belie the notice that everything was paid.
    else if (found?.paid !== 'all') showError(answer.error);
  };

  const refreshAfterAd = async () => {
    await sleep(delayAfterAd);
    // The relayer goes by the quote while it is paid.
    if (!isWorking.current) await refresh();
  };

  return (
    <View style={[styles.card, style]}>
      <Toast ref={toast} />
      {aftermath?.paid && <AftermathNotice paid={aftermath.paid} amount={aftermath.amount} />}
      {!quote && failure && <UnreadAction reading={failure} style={styles.unread} />}
      {(quote || (!buildSettings.isE2E && !failure)) && (
        <FeeableActionSkeleton isLoading={!quote || shouldWaitForPopup}>
          {quote && (
            <QuoteView
              // Amounts count slowly to what a new quote says. Those of another operation have to show at once.
              key={JSON.stringify(quotedEntity)}
              quote={quote}
              entity={entity}
              transactionId={transactionId}
              // What is pending can be cancelled whatever comes next.
              loading={isBusy || (isWaiting && !pending.transaction)}
              configs={configs}
              onShowToast={showToast}
              onSwipe={() => void work(() => pay(quote))}
              onCancel={() => {
                const { transaction } = pending;
                if (transaction) void work(() => cancel(transaction));
              }}
              onAdClose={() => void refreshAfterAd()}
            />
          )}
        </FeeableActionSkeleton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The blocks' corners are less round by the width of this padding, so that they run along the card's.
  card: { padding: rem(4), backgroundColor: Colors.white5, borderRadius: rem(16) },
  unread: { padding: rem(12) },
});
