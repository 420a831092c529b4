/*
 * Builds the stack of the game's screens and types the parameters with which they are opened. The
 * screens listed here are imported dynamically, each through its own load function. Beside it
 * stand the transition, a mark for screens that are not to be restored later, and the id that
 * tells two openings of one screen apart. The parameter types also go into React Navigation's
 * global list, so the route names there and in the stack have to agree.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { buildSettings } from 'platform/buildSettings';
import { createStack } from 'src/shared/navigation/createStack';
import { oneForEach } from 'src/shared/navigation/screenIds';
import { fade, slideUp } from 'src/shared/navigation/transitions';
import { nftItemRoutes, type NftItemParams } from './nftItemRoutes';
import { getMayPlay } from './store/accessSelectors';
import type { SummaryReading } from './store/battleSummary';
import type { BattleMode } from './store/enums';
import type {
  Arena,
  ArenaTicket,
  BattlePlayer,
  Challenge,
  ChallengeInvitation,
  Legs,
  Player,
} from './store/records';

/** The player and the legs, before a mode is chosen. */
interface Fighter {
  userPlayer: Player;
  userNft: Legs;
}

/**
 * firstStep reads this to choose the transition. Without parameters, or without the flag, the
 * screen fades in.
 */
interface FirstStep {
  /** It is what the game opens with, and not something that comes over the game's home. */
  isAtOnce?: boolean;
}

/**
 * The routes that belong to NftItemParams are spread into the stack below as nftItemRoutes. A
 * plain undefined means that a screen takes no parameters, and a union with undefined that it can
 * be opened without them.
 */
export type NftParams = NftItemParams & {
  Nft: undefined;
  NftGameplay: {
    battlePlayer: BattlePlayer;
    battleId?: string;
    submissionToken?: string;
    /** In Unix seconds. */
    expiresAt?: number;
    arena?: Arena;
    invitationId?: string;
    /**
     * A function can't be written into a saved state. The three screens that take onFinish here
     * are all marked neverSaved.
     */
    onFinish?: () => void;
  };
  BattleModeSelection: Fighter;
  RivalSearch: {
    battlePlayer: BattlePlayer;
    arena: Arena;
    /** A search that is open already. */
    arenaTicket?: ArenaTicket;
  };
  BattleChallenges: { screen?: string } | undefined;
  /**
   * One of token and invitation should be given, since the screen's id is made from them.
   */
  ChallengeAccept: { token?: string; invitation?: ChallengeInvitation; onFinish?: () => void };
  BattleSummary: {
    battleId: string;
    mode: BattleMode;
    invitationId?: string;
    /** Who has run, and with what. */
    user?: BattlePlayer;
    /** Begun before the screen opens. */
    reading?: SummaryReading;
    onFinish?: () => void;
  };
  GameDevMenu: undefined;
  FriendsBattleOnboarding: { battlePlayer?: BattlePlayer } | undefined;
  ChallengeStake: { challengeId: string };
  SendChallenge: { challenge: Challenge; created?: boolean };
  AdLoading: { legsId: string; energyToRestore?: number };
  AdOffer: { legsId: string };
  Leagues: undefined;
  CurrencyExchange: undefined;
  OnboardingStart: FirstStep | undefined;
  OnboardingOpenBox: FirstStep | undefined;
  OnboardingPractice: Fighter & FirstStep;
  OnboardingArena: undefined;
  OnboardingLeagues: undefined;
  /**
   * Here the whole record is handed over and not an id. It would grow old in a saved state, and so
   * LegsInfo and LevelUp are neverSaved too.
   */
  LegsInfo: { legs: Legs };
  LevelUp: { legs: Legs };
};

/**
 * React Navigation takes its default parameter types from this global interface. Only an interface
 * can be merged into it, hence the empty one that extends the type.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends NftParams {}
  }
}

/** What stands open there may be over by the next start: the game's home finds out what is left of it. */
const neverSaved = 'whileOpen';

/** Fades in over the home's loader, which has just come in itself. What the game opens with is there before the loader. */
const firstStep = ({ route: { params } }: { route: { params?: FirstStep } }): StackNavigationOptions =>
  params?.isAtOnce ? { animation: 'none' } : fade;

/**
 * The first screen's module exports its component under another name than the route, so its load
 * function hands it over as Nft. The other load functions here return their module as it is.
 */
export const Navigator = createStack<NftParams>(
  'Nft',
  {
    Nft: { load: () => import('./screens/NftBattle').then(({ NftBattle }) => ({ Nft: NftBattle })) },
    ...nftItemRoutes,
    NftGameplay: { load: () => import('./screens/NftGameplay'), neverSaved },
    BattleModeSelection: {
      load: () => import('./screens/BattleModeSelection'),
      options: slideUp,
      neverSaved,
    },
    RivalSearch: { load: () => import('./screens/RivalSearch/RivalSearch'), options: slideUp, neverSaved },
    BattleChallenges: { load: () => import('./screens/BattleChallenges'), options: slideUp },
    ChallengeAccept: {
      load: () => import('./screens/ChallengeAccept'),
      // The log leads one step further; a link comes from outside.
      options: ({ route: { params = {} } }) => ('invitation' in params ? {} : slideUp),
      neverSaved,
      // Gives each invitation a screen of its own. The token comes before the invitation's id, and
      // the template turns either into text: an invitation with the id 7 and no token gives "7".
      // Unlike the options above, this needs params to be there.
      getId: ({ params: { token, invitation } }) => `${token ?? invitation?.id}`,
    },
    BattleSummary: {
      // The id comes from battleId, so the summaries of two battles are two screens.
      load: () => import('./screens/BattleSummary'),
      neverSaved,
      getId: oneForEach('battleId'),
    },
    GameDevMenu: {
      load: () => import('./screens/GameDevMenu'),
      options: slideUp,
      // Holds only in builds whose settings include the developer menu.
      when: () => buildSettings.hasDevMenu,
    },
    FriendsBattleOnboarding: { load: () => import('./screens/FriendsBattleOnboarding'), neverSaved },
    ChallengeStake: {
      // Two challenges get two stake screens, as the id follows challengeId.
      load: () => import('./screens/ChallengeStake'),
      neverSaved,
      getId: oneForEach('challengeId'),
    },
    SendChallenge: { load: () => import('./screens/SendChallenge'), neverSaved },
    AdLoading: {
      // Keyed by the legs, like AdOffer below, so an ad for one pair doesn't pass for that of
      // another.
      load: () => import('./screens/AdLoading'),
      options: { animation: 'none' },
      neverSaved,
      getId: oneForEach('legsId'),
    },
    AdOffer: { load: () => import('./screens/AdOffer'), neverSaved, getId: oneForEach('legsId') },
    Leagues: { load: () => import('./screens/Leagues') },
    CurrencyExchange: { load: () => import('./screens/CurrencyExchange') },
    OnboardingStart: { load: () => import('./screens/OnboardingStart'), options: firstStep, neverSaved },
    OnboardingOpenBox: { load: () => import('./screens/OnboardingOpenBox'), options: firstStep, neverSaved },
    OnboardingPractice: {
      // Unlike the two steps before it, this one can't be opened without parameters, as it needs
      // the player and the legs. isAtOnce stays optional here too.
      load: () => import('./screens/OnboardingPractice'),
      options: firstStep,
      neverSaved,
    },
    OnboardingArena: { load: () => import('./screens/OnboardingArena') },
    OnboardingLeagues: { load: () => import('./screens/OnboardingLeagues') },
    LegsInfo: { load: () => import('./screens/LegsInfo'), neverSaved },
    LevelUp: { load: () => import('./screens/LevelUp'), neverSaved },
  },
  { mayGoDeeper: getMayPlay, loadsAhead: true },
);
