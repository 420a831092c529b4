import type { TokenMetadata } from 'src/shared/chain/tokens/tokensSlice';
import type { TokenPrice } from 'src/shared/store/prices/pricesSlice';
import type { Tokens } from 'src/utils/decimal';

export interface OrderbookLevel {
  /** In USDC.e for one token. */
  price: number;
  quantity: number;
}

/** The open orders of a market, best price first on both sides. */
export interface OrderbookSnapshot {
  asks: OrderbookLevel[];
  bids: OrderbookLevel[];
}

/** What the exchange takes as an order on a market: quantities of `min`, and steps of `base_tick` above it. */
export interface SymbolLimits {
  symbol: string;
  min: number;
  base_tick?: number;
  /** The least that an order must be worth, in USDC.e. */
  min_notional?: number;
}

/** Each market's limits, by its symbol. */
export type LimitsBySymbol = Record<string, SymbolLimits | undefined>;

export const PaymentMethodType = { FIAT: 'fiat', CRYPTO: 'crypto' } as const;
export type PaymentMethodType = (typeof PaymentMethodType)[keyof typeof PaymentMethodType];

export interface FiatCurrency {
  /** Its code, in capitals. */
  symbol: string;
  name: string;
  icon_url: string;
}

export interface FiatMetadata {
  /** By currency code. */
  short: Record<string, FiatCurrency>;
  full: Record<string, FiatCurrency>;
  fullList: FiatCurrency[];
}

/** A token that can be traded. */
export interface TradeToken extends TokenMetadata {
  /** What can be spent on a trade. */
  balance: Tokens | number;
  rates?: TokenPrice;
}

export type PaymentMethod =
  | { type: typeof PaymentMethodType.CRYPTO; data: TradeToken }
  | { type: typeof PaymentMethodType.FIAT; data: FiatCurrency };
