/*
 * Checks a typed amount against the limits of its way of paying. Crypto is held to the liquidity
 * and to the minimum trade, fiat to the provider's range. A trade can be disabled without an error
 * type, when a part of the form is still missing.
 */
import { BN, type Tokens } from 'src/utils/decimal';
import { PaymentMethodType, type PaymentMethod, type TradeToken } from '../../trade/records';
import { useMinimumTradeAmount } from './useMinimumTrade';
import { useMoonpayLimits } from './useMoonpayLimits';

/**
 * `maximumAmount` is 0 and so falsy: test for an error with `!== null`, as `disabled` does.
 */
export enum ErrorType {
  maximumAmount,
  minimumAmount,
  minimumBuyAmount,
  maximumBuyAmount,
}

interface Form {
  /** As it is typed. */
  amount: Tokens;
  sellQuantity: number;
  liquidity: number;
  purchaseToken?: TradeToken;
  paymentMethod?: PaymentMethod;
}

/** Whether an amount can be traded, and if not, why. */
export function useValidation({ amount, sellQuantity, liquidity, purchaseToken, paymentMethod }: Form) {
  const type = paymentMethod?.type;
  const isFiat = type === PaymentMethodType.FIAT;
  const { moonpayLimits } = useMoonpayLimits(purchaseToken?.symbol, paymentMethod?.data.symbol, type);
  const minimum = useMinimumTradeAmount(purchaseToken, paymentMethod);
  // An empty amount becomes NaN, for which each comparison is false. It raises neither of the
  // first two errors, yet `!wanted.gt(0)` disables the trade.
  const wanted = new BN(amount || NaN);

  const getErrorType = (): ErrorType | null => {
    if (type === PaymentMethodType.CRYPTO && liquidity > 0 && wanted.gt(liquidity))
      return ErrorType.maximumAmount;
    if (!isFiat && wanted.gt(0) && wanted.lt(minimum)) return ErrorType.minimumAmount;
    if (isFiat && moonpayLimits?.min && moonpayLimits.max) {
      // With limits of 20 and 500, "10" is too little, "600" too much, and both ends pass. An
      // empty field reads as 0, so it is too little as well.
      if (Number(amount) < moonpayLimits.min) return ErrorType.minimumBuyAmount;
      if (Number(amount) > moonpayLimits.max) return ErrorType.maximumBuyAmount;
    }
    return null;
  };
  const errorType = getErrorType();
  const isUnpriced = type === PaymentMethodType.CRYPTO && !sellQuantity;
  return {
    disabled: errorType !== null || !wanted.gt(0) || isUnpriced || !purchaseToken || !paymentMethod,
    errorType,
  };
}
