/*
 * While the form is in its proposing phase and the user's means are known, this looks up default
 * values for the chosen token. Enough balance leads to a crypto payment, too little to a fiat one.
 * The outcome goes to onProposed, with undefined if nothing was found or the lookup failed.
 */
import { useEffect, useEffectEvent } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import type { Tokens } from 'src/utils/decimal';
import { PaymentMethodType } from '../../trade/records';
import type { TradeForm } from '../../trade/tradeForm';
import { useGetMoonpayDefaultValues, useGetOrderlyDefaultValues } from './useDefaultValues';

/**
 * The symbol is that of the payment, not of the token to buy.
 */
interface Proposal {
  amount: Tokens;
  symbol: string;
  type: PaymentMethodType;
}

/** Finds an amount and a payment for the token that was chosen last, or tells that there is nothing to propose. */
export function useProposal(
  { phase, purchaseToken, paymentMethod }: TradeForm,
  { areMeansKnown, hasEnoughBalance }: { areMeansKnown: boolean; hasEnoughBalance: boolean },
  onProposed: (proposal?: Proposal) => void,
): void {
  const { getOrderlyDefaultValues } = useGetOrderlyDefaultValues();
  const { getMoonpayDefaultValues } = useGetMoonpayDefaultValues();
  // Leaving the phase makes this undefined, which also runs the effect's cleanup and so discards
  // an answer still under way.
  const purchase = phase === 'proposing' && areMeansKnown ? purchaseToken?.symbol : undefined;
  const payment = paymentMethod?.data.symbol;

  // The answer may come to a screen that knows more than the one that has asked.
  const finish = useEffectEvent(onProposed);
  const propose = useEffectEvent(async (buy: string, isCurrent: () => boolean) => {
    const type = hasEnoughBalance ? PaymentMethodType.CRYPTO : PaymentMethodType.FIAT;
    const getValues = hasEnoughBalance ? getOrderlyDefaultValues : getMoonpayDefaultValues;
    const found = await getValues(buy, payment).catch(() => undefined);
    // Another token or payment, or an unmounted screen, has made this answer outdated.
    if (!isCurrent()) return;
    const proposal = found && { amount: found.amount.toString(), symbol: found.paymentMethod, type };
    // Tracked only if the payment was picked here and not chosen beforehand.
    if (proposal && hasEnoughBalance && !payment) {
      const { amount, symbol: sell } = proposal;
      analytics.trackEvent(tradeEvent.BUY_CRYPTO_BALANCE_POPULATED, { buy, sell, amount });
    }
    finish(proposal);
  });

  // Only a change of token or payment starts a new lookup.
  useEffect(() => {
    if (!purchase) return;
    let isCurrent = true;
    void propose(purchase, () => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [payment, purchase]);
}
