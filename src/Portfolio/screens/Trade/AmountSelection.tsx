/*
 * Collects what a trade needs, namely a token to buy, an amount and a payment method, and hands it
 * to the confirmation screen. The choices live in a reducer's form, which is changed by the user,
 * by a proposal and by wishes from the route. From the form useTradeTerms derives the price, the
 * errors and whether the trade can go on. Maintenance, a pause, a due intro, a needed update or a
 * disabled trade feature each block or replace the form in their own way.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useReducer, useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { Keyboard, StyleSheet } from 'react-native';
import { useTradeFeature } from 'src/Dashboard/hooks/useTradeFeature';
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { general, tradeScreen } from 'src/shared/testIds';
import type { InputHandle } from 'src/shared/ui/AnimatedAmount/useField';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { HistoryNavbarButton } from 'src/shared/ui/HistoryNavbarButton/HistoryNavbarButton';
import { KeyboardAvoidingScrollView } from 'src/shared/ui/KeyboardAvoidingScrollView';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { PopupPresenter } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { UnreadAction } from 'src/shared/ui/Unread';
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
import { OrderbookError } from '../../hooks/Trade/useCheckOrderbook';
import { MaintenanceType, useMaintenance } from '../../hooks/Trade/useMaintenance';
import { useProposal } from '../../hooks/Trade/useProposal';
import { useScreenTransition } from '../../hooks/Trade/useScreenTransition';
import { useTradeCurrencies } from '../../hooks/Trade/useTradeCurrencies';
import { useTradeIntro } from '../../hooks/Trade/useTradeIntro';
import { useTradeTerms } from '../../hooks/Trade/useTradeTerms';
import { useWishes } from '../../hooks/Trade/useWishes';
import { feature_trade_show_app_update } from '../../trade/flags';
import type { PaymentMethodType } from '../../trade/records';
import { changeTradeForm, EMPTY_FORM, type TradeForm } from '../../trade/tradeForm';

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
  const tokenSheet = useRef<SheetHandle>(null);
  const paymentSheet = useRef<SheetHandle>(null);
  // Shared by both directions of focus: choosing a payment method focuses the amount, and an order
  // book error blurs it.
  const input = useRef<InputHandle>(null);
  const [isInputFocused, setInputFocused] = useState(false);
  const [form, change] = useReducer(changeTradeForm, EMPTY_FORM);
  const { amount, purchaseToken, paymentMethod } = form;
  // A token that another screen asks for is as good as chosen: it only waits for the exchange's list.
  const isAskedFor = form.phase === 'choosingToken' && route.params?.selectedToken !== undefined;
  // The phase as the screen shows it, while the reducer keeps its own. With a token in the route
  // and the form still at 'choosingToken', this is 'proposing': the token sheet isn't due, the
  // cards show loading values and no form event is sent.
  const phase = isAskedFor ? 'proposing' : form.phase;
  const isProposing = phase === 'proposing';

  const currencies = useTradeCurrencies(purchaseToken?.symbol, paymentMethod?.data.symbol);
  const maintenance = useMaintenance();
  // The second argument is true while the currencies or the maintenance state are loading. The
  // result also decides the foot of the screen: a failed reading replaces the trade button with
  // UnreadAction, and canGoOn enables the button.
  const terms = useTradeTerms(form, currencies.loading || maintenance.maintenanceLoading);
  // A pause and any other maintenance exclude each other. The pause opens a sheet that leads back
  // out. The other kind shows a popup once the screen has opened, and a block in the form after
  // the popup has been closed. Both lock the cards and remove the button.
  const isPaused = maintenance.maintenanceShow && maintenance.maintenanceType === MaintenanceType.PAUSED;
  const isMaintained = maintenance.maintenanceShow && !isPaused;
  const hasOpened = useScreenTransition();
  const { isTradeEnabled } = useTradeFeature();
  const needsUpdate = useFeatureFlag(feature_trade_show_app_update);
  // The update page takes the place of the whole form, so the intro has to wait while an update is
  // needed. A due intro also holds back the token sheet, so the two don't open over each other.
  const isIntroDue = useTradeIntro().shouldShow && !needsUpdate;
  const fetchBalance = useFetchBalance();
  // Asks for balances once per mount, without waiting: the form renders at once.
  useMount(() => void fetchBalance());
  // Values being typed or proposed are still moving, so both cases count as changing and hold the
  // event back.
  useFormEvents(form, isInputFocused || isProposing);
  useFocusEffect(
    useCallback(() => {
      // A disabled feature comes before the intro, so the user isn't shown an introduction to
      // something that can't be used. The check runs on focus, and again if one of the flags
      // changes while the screen is focused.
      if (!isTradeEnabled) goBack();
      else if (isIntroDue) navigate('Intro');
    }, [goBack, isIntroDue, isTradeEnabled, navigate]),
  );

  // Takes a symbol from the sheet or from a wish, and looks up the record in the current list. If
  // the list doesn't have it, the sheet closes and the form stays as it was.
  const chooseToken = (symbol: string) => {
    tokenSheet.current?.close();
    const token = currencies.purchaseCrypto.find((one) => one.symbol === symbol);
    if (token) change({ type: 'tokenChosen', purchaseToken: token });
  };
  // Serves the sheet, the proposal and the wishes alike, so the amount gets the focus after each
  // of them. That happens before the lookup, and so also when the method isn't found and the form
  // doesn't change.
  const choosePayment = (symbol: string, type: PaymentMethodType) => {
    paymentSheet.current?.close();
    input.current?.focus();
    const method = currencies.findPayment(symbol, type);
    if (method) change({ type: 'paymentChosen', paymentMethod: method });
  };
  // The 'proposed' change is sent even when there is no proposal, with an undefined amount, so the
  // reducer learns of that outcome as well. A payment method follows only if one was proposed.
  useProposal(form, terms, (proposal) => {
    change({ type: 'proposed', amount: proposal?.amount });
    if (proposal) choosePayment(proposal.symbol, proposal.type);
  });
  const areTokensKnown = currencies.purchaseCrypto.length > 0;
  // The second argument tells whether the wishes can be carried out. A wished token is looked up
  // in the purchase list, so it must wait for that list: with a token in the route and an empty
  // list this is false, and without a token it is true at once.
  useWishes({ route, navigation }, areTokensKnown || !route.params?.selectedToken, (wishes) => {
    // A token already in the form is kept, and the wished one is ignored. The payment method has
    // no such check: a wish replaces the current one.
    if (wishes.selectedToken && !purchaseToken) chooseToken(wishes.selectedToken);
    if (wishes.paymentMethod) choosePayment(wishes.paymentMethod.symbol, wishes.paymentMethod.type);
    // The resets come after the choices, so if a wish both sets and resets a value, the reset has
    // the last word. The amount is cleared by an action of its own.
    if (wishes.resetPurchaseToken) {
      change({ type: 'tokenDropped' });
      change({ type: 'amountTyped', amount: '' });
    }
    if (wishes.resetPaymentMethod) change({ type: 'paymentDropped' });
  });

  // Puts the keyboard away, as the error popup is about to open.
  useEffect(() => {
    if (terms.bookError) input.current?.blur();
  }, [terms.bookError]);
  // Follows the closing of the error popup. The payment method is dropped in either case. With
  // EMPTY_ASKS the token goes too and the token sheet opens; with another error the token stays
  // and only a new payment method is asked for. The popup is keyed by the pair of symbols, so a
  // new pair that fails mounts a new popup, which presents itself again.
  const leaveEmptyBook = () => {
    change({ type: 'paymentDropped' });
    if (terms.bookError === OrderbookError.EMPTY_ASKS) {
      change({ type: 'tokenDropped' });
      tokenSheet.current?.present();
    } else {
      paymentSheet.current?.present();
    }
  };
  // Opens either sheet after a tap on its card. The keyboard goes first, so that it doesn't share
  // the screen with the sheet.
  const open = (sheet: typeof tokenSheet, event: string) => {
    Keyboard.dismiss();
    analytics.trackEvent(event);
    sheet.current?.present();
  };
  // Passes the records themselves, not just their symbols. The check also narrows the types, since
  // both may be missing from the form.
  const getQuote = () => {
    if (purchaseToken && paymentMethod)
      navigate('TradeConfirmation', { amount, purchaseToken, paymentMethod });
  };

  // Has to stay below the hooks: React needs the same hooks on each render, and this flag may
  // change while the screen is mounted.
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
      <KeyboardAvoidingScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.form}
      >
        <TextStyles.Footnote style={styles.caption} testID={tradeScreen.caption}>
          <FormattedMessage {...messages.inputCaption} />
        </TextStyles.Footnote>
        <PurchaseTokenCard
          readonly={maintenance.maintenanceShow}
          {...{ purchaseToken, paymentMethod, amount }}
          exchangeRate={terms.exchangeRate}
          liquidity={terms.liquidity}
          error={terms.errorType}
          loading={terms.isBusy}
          loadingDefaultValues={isProposing}
          onPress={() => open(tokenSheet, tradeEvent.PURCHASE_TOKEN_BOTTOM_SHEET_SHOWN)}
          onAmountChange={(typed) => change({ type: 'amountTyped', amount: typed })}
          onInputStateChange={setInputFocused}
          inputRef={input}
        />
        <TextStyles.Footnote style={styles.caption} testID={tradeScreen.caption}>
          <FormattedMessage {...messages.paymentMethodCaption} />
        </TextStyles.Footnote>
        <PaymentMethodCard
          paymentMethod={paymentMethod}
          value={terms.uiSellQuantity}
          disabled={phase === 'choosingToken' || maintenance.maintenanceShow}
          loadingDefaultValues={isProposing}
          isUnpriced={terms.isBusy || terms.errorType !== null}
          insufficientBalance={terms.insufficientBalance}
          onPress={() => open(paymentSheet, tradeEvent.PAYMENT_TOKEN_BOTTOM_SHEET_SHOWN)}
        />
        {isMaintained && maintenance.popupShown && (
          <MaintenanceBlock type={maintenance.maintenanceType} style={styles.maintenance} />
        )}
      </KeyboardAvoidingScrollView>
      {!maintenance.maintenanceShow &&
        (terms.reading.hasFailed ? (
          <UnreadAction reading={terms.reading} style={styles.unread} />
        ) : (
          <Action
            paymentMethod={paymentMethod}
            disabled={!terms.canGoOn || maintenance.maintenanceError}
            loading={terms.isBusy && phase !== 'choosingToken'}
            onCryptoPress={getQuote}
            onFiatPress={() => terms.openTopUp?.({ source: 'TradeAmountSelection' })}
          />
        ))}
      <KeyboardAvoidingView />

      <PurchaseTokenBottomSheet
        ref={tokenSheet}
        list={currencies.purchaseCrypto}
        onPress={chooseToken}
        isDue={phase === 'choosingToken' && !maintenance.maintenanceShow && !isIntroDue}
      />
      <PaymentMethodBottomSheet
        ref={paymentSheet}
        fiat={currencies.paymentFiat}
        crypto={currencies.paymentCrypto}
        onPress={choosePayment}
        onShowCurrencies={() => {
          // Closed before leaving, so that the sheet isn't still open over the form on return.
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
      {terms.bookError && !maintenance.maintenanceShow && (
        <PopupPresenter
          key={`${purchaseToken?.symbol} ${paymentMethod?.data.symbol}`}
          autoPresent
          component={OrderbookErrorPopup}
          forwardProps={{ error: terms.bookError }}
          onClose={leaveEmptyBook}
        />
      )}
      <TradingPausedBottomSheet visible={isPaused} onClose={goBack} />
    </>
  );
}

/** Tells what was chosen, once the user has stopped typing. */
function useFormEvents({ amount, purchaseToken, paymentMethod }: TradeForm, isChanging: boolean): void {
  // Symbols serve as dependencies in place of the records, so a reloaded list with new objects for
  // the same tokens doesn't run the effect again.
  const purchase = purchaseToken?.symbol;
  const payment = paymentMethod?.data.symbol;
  // The last form sent, as text. A ref is enough, since nothing on the screen shows it.
  const lastTold = useRef('');
  useEffect(() => {
    // Nothing is told while the user is typing, or for an empty form. An empty form doesn't clear
    // lastTold either, so making the same choices again right after it sends no second event.
    if (isChanging || !(amount || purchase || payment)) return;
    const form = { amount, purchaseToken: purchase, paymentMethod: payment };
    const text = JSON.stringify(form);
    // Catches a return to the same values: focusing the amount, leaving '10' as it is and blurring
    // runs the effect again, but gives the same text. JSON leaves out undefined fields, so a
    // missing token and a chosen one differ.
    if (text === lastTold.current) return;
    lastTold.current = text;
    analytics.trackEvent(tradeEvent.FORM_DATA_CHANGED, form);
  }, [amount, isChanging, payment, purchase]);
}

/**
 * The gap spaces the form's children, and captions add their own top margin to set off the card
 * they introduce.
 */
const styles = StyleSheet.create({
  form: { gap: rem(10), paddingHorizontal: rem(16), paddingBottom: rem(16) },
  caption: { marginTop: rem(8), textAlign: 'center', color: Colors.white60 },
  maintenance: { marginTop: rem(50) },
  unread: { paddingHorizontal: rem(16), paddingTop: rem(12) },
});
