import type { Reading } from 'src/shared/store/reading';
import type { PaymentMethod, TradeToken } from '../../trade/records';
import { useOrderbookSnapshots } from './useOrderbookSnapshots';

export const OrderbookError = { EMPTY_ASKS: 'empty_asks', EMPTY_BIDS: 'empty_bids' } as const;
export type OrderbookError = (typeof OrderbookError)[keyof typeof OrderbookError];

const NOTHING_TO_READ: Reading = { isKnown: true, hasFailed: false, reload: () => undefined };

/** Whether somebody sells the wanted token, and buys the payment. The answer counts once nothing loads. */
export function useCheckOrderbook(purchaseToken?: TradeToken, paymentMethod?: PaymentMethod) {
  const books = useOrderbookSnapshots(purchaseToken, paymentMethod);
  if (!purchaseToken || paymentMethod?.type !== 'crypto')
    return { loading: false, error: undefined, reading: NOTHING_TO_READ };

  const { purchaseToken: purchaseBook, paymentMethod: paymentBook } = books.snapshots;
  const isKnown = purchaseBook !== undefined && paymentBook !== undefined;
  const getError = (): OrderbookError | undefined => {
    if (!isKnown) return undefined;
    if (purchaseBook.asks.length === 0) return OrderbookError.EMPTY_ASKS;
    return paymentBook.bids.length === 0 ? OrderbookError.EMPTY_BIDS : undefined;
  };
  const reading: Reading = { isKnown, hasFailed: books.error && !isKnown, reload: books.refresh };
  return { loading: books.purchaseTokenLoading || books.paymentMethodLoading, error: getError(), reading };
}
