import type { BN } from 'src/utils/decimal';

/** Whether what was entered can be exchanged, and if not, why. */
export enum CurrencyExchangeActionType {
  VALID,
  EMPTY_INPUT,
  INSUFFICIENT_FUNDS,
  MIN_VALUE_EXCHANGE,
  ABOVE_ALLOWANCE,
}

export interface CurrencyExchangeActionState {
  type: CurrencyExchangeActionType;
  /** Only below the least amount. */
  minValue?: BN;
  /** Only above the most that may be paid into the game. */
  allowedValue?: BN;
}

interface Limits {
  minValue: BN;
  balance: BN;
  /** The most that can be exchanged. If it is absent, only the balance limits the amount. */
  allowedValue?: BN;
}

/** Each bound may be reached. */
export function getActionState(
  amount: BN | undefined,
  { minValue, balance, allowedValue }: Limits,
): CurrencyExchangeActionState {
  if (!amount) return { type: CurrencyExchangeActionType.EMPTY_INPUT };
  if (amount.lt(minValue)) return { type: CurrencyExchangeActionType.MIN_VALUE_EXCHANGE, minValue };
  if (allowedValue && amount.gt(allowedValue))
    return { type: CurrencyExchangeActionType.ABOVE_ALLOWANCE, allowedValue };
  if (amount.gt(balance)) return { type: CurrencyExchangeActionType.INSUFFICIENT_FUNDS };
  return { type: CurrencyExchangeActionType.VALID };
}
