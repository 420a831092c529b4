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

const step = (screen: 'InputToken' | 'InputAddress' | 'InputAmount', params?: object) =>
  ({
    route: 'MultichainSendNavigator',
    params: { screen, params } as never,
    flags,
    prepare: fund,
  }) satisfies Scene;
const RECIPIENT = `0x${'c0ffee1234'.repeat(4)}`;
const enter = async (wallet: Wallet, text: string) => {
  const field = wallet.getByLabel('Wallet name or address');
  await field.fill(text);
  await field.press('Enter');
};
const amount = step('InputAmount', { symbol: 'ETH', networkId: '1', address: RECIPIENT });
const review = async (wallet: Wallet) => {
  await wallet.getByTestId('input').fill('0.125');
  await wallet.getByText('Review transfer').tap();
  await wallet.getByText('Swipe to send').waitFor();
};

export const scenes: Scene[] = [
  home,
  { ...home, name: 'Roziv', act: tapRing(60, 200), waitMs: 600 },
  { ...home, name: 'other tokens', act: tapRing(330, 220), waitMs: 600 },
  { ...home, name: 'empty', user: 'empty', narrow: true, prepare: undefined },
  { ...home, name: 'server down', failing: 'multichain', prepare: undefined },
  { ...step('InputToken'), name: 'token' },
  { ...step('InputAddress'), name: 'address' },
  {
    ...step('InputAddress', { symbol: 'ETH' }),
    name: 'networks',
    act: (wallet) => enter(wallet, RECIPIENT),
    waitMs: 3500,
  },
  {
    ...step('InputAddress', { symbol: 'ROZIV' }),
    name: 'unfit',
    act: (wallet) => enter(wallet, RECIPIENT),
    waitMs: 500,
  },
  {
    ...step('InputAddress', { symbol: 'ETH' }),
    name: 'network chosen',
    act: async (wallet) => {
      await enter(wallet, RECIPIENT);
      await wallet.getByText('Aurora TESTNET').tap();
    },
    waitMs: 500,
  },
  { ...amount, name: 'amount' },
  { ...amount, name: 'summary', act: review, waitMs: 800 },
  {
    ...amount,
    name: 'submitted',
    act: async (wallet) => {
      await review(wallet);
      await wallet.swipeToConfirm();
      await wallet.getByText('Back to home').waitFor();
    },
    waitMs: 500,
  },
];
