/*
 * Fills the selection sheet with two groups of tiles, fiat currencies first and then tokens
 * ordered by their worth in dollars. A token can be pressed only if its worth reaches the minimum
 * trade amount that useMinimumTradeDetails gives for it. A press goes up through onPress with the
 * symbol and the kind of method; the sheet does not record the choice or close itself here.
 */
import { useMemo, type Ref } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Button, ButtonColor, ButtonSize, ButtonType, TextStyles, rem } from 'src/shared/design';
import { tradeScreen } from 'src/shared/testIds';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { BN } from 'src/utils/decimal';
import { useMinimumTradeDetails } from '../../../../hooks/Trade/useQuotes';
import { PaymentMethodType, type FiatCurrency, type TradeToken } from '../../../../trade/records';
import { CurrencyTile } from '../CurrencyTile';
import { TokenSelectionBottomSheet } from '../TokenSelectionBottomSheet';

const messages = {
  title: {
    id: 'Portfolio.components.Trade.TokenSelection.PaymentMethod.PaymentMethodTokenContent.title',
    defaultMessage: 'Payment Method',
  },
  currencies: {
    id: 'Portfolio.components.Trade.TokenSelection.PaymentMethod.PaymentMethodTokenContent.currencies',
    defaultMessage: 'Currencies',
  },
  supportedCurrencies: {
    id: 'Portfolio.components.Trade.TokenSelection.PaymentMethod.PaymentMethodTokenContent.supportedCurrencies',
    defaultMessage: 'View supported currencies',
  },
  tokens: {
    id: 'Portfolio.components.Trade.TokenSelection.PaymentMethod.PaymentMethodTokenContent.tokens',
    defaultMessage: 'Tokens',
  },
};

/**
 * Kept outside the component so the sheet gets the same array on every render.
 */
const HALF_OR_WHOLE = ['50%', '100%'];

/**
 * Balance times dollar rate, so 2 tokens at 3.5 are worth 7. A missing balance or rate counts as
 * 0, which puts the token at the end of the list and leaves it disabled.
 */
const worthOf = ({ balance, rates }: TradeToken) => new BN(balance || 0).times(rates?.usd ?? 0).toNumber();

interface Props {
  /**
   * When empty, the heading and the button for supported currencies disappear with the tiles.
   */
  fiat: FiatCurrency[];
  crypto: TradeToken[];
  /**
   * The type goes along because a symbol alone does not say which of the two groups it was picked
   * from.
   */
  onPress: (symbol: string, type: PaymentMethodType) => void;
  onShowCurrencies: () => void;
  ref?: Ref<SheetHandle>;
}

/** What can be paid with: currencies, and the tokens of which the user has enough. */
export function PaymentMethodBottomSheet({ fiat, crypto, onPress, onShowCurrencies, ref }: Props) {
  const { getTokenMinimumTradeAmountUsdc } = useMinimumTradeDetails();
  // Sorts a copy, since sort works in place and would otherwise reorder the caller's array. Worths
  // of 5, 0 and 40 come out as 40, 5, 0, and tokens of equal worth keep their given order.
  const byWorth = useMemo(() => [...crypto].sort((one, other) => worthOf(other) - worthOf(one)), [crypto]);
  const canPay = (token: TradeToken) => {
    const minimum = getTokenMinimumTradeAmountUsdc(token.symbol);
    // A missing or zero minimum disables the token. Otherwise the limit itself is enough: with a
    // minimum of 10, a worth of 10 passes and 9.99 does not. The exclamation mark is needed
    // because Boolean() does not narrow the type.
    return Boolean(minimum) && worthOf(token) >= minimum!;
  };
  const payWithFiat = (symbol: string) => onPress(symbol, PaymentMethodType.FIAT);
  const payWithCrypto = (symbol: string) => onPress(symbol, PaymentMethodType.CRYPTO);

  return (
    <TokenSelectionBottomSheet
      ref={ref}
      title={messages.title}
      titleTestID={tradeScreen.paymentMethodBottomSheet}
      snapPoints={HALF_OR_WHOLE}
    >
      {fiat.length > 0 && (
        <>
          <TextStyles.CalloutM role="heading" testID={tradeScreen.currencySubtitle}>
            <FormattedMessage {...messages.currencies} />
          </TextStyles.CalloutM>
          {fiat.map((currency) => (
            <CurrencyTile
              key={currency.symbol}
              currency={currency}
              onPress={payWithFiat}
              testID={`currency-${currency.symbol}`}
            />
          ))}
          <Button
            type={ButtonType.SECONDARY}
            size={ButtonSize.SMALL}
            color={ButtonColor.WHITE}
            onPress={onShowCurrencies}
            style={styles.button}
            testID={tradeScreen.viewSupportedCurrenciesButton}
          >
            <FormattedMessage {...messages.supportedCurrencies} />
          </Button>
        </>
      )}
      <TextStyles.CalloutM role="heading" testID={tradeScreen.paymentMethodSubtitle}>
        <FormattedMessage {...messages.tokens} />
      </TextStyles.CalloutM>
      {byWorth.map((token) => (
        <CurrencyTile
          key={token.symbol}
          currency={token}
          disabled={!canPay(token)}
          onPress={payWithCrypto}
          testID={`currency-${token.symbol}`}
        />
      ))}
    </TokenSelectionBottomSheet>
  );
}

const styles = StyleSheet.create({ button: { marginTop: rem(6), marginBottom: rem(14) } });
