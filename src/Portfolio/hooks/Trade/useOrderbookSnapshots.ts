/*
 * Runs up to two order book queries, one for each token, and assigns their results to the two
 * sides of the trade. USDC.e has no query of its own, so its side borrows that of the other token.
 * The snapshots, the error and the refresh follow this assignment, while the loading flags belong
 * to the tokens' own queries.
 */
import { useCallback } from 'react';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { orderlyPublic } from '../../store/trade/marketApi';
import { getOrderlyFriendlyTokenSymbol } from '../../trade/markets';
import { PaymentMethodType, type PaymentMethod, type TradeToken } from '../../trade/records';

const { useGetSingleSnapshotQuery } = orderlyPublic;

/** The order books of both sides of a trade. Where one of them is USDC.e, the other's market is that of both. */
export function useOrderbookSnapshots(purchaseToken?: TradeToken, paymentMethod?: PaymentMethod) {
  const purchase = purchaseToken?.symbol ?? '';
  const payment = paymentMethod?.data.symbol ?? '';
  const isFiat = paymentMethod?.type === PaymentMethodType.FIAT;
  // A skipped query yields no snapshot, so a fiat payment leaves both sides without a book.
  const isReadable = (symbol: string) => !isFiat && symbol !== '' && symbol !== TokenSymbol.USDC;

  const purchaseMarket = useGetSingleSnapshotQuery(getOrderlyFriendlyTokenSymbol(purchase), {
    skip: !isReadable(purchase),
  });
  const paymentMarket = useGetSingleSnapshotQuery(getOrderlyFriendlyTokenSymbol(payment), {
    skip: !isReadable(payment),
  });
  // For Roziv bought with USDC.e, only Roziv's market is read, and both sides get that book.
  const forPurchase = purchase === TokenSymbol.USDC ? paymentMarket : purchaseMarket;
  const forPayment = payment === TokenSymbol.USDC ? purchaseMarket : paymentMarket;

  const { refetch: refetchPurchase } = forPurchase;
  const { refetch: refetchPayment } = forPayment;
  /** Reads the books anew. */
  const refresh = useCallback(async () => {
    // A shared market is asked for once, and both sides then hold the same answer. Reading anew
    // needs queries that have been started, so not skipped ones.
    const isShared = [purchase, payment].includes(TokenSymbol.USDC);
    const reading = refetchPurchase();
    const [bought, paid] = await Promise.all([reading, isShared ? reading : refetchPayment()]);
    return {
      data: { purchaseToken: bought.data, paymentMethod: paid.data },
      isSuccess: bought.isSuccess && paid.isSuccess,
    };
  }, [purchase, payment, refetchPurchase, refetchPayment]);

  return {
    snapshots: { purchaseToken: forPurchase.currentData, paymentMethod: forPayment.currentData },
    refresh,
    purchaseTokenLoading: purchaseMarket.isFetching,
    paymentMethodLoading: paymentMarket.isFetching,
    error: forPurchase.isError || forPayment.isError,
  };
}
