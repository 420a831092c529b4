/*
 * Draws a run's tiles at random, from first to last. The bonus types are dealt out over all places
 * beforehand; then each row gets its lanes and a delay reckoned from the row before it, so delays
 * never go back and the list is in falling order. Distances become times through each row's own
 * speed. Nothing is kept between calls.
 */
import { StepDirection, StepType, randomInt, type Step, type StepsTuning } from './steps';

const { left, right, center } = StepDirection;
const SINGLES = [[left], [center], [right]];
const PAIRS = [
  [left, center],
  [left, right],
  [right, center],
];

const FIRST_DELAY = 1000;

/** Makes a run's tiles, row by row. The tuning comes from the server: what it lacks is as in a run without one. */
export function generateSteps(
  {
    steps = 45,
    duration = 3000,
    finalDuration,
    minOffset = 2,
    maxOffset = 6,
    doublePercent = 5,
    ...amounts
  }: StepsTuning,
  startOffset: number,
  roadHeight: number,
  stepSize: number,
): Step[] {
  const count = Math.max(Math.floor(steps), 1);
  const last = count - 1;
  const targetOffset = roadHeight + stepSize / 2;
  const types = generateTypes(count, amounts);

  /** How long the row takes from its start to the road's lower edge. */
  const getTimeOnRoad = (index: number) =>
    finalDuration && last > 0 ? Math.round(duration + ((finalDuration - duration) * index) / last) : duration;

  const made: Step[] = [];
  let previous: { delay: number; lanes: StepDirection[] } | undefined;
  while (made.length < count) {
    const index = made.length;
    const speed = (roadHeight - startOffset) / getTimeOnRoad(index);
    // A pair fills two places, so the last place is kept for a single tile; otherwise the list
    // could end up one longer than `count`.
    const lanes = chooseLanes(index === last ? 0 : doublePercent);
    let delay = FIRST_DELAY;
    if (previous) {
      const wished = randomInt(minOffset, maxOffset) * stepSize * 0.5;
      const isCrowded = lanes.length > 1 || previous.lanes.length > 1 || lanes[0] === previous.lanes[0];
      // On a road of 540 with a start at -108 and 3000 ms the speed is 0.216; four half tiles of
      // 54 are 216, which take 1000 ms.
      delay = previous.delay + Math.round(Math.max(wished, isCrowded ? stepSize : 0) / speed);
    }
    previous = { delay, lanes };
    const fall = {
      initialOffset: startOffset,
      targetOffset,
      duration: Math.round((targetOffset - startOffset) / speed),
      delay,
    };
    for (const direction of lanes) {
      const place = made.length;
      made.push({
        ...fall,
        index: place,
        direction,
        type: types[place]!,
        mirror: direction === center && isMirrored(lanes),
      });
    }
  }
  return made;
}

function chooseLanes(doublePercent: number): StepDirection[] {
  // At 0 percent the first check is needed, as a draw of 0 would still pass the second.
  const isDouble = doublePercent > 0 && randomInt(0, 100) <= doublePercent;
  return (isDouble ? PAIRS : SINGLES)[randomInt(0, 2)]!;
}

/**
 * In a pair the centre tile turns according to its neighbour; alone it is a coin toss.
 */
const isMirrored = (lanes: StepDirection[]) =>
  lanes.length > 1 ? lanes.includes(right) : randomInt(0, 1) === 1;

/** Bonus tiles for which there is no room are left out. */
function generateTypes(count: number, amounts: StepsTuning): StepType[] {
  const types = Array.from({ length: count }, () => StepType.normal);
  let room = count;
  const place = (type: StepType, amount = 0) => {
    for (let left = Math.min(amount, room); left > 0;) {
      // A place already taken is drawn again. This ends because `left` never exceeds `room`, the
      // number of normal tiles still there.
      const position = randomInt(0, count - 1);
      if (types[position] !== StepType.normal) continue;
      types[position] = type;
      left -= 1;
      room -= 1;
    }
  };
  place(StepType.x2, amounts.x2_score_tiles_amount);
  place(StepType.x3, amounts.x3_score_tiles_amount);
  place(StepType.x5, amounts.x5_score_tiles_amount);
  return types;
}
