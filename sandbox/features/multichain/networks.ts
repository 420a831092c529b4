import type { NetworkRecord, NetworkTokenRecord } from '../../../src/MultichainPortfolio/store/records';
import { tokens as nearTokens } from '../../chain/contracts';

/** Their pictures are paths below /files/. */
export const networks: NetworkRecord[] = [
  { id: 'near', name: 'NEAR', interface: 'near', icon_thumb_url: 'networks/near.svg' },
  { id: '1', name: 'Ethereum', interface: 'evm', icon_thumb_url: 'networks/ethereum.svg' },
  { id: '1313161555', name: 'Aurora TESTNET', interface: 'evm', icon_thumb_url: 'networks/aurora.svg' },
];

type ListedToken = Omit<NetworkTokenRecord, 'icon_thumb_url'>;

/** Stands in for a contract's address: NEAR's own coin has none. */
export const NEAR_COIN = 'near';

const onNear: ListedToken[] = [
  ...nearTokens.map(({ accountId, metadata }) => ({
    ...metadata,
    network_id: 'near',
    address: accountId,
    type: 'fungible_token',
  })),
  { network_id: 'near', symbol: 'NEAR', name: 'NEAR', decimals: 24, address: NEAR_COIN, type: 'native' },
];

const coin = (network_id: string): ListedToken => ({
  network_id,
  symbol: 'ETH',
  name: 'Ether',
  decimals: 18,
  address: '',
  type: 'native',
});

const contract = (
  network_id: string,
  symbol: string,
  name: string,
  decimals: number,
  address: string,
): ListedToken => ({ network_id, symbol, name, decimals, address, type: 'fungible_token' });

export const evmTokens: ListedToken[] = [
  coin('1'),
  contract('1', 'USDC', 'USD Coin', 6, `0x${'a1c0'.repeat(10)}`),
  contract('1', 'USDT', 'Tether USD', 6, `0x${'d7e1'.repeat(10)}`),
  coin('1313161555'),
  contract('1313161555', 'USDC', 'USD Coin', 6, `0x${'c25f'.repeat(10)}`),
];

/** Each token that the wallet lists, with what it is on every network. */
export const multichainTokens = onNear.map((token) => ({
  symbol: token.symbol,
  name: token.name,
  decimals: token.decimals,
  tokens: [token, ...evmTokens.filter(({ symbol }) => symbol === token.symbol)],
}));
