/** A lane of the road. The values don't follow its order. */
export enum StepDirection {
  left,
  right,
  center,
}

/** A higher value is a better hit. */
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

/** One falling tile. Places are measured downwards from the road's top edge, times in milliseconds of the run's clock. */
export interface Step {
  /** The tile's place in the order in which they fall, from 0. */
  index: number;
  direction: StepDirection;
  type: StepType;
  initialOffset: number;
  targetOffset: number;
  duration: number;
  delay: number;
  /** The picture is drawn the other way round. */
  mirror: boolean;
}

/** What decides how a run's tiles fall; distances are in half tiles. */
export interface StepsTuning {
  steps?: number;
  duration?: number;
  /** How long the last tile falls. All fall alike if it is absent. */
  finalDuration?: number;
  minOffset?: number;
  maxOffset?: number;
  /** Chance of a row with two tiles. */
  doublePercent?: number;
  x2_score_tiles_amount?: number;
  x3_score_tiles_amount?: number;
  x5_score_tiles_amount?: number;
}

/** Both ends are included. */
export const randomInt = (min: number, max: number) => Math.floor(Math.random() * (max - min + 1)) + min;
