import type { AnyContract } from '../contract';
import { claim } from './claim';
import { fungibleToken } from './fungibleToken';
import { lockup } from './lockup';
import { rozivToken } from './rozivToken';

/** The tokens that the wallet lists, besides NEAR. */
export const tokens = [
  rozivToken,
  fungibleToken('usdt.tokens.near', { symbol: 'USDT', name: 'Tether USD', decimals: 6 }),
  fungibleToken('usdc.tokens.near', { symbol: 'USDC', name: 'USD Coin', decimals: 6 }),
  fungibleToken('usdc.bridge.near', { symbol: 'USDC.e', name: 'Bridged USD Coin', decimals: 6 }),
  fungibleToken('eth.tokens.near', { symbol: 'ETH', name: 'Ether', decimals: 18 }),
  fungibleToken('wbtc.tokens.near', { symbol: 'WBTC', name: 'Wrapped Bitcoin', decimals: 8 }),
];

/** The contracts that several features call. A feature brings its own. */
export const contracts: AnyContract[] = [...tokens, lockup, claim];
