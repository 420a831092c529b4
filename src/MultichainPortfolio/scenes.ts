/*
 * Lists the portfolio's screens as scenes, each naming a route and, where needed, flags, params, a
 * preparation and an act that taps or types until the wanted state is there. Base scenes such as
 * `address` and `deposit` are spread into variants, so a key must stand after the spread to
 * override the base. Preparations change the server through `control`, while acts work on the page
 * as a user would.
 */
import type { Scene } from '../../e2e/Scene';
import type { Wallet } from '../../e2e/wallet';

const flags = { feature_portfolio_l1_v2: true };

/** The demo wallet has an address on the EVM networks, and something lies there. */
async function fund({ control }: Wallet, account?: { accountId: string }) {
  // The address has to be created first, since the gifts below are sent to it.
  const { evm_address } = await control<{ evm_address: string }>(`POST chain_keys/${account?.accountId}`);
  const give = (network: string, symbol: string, amount: string) =>
    control(`POST evm/${evm_address}`, { network, symbol, amount });
  await give('Ethereum', 'USDC', '40');
  await give('Ethereum', 'ETH', '0.25');
  // ETH now lies on two networks, 0.25 on Ethereum and 1.5 here, so the distribution scene has
  // more than one to show.
  await give('Aurora TESTNET', 'ETH', '1.5');
}

const home = { route: 'PortfolioTab', flags, prepare: fund } satisfies Scene;
/**
 * The point is fixed on the page, so a change of layout can make the tap miss its part of the
 * ring.
 */
const tapRing = (x: number, y: number) => async (wallet: Wallet) => {
  await wallet.page.mouse.click(x, y);
};

const sending = { flags, prepare: fund };
const RECIPIENT = `0x${'c0ffee1234'.repeat(4)}`;
const enter = async (wallet: Wallet, text: string) => {
  const field = wallet.getByLabel('Wallet name or address');
  await field.fill(text);
  await field.press('Enter');
};
const address = { ...sending, route: 'InputAddress', params: { symbol: 'ETH' } } satisfies Scene;
/**
 * Opens the amount step directly, with the params that the address step would have passed on.
 */
const amount = {
  ...sending,
  route: 'InputAmount',
  params: { symbol: 'ETH', networkId: '1', address: RECIPIENT },
} satisfies Scene;
/**
 * Returns once the summary can be swiped, so that `submitted` can confirm right after it. 0.125 is
 * half of the ETH that `fund` puts on Ethereum.
 */
const review = async (wallet: Wallet) => {
  await wallet.getByTestId('input').fill('0.125');
  await wallet.getByText('Review transfer').tap();
  await wallet.getByText('Swipe to send').waitFor();
};

const token = {
  route: 'MultichainToken',
  params: { symbol: 'ETH' },
  flags,
  prepare: fund,
} satisfies Scene;
const deposit = { route: 'Deposit', flags, prepare: fund } satisfies Scene;

export const scenes: Scene[] = [
  home,
  { ...home, name: 'Roziv', act: tapRing(60, 200), waitMs: 600 },
  { ...home, name: 'other tokens', act: tapRing(330, 220), waitMs: 600 },
  { ...home, name: 'empty', user: 'empty', narrow: true, prepare: undefined },
  { ...home, name: 'server down', failing: 'multichain', prepare: undefined },
  { ...sending, route: 'InputToken' },
  address,
  {
    ...address,
    name: 'networks',
    act: (wallet) => enter(wallet, RECIPIENT),
    waitMs: 3500,
  },
  {
    ...address,
    params: { symbol: 'ROZIV' },
    name: 'unfit',
    // The recipient stays an EVM address while the token is now ROZIV, and this pair does not fit.
    act: (wallet) => enter(wallet, RECIPIENT),
    waitMs: 500,
  },
  {
    ...address,
    name: 'network chosen',
    // The network can be tapped after the recipient has been entered, as that is what opens the
    // list.
    act: async (wallet) => {
      await enter(wallet, RECIPIENT);
      await wallet.getByText('Aurora TESTNET').tap();
    },
    waitMs: 500,
  },
  amount,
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
  token,
  {
    ...token,
    name: 'distribution',
    act: async (wallet) => {
      await wallet.getByText('Chain distribution').tap();
      await wallet.getByText('Aurora TESTNET').scrollIntoViewIfNeeded();
    },
    waitMs: 500,
  },
  { ...token, name: 'Roziv', params: { symbol: 'ROZIV' }, narrow: true },
  { ...deposit, prepare: undefined },
  { ...deposit, name: 'active' },
  {
    ...deposit,
    name: 'activation',
    prepare: undefined,
    // Without `fund` no address has been created, so the screen still offers the activation. The
    // exact match keeps longer texts that contain these words from ending the wait.
    act: async (wallet) => {
      await wallet.getByText('Activate networks').tap();
      await wallet.getByText('Gas Fee', { exact: true }).waitFor();
    },
    waitMs: 800,
  },
  {
    ...deposit,
    name: 'waiting',
    prepare: undefined,
    act: async (wallet) => {
      await wallet.getByText('Activate networks').tap();
      await wallet.getByText('Gas Fee', { exact: true }).waitFor();
      await wallet.swipeToConfirm();
      // The scene is reached when the sheet has gone, not when the swipe is done.
      await wallet.getByText('Confirm activation').waitFor({ state: 'hidden' });
    },
  },
  {
    ...deposit,
    name: 'code',
    act: (wallet) => wallet.getByLabel('QR code').last().tap(),
    waitMs: 800,
  },
  {
    ...deposit,
    name: 'deactivation',
    flags: { ...flags, feature_deactivate_networks: true },
    // The extra flag is added to the common ones, so the portfolio's own flag stays on.
    act: async (wallet) => {
      await wallet.getByText('Deactivate networks').tap();
      await wallet.getByText('Keep it').waitFor();
    },
    waitMs: 500,
  },
];
