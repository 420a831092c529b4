/*
 * Offers the minimum in two ways: as a function that first reads the books of whichever pair it is
 * given, and as a value for the chosen pair from the books that its hook keeps. Both pass the
 * books on in the same order, the purchase's first and the payment's second.
 */
import { useCallback } from 'react';
import { useAppDispatch } from 'src/shared/store/hooks';
import { useTokenPrecision } from 'src/shared/ui/AnimatedAmount/tokenPrecision';
import { BN } from 'src/utils/decimal';
import { readBooks } from '../../trade/books';
import type { PaymentMethod, TradeToken } from '../../trade/records';
import { useOrderbookSnapshots } from './useOrderbookSnapshots';
import { useMinimumTradeDetails } from './useQuotes';

/** Finds the smallest purchase of a pair in order books that are read for it; nothing without them. */
export function useGetMinimumTradeData() {
  const dispatch = useAppDispatch();
  const { getSyncMinimumTradeData } = useMinimumTradeDetails();
  return useCallback(
    async (purchase: string, payment: string) => {
      // A failed read turns into undefined, so the caller gets no minimum instead of a rejected
      // promise.
      const books = await readBooks(dispatch, purchase, payment).catch(() => undefined);
      return books && getSyncMinimumTradeData(purchase, payment, [books.purchaseToken, books.paymentMethod]);
    },
    [dispatch, getSyncMinimumTradeData],
  );
}

/** The smallest amount that can be bought; 0 until it is known. */
export function useMinimumTradeAmount(purchaseToken?: TradeToken, paymentMethod?: PaymentMethod): number {
  const { snapshots } = useOrderbookSnapshots(purchaseToken, paymentMethod);
  const { getSyncMinimumTradeData } = useMinimumTradeDetails();
  const precision = useTokenPrecision(purchaseToken?.symbol);
  // With a fiat payment there are no books, and the result stays 0.
  if (!purchaseToken || !paymentMethod || !snapshots.purchaseToken || !snapshots.paymentMethod) return 0;
  const smallest = getSyncMinimumTradeData(purchaseToken.symbol, paymentMethod.data.symbol, [
    snapshots.purchaseToken,
    snapshots.paymentMethod,
  ]);
  // Rounded up, as rounding down would give an amount below the minimum: 1.231 with a precision of
  // 2 becomes 1.24.
  return smallest?.uiPurchaseQuantity.decimalPlaces(precision, BN.ROUND_UP).toNumber() ?? 0;
}
