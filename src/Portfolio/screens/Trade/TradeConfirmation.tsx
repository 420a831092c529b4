/*
 * Shows the quote for a chosen pair and starts the trade when the user swipes. The requested
 * amount is first cut down to what the balance covers, and that reduced amount feeds the quote,
 * the minimum check and the trade itself. Quotes are refreshed on focus and by a periodic updater,
 * while the order book and the balance must both be read before the swipe is enabled. An empty
 * book opens a popup that sends the user back to choose again. A swipe hands the displayed figures
 * to the trade run, then moves on to the progress screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import { buildSettings } from 'platform/buildSettings';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppStore } from 'src/shared/store/hooks';
import { allOf } from 'src/shared/store/reading';
import { general, tradeScreen } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { UnreadAction } from 'src/shared/ui/Unread';
import { InfoPopup } from '../../components/Trade/InfoPopup';
import { OrderbookErrorPopup } from '../../components/Trade/OrderbookErrorPopup';
import { QuoteUpdates } from '../../components/Trade/QuoteUpdates';
import { SellTokenCard } from '../../components/Trade/SellTokenCard';
import { PurchaseTokenCard } from '../../components/Trade/TokenSelection/PurchaseToken/PurchaseTokenCard';
import { TradeConfirmationAction } from '../../components/Trade/TradeConfirmationAction';
import { TradeFiatUpsell } from '../../components/Trade/TradeFiatUpsell';
import { OrderbookError, useCheckOrderbook } from '../../hooks/Trade/useCheckOrderbook';
import { useCryptoExchangeData } from '../../hooks/Trade/useExchangeData';
import { useInsufficientBalance } from '../../hooks/Trade/useInsufficientBalance';
import { useMinimumTradeAmount } from '../../hooks/Trade/useMinimumTrade';
import { ErrorType } from '../../hooks/Trade/useValidation';
import { feature_trade_quotes_refresh_interval } from '../../trade/flags';

const messages = {
  title: { id: 'Portfolio.screens.Trade.TradeConfirmation.title', defaultMessage: 'Trade' },
  inputCaption: { id: 'Portfolio.screens.Trade.TradeConfirmation.inputCaption', defaultMessage: 'Buying' },
  paymentMethodCaption: {
    id: 'Portfolio.screens.Trade.TradeConfirmation.paymentMethodCaption',
    defaultMessage: 'Paying with',
  },
};

/** The quote of a trade, and the swipe that makes it. */
export function TradeConfirmation({ route }: ScreenProps<'TradeConfirmation'>) {
  const { amount, purchaseToken, paymentMethod } = route.params;
  const { goBack, navigate } = useAppNavigation();
  const store = useAppStore();
  const feeInfo = useRef<PopupHandle>(null);
  const interval = useFeatureFlag(feature_trade_quotes_refresh_interval);
  // Splits the request into a part that can be bought now and a remainder in fiat. From here on
  // `eligibleToBuyAmount` is used in place of `amount`; passing the original to the quote or the
  // trade would price more than the balance pays for.
  const shortage = useInsufficientBalance(amount, paymentMethod, purchaseToken);
  const { eligibleToBuyAmount, fiatRemaining } = shortage;
  const quote = useCryptoExchangeData(eligibleToBuyAmount, purchaseToken, paymentMethod);
  const minimum = useMinimumTradeAmount(purchaseToken, paymentMethod);
  const orderbook = useCheckOrderbook(purchaseToken, paymentMethod);
  // Joins the order book and the balance into one state: a failure swaps the swipe for the unread
  // notice, and the swipe stays disabled until both are known. The quote isn't part of it; a sell
  // quantity of 0 is checked separately.
  const reading = allOf(orderbook.reading, shortage.reading);
  // Once a book is known for empty, it counts as that while it is read anew.
  const [isBookEmpty, setBookEmpty] = useState(false);
  // Setting state during render is allowed here because the `!isBookEmpty` guard makes it happen
  // once; without it the component would render in a loop. Nothing sets the flag back, so it holds
  // until the screen unmounts.
  if (!isBookEmpty && !orderbook.loading && orderbook.error) setBookEmpty(true);
  const error = isBookEmpty ? orderbook.error : undefined;
  // What the balance covers may be less than the exchange takes.
  const isBelowMinimum = fiatRemaining > 0 && Number(eligibleToBuyAmount) < minimum;

  // Reading the refresh function through a ref keeps the focus callback stable. If it depended on
  // `quote.refresh` directly, each new function identity would run the effect again while the
  // screen is in focus. `void` makes the callback return nothing, as a focus effect may return
  // only a cleanup function.
  const refresh = useLatest(quote.refresh);
  useFocusEffect(useCallback(() => void refresh.current(), [refresh]));

  // Loads the trade code at the swipe instead of with the screen. The `quote` it reads belongs to
  // the render that created this function, so a refresh arriving during the import doesn't alter
  // the figures passed on. The remainder goes along just if an upsell is on offer, otherwise as 0.
  const trade = async () => {
    const { startTrade } = await import('../../trade/tradeRun');
    startTrade(store, {
      amount: eligibleToBuyAmount,
      purchase: purchaseToken.symbol,
      payment: paymentMethod.data.symbol,
      paymentType: paymentMethod.type,
      previousSellPrice: quote.sellPrice,
      previousPurchasePrice: quote.purchasePrice,
      previousPaid: quote.uiSellQuantity,
      previousReceived: quote.received,
      fiatRemaining: shortage.hasRemainingUpsell ? fiatRemaining : 0,
    });
    // Follows the call to `startTrade`, which isn't awaited, so the progress screen opens while
    // the trade is still running.
    navigate('RequestState');
  };
  // The payment method is reset in either case. The purchase token is dropped too when the book
  // has no asks; for another error it stays chosen.
  const leaveEmptyBook = () =>
    navigate('TradeAmountSelection', {
      resetPaymentMethod: true,
      resetPurchaseToken: error === OrderbookError.EMPTY_ASKS,
    });

  // End-to-end builds leave out the periodic quote updates, so there the figures change through
  // the focus refresh and changed inputs rather than on a timer. The error popup is mounted only
  // while there is an error and presents itself on mounting, which is why it needs no ref, unlike
  // the fee popup opened by a press.
  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.quote}>
        {fiatRemaining > 0 && <TradeFiatUpsell title={shortage.title} description={shortage.description} />}
        <TextStyles.Footnote style={styles.caption} testID={tradeScreen.buyingCaption}>
          <FormattedMessage {...messages.inputCaption} />
        </TextStyles.Footnote>
        <PurchaseTokenCard
          readonly
          {...{ purchaseToken, paymentMethod }}
          amount={quote.uiPurchaseQuantity}
          exchangeRate={quote.exchangeRate}
          error={isBelowMinimum ? ErrorType.minimumAmount : null}
        />
        <TextStyles.Footnote style={styles.caption} testID={tradeScreen.paymentCaption}>
          <FormattedMessage {...messages.paymentMethodCaption} />
        </TextStyles.Footnote>
        <SellTokenCard {...{ paymentMethod, purchaseToken }} sellAmount={quote.uiSellQuantity} />
        {!buildSettings.isE2E && <QuoteUpdates interval={interval} onUpdate={quote.refresh} />}
      </ScrollView>
      {reading.hasFailed ? (
        <UnreadAction reading={reading} style={styles.unread} />
      ) : (
        <TradeConfirmationAction
          purchase={purchaseToken.symbol}
          payment={paymentMethod.data.symbol}
          disabled={!reading.isKnown || isBelowMinimum || quote.uiSellQuantity === 0}
          onGasPress={() => feeInfo.current?.present()}
          onSwipe={() => void trade()}
        />
      )}
      <PopupPresenter ref={feeInfo} tapBackgroundToClose component={InfoPopup} />
      {error && (
        <PopupPresenter
          autoPresent
          component={OrderbookErrorPopup}
          forwardProps={{ error }}
          onClose={leaveEmptyBook}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  quote: { gap: rem(10), paddingHorizontal: rem(16), paddingBottom: rem(16) },
  caption: { marginTop: rem(8), textAlign: 'center', color: Colors.white60 },
  unread: { padding: rem(16) },
});
