import { Easing } from 'react-native-reanimated';
import type { TapResult } from '../store/run';
import { HitResult, StepType, type Step, type StepDirection } from './steps';

/** Starts slowly and falls faster and faster. */
const fall = Easing.bezierFn(0.35, 0, 1, 1);

/** Where the road and the target zone lie: edges and heights in one scale, measured from the road's top edge. */
export interface Road {
  height: number;
  /** The target zone's upper edge. */
  targetTop: number;
  /** The height of a tile, and of the target zone. */
  stepSize: number;
}

/** Places a road of that height. */
export const measureRoad = (height: number): Road => ({
  height,
  targetTop: Math.round(height * 0.5740740741),
  stepSize: Math.round(height * 0.200617284),
});

/** Fingers that are meant to land together do so within this time. */
export const BATCH_MS = 16;

export interface HitRules {
  perfectPercent?: number;
  goodPercent?: number;
}

/** A tile's upper edge at a share of its time on the road. */
export function getPositionAt({ initialOffset, targetOffset }: Step, share: number): number {
  'worklet';
  return initialOffset + fall(share) * (targetOffset - initialOffset);
}

/** The same at a time of the run's clock. It follows from the clock alone, however late a frame is. */
export const getPosition = (step: Step, time: number): number =>
  getPositionAt(step, Math.min(Math.max((time - step.delay) / step.duration, 0), 1));

/** When the tile lies in the middle of the target zone. */
export function getPerfectTime(step: Step, { targetTop }: Road): number {
  let [before, after] = [step.delay, step.delay + step.duration];
  while (after - before > 0.1) {
    const middle = (before + after) / 2;
    if (getPosition(step, middle) < targetTop) before = middle;
    else after = middle;
  }
  return before;
}

/** Over this way below the road's upper edge a tile fades in; it can't be hit before it is there. */
export const FADE_IN_WAY = 60;

/**
 * The tile that a tap on a lane hits: the nearest to the target zone of those that are whole on the road. `steps` are the
 * tiles that can still be hit, in the order of their indexes.
 */
export function findClosestStep(
  steps: readonly Step[],
  direction: StepDirection,
  time: number,
  road: Road,
): Step | undefined {
  let closest: Step | undefined;
  let best = 0;
  for (const step of steps.filter((one) => one.direction === direction)) {
    const closeness = getCloseness(getPosition(step, time), road);
    if (closeness > best) [closest, best] = [step, closeness];
    else if (best !== 0) break;
  }
  return closest;
}

const getDistance = (position: number, { targetTop }: Road) => Math.abs(position - targetTop);

function getCloseness(position: number, road: Road): number {
  const { height, stepSize } = road;
  const isWhole = position >= FADE_IN_WAY && position >= stepSize / 2 && position + stepSize <= height;
  return isWhole ? Math.round((1 - getDistance(position, road) / (2 * stepSize)) * 100) : 0;
}

/** Grades a tile that was stopped at a time of the run's clock. */
export function judgeHit(
  step: Step,
  time: number,
  { road, rules, stepBoost }: { road: Road; rules: HitRules; stepBoost: number },
): TapResult {
  const { perfectPercent = 80, goodPercent = 65 } = rules;
  const distance = getDistance(getPosition(step, time), road);
  const overlap = Math.max(0, Math.round((1 - distance / road.stepSize) * 100));
  const hitResult =
    overlap >= perfectPercent ? HitResult.perfect : overlap >= goodPercent ? HitResult.good : HitResult.miss;
  return { overlap, hitResult, score: getScore(step.type, hitResult, stepBoost), step };
}

const MULTIPLIERS = { [StepType.normal]: 1, [StepType.x2]: 2, [StepType.x3]: 3, [StepType.x5]: 5 };

function getScore(type: StepType, hitResult: HitResult, stepBoost: number): number {
  const full = stepBoost * MULTIPLIERS[type];
  if (hitResult === HitResult.miss) return 0;
  // Not `full * 0.3`, which is a little less than the half that is rounded up.
  return hitResult === HitResult.perfect ? full : Math.round((full * 3) / 10);
}
