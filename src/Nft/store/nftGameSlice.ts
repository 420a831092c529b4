import { createSlice } from '@reduxjs/toolkit';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import type { ServerErrorBody } from 'src/utils/errorHelpers';
import { getPlayer } from './heroRequests';
import type { OnboardingStep, Player } from './records';

/** Stages are compared by their numbers. */
export enum OnboardingStage {
  UNAVAILABLE,
  ONBOARDING,
  OPEN_BOX,
  DEMO_BATTLES,
  ARENA_TRAINING,
  BATTLE_COINS_GIFT,
  LIMITED_GAME_MODES,
  LIMITED_EXCHANGES,
  COMPLETED,
}

export interface NftGameState {
  player?: Player;
  onboardingStage: OnboardingStage;
  /** The game's intro was passed. */
  onboardingShown: boolean;
}

const initialState: NftGameState = { onboardingStage: OnboardingStage.UNAVAILABLE, onboardingShown: false };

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
  const stage = (player && STAGES[player.onboarding_step]) ?? OnboardingStage.UNAVAILABLE;
  return stage === OnboardingStage.OPEN_BOX && !onboardingShown ? OnboardingStage.ONBOARDING : stage;
}

const isNotFound = (body: unknown) =>
  (body as Partial<ServerErrorBody> | undefined)?.errors?.some(({ status }) => status === 404);

const slice = createSlice({
  name: 'nftGame',
  initialState,
  reducers: {
    setOnboardingShown(state) {
      state.onboardingShown = true;
      state.onboardingStage = getOnboardingStage(state);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(getPlayer.fulfilled, (state, { payload }) => {
        state.player = payload ?? undefined;
        if (payload) state.onboardingStage = getOnboardingStage(state);
      })
      .addCase(getPlayer.rejected, (state, { payload }) => {
        if (!isNotFound(payload)) return;
        state.onboardingStage = OnboardingStage.ONBOARDING;
        state.onboardingShown = false;
      }),
});

export const nftGameActions = slice.actions;
export const nftGameReducer = persistSlice<NftGameState>(
  { key: 'nftGame', version: 1, whitelist: ['player', 'onboardingStage', 'onboardingShown'] },
  slice.reducer,
);
