import type { SignedOrderlyRequest } from './orders';

export const TradeStatus = {
  INITIAL_ORDER_SUBMITTED: 'initial_order_submitted',
  INITIAL_HOOK_RECEIVED: 'initial_hook_received',
  FINAL_ORDER_SUBMITTED: 'final_order_submitted',
  FINAL_HOOK_RECEIVED: 'final_hook_received',
  FALLBACK_ORDER_SUBMITTED: 'fallback_order_submitted',
  FALLBACK_ORDER_FAILED: 'fallback_order_failed',
  FALLBACK_COMPLETED: 'fallback_completed',
  FALLBACK_CLAIM_SUBMITTED: 'fallback_claim_submitted',
  COMPLETED: 'completed',
  CLAIM_SUBMITTED: 'claim_submitted',
  CLAIMED: 'claimed',
  FAILED: 'failed',
  FAILED_CLAIM_SUBMITTED: 'failed_claim_submitted',
  FAILED_CLAIMED: 'failed_claimed',
} as const;
export type TradeStatus = (typeof TradeStatus)[keyof typeof TradeStatus];

/** How one order of a trade was filled. */
interface OrderResult {
  quantity: number | string;
  average_executed_price: number | string;
  /** Counted in the token that the order has brought. */
  total_fee: number | string;
}

/** The server's record of a trade. */
export interface TradeRecord {
  id: string | number;
  state: TradeStatus;
  responses: OrderResult[];
}

export interface TradeMeta {
  /** The token that is paid. */
  symbol: string;
  /** The app's fee, in that token. */
  feeAmount: number;
  purchasePriceMin: number;
  sellPriceMax: number;
}

/** What the server carries out for the user: the orders one after another, or the fallback if the second one fails. */
export interface TradeBatch {
  orders: SignedOrderlyRequest[];
  fallback?: SignedOrderlyRequest;
  check_balance: SignedOrderlyRequest;
  meta: TradeMeta;
}
