/*
 * Keeps both sides of a trade in local state and leads to the review of it. The buy side and its
 * amount go to `useExchangeData`, whose quote becomes the pay amount unless something typed or
 * swapped in stands in its place. The symbols are looked up anew in the currency lists on each
 * render, so either option can be undefined. The two sheets change the symbols, and `review` hands
 * the options found and both amounts on as route params.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTradeFeature } from 'src/Dashboard/hooks/useTradeFeature';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useTokenPrecision } from 'src/shared/ui/AnimatedAmount/tokenPrecision';
import type { InputHandle } from 'src/shared/ui/AnimatedAmount/useField';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { HistoryNavbarButton } from 'src/shared/ui/HistoryNavbarButton/HistoryNavbarButton';
import { KeyboardAvoidingScrollView } from 'src/shared/ui/KeyboardAvoidingScrollView';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { BN } from 'src/utils/decimal';
import { PaymentMethodBottomSheet } from '../../components/Trade/TokenSelection/PaymentMethod/PaymentMethodTokenContent';
import { PurchaseTokenBottomSheet } from '../../components/Trade/TokenSelection/PurchaseToken/PurchaseTokenContent';
import { BuyInput } from '../../components/TradeV2_5/BuyInput';
import { ExchangeRate } from '../../components/TradeV2_5/ExchangeRate';
import { PayInput } from '../../components/TradeV2_5/PayInput';
import { useExchangeData } from '../../hooks/Trade/useExchangeData';
import { useTradeCurrencies } from '../../hooks/Trade/useTradeCurrencies';
import { useWishes } from '../../hooks/Trade/useWishes';
import { PaymentMethodType } from '../../trade/records';

const messages = {
  title: { id: 'Portfolio.screens.TradeV2_5.TradeAmountSelection.title', defaultMessage: 'Trade' },
};

const { CRYPTO } = PaymentMethodType;

/** What to buy, how much of it, and what to pay with: both sides at once. */
export function TradeAmountSelection({ route, navigation }: ScreenProps<'TradeAmountSelection'>) {
  const { navigate, goBack } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { isTradeEnabled } = useTradeFeature();
  // The route param counts for the first render only; later the sheet and `flip` decide.
  const [buySymbol, setBuySymbol] = useState(route.params?.selectedToken ?? TokenSymbol.ROZIV);
  // Starts with a token other than the one to buy: NEAR pays for everything but NEAR itself, which
  // ROZIV pays for.
  const [payment, setPayment] = useState<{ type: PaymentMethodType; symbol: string }>({
    type: CRYPTO,
    symbol: buySymbol === TokenSymbol.NEAR ? TokenSymbol.ROZIV : TokenSymbol.NEAR,
  });
  const [buyAmount, setBuyAmount] = useState('0');
  // A typed amount is stored with the quote it was typed against. Once the quote differs, the pair
  // no longer matches and the quoted amount shows again, with no effect needed to clear it.
  const [typed, setTyped] = useState<{ payAmount: string; quoted: number }>();
  const [mode, setMode] = useState<'fiat' | 'crypto'>('fiat');
  const tokenSheet = useRef<SheetHandle>(null);
  const paymentSheet = useRef<SheetHandle>(null);
  const buyInput = useRef<InputHandle>(null);
  const payInput = useRef<InputHandle>(null);

  const currencies = useTradeCurrencies(buySymbol, payment.symbol);
  const token = currencies.purchaseCrypto.find(({ symbol }) => symbol === buySymbol);
  const payOption = currencies.findPayment(payment.symbol, payment.type);
  // Only the buy amount drives the quote. A typed pay amount doesn't enter here.
  const { exchangeRate, uiSellQuantity: quoted } = useExchangeData(buyAmount, token, payOption);
  // The quote is rounded up to this many places, so the amount shown is not below the quote: with
  // a precision of 2, 1.231 becomes 1.24.
  const precision = useTokenPrecision(payment.symbol);
  // What was typed holds until the next quote. A field takes no keystroke while it has more places than its token.
  const payAmount =
    typed?.quoted === quoted
      ? typed.payAmount
      : new BN(quoted).decimalPlaces(precision, BN.ROUND_UP).toString();
  const typePayAmount = (value: string) => setTyped({ payAmount: value, quoted });

  // Runs on focus, and again if the flag changes while the screen has focus, so it also closes
  // when trading is switched off meanwhile. Without `useCallback` the effect would run again after
  // every render.
  useFocusEffect(
    useCallback(() => {
      if (!isTradeEnabled) goBack();
    }, [goBack, isTradeEnabled]),
  );

  // Wishes that name no payment method leave the present choice as it is.
  useWishes({ route, navigation }, true, (wishes) => {
    if (wishes.paymentMethod) setPayment(wishes.paymentMethod);
  });

  // Offered only while the payment is crypto, because the buy side is looked up in
  // `purchaseCrypto`. All four setters read the values of the same render, so the sides swap
  // without a temporary copy.
  const flip = () => {
    setBuySymbol(payment.symbol);
    setPayment({ type: CRYPTO, symbol: buySymbol });
    setBuyAmount(payAmount);
    // Bound to the old quote, the former buy amount stays visible until a different quote comes.
    // Buying 10 for a quoted 2 turns into buying 2 for 10, and a new quote of 9.5 then replaces
    // the 10.
    typePayAmount(buyAmount);
  };
  // Both sheets share this, as their refs have the same type. The keyboard goes first, since an
  // amount field may still have focus.
  const open = (sheet: typeof tokenSheet) => {
    Keyboard.dismiss();
    sheet.current?.present();
  };
  const review = () => {
    // Checks only that both options were found. Whether the amounts are above zero is worked out
    // separately and goes to `PayInput` as `valid`.
    if (token && payOption) {
      navigate('TradeReview', { buyOption: { type: CRYPTO, data: token }, payOption, buyAmount, payAmount });
    }
  };

  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        rightButton={<HistoryNavbarButton />}
        onRightButtonPress={() => navigate('TradeHistory')}
      />
      <KeyboardAvoidingScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(16) }]}
      >
        <View style={styles.middle}>
          <BuyInput
            ref={buyInput}
            symbol={buySymbol}
            iconUrl={token?.icon_url}
            value={buyAmount}
            onValueChange={setBuyAmount}
            onPress={() => open(tokenSheet)}
          />
          <ExchangeRate
            {...{ buyAmount, buySymbol, exchangeRate, mode }}
            paySymbol={payment.symbol}
            onPress={() => setMode(mode === 'fiat' ? 'crypto' : 'fiat')}
          />
        </View>
        <PayInput
          ref={payInput}
          {...payment}
          iconUrl={payOption?.data.icon_url}
          value={payAmount}
          valid={Number(buyAmount) > 0 && Number(payAmount) > 0}
          onValueChange={typePayAmount}
          onPress={() => open(paymentSheet)}
          onFlipPress={payment.type === CRYPTO ? flip : undefined}
          onActionPress={review}
        />
      </KeyboardAvoidingScrollView>
      <KeyboardAvoidingView />
      <PurchaseTokenBottomSheet
        ref={tokenSheet}
        list={currencies.purchaseCrypto}
        isDue={false}
        onPress={(symbol) => {
          setBuySymbol(symbol);
          tokenSheet.current?.close();
          // `open` has dismissed the keyboard, so focus goes back to the field whose token was
          // just chosen.
          buyInput.current?.focus();
        }}
      />
      <PaymentMethodBottomSheet
        ref={paymentSheet}
        fiat={currencies.paymentFiat}
        crypto={currencies.paymentCrypto}
        onPress={(symbol, type) => {
          // Symbol and type change together, because `findPayment` needs both to find the option.
          setPayment({ symbol, type });
          paymentSheet.current?.close();
          payInput.current?.focus();
        }}
        onShowCurrencies={() => {
          paymentSheet.current?.close();
          navigate('FiatPaymentMethodSelection', { selectionFlow: 'TRADE' });
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: rem(16), paddingHorizontal: rem(16) },
  middle: { flexGrow: 1, justifyContent: 'center', gap: rem(12) },
});
