import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { useBalanceState } from 'src/Dashboard/hooks/useBalanceState';
import { useTradeFeature } from 'src/Dashboard/hooks/useTradeFeature';
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { allOf } from 'src/shared/store/reading';
import { general, tradeScreen } from 'src/shared/testIds';
import type { InputHandle } from 'src/shared/ui/AnimatedAmount/useField';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { HistoryNavbarButton } from 'src/shared/ui/HistoryNavbarButton/HistoryNavbarButton';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { PopupPresenter } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { UnreadAction } from 'src/shared/ui/Unread';
import type { Tokens } from 'src/utils/decimal';
import { Action } from '../../components/Trade/Action';
import { MaintenanceBlock } from '../../components/Trade/Maintenance/Content';
import { MaintenancePopup } from '../../components/Trade/Maintenance/Popup';
import { OrderbookErrorPopup } from '../../components/Trade/OrderbookErrorPopup';
import { PaymentMethodCard } from '../../components/Trade/TokenSelection/PaymentMethod/PaymentMethodCard';
import { PaymentMethodBottomSheet } from '../../components/Trade/TokenSelection/PaymentMethod/PaymentMethodTokenContent';
import { PurchaseTokenCard } from '../../components/Trade/TokenSelection/PurchaseToken/PurchaseTokenCard';
import { PurchaseTokenBottomSheet } from '../../components/Trade/TokenSelection/PurchaseToken/PurchaseTokenContent';
import { TradeUpdate } from '../../components/Trade/TradeUpdate';
import { TradingPausedBottomSheet } from '../../components/Trade/TradingPaused/BottomSheet';
import { OrderbookError, useCheckOrderbook } from '../../hooks/Trade/useCheckOrderbook';
import { useGetMoonpayDefaultValues, useGetOrderlyDefaultValues } from '../../hooks/Trade/useDefaultValues';
import { useExchangeData } from '../../hooks/Trade/useExchangeData';
import { useFiatMetadata } from '../../hooks/Trade/useFiatMetadata';
import { useHasEnoughBalance } from '../../hooks/Trade/useHasEnoughBalance';
import { MaintenanceType, useMaintenance } from '../../hooks/Trade/useMaintenance';
import { useScreenTransition } from '../../hooks/Trade/useScreenTransition';
import { useFiatSupportedCryptos, useTradeCurrencies } from '../../hooks/Trade/useTradeCurrencies';
import { useTradeIntro } from '../../hooks/Trade/useTradeIntro';
import { useTradeReading } from '../../hooks/Trade/useTradeReading';
import { useTradeTopUp } from '../../hooks/Trade/useTradeTopUp';
import { useValidation } from '../../hooks/Trade/useValidation';
import { feature_trade_show_app_update } from '../../trade/flags';
import { PaymentMethodType, type PaymentMethod, type TradeToken } from '../../trade/records';

const messages = {
  title: { id: 'Portfolio.screens.Trade.AmountSelection.title', defaultMessage: 'Trade' },
  inputCaption: { id: 'Portfolio.screens.Trade.AmountSelection.inputCaption', defaultMessage: 'Buying' },
  paymentMethodCaption: {
    id: 'Portfolio.screens.Trade.AmountSelection.paymentMethodCaption',
    defaultMessage: 'Paying with',
  },
};

/** The first step of a trade: what to buy, how much of it, and what to pay with. */
export function TradeAmountSelection({ route, navigation }: ScreenProps<'TradeAmountSelection'>) {
  const { navigate, goBack } = useAppNavigation();
  const [amount, setAmount] = useState('');
  const [purchaseToken, setPurchaseToken] = useState<TradeToken>();
  const [paymentMethod, setPaymentMethod] = useState<PaymentMethod>();
  const [isInputFocused, setInputFocused] = useState(false);
  const tokenSheet = useRef<SheetHandle>(null);
  const paymentSheet = useRef<SheetHandle>(null);
  const input = useRef<InputHandle>(null);

  const { isTradeEnabled } = useTradeFeature();
  const purchase = purchaseToken?.symbol;
  const payment = paymentMethod?.data.symbol;
  const exchange = useExchangeData(amount, purchaseToken, paymentMethod);
  const currencies = useTradeCurrencies(purchase, payment);
  const fiatList = useFiatMetadata().data.fullList;
  const [areBalancesLoading] = useBalanceState();
  const means = useTradeReading();
  const hasEnoughBalance = useHasEnoughBalance();
  const isForSale = useFiatSupportedCryptos().includes(purchase ?? '');
  const maintenance = useMaintenance();
  const orderbook = useCheckOrderbook(purchaseToken, paymentMethod);
  const topUp = useTradeTopUp(amount, purchase, payment, paymentMethod?.type);
  const { disabled, errorType } = useValidation({
    amount,
    sellQuantity: exchange.uiSellQuantity,
    liquidity: exchange.liquidity,
    purchaseToken,
    paymentMethod,
  });
  const needsUpdate = useFeatureFlag(feature_trade_show_app_update);
  const isIntroDue = useTradeIntro().shouldShow && !needsUpdate;
  const hasOpened = useScreenTransition();
  const fetchBalance = useFetchBalance();
  useMount(() => void fetchBalance());

  /** What is proposed for a token waits until it is known what the user can afford. */
  const isReadyForDefaults = means.isKnown && !currencies.loading;
  const { proposeFor, loadingDefaultValues } = useProposals(isReadyForDefaults, purchaseToken, payment, {
    hasEnoughBalance,
    apply(proposal) {
      setAmount(proposal?.amount ?? '');
      if (proposal) choosePayment(proposal.paymentMethod, proposal.type);
    },
  });

  const insufficientBalance = means.isKnown && !hasEnoughBalance && purchase !== undefined && !isForSale;
  const reading = allOf(means, orderbook.reading);
  const isBusy =
    currencies.loading ||
    topUp.loading ||
    maintenance.maintenanceLoading ||
    areBalancesLoading ||
    !reading.isKnown ||
    orderbook.loading ||
    loadingDefaultValues;
  const isFiat = paymentMethod?.type === PaymentMethodType.FIAT;
  const isPaused = maintenance.maintenanceShow && maintenance.maintenanceType === MaintenanceType.PAUSED;
  const isMaintained = maintenance.maintenanceShow && !isPaused;

  const chooseToken = useCallback(
    (symbol: string) => {
      tokenSheet.current?.close();
      const token = currencies.purchaseCrypto.find((one) => one.symbol === symbol);
      if (!token) return;
      setPurchaseToken(token);
      proposeFor(symbol);
    },
    [currencies.purchaseCrypto, proposeFor],
  );

  function choosePayment(symbol: string, type: PaymentMethodType) {
    paymentSheet.current?.close();
    input.current?.focus();
    if (type === PaymentMethodType.FIAT) {
      const data = fiatList.find((one) => one.symbol === symbol);
      if (data) setPaymentMethod({ type, data });
    } else {
      const data = currencies.paymentCrypto.find((one) => one.symbol === symbol);
      if (data) setPaymentMethod({ type, data });
    }
  }

  const { params } = route;
  const applyParams = useEffectEvent(() => {
    if (!params) return;
    if (params.selectedToken && currencies.purchaseCrypto.length === 0) return;
    if (params.selectedToken && !purchaseToken) chooseToken(params.selectedToken);
    if (params.paymentMethod) choosePayment(params.paymentMethod.symbol, params.paymentMethod.type);
    if (params.resetPurchaseToken) {
      setPurchaseToken(undefined);
      setAmount('');
    }
    if (params.resetPaymentMethod) setPaymentMethod(undefined);
    // `setParams` would only merge, and hand over the same wishes for ever.
    navigation.replaceParams(undefined as never);
  });
  const areTokensKnown = currencies.purchaseCrypto.length > 0;
  useEffect(() => applyParams(), [params, areTokensKnown]);

  useFocusEffect(
    useCallback(() => {
      if (!isTradeEnabled) goBack();
      else if (isIntroDue) navigate('Intro');
    }, [goBack, isIntroDue, isTradeEnabled, navigate]),
  );

  const shownError = orderbook.loading ? undefined : orderbook.error;
  useEffect(() => {
    if (shownError) input.current?.blur();
  }, [shownError]);
  const leaveEmptyBook = () => {
    setPaymentMethod(undefined);
    if (shownError === OrderbookError.EMPTY_ASKS) {
      setPurchaseToken(undefined);
      tokenSheet.current?.present();
    } else {
      paymentSheet.current?.present();
    }
  };

  useEffect(() => {
    if (insufficientBalance) analytics.trackEvent(tradeEvent.LOW_CRYPTO_BALANCE_ONRAMP_SHOWN);
  }, [insufficientBalance]);
  useFormEvents(
    { amount, purchaseToken: purchase, paymentMethod: payment },
    isInputFocused || loadingDefaultValues,
  );

  const openTokens = () => {
    Keyboard.dismiss();
    analytics.trackEvent(tradeEvent.PURCHASE_TOKEN_BOTTOM_SHEET_SHOWN);
    tokenSheet.current?.present();
  };
  const openPayments = () => {
    Keyboard.dismiss();
    analytics.trackEvent(tradeEvent.PAYMENT_TOKEN_BOTTOM_SHEET_SHOWN);
    paymentSheet.current?.present();
  };
  const getQuote = () => {
    if (purchaseToken && paymentMethod)
      navigate('TradeConfirmation', { amount, purchaseToken, paymentMethod });
  };

  if (needsUpdate) return <TradeUpdate />;
  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        rightButton={<HistoryNavbarButton testID={tradeScreen.historyText} />}
        onRightButtonPress={() => navigate('TradeHistory')}
        testID={general.navigationBarTitle}
      />
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.form}
      >
        <TextStyles.Footnote style={styles.caption} testID={tradeScreen.caption}>
          <FormattedMessage {...messages.inputCaption} />
        </TextStyles.Footnote>
        <PurchaseTokenCard
          readonly={maintenance.maintenanceShow}
          {...{ purchaseToken, paymentMethod, amount, loadingDefaultValues }}
          exchangeRate={exchange.exchangeRate}
          liquidity={exchange.liquidity}
          error={errorType}
          loading={isBusy}
          onPress={openTokens}
          onAmountChange={setAmount}
          onInputStateChange={setInputFocused}
          inputRef={input}
        />
        <TextStyles.Footnote style={styles.caption} testID={tradeScreen.caption}>
          <FormattedMessage {...messages.paymentMethodCaption} />
        </TextStyles.Footnote>
        <PaymentMethodCard
          {...{ paymentMethod, loadingDefaultValues, insufficientBalance }}
          value={exchange.uiSellQuantity}
          disabled={!purchaseToken || maintenance.maintenanceShow}
          isUnpriced={isBusy || errorType !== null}
          onPress={openPayments}
        />
        {isMaintained && maintenance.popupShown && (
          <MaintenanceBlock type={maintenance.maintenanceType} style={styles.maintenance} />
        )}
      </ScrollView>
      {!maintenance.maintenanceShow && reading.hasFailed && (
        <UnreadAction reading={reading} style={styles.unread} />
      )}
      {!maintenance.maintenanceShow && !reading.hasFailed && (
        <Action
          paymentMethod={paymentMethod}
          disabled={disabled || isBusy || (isFiat && !topUp.open) || maintenance.maintenanceError}
          loading={isBusy && purchaseToken !== undefined}
          onCryptoPress={getQuote}
          onFiatPress={() => topUp.open?.({ source: 'TradeAmountSelection' })}
        />
      )}
      <KeyboardAvoidingView />

      <PurchaseTokenBottomSheet
        ref={tokenSheet}
        list={currencies.purchaseCrypto}
        onPress={chooseToken}
        isDue={!purchaseToken && !params?.selectedToken && !maintenance.maintenanceShow && !isIntroDue}
      />
      <PaymentMethodBottomSheet
        ref={paymentSheet}
        fiat={currencies.paymentFiat}
        crypto={currencies.paymentCrypto}
        onPress={choosePayment}
        onShowCurrencies={() => {
          paymentSheet.current?.close();
          navigate('FiatPaymentMethodSelection', { selectionFlow: 'TRADE' });
        }}
      />
      {hasOpened && isMaintained && !maintenance.popupShown && (
        <PopupPresenter
          autoPresent
          tapBackgroundToClose
          component={MaintenancePopup}
          forwardProps={{ type: maintenance.maintenanceType }}
          onClose={maintenance.handleSetPopupShown}
        />
      )}
      {shownError && !maintenance.maintenanceShow && (
        <PopupPresenter
          key={`${purchase} ${payment}`}
          autoPresent
          component={OrderbookErrorPopup}
          forwardProps={{ error: shownError }}
          onClose={leaveEmptyBook}
        />
      )}
      <TradingPausedBottomSheet visible={isPaused} onClose={goBack} />
    </>
  );
}

interface Proposal {
  amount: Tokens;
  paymentMethod: string;
  type: PaymentMethodType;
}

interface ProposalOptions {
  hasEnoughBalance: boolean;
  apply: (proposal: Proposal | undefined) => void;
}

/** Proposes a payment and an amount for the token that was chosen last. */
function useProposals(
  isReady: boolean,
  purchaseToken: TradeToken | undefined,
  payment: string | undefined,
  { hasEnoughBalance, apply }: ProposalOptions,
) {
  const { getOrderlyDefaultValues } = useGetOrderlyDefaultValues();
  const { getMoonpayDefaultValues } = useGetMoonpayDefaultValues();
  const [wanted, setWanted] = useState<{ symbol: string }>();

  const propose = useEffectEvent(async (symbol: string, isCurrent: () => boolean) => {
    const type = hasEnoughBalance ? PaymentMethodType.CRYPTO : PaymentMethodType.FIAT;
    const getValues = hasEnoughBalance ? getOrderlyDefaultValues : getMoonpayDefaultValues;
    const found = await getValues(symbol, payment).catch(() => undefined);
    if (!isCurrent()) return;
    const proposal = found && { ...found, amount: found.amount.toString(), type };
    if (proposal && hasEnoughBalance && !payment) {
      analytics.trackEvent(tradeEvent.BUY_CRYPTO_BALANCE_POPULATED, {
        buy: symbol,
        sell: proposal.paymentMethod,
        amount: proposal.amount,
      });
    }
    finish(proposal);
  });
  const finish = useEffectEvent((proposal: Proposal | undefined) => {
    setWanted(undefined);
    apply(proposal);
  });

  useEffect(() => {
    if (!wanted || !isReady) return;
    let isCurrent = true;
    void propose(wanted.symbol, () => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [isReady, wanted]);

  const proposeFor = useCallback((symbol: string) => setWanted({ symbol }), []);
  return { proposeFor, loadingDefaultValues: wanted !== undefined && purchaseToken !== undefined };
}

interface Form {
  amount: Tokens;
  purchaseToken?: string;
  paymentMethod?: string;
}

/** Tells what was chosen, once the user has stopped typing. */
function useFormEvents({ amount, purchaseToken, paymentMethod }: Form, isChanging: boolean): void {
  const lastTold = useRef('');
  useEffect(() => {
    if (isChanging || !(amount || purchaseToken || paymentMethod)) return;
    const form = { amount, purchaseToken, paymentMethod };
    const text = JSON.stringify(form);
    if (text === lastTold.current) return;
    lastTold.current = text;
    analytics.trackEvent(tradeEvent.FORM_DATA_CHANGED, form);
  }, [amount, isChanging, paymentMethod, purchaseToken]);
}

const styles = StyleSheet.create({
  form: { gap: rem(10), paddingHorizontal: rem(16), paddingBottom: rem(16) },
  caption: { marginTop: rem(8), textAlign: 'center', color: Colors.white60 },
  maintenance: { marginTop: rem(50) },
  unread: { paddingHorizontal: rem(16), paddingTop: rem(12) },
});
