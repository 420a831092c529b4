/*
 * Describes, as plain data, the states of the portfolio, token, feed and receive screens that an
 * end-to-end run brings up, and one scrolling run over a long feed. Base scenes hold a route and
 * its params; the entries spread them and override single fields, so a later field replaces the
 * whole earlier value. Where an entry needs a gesture, its `act` gets the wallet and drives it by
 * test id or visible text.
 */
import type { Motion, Scene } from '../../e2e/Scene';
import type { Wallet } from '../../e2e/wallet';
import { listFeed } from '../../sandbox/features/portfolio/feed';
import { addWalking } from '../../sandbox/features/portfolio/history';

/**
 * `satisfies` checks the shape but keeps the narrow type, so the spreads below still carry a known
 * route.
 */
const roziv = {
  route: 'TokenDetails',
  params: { symbol: 'ROZIV' },
  through: ['PortfolioTab'],
} satisfies Scene;
const usdc = { ...roziv, params: { symbol: 'USDC' } } satisfies Scene;
const receive = { route: 'Transfer', params: { tab: 'receive' } } satisfies Scene;
const feed = { route: 'Feed', through: ['PortfolioTab'] } satisfies Scene;

/**
 * Takes the last match, so an earlier element with the same id is passed over.
 */
const tap = (id: string) => (wallet: Wallet) => wallet.getByTestId(id).last().tap();
const scrollTo = (id: string) => (wallet: Wallet) =>
  wallet.getByTestId(id).evaluate((element) => element.scrollIntoView());

/**
 * Each wait holds back the next gesture: a swipe made before its prompt shows would have nothing
 * to confirm. `until` is the text that marks the state the scene wants, so one flow serves both an
 * early and a later stop.
 */
async function claim(wallet: Wallet, until: string) {
  await tap('tgeClaimButton')(wallet);
  await wallet.getByText('Swipe to Claim').waitFor();
  await wallet.swipeToConfirm();
  await wallet.getByText(until).waitFor();
}

export const scenes: Scene[] = [
  { route: 'PortfolioTab' },
  { route: 'PortfolioTab', name: 'empty', user: 'empty', narrow: true },
  { route: 'PortfolioTab', name: 'no prices', failing: 'rates' },
  { route: 'PortfolioTab', name: 'loading', waiting: 'rates' },
  { route: 'PortfolioTab', name: 'first start', user: 'empty', waiting: 'tokens_metadata' },
  roziv,
  { ...roziv, name: 'latest', act: scrollTo('recentTransactions') },
  { ...roziv, name: 'description', act: tap('descriptionButton') },
  { ...roziv, name: 'narrow', narrow: true, act: scrollTo('balanceBreakdown') },
  { ...roziv, name: 'lock-up', act: tap('iconTouchable'), waitMs: 1500 },
  { ...roziv, name: 'NEAR', params: { symbol: 'NEAR' }, user: 'empty', balances: { NEAR: '1234567.123456' } },
  { ...usdc, name: 'USDC' },
  {
    ...usdc,
    name: 'USDC choice',
    flags: { feature_tokens_actions: { default: { show: ['swap'], available: ['swap'] } } },
    act: tap('swap'),
  },
  { ...roziv, name: 'claim', act: tap('tgeClaimButton'), waitMs: 1500 },
  { ...roziv, name: 'claim done', act: (wallet) => claim(wallet, 'It may take a few minutes'), waitMs: 500 },
  { ...roziv, name: 'claim recommends', act: (wallet) => claim(wallet, 'Back to home') },
  feed,
  {
    ...feed,
    name: 'millions',
    narrow: true,
    prepare: ({ control }, account) =>
      control(`POST feed/${account?.accountId}`, {
        type: 'wheel',
        resource: { reward: { amount_human: '123456789.123456', steps: 250.5 } },
      }),
  },
  { ...feed, name: 'empty', user: 'empty' },
  { ...feed, name: 'server down', failing: 'feed', flags: { feature_vaz_premium_promo_enabled: true } },
  { ...receive, name: 'receive' },
  { ...receive, name: 'explained', act: tap('walletPanelInfoIcon') },
];

export const motions: Motion[] = [
  {
    ...feed,
    name: 'a thousand entries',
    // The entries go into the world first, because `listFeed` reads that same world to build the
    // answer. A null `next_page` says that nothing follows.
    prepare({ sandbox: { world }, control }, account) {
      addWalking(world, account!.accountId, 200, 5);
      // One page holds the whole history, as if it had been read before.
      const body = { data: listFeed(world, account!.accountId), meta: { next_page: null } };
      return control('POST answers', { match: 'feed.json', status: 200, body });
    },
    waitMs: 3000,
    // Flings run one after another, each awaited before the next begins.
    async move(wallet) {
      for (let flings = 0; flings < 12; flings++) await wallet.fling({ y: -500 });
    },
  },
];
