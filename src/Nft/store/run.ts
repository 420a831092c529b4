import type { HitResult, Step } from '../model/steps';

// The records of one run.

export enum GameStatus {
  IDLE,
  STARTED,
  /** Only now the result is final. */
  FINISHED,
  PAUSED,
  /** The battle's deadline passed during the run. */
  EXPIRED,
}

export interface TapResult {
  /** How much of the tile lay in the target zone, in per cent. */
  overlap: number;
  hitResult: HitResult;
  score: number;
  step: Step;
}

/** The taps that were scored last: at most one for each lane. */
export interface GameInput {
  results: TapResult[];
  score: number;
  /** The best of them. */
  hitResult: HitResult;
}

/** The totals so far. */
export interface GameResult {
  score: number;
  scoreGood: number;
  scorePerfect: number;
  tapsGood: number;
  tapsPerfect: number;
  /** Tiles that were not hit, or not yet. */
  tapsMiss: number;
  /** How much of the run is over, from 0 to 1. */
  progress: number;
  /** Perfect taps, in per cent of all tiles. Those that start a practice run can make it more than 100. */
  accuracy: number;
}
