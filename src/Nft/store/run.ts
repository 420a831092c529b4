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

/** A lane. */
export enum StepDirection {
  left,
  right,
  center,
}

/** A better result is a higher number. */
export enum HitResult {
  miss,
  good,
  perfect,
}

/** What a tile's score is multiplied by. */
export enum StepType {
  normal,
  x2,
  x3,
  x5,
}

/** One falling tile. Times are milliseconds of the run's clock, places points below the road's upper edge. */
export interface Step {
  /** In the run, from 0. */
  index: number;
  direction: StepDirection;
  type: StepType;
  initialOffset: number;
  targetOffset: number;
  duration: number;
  /** When the fall starts. */
  delay: number;
  /** The picture is drawn mirrored. */
  mirror: boolean;
}

export interface TapResult {
  /** In per cent. */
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
  /** From 0 to 1. */
  progress: number;
  /** Perfect taps, in per cent of all tiles. */
  accuracy: number;
}
