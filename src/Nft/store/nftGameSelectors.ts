/*
 * Reads the nftGame slice for screens. Most selectors hand out a stored field as it is, so its
 * reference changes when the reducer changes it. getNftGameConfig may build a new object, and is
 * memoized so that an unchanged config gives the same one and doesn't render its readers again.
 * Others derive a flag or hold a value back.
 */
import { createSelector } from '@reduxjs/toolkit';
import { buildSettings } from 'platform/buildSettings';
import type { RootState } from 'src/App/store/rootReducer';
import type { GameConfig } from './gameConfig';
import type { TooltipType } from './nftGameSlice';
import { GameStatus } from './run';

/**
 * Undefined until a read or a creation of the player has succeeded.
 */
export const getPlayer = (state: RootState) => state.nftGame.player;
export const getOnboardingStage = (state: RootState) => state.nftGame.onboardingStage;
export const getArenas = (state: RootState) => state.nftGame.arenas;
/**
 * Undefined until getBattleConfigs has been answered.
 */
export const getBattleConfigs = (state: RootState) => state.nftGame.battleConfigs;

/** What a developer has switched on counts in builds with a menu to switch it off again. */
export const getNftGameConfig = createSelector(
  [(state: RootState) => state.nftGame.config],
  (config): GameConfig =>
    buildSettings.hasDevMenu ? config : { ...config, override: false, debugUi: false },
);
export const getNftGameStatus = (state: RootState) => state.nftGame.gameStatus;
export const getNftGameInput = (state: RootState) => state.nftGame.gameInput;
export const getNftGameResult = (state: RootState) => state.nftGame.gameResult;
/** Only once the run is over. */
export const getFinalGameResult = ({ nftGame }: RootState) =>
  nftGame.gameStatus === GameStatus.FINISHED ? nftGame.gameResult : undefined;

/**
 * Both lists already lack what was noted as paid out before their last read.
 */
export const getInvitations = (state: RootState) => state.nftGame.invitations;
export const getBattles = (state: RootState) => state.nftGame.battles;
/** Whether the friends battles' log has a badge. */
export const getHasBattlesUpdates = ({ nftGame }: RootState) =>
  nftGame.hasSentBattlesUpdates || nftGame.hasReceivedBattlesUpdates;

export const getShownTooltips = (state: RootState) => state.nftGame.tooltipShownMap;
/**
 * The map holds true or no entry, so a tooltip never shown gives false, not undefined.
 */
export const getTooltipShown = (state: RootState, type: TooltipType) =>
  state.nftGame.tooltipShownMap[type] === true;
export const getNftZoomShownState = (state: RootState) => state.nftGame.nftZoomHintShown;
export const getSentTabSwipeAnimationShown = (state: RootState) => state.nftGame.sentTabSwipeAnimationShown;
export const getFriendsBattleOnboardingShown = (state: RootState) =>
  state.nftGame.friendsBattleOnboardingShown;
