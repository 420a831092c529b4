/*
 * Adds the reads of the portfolio, the networks and the chain key tokens to the shared API. The
 * lists of the first two are turned into maps on arrival, so the cache holds records that
 * selectors can look up by symbol or network id. The chain key tokens stay a list.
 */
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import {
  DEFAULT_CURRENCY,
  type ByNetwork,
  type ChainKeyTokenRecord,
  type MultichainTokenBalanceAnswer,
  type MultichainTokenBalanceRecord,
  type MultichainTokenRecord,
  type NetworkRecord,
  type PortfolioAnswer,
  type PortfolioRecord,
} from './records';

/**
 * Of two items with the same key the later one stays. Keys keep the order of the list, except that
 * keys like "10" come first, in ascending order, as in any object.
 */
const byKey = <Item>(items: Item[], getKey: (item: Item) => string) =>
  Object.fromEntries(items.map((item) => [getKey(item), item]));

/**
 * networkIds keeps the server's order whatever the keys look like.
 */
const byNetwork = <Item>(items: Item[], getId: (item: Item) => string): ByNetwork<Item> => ({
  entities: byKey(items, getId),
  networkIds: items.map(getId),
});

function normalizeMultichainToken(
  token: MultichainTokenBalanceAnswer['multichain_token'],
): MultichainTokenRecord {
  // Picked one by one, so that other fields of the answer don't get into the cache.
  const { id, symbol, decimals, name, description, icon_url, icon_thumb_url, possible_spam } = token;
  const tokens = byNetwork(token.tokens, ({ network_id }) => network_id);
  return { id, symbol, decimals, name, description, icon_url, icon_thumb_url, possible_spam, tokens };
}

/**
 * A missing or null price becomes 0, so that selectors can multiply without a check: 5 of such a
 * token are worth 0.
 */
const normalizeMultichainTokenBalance = (
  entry: MultichainTokenBalanceAnswer,
): MultichainTokenBalanceRecord => ({
  total_balance: entry.total_balance,
  multichain_token: normalizeMultichainToken(entry.multichain_token),
  fiat_price: {
    price: entry.fiat_price?.price ?? 0,
    currency: entry.fiat_price?.currency ?? DEFAULT_CURRENCY,
    price_24h_percentage_change: entry.fiat_price?.price_24h_percentage_change ?? 0,
  },
  token_balances: byNetwork(entry.token_balances, ({ token }) => token.network_id),
});

/**
 * The total is the server's own and isn't summed up from the entries.
 */
function normalizePortfolio({ portfolio }: { portfolio: PortfolioAnswer }): PortfolioRecord {
  const { total_fiat_balance, total_fiat_currency } = portfolio;
  const entries = portfolio.multichain_token_balances.map(normalizeMultichainTokenBalance);
  const getSymbol = ({ multichain_token }: MultichainTokenBalanceRecord) => multichain_token.symbol;
  return {
    total_fiat_balance,
    total_fiat_currency,
    entities: byKey(entries, getSymbol),
    symbols: entries.map(getSymbol),
  };
}

export const portfolioApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getPortfolio: build.query<PortfolioRecord, void>({
      query: () => path`multichain/portfolio.json`,
      transformResponse: normalizePortfolio,
    }),
    getNetworks: build.query<ByNetwork<NetworkRecord>, void>({
      query: () => path`multichain/networks.json`,
      transformResponse: ({ networks }: { networks: NetworkRecord[] }) => byNetwork(networks, ({ id }) => id),
    }),
    getChainKeyTokens: build.query<ChainKeyTokenRecord[], void>({
      query: () => path`multichain/chain_key_tokens.json`,
      // The slice waits for this query to be fulfilled and searches this bare list for a token
      // with an address.
      transformResponse: (answer: { chain_key_tokens: ChainKeyTokenRecord[] }) => answer.chain_key_tokens,
    }),
  }),
});
