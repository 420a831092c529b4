import { useEffect, useEffectEvent, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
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
export function RequestState({ route }: ScreenProps<'RequestState'>) {
  const { purchaseToken, fiatRemaining } = route.params;
  const { goBack, replace, closeFlow } = useAppNavigation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { state, end, payment, leftOnExchange } = useProcessTrade();
  const popup = useRef<PopupHandle>(null);
  const shouldRequestNotification = useAppSelector(
    (store) => !selectEnabled(store) && !selectRequested(store),
  );
  useDisableBackNavigation();

  const hasPriceMoved = state === TradeProcessingState.SLIPPAGE_EXCEEDED;
  const askForNewQuote = useEffectEvent(() => replace('QuoteTimeoutPopup'));
  useEffect(() => {
    if (hasPriceMoved) askForNewQuote();
  }, [hasPriceMoved]);

  const leave = () => {
    dispatch(tradeActions.setRunLeft(true));
    closeFlow();
  };
  const isRefunded = end === 'refunded';

  const renderState = () => {
    if (state === TradeProcessingState.ERROR || isRefunded) {
      return (
        <RequestStateError
          {...{ payment, leftOnExchange, isRefunded }}
          onRetry={goBack}
          onClose={closeFlow}
        />
      );
    }
    if (state !== TradeProcessingState.COMPLETED) return <RequestStateLoading onClose={leave} />;
    return (
      <RequestStateSuccess
        currency={purchaseToken}
        {...{ fiatRemaining, shouldRequestNotification }}
        onClose={() => (shouldRequestNotification ? popup.current?.present() : closeFlow())}
      />
    );
  };

  return (
    <>
      <NavigationBar title={<FormattedMessage {...messages.title} />} />
      <View style={[styles.body, { paddingBottom: bottom + rem(16) }]}>{renderState()}</View>
      <PopupPresenter ref={popup} component={RequestNotificationPopup} onClose={closeFlow} />
    </>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, paddingHorizontal: rem(16) } });
