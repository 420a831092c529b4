/*
 * Runs whole URLs through readLink against a real store and prints the resulting routes as one
 * short string. Three tables share that path: a signed-in user with the usual features, the same
 * user with flags changed, and a signed-out user. Later tests read the store after links that
 * carry data, then spy on the two link services to check which link starts the app and what a
 * listener receives. After each of those last tests the journal is searched for the sign-in key.
 */
import { dynamicLinks } from 'platform/dynamicLinks';
import { readJournal } from 'platform/journal';
import { links } from 'platform/links';
import type { FeatureMap } from 'src/shared/api/appApi';
import { createWalletStore } from 'src/testing/createWalletStore';
import { getInitialLink, subscribeToLinks } from './incomingLinks';
import { readLink, type LinkState } from './readLink';

/**
 * The repeats make 87 characters after the colon, and any piece of eight or more of them contains
 * 4Zx4Zx, so the journal check below also finds a key that was cut short.
 */
const KEY = `ed25519:${'4Zx'.repeat(29)}`;

/**
 * Given features are spread last, so a row can switch off what is on here by default.
 */
const createStore = (features: FeatureMap = {}, isSignedIn = true) =>
  createWalletStore({
    features: { feature_rewards: true, feature_nft_battle: true, ...features },
    isSignedIn,
  });

/** "Grow + Product{productId:7}": the routes below the tabs, with what lies beneath each. */
function describeState(state: LinkState | undefined): string {
  // An undefined state skips the whole chain and ends as nowhere, while a route whose inner state
  // is undefined prints only itself, as GrowTab does when its screen is missing.
  const steps = state?.routes.map(({ name, params, state: inner }) => {
    // Without its quotes a string reads like a number: {"id":"3"} becomes {id:3}.
    const own = name + (params ? JSON.stringify(params).replaceAll('"', '') : '');
    return inner ? `${own} > ${describeState(inner)}` : own;
  });
  return steps?.join(' + ') ?? 'nowhere';
}

/**
 * Cuts the leading App and Tabs: App > Tabs > HomeTab becomes HomeTab, App > Tabs + Modals becomes
 * Modals, and App + TopUp becomes TopUp. A bare App has nothing after it to match and stays.
 */
const follow = (url: string, store = createStore()) =>
  describeState(readLink(url, store)).replace(/^App (\+ |> Tabs [>+] )/, '');

// Both send and receive with a token open the send tab, since parseTransfer handles them alike,
// and an empty token opens the plain transfer screen. In profile?from=send the word is in the
// query, which is cut off before segments are compared. A screen named in the query is dropped, so
// it can't choose another page. The vote link with an incomplete escape throws when decoded, and
// readLink turns that into nowhere.
it.each([
  ['', 'App'],
  ['drawers/topup?symbol=NEAR', 'TopUp{symbol:NEAR}'],
  ['drawers/add-magic-key', 'AddMagicKey'],
  ['drawers/logout', 'LogOut'],
  ['drawers/claim-all', 'ClaimAll'],
  ['drawers/private-key?isOpenedByLink=', 'ViewPrivateKey{isOpenedByLink:true}'],
  ['modals/balance-boosters-offer?screen=BoostersStatus', 'Modals > BalanceBoostersOffer'],
  ['home/stw', 'HomeTab > Home{popupType:stw}'],
  ['profile', 'HomeTab > Home + Profile'],
  ['swap', 'HomeTab > Home + ExchangePlaceholder'],
  ['minting-curve', 'HomeTab > Home + MintingCurve'],
  ['socials', 'HomeTab > Home + Socials'],
  ['onboarding', 'HomeTab > Home + Onboarding'],
  ['secret-phrase', 'HomeTab > Home + SeedPhraseImprove'],
  ['vote/4', 'HomeTab > Home + Vote{pollId:4}'],
  ['votes', 'HomeTab > Home + Votes'],
  ['topic/4', 'HomeTab > Home + Topic{topicId:4}'],
  ['trivia', 'HomeTab > Home + TriviaNavigator > TriviaRoot'],
  ['learn', 'HomeTab > Home + LearnNavigator > Learn'],
  ['learn/lesson/3', 'HomeTab > Home + LearnNavigator > LessonNavigator > Lesson{id:3}'],
  ['learn/quest/3', 'HomeTab > Home + LearnNavigator > QuestNavigator > Quest{id:3}'],
  ['ravovozod-connect', 'RavovozodConnect'],
  ['ravovozod-connected', 'HomeTab'],
  ['grow/home', 'GrowTab > Grow'],
  ['grow/category/flex', 'GrowTab > Grow + Category{category:flex}'],
  ['grow/defi_product/a%2Fb', 'GrowTab > Grow + Product{productId:a/b}'],
  ['grow/claim', 'GrowTab > Grow + JarsClaim'],
  ['grow/restake_all', 'GrowTab > Grow + JarsRegrow'],
  ['grow/withdraw/42', 'GrowTab > Grow + JarWithdraw{jarIndex:42}'],
  ['grow/withdraw-cefi/9', 'GrowTab > Grow + CeFiJarWithdraw{depositId:9}'],
  ['grow/duration', 'GrowTab > Grow + CreateGrowNavigator > GrowSelectDuration'],
  ['grow/product/p', 'GrowTab > Grow + CreateGrowNavigator > JarSelectAmount{productId:p}'],
  ['rewards', 'RewardsTab > Rewards'],
  ['rewards/offer/5', 'RewardsTab > Rewards + RewardDetails{id:5}'],
  ['portfolio', 'PortfolioTab > Portfolio'],
  ['portfolio/token/NEAR', 'PortfolioTab > Portfolio + TokenDetailsNavigator > TokenDetails{symbol:NEAR}'],
  ['portfolio/trade?screen=RequestState', 'PortfolioTab > Portfolio + TradeNavigator'],
  ['hero', 'NftTab > Nft'],
  ['hero/claim_box', 'NftTab > Nft + OnboardingOpenBox'],
  ['hero/invite/abc', 'NftTab > Nft + ChallengeAccept{token:abc}'],
  ['receive', 'HomeTab > Home + Transfer{tab:receive}'],
  [
    'receive/token/usdc',
    'HomeTab > Home + Transfer{tab:send} + SendNavigator > WalletSearch{selectedToken:usdc}',
  ],
  [
    'send/token/USDC.e',
    'HomeTab > Home + Transfer{tab:send} + SendNavigator > WalletSearch{selectedToken:USDC.e}',
  ],
  ['send/token/', 'HomeTab > Home + Transfer{tab:send}'],
  ['profile?from=send', 'HomeTab > Home + Profile{from:send}'],
  [`login/${KEY}`, 'nowhere'],
  ['rewards-hub', 'nowhere'],
  ['nothing/here', 'nowhere'],
  ['vote/%E0%A4%A', 'nowhere'],
])('leads "%s" to %s', (path, place) => {
  for (const prefix of ['roziv://', 'roziv:///', 'https://wallet.roziv.example/']) {
    expect(follow(prefix + path)).toBe(place);
  }
});

const offers = { feature_reward_offers_v2_enabled: true };
const playHub = { feature_play_hub: true };
const multichain = { feature_portfolio_l1_v2: true };
const crossChain = 'PortfolioTab > Portfolio + MultichainSendNavigator > InputToken';

// Rows with no flags show the fallback: the portfolio tab exists but the screen doesn't, so the
// tab opens alone. The token named constructor ends there too, because that name is found on
// Object.prototype. The empty maintenance object still counts as set, as getAppMode compares it
// only with undefined, and then no sheet is left to open.
it.each([
  ['rewards', offers, 'RewardsV2Tab > RewardsV2 > Rewards'],
  ['rewards/history', offers, 'RewardsV2Tab > RewardsV2 > History'],
  ['rewards/redeemable', offers, 'RewardsV2Tab > RewardsV2 > RedeemableRewards'],
  ['rewards/redeemable/2', offers, 'RewardsV2Tab > RewardsV2 + RedeemableRewardDetails{id:2}'],
  ['rewards/history/2/3', offers, 'RewardsV2Tab > RewardsV2 + Instructions{offerId:2,purchaseId:3}'],
  ['rewards-hub/rewards', { feature_rewards_hub: true }, 'RewardsHubTab > RewardsHub > Rewards'],
  ['play-hub', playHub, 'PlayHubTab > PlayHub'],
  ['trivia', playHub, 'PlayHubTab > PlayHub + TriviaNavigator > TriviaRoot'],
  ['roziv-ai', playHub, 'PlayHubTab > PlayHub + RozivAiNavigator > RozivAiRoot'],
  ['hero/claim_box', playHub, 'PlayHubTab > PlayHub + NftTab > Nft + OnboardingOpenBox'],
  ['portfolio/xchain-transfer', multichain, crossChain],
  ['portfolio/xchain-transfer/address/ETH', multichain, `${crossChain} + InputAddress{symbol:ETH}`],
  [
    'portfolio/xchain-transfer/amount/ETH/1/0x1',
    multichain,
    `${crossChain} + InputAmount{symbol:ETH,networkId:1,address:0x1}`,
  ],
  ['portfolio/token/ETH', multichain, 'PortfolioTab > Portfolio + MultichainToken{symbol:ETH}'],
  ['portfolio/trade', multichain, 'HomeTab > Home + TradeNavigator'],
  ['portfolio/xchain-transfer', {}, 'PortfolioTab'],
  ['portfolio/xchain-transfer/address/ETH', {}, 'PortfolioTab'],
  ['portfolio/token/constructor', {}, 'PortfolioTab'],
  ['grow/duration', { feature_jars_maintenance_mode_forced: true }, 'GrowTab'],
  ['drawers/topup', { feature_crypto_maintenance_screen: {} }, 'nowhere'],
])('leads "%s" with %j to %s', (path, flags, place) => {
  expect(follow(`roziv://${path}`, createStore(flags))).toBe(place);
});

// Sheets and the home tab need a signed-in user, so private-key and send lead nowhere. The host
// ending in evil.test begins like a known one, but a dot follows where only a slash, question
// mark, hash or the end may. The text account-recovery is matched anywhere in the path, even
// behind the x.
it.each([
  [`roziv://login/${KEY}?username=townsend`, `AuthTab > Login + UniversalLogin{pk:${KEY},username:townsend}`],
  ['roziv://onboarding/email-activation', 'AuthTab > Login + OnboardingEmail'],
  ['roziv://email-validation', 'AuthTab'],
  ['https://app.roziv.example/x/account-recovery?vazId=1', 'AuthTab > Login{triggerSocialLogin:true}'],
  ['https://app.roziv.example.evil.test/account-recovery', 'nowhere'],
  ['roziv://drawers/private-key', 'nowhere'],
  ['roziv://send', 'nowhere'],
])('leads "%s" of a signed-out user to %s', (url, place) => {
  expect(follow(url, createStore({}, false))).toBe(place);
});

it('stores what links carry for the sheets', () => {
  const store = createStore();
  follow('roziv://wallet-selector?hash_id=h1', store);
  // The hash alone stores nothing: the requester's name must come with it.
  expect(store.getState().walletSelector).toEqual({});

  follow('roziv://wallet-selector?hash_id=h1&requester_name=Send+Shop', store);
  // The send inside the query must not count as a transfer, or parsing would return before the
  // instructions are stored.
  follow('roziv://one-click-connect/transaction/?instructions=%5B%22send%22%5D', store);
  follow('roziv://telegram-connect?token=t1', store);
  follow('roziv://tge-claim', store);
  expect(store.getState()).toMatchObject({
    walletSelector: { hashId: 'h1', requesterName: 'Send Shop' },
    oneClickConnect: { instructions: '["send"]' },
    telegram: { token: 't1' },
    tgeClaim: { showTgeClaim: true },
  });
});

describe('incoming links', () => {
  const signIn = `roziv://login/${KEY}`;
  const wrapped = `https://link.roziv.example/x?continueUrl=${encodeURIComponent(signIn)}`;

  afterEach(() => {
    jest.restoreAllMocks();
    expect(JSON.stringify(readJournal())).not.toContain('4Zx4Zx');
  });

  // A dynamic link goes before a system one, and at the start either is unwrapped from its
  // continueUrl.
  it.each([
    [null, wrapped, signIn],
    [wrapped, 'roziv://profile', signIn],
    [null, 'https://app.roziv.example/grow/jars/3', 'roziv:///grow/home'],
    [null, null, null],
  ])('start the app: dynamic %s, system %s', async (dynamicLink, systemLink, link) => {
    jest.spyOn(dynamicLinks, 'getInitialURL').mockResolvedValue(dynamicLink);
    jest.spyOn(links, 'getInitialURL').mockResolvedValue(systemLink);
    expect(await getInitialLink()).toBe(link);
  });

  it('are tracked without their key and handed on whole; only dynamic ones are unwrapped', () => {
    const senders = [dynamicLinks, links].map((service) => jest.spyOn(service, 'subscribe'));
    const listener = jest.fn();
    const stop = subscribeToLinks(listener);
    // Calls the callback that each service was given, dynamic first, so the listener gets the
    // unwrapped link and then the wrapped one untouched.
    senders.forEach((sender) => sender.mock.calls[0]![0](wrapped));
    stop();
    expect(listener.mock.calls).toEqual([[signIn], [wrapped]]);
    expect(readJournal().map(({ details }) => details)).toContainEqual({
      name: 'app_deeplink_received',
      params: { url: 'roziv://login/' },
    });
  });
});
