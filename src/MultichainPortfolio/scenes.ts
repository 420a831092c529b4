import type { Scene } from '../../e2e/Scene';
import type { Wallet } from '../../e2e/wallet';

const flags = { feature_portfolio_l1_v2: true };

/** The demo wallet has an address on the EVM networks, and something lies there. */
async function fund({ control }: Wallet, account?: { accountId: string }) {
  const { evm_address } = await control<{ evm_address: string }>(`POST chain_keys/${account?.accountId}`);
  const give = (network: string, symbol: string, amount: string) =>
    control(`POST evm/${evm_address}`, { network, symbol, amount });
  await give('Ethereum', 'USDC', '40');
  await give('Ethereum', 'ETH', '0.25');
  await give('Aurora TESTNET', 'ETH', '1.5');
}

const home = { route: 'PortfolioTab', flags, prepare: fund } satisfies Scene;
const tapRing = (x: number, y: number) => async (wallet: Wallet) => {
  await wallet.page.mouse.click(x, y);
};

export const scenes: Scene[] = [
  home,
  { ...home, name: 'Roziv', act: tapRing(60, 200), waitMs: 600 },
  { ...home, name: 'other tokens', act: tapRing(330, 220), waitMs: 600 },
  { ...home, name: 'empty', user: 'empty', narrow: true, prepare: undefined },
  { ...home, name: 'server down', failing: 'multichain', prepare: undefined },
];
