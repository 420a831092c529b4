import { useMemo } from 'react';
import {
  makeGetFormattedAvailableRozivBalanceWithoutFee,
  makeGetFormattedAvailableRozivBalanceWithoutFixedFee,
  type TransferFee,
} from 'src/shared/chain/balances/balancesSelectors';
import { NEAR_GAS_RESERVE } from 'src/shared/chain/sendNear';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useMetadata } from 'src/shared/hooks/useMetadata';
import { useAppSelector } from 'src/shared/store/hooks';
import { useTokenPrecision } from 'src/shared/ui/AnimatedAmount/tokenPrecision';
import { BN, cut, type Tokens } from 'src/utils/decimal';
import { useToken } from '../useTokensData';
import { useTransferConfig } from './useTransferConfig';

const MINIMUM_IN_USD = 0.1;
/** Used for Roziv, and for tokens without a price. */
const MINIMUM_IN_TOKENS = 0.1;

/** The fraction digits of an amount to send: never more than the token has. */
export const useTransferPrecision = (symbol: string): number =>
  Math.min(useTokenPrecision(symbol), useMetadata(symbol)?.decimals ?? Infinity);

/** Always above zero. */
export function useMinimumTransferAmount(symbol: string): BN {
  const precision = useTransferPrecision(symbol);
  const price = useToken(symbol)?.fiatPrice ?? 0;
  const isByPrice = symbol !== TokenSymbol.ROZIV && price > 0;
  const minimum = isByPrice ? new BN(MINIMUM_IN_USD).div(price) : new BN(MINIMUM_IN_TOKENS);
  return BN.max(minimum.decimalPlaces(precision), new BN(1).shiftedBy(-precision));
}

/** The user has this much, and what sending it costs besides. All fraction digits show, and none is rounded up. */
export function useMaximumTransferAmount(symbol: string, fee?: TransferFee): Tokens {
  const precision = useTransferPrecision(symbol);
  const { reservationAmount } = useTransferConfig();
  const getRoziv = useMemo(
    () =>
      reservationAmount
        ? makeGetFormattedAvailableRozivBalanceWithoutFixedFee(reservationAmount)
        : makeGetFormattedAvailableRozivBalanceWithoutFee(fee),
    [fee, reservationAmount],
  );
  const roziv = useAppSelector(getRoziv);
  const held = new BN(useToken(symbol)?.exactAmount ?? 0);

  const other = symbol === TokenSymbol.NEAR ? BN.max(0, held.minus(NEAR_GAS_RESERVE)) : held;
  return cut(symbol === TokenSymbol.ROZIV ? roziv : other, precision).toFixed(precision);
}
