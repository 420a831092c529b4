import { FRESH } from 'src/shared/api/fresh';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import type { AppDispatch } from 'src/shared/store/hooks';
import { orderlyPublic } from '../store/trade/marketApi';
import { getOrderlyFriendlyTokenSymbol } from './markets';
import type { OrderbookSnapshot } from './records';

/** The order book of a token as it is now. */
export const readBook = (dispatch: AppDispatch, symbol: string): Promise<OrderbookSnapshot> =>
  dispatch(
    orderlyPublic.endpoints.getSingleSnapshot.initiate(getOrderlyFriendlyTokenSymbol(symbol), FRESH),
  ).unwrap();

interface PairBooks {
  purchaseToken: OrderbookSnapshot;
  paymentMethod: OrderbookSnapshot;
}

/** Those of both tokens of a trade. USDC.e has none: the other one's serves both sides. */
export async function readBooks(
  dispatch: AppDispatch,
  purchase: string,
  payment: string,
): Promise<PairBooks> {
  const read = (symbol: string) => (symbol === TokenSymbol.USDC ? undefined : readBook(dispatch, symbol));
  const [purchaseBook, paymentBook] = await Promise.all([read(purchase), read(payment)]);
  const book = purchaseBook ?? paymentBook;
  if (!book) throw new Error('USDC.e has no market');
  return { purchaseToken: purchaseBook ?? book, paymentMethod: paymentBook ?? book };
}
