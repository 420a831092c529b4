/*
 * Turns a validation error into a red line of text with the limit that was missed. The text waits
 * until show has been true for DELAY without a break, and the moment it appears is reported to
 * analytics. The limits come from three places: the minimum trade hook, the Moonpay limits hook
 * and the liquidity prop.
 */
import { useEffect, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useMinimumTradeAmount } from '../../../hooks/Trade/useMinimumTrade';
import { useMoonpayLimits } from '../../../hooks/Trade/useMoonpayLimits';
import { ErrorType } from '../../../hooks/Trade/useValidation';
import type { PaymentMethod, TradeToken } from '../../../trade/records';

/**
 * The dollar sign before the symbol is printed as it is: 5 and NEAR give "Minimum amount to trade
 * is 5 $NEAR".
 */
const messages = {
  minimum: {
    id: 'Portfolio.components.Trade.TokenSelection.Validation.minimum',
    // eslint-disable-next-line no-template-curly-in-string
    defaultMessage: 'Minimum amount to trade is {amount, number, ::.######} ${tokenSymbol}',
  },
  maximum: {
    id: 'Portfolio.components.Trade.TokenSelection.Validation.maximum',
    // eslint-disable-next-line no-template-curly-in-string
    defaultMessage: 'Maximum amount to trade is {amount, number, ::.######} ${tokenSymbol}',
  },
  minimumBuy: {
    id: 'Portfolio.components.Trade.TokenSelection.Validation.minimumBuy',
    // eslint-disable-next-line no-template-curly-in-string
    defaultMessage: 'Minimum amount to purchase is {amount, number, ::.######} ${tokenSymbol}',
  },
  maximumBuy: {
    id: 'Portfolio.components.Trade.TokenSelection.Validation.maximumBuy',
    // eslint-disable-next-line no-template-curly-in-string
    defaultMessage: 'Maximum amount to purchase is {amount, number, ::.######} ${tokenSymbol}',
  },
};

/** Whoever is still typing is not interrupted. */
const DELAY = 750;

interface Props {
  error: ErrorType | null;
  show: boolean;
  purchaseToken?: TradeToken;
  paymentMethod?: PaymentMethod;
  liquidity: number;
}

/** Says why an amount can't be traded. */
export function Validation({ error, show, purchaseToken, paymentMethod, liquidity }: Props) {
  const { moonpayLimits } = useMoonpayLimits(
    purchaseToken?.symbol,
    paymentMethod?.data.symbol,
    paymentMethod?.type,
  );
  const minimum = useMinimumTradeAmount(purchaseToken, paymentMethod);
  const [isDue, setDue] = useState(false);
  // If show turns false after 400 ms, the cleanup cancels the timer and the next wait starts from
  // zero. The error is not a dependency, so one error that replaces another while show stays true
  // appears at once, without a second wait.
  useEffect(() => {
    if (!show) return;
    const timer = setTimeout(() => setDue(true), DELAY);
    return () => {
      clearTimeout(timer);
      setDue(false);
    };
  }, [show]);
  // Checking show again hides the text in the very render in which it turns false, before the
  // cleanup has reset isDue.
  const isVisible = isDue && show && error !== null;

  // Runs when the text becomes visible and again when the error changes while it is visible, but
  // not on other renders, such as a change of limits.
  useEffect(() => {
    if (isVisible) analytics.trackEvent(tradeEvent.AMOUNT_VALIDATION_TRIGGERED, { type: error });
  }, [error, isVisible]);

  // The limits from Moonpay can be undefined. In that case no text is rendered, so no sentence
  // appears without its number.
  const texts = {
    [ErrorType.minimumAmount]: { message: messages.minimum, amount: minimum },
    [ErrorType.maximumAmount]: { message: messages.maximum, amount: liquidity },
    [ErrorType.minimumBuyAmount]: { message: messages.minimumBuy, amount: moonpayLimits?.min },
    [ErrorType.maximumBuyAmount]: { message: messages.maximumBuy, amount: moonpayLimits?.max },
  };
  const text = isVisible ? texts[error] : undefined;
  return (
    <TextStyles.Footnote role="alert" style={styles.text}>
      {text?.amount !== undefined && (
        <FormattedMessage
          {...text.message}
          values={{ amount: text.amount, tokenSymbol: purchaseToken?.symbol }}
        />
      )}
    </TextStyles.Footnote>
  );
}

/**
 * The minimum height keeps the line's place while it is empty, so the card does not jump when a
 * text appears.
 */
const styles = StyleSheet.create({
  text: { minHeight: rem(18), color: Colors.red, textAlign: 'center' },
});
