/*
 * Turns the payment widget's messages into stored facts, analytics events and navigation. Reaching
 * the order-status step marks the payment as initiated, and the start-up hook polls for the card
 * while that mark stands. Success marks the booster as paid and opens it, while a cancelled or
 * failed payment takes the mark back, so that the next try is counted anew.
 */
import { useCallback, useRef } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import type { WidgetMessage } from '../components/Boosters/Wert/widget';
import { balanceBoostersEvent } from '../events';
import { boostersApi } from '../store/boostersApi';
import { topupActions } from '../store/topUpSlice';

/** Follows a payment by what the widget says, and acts once on each fact. */
export function usePaymentProgress() {
  const dispatch = useAppDispatch();
  const { goBack, replace } = useAppNavigation();
  // A ref, so that a message that comes before the next render still sees what the earlier ones
  // set.
  const progress = useRef({
    paymentInitiated: false,
    paymentSucceeded: false,
    close: false,
    isOpening: false,
  });
  const readCard = boostersApi.usePrefetch('getBalanceBoostersCard', { force: true });

  function setInitiated(isInitiated: boolean) {
    progress.current.paymentInitiated = isInitiated;
    dispatch(topupActions.setBoosterPaymentInitiated(isInitiated));
    dispatch(saveNow());
  }

  // The page lives on while its screen fades out, and may still say "close" after "success".
  function openBooster() {
    if (!progress.current.isOpening) replace('BoostersOpening');
    progress.current.isOpening = true;
  }

  // Keeps one identity, since the payment screen has it among the dependencies of an effect.
  const hasBegun = useCallback(
    () => progress.current.paymentInitiated || progress.current.paymentSucceeded,
    [],
  );

  // After a failed try paymentInitiated is false again, so closing goes back instead of opening
  // the booster.
  function close() {
    if (hasBegun()) openBooster();
    else goBack();
  }

  function onMessage({ type, data }: WidgetMessage) {
    const { current } = progress;
    const status = type === 'payment-status' ? data?.status : undefined;
    if (type === 'close' && !current.close) {
      current.close = true;
      close();
    } else if (type === 'position' && data?.step === 'order-status' && !current.paymentInitiated) {
      analytics.trackEvent(balanceBoostersEvent.PAYMENT_INITIATED);
      setInitiated(true);
    } else if (status === 'success' && !current.paymentSucceeded) {
      // Once this is set, a repeated success or a late failure changes nothing.
      current.paymentSucceeded = true;
      analytics.trackEvent(balanceBoostersEvent.PAYMENT_SUCCEEDED);
      dispatch(topupActions.boosterPaid());
      dispatch(saveNow());
      void readCard();
      openBooster();
    } else if ((status === 'canceled' || status === 'failed') && !current.paymentSucceeded) {
      setInitiated(false);
      // Read during the next try, this failure would be taken for that one's.
      void readCard();
    }
  }

  return { onMessage, close, hasBegun };
}
