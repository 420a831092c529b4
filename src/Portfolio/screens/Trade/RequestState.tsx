/*
 * Shows how a running trade stands, by choosing one of three faces from what the processing hook
 * reports: loading until there is an end, then success or error. A moved price is a case apart, as
 * it replaces the whole screen with the quote timeout notice. The faces' callbacks decide how the
 * user gets out, and after a success the way may lead through a popup about notifications first.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { selectEnabled, selectRequested } from 'src/shared/store/notifications';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { RequestNotificationPopup } from '../../components/Trade/RequestNotificationPopup';
import { RequestStateError } from '../../components/Trade/RequestStateError';
import { RequestStateLoading } from '../../components/Trade/RequestStateLoading';
import { RequestStateSuccess } from '../../components/Trade/RequestStateSuccess';
import { useProcessTrade } from '../../hooks/Trade/useProcessTrade';
import { TradeProcessingState } from '../../store/trade/tradeRunState';
import { tradeActions } from '../../store/trade/tradeSlice';

const messages = {
  title: { id: 'Portfolio.screens.Trade.RequestState.title', defaultMessage: 'Trade' },
};

/** Follows the trade that was swiped for. */
export function RequestState() {
  const { goBack, replace, closeFlow } = useAppNavigation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { state, end, startedAt, purchase, fiatRemaining, payment, lying } = useProcessTrade();
  const popup = useRef<PopupHandle>(null);
  const shouldRequestNotification = useAppSelector(
    (store) => !selectEnabled(store) && !selectRequested(store),
  );
  useDisableBackNavigation();

  const hasPriceMoved = state === TradeProcessingState.SLIPPAGE_EXCEEDED;
  // An effect event sees the current `replace` without being a dependency, so the effect runs
  // again when `hasPriceMoved` changes and not when navigation functions do. That keeps the
  // replacement to one per price move.
  const askForNewQuote = useEffectEvent(() => replace('QuoteTimeoutPopup'));
  useEffect(() => {
    if (hasPriceMoved) askForNewQuote();
  }, [hasPriceMoved]);

  // Used by the loading face alone, where the trade has no end yet. The store is told that the run
  // was left before the flow closes; the success and error faces close without setting this.
  const leave = () => {
    dispatch(tradeActions.setRunLeft(true));
    closeFlow();
  };

  // A moved price keeps the loading face even if an end is already set, so the error face doesn't
  // flash up before the replacement happens. Keying by `startedAt` remounts the loading face for a
  // new run, which discards local state of the previous one.
  const renderState = () => {
    if (end === undefined || hasPriceMoved) {
      return (
        <RequestStateLoading key={startedAt} {...{ startedAt }} purchase={purchase.symbol} onClose={leave} />
      );
    }
    if (end !== 'completed') {
      return <RequestStateError {...{ end, payment, lying }} onRetry={goBack} onClose={closeFlow} />;
    }
    return (
      <RequestStateSuccess
        {...{ purchase, fiatRemaining, shouldRequestNotification }}
        onClose={() => (shouldRequestNotification ? popup.current?.present() : closeFlow())}
      />
    );
  };

  // The bar gets no left button, so the ways out are those the faces offer. The popup closes the
  // flow however the user answered, since its `onClose` doesn't look at the result.
  return (
    <>
      <NavigationBar title={<FormattedMessage {...messages.title} />} />
      <View style={[styles.body, { paddingBottom: bottom + rem(16) }]}>{renderState()}</View>
      <PopupPresenter ref={popup} component={RequestNotificationPopup} onClose={closeFlow} />
    </>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, paddingHorizontal: rem(16) } });
