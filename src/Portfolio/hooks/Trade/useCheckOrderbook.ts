import type { PaymentMethod, TradeToken } from '../../trade/records';
import { useOrderbookSnapshots } from './useOrderbookSnapshots';

export const OrderbookError = { EMPTY_ASKS: 'empty_asks', EMPTY_BIDS: 'empty_bids' } as const;
export type OrderbookError = (typeof OrderbookError)[keyof typeof OrderbookError];

/** Whether somebody sells the wanted token, and buys the payment. The answer counts once nothing loads. */
export function useCheckOrderbook(purchaseToken?: TradeToken, paymentMethod?: PaymentMethod) {
  const { snapshots, refresh, purchaseTokenLoading, paymentMethodLoading } = useOrderbookSnapshots(
    purchaseToken,
    paymentMethod,
  );
  if (!purchaseToken || paymentMethod?.type !== 'crypto')
    return { loading: false, error: undefined, refresh };

  const getError = (): OrderbookError | undefined => {
    if (!snapshots.purchaseToken?.asks.length) return OrderbookError.EMPTY_ASKS;
    return snapshots.paymentMethod?.bids.length ? undefined : OrderbookError.EMPTY_BIDS;
  };
  return { loading: purchaseTokenLoading || paymentMethodLoading, error: getError(), refresh };
}
