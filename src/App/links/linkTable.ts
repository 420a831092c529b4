/*
 * Builds the table by which React Navigation turns a link's path into nested routes. Constant
 * parts describe single tabs, and getLinkTable picks among them by three conditions, so that an
 * address such as portfolio or rewards keeps working whichever tab serves it. Paths of nested
 * screens are joined to those of their parents, and a navigator without a path adds nothing to the
 * address.
 */
import type { PathConfigMap } from '@react-navigation/native';
import type { HomeParams } from 'src/Dashboard/Navigator';
import type { MultichainPortfolioParams } from 'src/MultichainPortfolio/Navigator';
import type { NftParams } from 'src/Nft/Navigator';
import type { TabParams } from '../components/Tabs';

/** Declares a part of the table, whose route names are checked against these parameters. */
const deeplinks = <Params extends object>(screens: PathConfigMap<Params>) => screens;

/**
 * Kept apart because its place varies: it sits in the play hub when there is one and in the home
 * tab otherwise. Neither tab has a path, so the address stays trivia.
 */
const trivia = deeplinks<Pick<HomeParams, 'TriviaNavigator'>>({
  TriviaNavigator: { path: 'trivia', screens: { TriviaRoot: '' } },
});

/**
 * The tab has no path, so these addresses start at the root. For example, learn/lesson/5 passes
 * through LearnNavigator and LessonNavigator to Lesson with the id '5'.
 */
const home = deeplinks<HomeParams & { RavovozodConnected: undefined }>({
  Home: 'home/:popupType?',
  Profile: 'profile',
  ExchangePlaceholder: 'swap',
  MintingCurve: 'minting-curve',
  Socials: 'socials',
  Onboarding: 'onboarding',
  SeedPhraseImprove: 'secret-phrase',
  Vote: 'vote/:pollId',
  Votes: 'votes',
  Topic: 'topic/:topicId',
  LearnNavigator: {
    path: 'learn',
    screens: {
      Learn: '',
      LessonNavigator: { screens: { Lesson: 'lesson/:id' } },
      QuestNavigator: { screens: { Quest: 'quest/:id' } },
    },
  },
  // No screen: the link leads home, where a sheet greets it.
  RavovozodConnected: 'ravovozod-connected',
});

/**
 * Tabs that exist under all conditions. An initialRouteName puts that screen beneath the one a
 * link opens, so grow/withdraw/3 leaves Grow to go back to. EmailValidation is spread in because
 * TabParams knows no such screen and a plain key would fail the type check.
 */
const lastingTabs = deeplinks<TabParams>({
  AuthTab: {
    initialRouteName: 'Login',
    screens: {
      UniversalLogin: 'login/:pk?',
      OnboardingEmail: 'onboarding/email-activation',
      // No screen: the link only brings the user back from the mail app.
      ...{ EmailValidation: 'email-validation' },
    },
  },
  GrowTab: {
    path: 'grow',
    initialRouteName: 'Grow',
    screens: {
      Grow: 'home',
      Category: 'category/:category?',
      Product: 'defi_product/:productId',
      JarsClaim: 'claim',
      JarsRegrow: 'restake_all',
      JarWithdraw: 'withdraw/:jarIndex',
      CeFiJarWithdraw: 'withdraw-cefi/:depositId',
      CreateGrowNavigator: {
        screens: { GrowSelectDuration: 'duration', JarSelectAmount: 'product/:productId' },
      },
    },
  },
  RewardsHubTab: {
    path: 'rewards-hub',
    initialRouteName: 'RewardsHub',
    screens: { RewardsHub: { path: '', screens: { Grow: 'grow', Rewards: 'rewards' } } },
  },
});

/**
 * Shared by both portfolio variants, which puts it under portfolio/xchain-transfer. The amount
 * step needs all three of its parameters, while the address step also opens without a symbol.
 */
const crossChainTransfer = deeplinks<Pick<MultichainPortfolioParams, 'MultichainSendNavigator'>>({
  MultichainSendNavigator: {
    path: 'xchain-transfer',
    initialRouteName: 'InputToken',
    screens: {
      InputToken: '',
      InputAddress: 'address/:symbol?',
      InputAmount: 'amount/:symbol/:networkId/:address',
    },
  },
});

const portfolio = deeplinks<TabParams>({
  PortfolioTab: {
    path: 'portfolio',
    initialRouteName: 'Portfolio',
    screens: {
      Portfolio: '',
      TokenDetailsNavigator: { screens: { TokenDetails: 'token/:symbol' } },
      ...crossChainTransfer,
      TradeNavigator: 'trade',
    },
  },
});

/**
 * Takes the place of portfolio under the same key and path. The address portfolio/token/:symbol
 * stays valid but leads to MultichainToken instead of TokenDetails.
 */
const multichainPortfolio = deeplinks<TabParams>({
  PortfolioTab: {
    path: 'portfolio',
    initialRouteName: 'Portfolio',
    screens: { Portfolio: '', MultichainToken: 'token/:symbol', ...crossChainTransfer },
  },
});

/** The portfolio over several chains holds no trades of its own. */
const trades = deeplinks<HomeParams>({ TradeNavigator: 'portfolio/trade' });

const prizeDraws = deeplinks<TabParams>({
  RewardsTab: {
    path: 'rewards',
    initialRouteName: 'Rewards',
    screens: { Rewards: '', RewardDetails: 'offer/:id' },
  },
});

/**
 * Answers the same rewards and rewards/offer/:id addresses as prizeDraws, and adds more. The list
 * at rewards/redeemable and the details at rewards/redeemable/7 differ only by the id.
 */
const offers = deeplinks<TabParams>({
  RewardsV2Tab: {
    path: 'rewards',
    initialRouteName: 'RewardsV2',
    screens: {
      RewardsV2: { screens: { Rewards: '', RedeemableRewards: 'redeemable', History: 'history' } },
      RewardDetails: 'offer/:id',
      RedeemableRewardDetails: 'redeemable/:id',
      Instructions: 'history/:offerId/:purchaseId',
    },
  },
});

/**
 * Stands either as a tab of its own or inside the play hub. Its path is set here, so
 * hero/invite/:token is the same in both places.
 */
const hero = deeplinks<Pick<TabParams, 'NftTab'>>({
  NftTab: {
    path: 'hero',
    initialRouteName: 'Nft',
    screens: deeplinks<NftParams>({
      Nft: '',
      OnboardingOpenBox: 'claim_box',
      ChallengeAccept: 'invite/:token',
    }),
  },
});

/**
 * The tab itself has no path: a prefix here would change the hero and trivia addresses whenever
 * the hub is switched on.
 */
const playHub = deeplinks<TabParams>({
  PlayHubTab: {
    initialRouteName: 'PlayHub',
    screens: {
      PlayHub: 'play-hub',
      ...hero,
      ...trivia,
      RozivAiNavigator: { path: 'roziv-ai', screens: { RozivAiRoot: '' } },
    },
  },
});

type LinkConditions = Record<'hasOffers' | 'hasPlayHub' | 'hasOtherChains', boolean>;

/** The routes to which paths lead, for the tabs that exist. */
export function getLinkTable({ hasOffers, hasPlayHub, hasOtherChains }: LinkConditions) {
  // Exactly one variant of each pair may go in, since both claim the same addresses. A condition
  // that is false spreads nothing. Trades join the home tab under their full path portfolio/trade,
  // because the multichain portfolio has no such screen.
  const tabs = deeplinks<TabParams>({
    ...lastingTabs,
    HomeTab: {
      initialRouteName: 'Home',
      screens: { ...home, ...(!hasPlayHub && trivia), ...(hasOtherChains && trades) },
    },
    ...(hasOtherChains ? multichainPortfolio : portfolio),
    ...(hasOffers ? offers : prizeDraws),
    ...(hasPlayHub ? playHub : hero),
  });
  // App and Tabs add no path, so tab addresses begin at the root, next to the drawers. App as the
  // initial route lies beneath a drawer that a link opens, so closing it leads into the app.
  return {
    initialRouteName: 'App',
    screens: deeplinks<ReactNavigation.RootParamList>({
      TopUp: 'drawers/topup',
      AddMagicKey: 'drawers/add-magic-key',
      LogOut: 'drawers/logout',
      ViewPrivateKey: 'drawers/private-key',
      ClaimAll: 'drawers/claim-all',
      RavovozodConnect: 'ravovozod-connect',
      App: {
        path: '',
        initialRouteName: 'Tabs',
        screens: {
          Tabs: { screens: tabs },
          Modals: { screens: { BalanceBoostersOffer: 'modals/balance-boosters-offer' } },
        },
      },
    }),
  };
}
