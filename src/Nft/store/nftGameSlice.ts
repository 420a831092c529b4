/*
 * Holds the game's state: player and onboarding stage, lists of arenas and friends battles, tuning
 * and result of a run, and hints already shown. Answers of the requests arrive through
 * extraReducers; screens send the plain actions. Reads of the player are tracked in playerReads,
 * so that one overtaken by a newer change is ignored. The stage is worked out from the player's
 * step and onboardingShown whenever either is set. persistSlice saves the state, apart from the
 * reads under way and the current run.
 */
import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { buildSettings } from 'platform/buildSettings';
import { persistSlice } from 'src/shared/store/persistence';
import { beginRead, endRead, overtakeReads, type WithReads } from 'src/shared/store/reads';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { ChallengeState, type OnboardingStep } from './enums';
import { defaultGameConfig, fromRaceConfig, type GameConfig } from './gameConfig';
import { heroApi } from './heroApi';
import {
  acceptChallenge,
  archiveChallengeInvitations,
  archiveChallenges,
  claimFreeRecharge,
  createArenaTrainingBattle,
  createChallenge,
  createDemoBattle,
  createPlayer,
  exchangeMatchedArenaTicket,
  getArenaBattle,
  getArenas,
  getBattleConfigs,
  getChallengeInvitations,
  getChallenges,
  getPlayer,
  levelUpLegs,
  retryChallenge,
} from './heroRequests';
import type { Arena, BattleConfigs, Challenge, ChallengeInvitation, Player, RaceConfig } from './records';
import { isRefusedFor } from './refusals';
import { GameStatus, type GameInput, type GameResult } from './run';

/** Stages are compared by their numbers. */
export enum OnboardingStage {
  /**
   * The lowest stage, so a comparison such as stage >= OPEN_BOX fails as long as nothing is known
   * of the player.
   */
  UNAVAILABLE,
  /**
   * Has no step of its own on the server: it stands for a user without a player, or one at the
   * first step who hasn't passed the intro.
   */
  ONBOARDING,
  OPEN_BOX,
  DEMO_BATTLES,
  ARENA_TRAINING,
  BATTLE_COINS_GIFT,
  LIMITED_GAME_MODES,
  LIMITED_EXCHANGES,
  COMPLETED,
}

/** The game's tooltips. Those that open by themselves do so once. */
export const TooltipType = {
  NONE: 'none',
  POWER: 'power',
  ENERGY: 'energy',
  STEPS: 'steps',
  ENERGY_COOLDOWN: 'energy_cooldown',
  BATTLE_LOG: 'battle_log',
  JOIN_BATTLE: 'join_battle',
  EXCHANGE_LIMITED: 'exchange_limited',
  EXCHANGE_DISABLED: 'exchange_disabled',
  MODE_ARENA: 'mode_arena',
  MODE_ARENA_UNLOCKED: 'mode_arena_unlocked',
  MODE_FRIENDS: 'mode_friends',
  LEAGUES: 'leagues',
  TOURNAMENTS: 'tournaments',
  CLAIM_BC: 'claim_bc',
  LEVEL_UP_READY: 'level_up_ready',
} as const;
/**
 * Shares its name with the object above, so one import serves for both the values and the type.
 */
export type TooltipType = (typeof TooltipType)[keyof typeof TooltipType];

interface PaidOut {
  battles: string[];
  invitations: string[];
}

/**
 * Apart from the fields blacklisted at the end, this is what is saved on the phone. A change to
 * the shape of a saved field has to reckon with states saved before it.
 */
export interface NftGameState {
  config: GameConfig;
  player?: Player;
  /**
   * The reads of the player under way. beginRead, endRead and overtakeReads keep them.
   */
  playerReads: WithReads;
  battleConfigs?: BattleConfigs;
  arenas: Arena[];
  invitations: ChallengeInvitation[];
  /** Friends battles that the player has made. */
  battles: Challenge[];
  /** What has paid out and is yet to be archived: the log no longer shows it. By their ids. */
  paidOut: PaidOut;
  /**
   * Both flags are raised by the reducers when a list brings news, and lowered by the actions that
   * set them.
   */
  hasSentBattlesUpdates: boolean;
  hasReceivedBattlesUpdates: boolean;
  /**
   * Derived, but stored: whatever changes player or onboardingShown has to set it again.
   */
  onboardingStage: OnboardingStage;
  /** The game's intro was passed. */
  onboardingShown: boolean;
  friendsBattleOnboardingShown: boolean;
  /**
   * Has an entry for a shown tooltip and none for the others.
   */
  tooltipShownMap: Partial<Record<TooltipType, true>>;
  nftZoomHintShown: boolean;
  sentTabSwipeAnimationShown: boolean;
  /** The token that the last arena ticket was exchanged for. */
  scoreSubmissionToken: string;
  gameStatus: GameStatus;
  gameInput?: GameInput;
  gameResult?: GameResult;
}

/**
 * resetState puts this very object back, so a new field is reset too as soon as it has its start
 * here. The optional fields are left out and so become undefined.
 */
const initialState: NftGameState = {
  config: defaultGameConfig,
  playerReads: { reads: [] },
  arenas: [],
  invitations: [],
  battles: [],
  paidOut: { battles: [], invitations: [] },
  hasSentBattlesUpdates: false,
  hasReceivedBattlesUpdates: false,
  onboardingStage: OnboardingStage.UNAVAILABLE,
  onboardingShown: false,
  friendsBattleOnboardingShown: false,
  tooltipShownMap: {},
  nftZoomHintShown: false,
  sentTabSwipeAnimationShown: false,
  scoreSubmissionToken: '',
  gameStatus: GameStatus.IDLE,
};

/**
 * Record demands an entry for each known step, so a new step in the type won't compile without its
 * stage. The order here means nothing: the numbers of the enum rank the stages.
 */
const STAGES: Record<OnboardingStep, OnboardingStage> = {
  legs_acquisition: OnboardingStage.OPEN_BOX,
  demo_battles: OnboardingStage.DEMO_BATTLES,
  battle_coins_acquisition: OnboardingStage.BATTLE_COINS_GIFT,
  arena_training: OnboardingStage.ARENA_TRAINING,
  limited_game_modes: OnboardingStage.LIMITED_GAME_MODES,
  limited_exchanges: OnboardingStage.LIMITED_EXCHANGES,
  completed: OnboardingStage.COMPLETED,
};

function getOnboardingStage({ player, onboardingShown }: NftGameState): OnboardingStage {
  // The server may send a step that isn't in the table, as 'moon_landing' in the tests. The lookup
  // then gives undefined, as a missing player does, and both end as UNAVAILABLE.
  const stage = (player && STAGES[player.onboarding_step]) ?? OnboardingStage.UNAVAILABLE;
  // At legs_acquisition the table gives OPEN_BOX, but until the intro was passed the stage is
  // ONBOARDING. Later steps don't ask for the intro.
  return stage === OnboardingStage.OPEN_BOX && !onboardingShown ? OnboardingStage.ONBOARDING : stage;
}

/** A new player is shown everything anew. */
function restartOnboarding(state: NftGameState): void {
  state.onboardingStage = OnboardingStage.ONBOARDING;
  // Without this, a player made next would skip the intro and start at OPEN_BOX.
  state.onboardingShown = false;
  state.tooltipShownMap = {};
  state.friendsBattleOnboardingShown = false;
  // The arenas belonged to an earlier player. The list stays empty until getArenas is answered.
  state.arenas = [];
}

/**
 * Takes a player from a read, a creation or a claimed gift. Null clears the player but leaves the
 * stage as it was.
 */
function keepPlayer(state: NftGameState, player: Player | null): void {
  state.player = player ?? undefined;
  if (!player) return;
  // Has to follow the assignment above, since getOnboardingStage reads the player from the state.
  state.onboardingStage = getOnboardingStage(state);
  // A player at the first step who hasn't passed the intro is treated like a new one, and hints
  // shown so far are forgotten.
  if (state.onboardingStage === OnboardingStage.ONBOARDING) restartOnboarding(state);
}

const countCompleted = (invitations: ChallengeInvitation[]) =>
  invitations.filter(({ status }) => status === 'completed').length;
const countPlayed = (battles: Challenge[]) =>
  battles.filter(({ state }) => state === ChallengeState.completed).length;

/**
 * Strikes out what has been archived: ['a', 'b'] without ['b'] leaves ['a'].
 */
const without = (ids: string[], archived: string[]) => ids.filter((id) => !archived.includes(id));
/**
 * Filters a list from the server by the ids that have paid out. A null list counts as an empty
 * one.
 */
const listWithout = <Item extends { id: string }>(paidOut: string[], listed: Item[] | null) =>
  (listed ?? []).filter(({ id }) => !paidOut.includes(id));

/**
 * Makes a reducer for one field of the config. The type parameter ties the payload to that field,
 * so setSteps can't be given a boolean.
 */
const setConfigField =
  <Field extends keyof GameConfig>(field: Field) =>
  ({ config }: NftGameState, { payload }: PayloadAction<GameConfig[Field]>) => {
    // Writes to Immer's draft. The saved state itself isn't mutated.
    config[field] = payload;
  };

/** Only a developer's build keeps a developer's tuning. */
function takeRaceConfig(
  { config }: NftGameState,
  { payload }: PayloadAction<{ race_config?: RaceConfig | null }>,
): void {
  // An override may be set in the state of a build without the menu. It is ignored there, as in
  // getNftGameConfig, so that the battle's tuning applies.
  const isOverridden = buildSettings.hasDevMenu && config.override;
  // Assigns over the existing config, so a field that fromRaceConfig doesn't give, such as
  // showDuration, keeps its value. Without a race_config the whole tuning of the run before stays.
  if (!isOverridden && payload.race_config) Object.assign(config, fromRaceConfig(payload.race_config));
}

const slice = createSlice({
  name: 'nftGame',
  initialState,
  reducers: {
    // Replaces the config as a whole, override and debugUi included.
    setConfig(state, { payload }: PayloadAction<GameConfig>) {
      state.config = payload;
    },
    /** The next run is that battle's. */
    takeRaceConfig,
    setDebugUi: setConfigField('debugUi'),
    setOverride: setConfigField('override'),
    setMinOffset: setConfigField('minOffset'),
    setMaxOffset: setConfigField('maxOffset'),
    setDuration: setConfigField('duration'),
    setFinalDuration: setConfigField('finalDuration'),
    setSteps: setConfigField('steps'),
    setDoublePercent: setConfigField('doublePercent'),
    setPerfectPercent: setConfigField('perfectPercent'),
    setGoodPercent: setConfigField('goodPercent'),
    setTappableAreaMultiplier: setConfigField('tappableAreaMultiplier'),
    setFadeoutDuration: setConfigField('fadeoutDuration'),
    setShowDuration: setConfigField('showDuration'),
    setSimultaneousHitsDuration: setConfigField('simultaneousHitsDuration'),
    setX2StepsCountDuration: setConfigField('x2_score_tiles_amount'),
    setX3StepsCountDuration: setConfigField('x3_score_tiles_amount'),
    setX5StepsCountDuration: setConfigField('x5_score_tiles_amount'),

    setGameStatus(state, { payload }: PayloadAction<GameStatus>) {
      state.gameStatus = payload;
    },
    /** The last input stays if there is no new one. */
    setGameInputAndResult(state, { payload }: PayloadAction<{ result: GameResult; input?: GameInput }>) {
      // Set without a condition, so that a result never lags behind, whereas the input below may
      // be missing.
      state.gameResult = payload.result;
      if (payload.input) state.gameInput = payload.input;
    },
    setGameResult(state, { payload }: PayloadAction<GameResult | undefined>) {
      state.gameResult = payload;
    },
    setGameInput(state, { payload }: PayloadAction<GameInput | undefined>) {
      state.gameInput = payload;
    },
    // Clears the run but leaves the config, so a tuning taken from a battle before the reset still
    // applies.
    resetGame(state) {
      state.gameStatus = GameStatus.IDLE;
      delete state.gameResult;
      delete state.gameInput;
    },

    setTooltipShown({ tooltipShownMap }, { payload }: PayloadAction<TooltipType>) {
      tooltipShownMap[payload] = true;
    },
    // Lets the tooltips open by themselves again. The other hints have their own flags and aren't
    // touched.
    resetTooltips(state) {
      state.tooltipShownMap = {};
    },
    setNftZoomHintShown(state) {
      state.nftZoomHintShown = true;
    },
    setSentTabSwipeAnimationShown(state) {
      state.sentTabSwipeAnimationShown = true;
    },
    // Adds ids alone. The battles stay in the lists of the state until the next read of the list
    // filters them out.
    notePaidOut({ paidOut }, { payload }: PayloadAction<Partial<PaidOut>>) {
      // Either list may be missing from the payload: { battles: ['a'] } leaves the invitations as
      // they are.
      paidOut.battles.push(...(payload.battles ?? []));
      paidOut.invitations.push(...(payload.invitations ?? []));
    },
    setHasSentBattlesUpdates(state, { payload }: PayloadAction<boolean>) {
      state.hasSentBattlesUpdates = payload;
    },
    setHasReceivedBattlesUpdates(state, { payload }: PayloadAction<boolean>) {
      state.hasReceivedBattlesUpdates = payload;
    },
    setOnboardingShown(state) {
      state.onboardingShown = true;
      // Moves a player at the first step from ONBOARDING to OPEN_BOX. A player further on keeps
      // the stage.
      state.onboardingStage = getOnboardingStage(state);
    },
    setFriendsBattleOnboardingShown(state) {
      state.friendsBattleOnboardingShown = true;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(getBattleConfigs.fulfilled, (state, { payload }) => {
        state.battleConfigs = payload;
      })
      .addCase(getChallengeInvitations.fulfilled, (state, { payload }) => {
        // Counted before the list is replaced, as afterwards the old number is gone.
        const before = countCompleted(state.invitations);
        state.invitations = listWithout(state.paidOut.invitations, payload);
        // Can raise the flag but not lower it: a later read without news must not wipe out a badge
        // that nobody has seen. From 1 completed to 2 raises it, from 2 to 1 does nothing.
        if (countCompleted(state.invitations) > before) state.hasReceivedBattlesUpdates = true;
      })
      .addCase(getChallenges.fulfilled, (state, { payload }) => {
        const before = countPlayed(state.battles);
        // Filtered before the count below, so a battle that has paid out raises no badge.
        state.battles = listWithout(state.paidOut.battles, payload);
        const hasNews =
          countPlayed(state.battles) > before ||
          // A battle without a wager shows nothing.
          state.battles.some((battle) => battle.state === ChallengeState.expired && battle.stake !== 0);
        // An expired battle with a wager is no matter of growing counts: it is news in each read
        // that lists it.
        if (hasNews) state.hasSentBattlesUpdates = true;
      })
      .addCase(archiveChallenges.fulfilled, ({ paidOut }, { meta }) => {
        // The ids come from the request's argument, since its answer is empty. Others noted in the
        // meantime remain.
        paidOut.battles = without(paidOut.battles, meta.arg.challengeIds);
      })
      .addCase(archiveChallengeInvitations.fulfilled, ({ paidOut }, { meta }) => {
        paidOut.invitations = without(paidOut.invitations, meta.arg.invitationIds);
      })
      .addCase(getArenas.fulfilled, (state, { payload }) => {
        // The server's null becomes an empty list, so readers can always iterate over it.
        state.arenas = payload ?? [];
      })
      .addCase(exchangeMatchedArenaTicket.fulfilled, (state, { payload }) => {
        // Stays until another ticket is exchanged or the state is reset. It isn't blacklisted
        // below, so it is saved as well.
        state.scoreSubmissionToken = payload;
      })
      .addCase(getPlayer.pending, (state, action) => beginRead(state.playerReads, action))
      .addCase(getPlayer.fulfilled, (state, action) => {
        // The read is closed in any case, but its player is kept only if nothing has overtaken it.
        if (endRead(state.playerReads, action)) keepPlayer(state, action.payload);
      })
      .addCase(getPlayer.rejected, (state, action) => {
        // endRead stands first so that a read is closed on every failure, a lost network included.
        // A 404 alone means that there is no player; with other failures the player and the stage
        // stay.
        if (endRead(state.playerReads, action) && isRefusedFor(action.payload, 404)) restartOnboarding(state);
      })
      .addMatcher(
        isAnyOf(createPlayer.fulfilled, heroApi.endpoints.claimBattleCoinsGift.matchFulfilled),
        (state, { payload }) => {
          // These answers hold the newest player. Reads begun before them may bring an older one,
          // so they are written off first.
          overtakeReads(state.playerReads);
          keepPlayer(state, payload);
        },
      )
      // They change the player too: whoever sends them reads the player again.
      .addMatcher(isAnyOf(levelUpLegs.fulfilled, claimFreeRecharge.fulfilled), (state) =>
        overtakeReads(state.playerReads),
      )
      .addMatcher(
        isAnyOf(
          createDemoBattle.fulfilled,
          createChallenge.fulfilled,
          retryChallenge.fulfilled,
          acceptChallenge.fulfilled,
          getArenaBattle.fulfilled,
          createArenaTrainingBattle.fulfilled,
        ),
        takeRaceConfig,
      ),
});

/**
 * The setters below are taken out by name for isPassing, which needs them as matchers.
 */
export const nftGameActions = slice.actions;
const { setGameStatus, setGameInputAndResult, setGameResult, setGameInput } = nftGameActions;

/**
 * The run and the reads under way are left out of what is saved, as neither can go on after a
 * restart. An action may stand in isPassing as long as it writes to blacklisted fields alone, as
 * these four do. One that also changes a saved field has to stay out, or that change might not be
 * saved.
 */
export const nftGameReducer = persistSlice<NftGameState>(
  {
    key: 'nftGame',
    version: 1,
    blacklist: ['playerReads', 'gameStatus', 'gameInput', 'gameResult'],
    // They come with every tap of a run, and change nothing that is saved.
    isPassing: isAnyOf(setGameStatus, setGameInputAndResult, setGameResult, setGameInput),
  },
  slice.reducer,
);
