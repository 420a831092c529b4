/*
 * Renders the buying side of a trade: the token pill, the amount, the exchange rate and the
 * validation text. The same card serves as an editable form and, with readonly, as a plain
 * summary. Typed amounts and focus changes go up through callbacks and the amount returns as a
 * prop, so the parent owns the value. Rate and Validation are fed from the same props and report
 * nothing back.
 */
import type { Ref } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { tradeScreen } from 'src/shared/testIds';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import { AnimatedAmountStyle } from 'src/shared/ui/AnimatedAmount/looks';
import { useTokenPrecision } from 'src/shared/ui/AnimatedAmount/tokenPrecision';
import type { InputHandle } from 'src/shared/ui/AnimatedAmount/useField';
import { Shimmer } from 'src/shared/ui/Shimmer';
import { BN, type Tokens } from 'src/utils/decimal';
import type { ErrorType } from '../../../../hooks/Trade/useValidation';
import type { PaymentMethod, TradeToken } from '../../../../trade/records';
import { Currency } from '../Currency';
import { Validation } from '../Validation';

const messages = {
  label: {
    id: 'Portfolio.components.Trade.TokenSelection.PurchaseToken.PurchaseTokenCard.label',
    defaultMessage: 'Select token to buy',
  },
  amount: {
    id: 'Portfolio.components.Trade.TokenSelection.PurchaseToken.PurchaseTokenCard.amount',
    defaultMessage: '{amount, number, ::.######}',
  },
  rate: {
    id: 'Portfolio.components.Trade.TokenSelection.PurchaseToken.PurchaseTokenCard.rate',
    defaultMessage: '1 {tokenSymbol} = {amount, number, ::.######} {paymentMethod}',
  },
  lowRate: {
    id: 'Portfolio.components.Trade.TokenSelection.PurchaseToken.PurchaseTokenCard.lowRate',
    defaultMessage: '1 {tokenSymbol} ≈ <0.000001 {paymentMethod}',
  },
};

/**
 * Only a rate above this is written out as a number; anything else gets the fixed lowRate text.
 */
const LOWEST_RATE = 0.000001;
/**
 * Matches the six decimals of the rate pattern, so no digit gained by the finer rounding is lost
 * in formatting.
 */
const MOST_PLACES = 6;

interface Props {
  onPress?: () => void;
  /**
   * Turns the amount into plain text, disables the pill, and reserves no room for validation
   * unless there is an error.
   */
  readonly?: boolean;
  purchaseToken?: TradeToken;
  paymentMethod?: PaymentMethod;
  /** As it is typed. */
  amount: Tokens;
  /**
   * Price of one purchase token in units of the payment method. 0, the default, is taken as not
   * known yet and shows the shimmer.
   */
  exchangeRate?: number;
  /**
   * Used for nothing but the upper limit in the validation text.
   */
  liquidity?: number;
  error?: ErrorType | null;
  /**
   * Holds back the validation text, but leaves its space and the rate as they are.
   */
  loading?: boolean;
  loadingDefaultValues?: boolean;
  onAmountChange?: (amount: Tokens) => void;
  onInputStateChange?: (isFocused: boolean) => void;
  /**
   * Attached to the input, so it is empty while the amount is shown as plain text.
   */
  inputRef?: Ref<InputHandle>;
}

/** What is bought, how much of it, and at what rate. */
export function PurchaseTokenCard({
  onPress,
  readonly = false,
  purchaseToken,
  paymentMethod,
  amount,
  exchangeRate = 0,
  liquidity = 0,
  error = null,
  loading = false,
  loadingDefaultValues = false,
  onAmountChange,
  onInputStateChange,
  inputRef,
}: Props) {
  // A token must be chosen before an amount can be typed. While defaults load, an empty amount is
  // shown as plain text, but one that already has content stays an input, so loading does not take
  // the field away from the user. The plain text turns whatever is not a number into 0, so a lone
  // '.' shows as 0.
  const isInput = !readonly && purchaseToken !== undefined && !(loadingDefaultValues && amount === '');
  return (
    <View style={[styles.card, readonly && styles.readonly]} testID={tradeScreen.tokenCardBody}>
      <LinearGradient colors={['rgba(255, 255, 255, 0.14)', Colors.white5]} style={StyleSheet.absoluteFill} />
      <Currency
        isPrimary
        item={purchaseToken}
        disabled={readonly}
        loading={loadingDefaultValues && !purchaseToken}
        message={messages.label}
        onPress={onPress}
        testID={tradeScreen.purchaseTokenCurrency}
      />
      {isInput ? (
        <AnimatedAmount
          ref={inputRef}
          autoFocus
          omitSymbol
          inputStyle={AnimatedAmountStyle.CHALLENGE_STAKE}
          amount={amount}
          tokenSymbol={purchaseToken.symbol}
          onChange={onAmountChange}
          onFocus={() => onInputStateChange?.(true)}
          onBlur={() => onInputStateChange?.(false)}
          testID={tradeScreen.purchaseTokenAnimatedAmount}
        />
      ) : (
        <FittedLine
          as={TextStyles.SecondaryHeadline}
          style={!readonly && styles.dim}
          testID={tradeScreen.purchaseTokenAmount}
        >
          <FormattedMessage {...messages.amount} values={{ amount: Number(amount) || 0 }} />
        </FittedLine>
      )}
      {((purchaseToken && paymentMethod) || loadingDefaultValues) && (
        <Rate
          tokenSymbol={purchaseToken?.symbol}
          paymentSymbol={paymentMethod?.data.symbol}
          rate={exchangeRate}
          isLoading={loadingDefaultValues || exchangeRate === 0}
        />
      )}
      {/* Where the amount can change, the text has its place before it comes. */}
      {(!readonly || error !== null) && (
        <Validation
          {...{ error, purchaseToken, paymentMethod, liquidity }}
          show={error !== null && !loading}
        />
      )}
    </View>
  );
}

interface RateProps {
  tokenSymbol?: string;
  paymentSymbol?: string;
  /**
   * Zero is possible here; the caller then sets isLoading, which hides the text made from it.
   */
  rate: number;
  isLoading: boolean;
}

/**
 * Formats one line such as 1 NEAR = 2.5 USDC. While loading, the text is transparent but still
 * laid out, so the shimmer behind it has a shape to fill.
 */
function Rate({ tokenSymbol, paymentSymbol, rate, isLoading }: RateProps) {
  // The rate is counted in the payment currency, so that currency's precision applies and not the
  // bought token's.
  const precision = useTokenPrecision(paymentSymbol);
  // With a precision of 2, a rate of 2.5 stays 2.5, but 0.0042 becomes 0 and is therefore rounded
  // again to six places, giving 0.0042.
  const rounded = new BN(rate).decimalPlaces(precision);
  // A rate that would be rounded to nothing gets more places.
  const amount = (rounded.isZero() ? new BN(rate).decimalPlaces(MOST_PLACES) : rounded).toNumber();
  return (
    <View style={styles.rate}>
      {isLoading && <Shimmer duration={1000} />}
      <TextStyles.Footnote
        style={[styles.rateText, isLoading && styles.hidden]}
        testID={tradeScreen.rateCaption}
      >
        <FormattedMessage
          {...(rate > LOWEST_RATE ? messages.rate : messages.lowRate)}
          values={{ tokenSymbol, amount, paymentMethod: paymentSymbol }}
        />
      </TextStyles.Footnote>
    </View>
  );
}

/**
 * The card and the rate both clip their overflow, so the gradient and the shimmer that fill them
 * follow the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: rem(14),
    paddingTop: rem(20),
    paddingBottom: rem(12),
    paddingHorizontal: rem(16),
    borderWidth: 1,
    borderRadius: rem(20),
    borderColor: Colors.white10,
    overflow: 'hidden',
  },
  readonly: { paddingBottom: rem(20) },
  dim: { color: Colors.white30 },
  rate: {
    borderRadius: rem(14),
    paddingHorizontal: rem(12),
    paddingVertical: rem(5),
    backgroundColor: Colors.white10,
    overflow: 'hidden',
  },
  rateText: { color: Colors.white80, textAlign: 'center' },
  hidden: { opacity: 0 },
});
