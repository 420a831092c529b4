import type { Flash } from 'platform/flash/types';
import type { RaceConfig } from './records';

/** How the next run plays. */
export interface GameConfig {
  /** Set by a developer: no battle changes it. */
  override: boolean;
  /** Tiles in the run. */
  steps: number;
  /** What a tile needs for the length of the road at the start, in milliseconds. */
  duration: number;
  /** The same for the last tile; 0 or none: like the first. */
  finalDuration?: number;
  /** Between two rows, in halves of a tile's height. */
  minOffset: number;
  maxOffset: number;
  /** The share of rows with two tiles. */
  doublePercent: number;
  /** How much of a tile has to overlap the target zone. */
  perfectPercent: number;
  goodPercent: number;
  /** Only shown to developers. */
  tappableAreaMultiplier: number;
  /** A tile that was hit stays for `showDuration` and then fades, in milliseconds. */
  fadeoutDuration: number;
  showDuration?: number;
  simultaneousHitsDuration: number;
  /** Tiles that score double. */
  x2_score_tiles_amount: number;
  x3_score_tiles_amount: number;
  x5_score_tiles_amount: number;
  debugUi?: boolean;
}

export const defaultGameConfig: GameConfig = {
  override: false,
  steps: 45,
  duration: 3000,
  minOffset: 2,
  maxOffset: 6,
  doublePercent: 5,
  perfectPercent: 80,
  goodPercent: 65,
  tappableAreaMultiplier: 1,
  fadeoutDuration: 400,
  simultaneousHitsDuration: 300,
  showDuration: 200,
  x2_score_tiles_amount: 0,
  x3_score_tiles_amount: 0,
  x5_score_tiles_amount: 0,
};

/** How long a scored tap shows, on its tile and on the road. */
export const getFlash = ({ showDuration = 200, fadeoutDuration }: GameConfig): Flash => ({
  hold: showDuration,
  fade: fadeoutDuration,
});

/** What a battle sets. */
export const fromRaceConfig = (race: RaceConfig): Partial<GameConfig> => ({
  steps: race.steps,
  duration: race.tile_onscreen_duration_ms,
  finalDuration: race.tile_onscreen_duration_end_ms,
  minOffset: race.min_tile_distance,
  maxOffset: race.max_tile_distance,
  doublePercent: race.double_tile_percent,
  goodPercent: race.good_overlap_percent,
  perfectPercent: race.perfect_overlap_percent,
  tappableAreaMultiplier: race.tappable_area_multiplier ?? 1,
  fadeoutDuration: race.fadeout_duration_ms ?? 400,
  simultaneousHitsDuration: race.simultaneous_taps_duration_ms ?? 300,
  x2_score_tiles_amount: race.x2_score_tiles_amount ?? 0,
  x3_score_tiles_amount: race.x3_score_tiles_amount ?? 0,
  x5_score_tiles_amount: race.x5_score_tiles_amount ?? 0,
});
