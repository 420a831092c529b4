/*
 * Declares the endpoints that trading reads from. Those for the exchange are injected into the
 * public and the signed API, those for limits and currencies into the wallet's own, so each uses
 * the transport and cache of the API it joins. Where callers look things up by key,
 * transformResponse turns the server's list into a record before it is cached.
 */
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import { HOLDING_PATH } from '../../trade/paths';
import type {
  FiatCurrency,
  FiatMetadata,
  LimitsBySymbol,
  OrderbookSnapshot,
  SymbolLimits,
} from '../../trade/records';
import { orderlyPrivateApi, orderlyPublicApi } from '../orderlyApis';

interface FeeTier {
  tier: string | number;
  /** In percent. */
  taker_fee: string;
  maker_fee: string;
}

interface ListedToken {
  /** The exchange's name for it. */
  token: string;
  token_account_id: string;
}

interface Holding {
  token: string;
  holding: number;
}

/** What the on-ramp sells of a token for a currency. */
interface MoonpayLimits {
  min: number;
  max: number;
}

export const orderlyPublic = orderlyPublicApi.injectEndpoints({
  endpoints: (build) => ({
    getOrderlyFeeInfo: build.query<FeeTier[], void>({
      query: () => ({ url: path`fee_program` }),
      // Only the rows are cached. They stay until the API's state is reset, even with nobody using
      // them.
      transformResponse: ({ rows }: { rows: FeeTier[] }) => rows,
      keepUnusedDataFor: Infinity,
    }),
    getSingleSnapshot: build.query<OrderbookSnapshot, string>({
      // Dropped as soon as its last user is gone, so a returning screen doesn't start from an old
      // order book.
      query: (symbol) => ({ url: path`orderbook`, data: { symbol } }),
      keepUnusedDataFor: 0,
    }),
    getMaintenanceState: build.query<number, void>({
      query: () => ({ url: path`maintenance` }),
      transformResponse: ({ status }: { status: number }) => status,
    }),
    getListedTokens: build.query<ListedToken[], void>({
      query: () => ({ url: path`token_info` }),
      transformResponse: ({ rows }: { rows: ListedToken[] }) => rows,
      keepUnusedDataFor: Infinity,
    }),
  }),
});

export const orderlyPrivate = orderlyPrivateApi.injectEndpoints({
  endpoints: (build) => ({
    getOrderlyAccountInfo: build.query<Pick<FeeTier, 'tier'>, void>({
      // Both paths must name the same resource: the proxy is called by the first, and the second
      // goes into the signature.
      query: () => ({ url: path`client_info`, orderlyUrl: '/v1/client/info' }),
      keepUnusedDataFor: Infinity,
    }),
    getClientHolding: build.query<Record<string, Holding | undefined>, void>({
      query: () => ({ url: path`client_holding`, orderlyUrl: HOLDING_PATH }),
      // A row { token: 'ETH', holding: 2 } is found under ETH. A token without a row gives
      // undefined.
      transformResponse: ({ holding }: { holding: Holding[] }) =>
        Object.fromEntries(holding.map((row) => [row.token, row])),
    }),
  }),
});

/**
 * If a symbol comes twice, the last one stays.
 */
const byCode = (currencies: FiatCurrency[]) =>
  Object.fromEntries(currencies.map((currency) => [currency.symbol, currency]));

export const tradeApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getOrderlyLimits: build.query<LimitsBySymbol, void>({
      query: () => ({ url: path`portfolio/trade/limits.json`, params: { symbol: 'all' } }),
      transformResponse: (markets: SymbolLimits[]) =>
        Object.fromEntries(markets.map((market) => [market.symbol, market])),
    }),
    getMoonpayLimits: build.query<MoonpayLimits, { token: string; fiat: string }>({
      // The same path as above; the token and currency in place of 'all' select the on-ramp's
      // limits.
      query: (params) => ({ url: path`portfolio/trade/limits.json`, params }),
    }),
    /** Null where the server knows only some of it. */
    getFiatMetadata: build.query<FiatMetadata | null, void>({
      query: () => path`fiats_metadata/all.json`,
      // Empty lists still count as known. The records serve lookups, and fullList keeps the
      // server's order.
      transformResponse: (answer: { short?: FiatCurrency[]; full?: FiatCurrency[] } | null) =>
        answer?.short && answer.full
          ? { short: byCode(answer.short), full: byCode(answer.full), fullList: answer.full }
          : null,
    }),
  }),
});
