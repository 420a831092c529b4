/*
 * Describes the states of the trade screens that the end-to-end tooling should open, as data: a
 * route, the tabs to pass through, flags, requests that fail and steps to perform. Most scenes of
 * the amount screen spread a common base and override single fields. The step functions build on
 * one another, from choosing a token to getting a quote to registering, so a change in an early
 * one affects the later ones. A separate list describes movements instead of resting states.
 */
import type { Motion, Scene } from '../../../../e2e/Scene';
import type { Wallet } from '../../../../e2e/wallet';

const flags = { feature_trade: true, feature_trade_pause: false };
/**
 * Marks the intro as viewed on the server for the account in use, or for a default one if there is
 * none, so that it doesn't cover the amount screen. The intro's own scenes don't spread the base
 * and so go without this step.
 */
const prepare: Scene['prepare'] = (wallet, account) =>
  wallet.control(`PATCH users/${account?.accountId ?? 'sandy.roziv.near'}`, { trade_intro_viewed: true });
/**
 * Meant to be spread first, so that fields written after it win. `satisfies` checks it against
 * Scene without widening its type.
 */
const trade = {
  route: 'TradeAmountSelection',
  through: ['PortfolioTab'],
  flags,
  prepare,
} satisfies Scene;

/**
 * Takes the token first and returns the step, so it can serve directly as `act` or be called
 * within a longer one. It waits for the action button so that whoever calls it can tap that at
 * once.
 */
const choose = (token: string) => async (wallet: Wallet) => {
  await wallet.getByTestId(token).last().tap();
  await wallet.getByTestId('actionButton-false').waitFor();
};

const quote = async (wallet: Wallet) => {
  await choose('ROZIV')(wallet);
  await wallet.getByTestId('actionButton-false').tap();
  await wallet.getByText('Swipe to confirm').waitFor();
};

/**
 * Ends on the "Trade enabled" message and makes no trade yet: the first swipe is spent on
 * enabling. A scene that needs a running trade has to swipe a second time.
 */
const register = async (wallet: Wallet) => {
  await quote(wallet);
  await wallet.getByTestId('animatedView').last().hover();
  await wallet.swipeToConfirm();
  await wallet.getByText('Trade enabled').waitFor();
};

/**
 * Only the icon's path uses the lower-cased symbol: "USDC.e" keeps its spelling as symbol and name
 * but loads `/files/tokens/usdc.e.svg`. The balance is a string, as are the amounts below.
 */
const token = ({ sandbox }: Wallet, symbol: string) => ({
  symbol,
  name: symbol,
  decimals: 18,
  icon_url: `${sandbox.url}/files/tokens/${symbol.toLowerCase()}.svg`,
  balance: '20',
});
const pay = (wallet: Wallet) => ({ type: 'crypto', data: token(wallet, 'USDC.e') }) as const;

const previewFlags = { ...flags, feature_trade_version: '2.5' };
/**
 * A function rather than a constant because the icon addresses need the sandbox's URL, known only
 * once a wallet exists.
 */
const preview = (wallet: Wallet) => ({
  buyOption: { type: 'crypto', data: token(wallet, 'ROZIV') } as const,
  payOption: pay(wallet),
  buyAmount: '100',
  payAmount: '4.93',
});

export const scenes: Scene[] = [
  { ...trade, name: 'preview', flags: previewFlags },
  {
    ...trade,
    name: 'preview with an amount',
    flags: previewFlags,
    act: async (wallet) => {
      await wallet.getByRole('textbox', { name: 'ROZIV', exact: true }).fill('1250');
      await wallet.getByRole('switch').tap();
    },
  },
  {
    ...trade,
    name: 'preview flipped',
    flags: previewFlags,
    // Waits for the switch after filling in the amount, so the flip happens once the page has
    // reacted to the input.
    act: async (wallet) => {
      await wallet.getByRole('textbox', { name: 'ROZIV', exact: true }).fill('1250');
      await wallet.getByRole('switch').waitFor();
      await wallet.getByRole('button', { name: 'Flip' }).tap();
    },
    waitMs: 800,
  },
  { route: 'TradeReview', params: preview, through: ['PortfolioTab'], flags: previewFlags, waitMs: 1000 },
  {
    route: 'TradeDetails',
    params: (wallet) => ({ ...preview(wallet), exchangeRate: 0.0485 }),
    through: ['PortfolioTab'],
    flags: previewFlags,
  },
  {
    route: 'TradeConfirmation',
    name: 'short of balance',
    // Asks for 1000 while the paying token carries a balance of 20. At the rate of 0.0485 used in
    // the details scene, that would cost 48.5, well beyond it.
    params: (wallet) => ({
      amount: '1000',
      purchaseToken: token(wallet, 'ROZIV'),
      paymentMethod: pay(wallet),
    }),
    through: ['PortfolioTab'],
    flags,
    waitMs: 1000,
  },
  { route: 'RequestState', through: ['PortfolioTab'], flags },
  { ...trade, name: 'tokens' },
  { ...trade, name: 'chosen', act: choose('ROZIV') },
  {
    ...trade,
    name: 'payments',
    act: async (wallet) => {
      await choose('ROZIV')(wallet);
      await wallet.getByTestId('paymentMethodCurrency').tap();
    },
    waitMs: 800,
  },
  { ...trade, name: 'no markets', failing: ['trade/limits.json', 'token_info'], waitMs: 1000 },
  { ...trade, name: 'asked for a token', params: { selectedToken: 'NEAR' }, failing: 'token_info' },
  { ...trade, name: 'paused', flags: { ...flags, feature_trade_pause: true }, waitMs: 800 },
  {
    ...trade,
    name: 'maintenance',
    flags: { ...flags, feature_trade_show_internal_maintenance: true },
    waitMs: 1200,
  },
  { ...trade, name: 'quote', act: quote },
  { ...trade, name: 'registration', act: register, waitMs: 1500 },
  {
    ...trade,
    name: 'in progress',
    // Registration comes first, and its message must be closed before the second swipe can start
    // the trade. The 900 ms pause gives the closing time to finish, and the long timeout allows up
    // to a minute for the progress text to appear.
    act: async (wallet) => {
      await register(wallet);
      await wallet.getByText('Close', { exact: true }).last().click();
      await wallet.page.waitForTimeout(900);
      await wallet.swipeToConfirm();
      await wallet.getByText('trade in progress').waitFor({ timeout: 60_000 });
    },
    waitMs: 1000,
  },
  { route: 'Intro', through: ['PortfolioTab'], flags, waitMs: 3500 },
  {
    route: 'Intro',
    name: 'terms',
    through: ['PortfolioTab'],
    flags,
    act: async (wallet) => {
      await wallet.getByRole('button', { name: 'Next', exact: true }).first().tap();
    },
    waitMs: 2500,
  },
  {
    route: 'Intro',
    name: 'one page',
    through: ['PortfolioTab'],
    flags: { ...flags, feature_trade_intro_version: 2 },
    waitMs: 3500,
  },
  { route: 'FiatPaymentMethodSelection', through: ['PortfolioTab'], flags },
  {
    route: 'FiatPaymentMethodSelection',
    name: 'unread',
    through: ['PortfolioTab'],
    flags,
    failing: 'fiats_metadata',
  },
  { route: 'FeesExplanation', through: ['PortfolioTab'], flags },
  { route: 'QuoteTimeoutPopup', through: ['PortfolioTab'], flags },
  { route: 'TradeHistory', through: ['PortfolioTab'], flags },
  { route: 'TradeHistory', name: 'empty', user: 'empty', through: ['PortfolioTab'], flags },
];

export const motions: Motion[] = [
  {
    route: 'Intro',
    through: ['PortfolioTab'],
    flags,
    name: 'from slide to slide',
    waitMs: 3500,
    async move(wallet) {
      // Each fling gets 1200 ms to settle before the next, so the two movements don't run into
      // each other.
      for (let slides = 0; slides < 2; slides++) {
        await wallet.fling({ y: -300 });
        await wallet.page.waitForTimeout(1200);
      }
    },
  },
];
