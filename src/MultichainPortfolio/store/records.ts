import type { Units } from 'src/utils/decimal';

export interface NetworkRecord {
  id: string;
  name: string;
  interface: 'evm' | 'near';
  icon_thumb_url: string;
}

/** A token as it exists on one network. */
export interface NetworkTokenRecord {
  network_id: string;
  symbol: string;
  name: string;
  decimals: number;
  /** Where its contract lies. */
  address: string;
  /** Anything but "fungible_token" is the network's own coin. */
  type: string;
  icon_thumb_url: string;
}

export interface TokenBalanceRecord {
  token: NetworkTokenRecord;
  balance: Units;
}

export const DEFAULT_CURRENCY = 'USD';

export interface FiatPrice {
  price: string | number;
  currency: string;
  price_24h_percentage_change: number;
}

/** An NFT whose owner controls an address on EVM chains. */
export interface ChainKeyTokenRecord {
  token_id: string;
  evm_address?: string;
}

/** The server sends lists; the cache keeps them by network, with the server's order beside. */
export interface ByNetwork<Item> {
  entities: Record<string, Item>;
  networkIds: string[];
}

export interface MultichainTokenRecord<Tokens = ByNetwork<NetworkTokenRecord>> {
  id: string;
  symbol: string;
  decimals: number;
  name: string;
  description: string;
  icon_url: string;
  icon_thumb_url: string;
  possible_spam: boolean;
  tokens: Tokens;
}

export interface MultichainTokenBalanceRecord {
  /** Over all networks. */
  total_balance: Units;
  fiat_price: FiatPrice;
  multichain_token: MultichainTokenRecord;
  token_balances: ByNetwork<TokenBalanceRecord>;
}

export interface MultichainTokenBalanceAnswer {
  total_balance: Units;
  /** Not every token has one. */
  fiat_price?: { [Field in keyof FiatPrice]?: FiatPrice[Field] | null } | null;
  multichain_token: MultichainTokenRecord<NetworkTokenRecord[]>;
  token_balances: TokenBalanceRecord[];
}

interface PortfolioTotal {
  total_fiat_balance: string | number;
  total_fiat_currency: string;
}

export interface PortfolioAnswer extends PortfolioTotal {
  multichain_token_balances: MultichainTokenBalanceAnswer[];
}

export interface PortfolioRecord extends PortfolioTotal {
  /** By symbol. */
  entities: Record<string, MultichainTokenBalanceRecord>;
  symbols: string[];
}
