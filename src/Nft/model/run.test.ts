/*
 * Checks how tiles are made, lent a view, found under a tap and graded, on a road of 540 and with
 * real random draws. Tests of random runs therefore either pin the tuning until one outcome is
 * left, or check what holds for each draw. Taps are tested on tiles from `generateSteps` itself,
 * so a change to its speed or end point also moves the times expected here.
 */
import { generateSteps } from './generateSteps';
import { findClosestStep, getPosition, judgeHit } from './hits';
import { HitResult, StepDirection, StepType, type Step } from './steps';
import { StepsPool } from './StepsPool';

/**
 * What `measureRoad(540)` gives: the zone's edge comes to 310, and the tile's 108.33 is rounded to
 * 108.
 */
const ROAD = { height: 540, targetTop: 310, stepSize: 108 };
const generate = (tuning: Parameters<typeof generateSteps>[0] = {}) =>
  generateSteps(tuning, -ROAD.stepSize, ROAD.height, ROAD.stepSize);

/**
 * Counts the tiles whose delay differs from the one before, since tiles of a row share theirs and
 * lie side by side.
 */
const groupRows = (steps: Step[]) =>
  steps.filter(({ delay }, index) => index === 0 || delay !== steps[index - 1]!.delay).length;

describe('the tiles of a run', () => {
  it('fall as long, and as far apart, as the tuning says', () => {
    const steps = generate({ doublePercent: 100 });
    expect(steps).toHaveLength(45);
    expect(steps.map(({ index }) => index)).toEqual([...steps.keys()]);
    // The road takes 3000 ms for 648, from -108 to 540. The tile goes on to 594, so its whole way
    // of 702 takes 3250 ms.
    expect(new Set(steps.map(({ duration }) => duration))).toEqual(new Set([3250]));
    expect(steps[0]!.delay).toBe(1000);
    // The last row is a single tile, and all others have two.
    expect(groupRows(steps)).toBe(23);

    const gaps = generate({ doublePercent: 0 }).map(({ delay }, index, all) =>
      index === 0 ? 500 : delay - all[index - 1]!.delay,
    );
    // The draws needn't bring up each gap, so those found must only be among these: 2 to 6 half
    // tiles at 250 ms each.
    expect([500, 750, 1000, 1250, 1500]).toEqual(expect.arrayContaining([...new Set(gaps)]));
  });

  it('keep a tile’s height to a neighbour on the same lane or in a row of two', () => {
    const steps = generate({ steps: 300, minOffset: 1, maxOffset: 1, doublePercent: 30 });
    const rows = [...new Set(steps.map(({ delay }) => delay))].map((delay) =>
      steps.filter((step) => step.delay === delay),
    );
    const gaps = rows.slice(1).map((row, index) => {
      const before = rows[index]!;
      const isCrowded = row.length + before.length > 2 || row[0]!.direction === before[0]!.direction;
      return { isCrowded, gap: row[0]!.delay - before[0]!.delay };
    });
    expect(gaps.map(({ gap }) => gap)).toEqual(gaps.map(({ isCrowded }) => (isCrowded ? 500 : 250)));
  });

  it('become faster towards the final duration', () => {
    const steps = generate({ steps: 45, finalDuration: 2000, doublePercent: 0 });
    // Halfway the road takes 2500 ms, and 702 / 648 of that is 2708.
    expect([0, 22, 44].map((index) => steps[index]!.duration)).toEqual([3250, 2708, 2167]);
    // A lone tile is first and last at once, so there is no way towards the final duration and it
    // is left aside.
    expect(generate({ steps: 1, finalDuration: 2000 })[0]!.duration).toBe(3250);
    expect(generate({ steps: 0 })).toHaveLength(1);
  });

  it('have as many bonus tiles as there is room for', () => {
    const amounts = { x2_score_tiles_amount: 3, x3_score_tiles_amount: 2, x5_score_tiles_amount: 1 };
    const count = (steps: Step[]) =>
      [StepType.normal, StepType.x2, StepType.x3, StepType.x5].map(
        (type) => steps.filter((step) => step.type === type).length,
      );
    expect(count(generate({ steps: 10, ...amounts }))).toEqual([4, 3, 2, 1]);
    // The x2 tiles are placed first and take three of the four places; x3 gets the last one, and
    // x5 none.
    expect(count(generate({ steps: 4, ...amounts }))).toEqual([0, 3, 1, 0]);
  });
});

it('goes on in a view that has its pictures already', () => {
  const [tile] = generate({ steps: 1 }) as [Step];
  const [left, center, next] = [StepDirection.left, StepDirection.center, StepDirection.center].map(
    (direction, index) => ({ ...tile, index, direction }),
  ) as [Step, Step, Step];
  const pool = new StepsPool();
  const before = pool.assign([left, center]);
  pool.assign([]);
  const after = pool.assign([next]);
  // The left view is first among the spare ones and would be taken by default, so only the
  // matching lane can lead to this key.
  expect(after.find(({ step }) => step === next)?.key).toBe(before.find(({ step }) => step === center)?.key);
  expect(after).toHaveLength(2);
});

describe('a tap', () => {
  const [tile] = generate({ steps: 1 }) as [Step];
  const rules = {};

  it.each([
    ['default', 3000, 1],
    ['fast', 2000, 2 / 3],
  ])('is graded by when the tile stops (%s)', (_, duration, factor) => {
    const [step] = generate({ steps: 1, duration }) as [Step];
    const grade = (ms: number) =>
      judgeHit(step, step.delay + (2301 + ms) * factor, { road: ROAD, rules, stepBoost: 20 });
    expect(getPosition(step, step.delay + 2301 * factor)).toBeCloseTo(ROAD.targetTop, 0);
    expect([-80, 0, 78].map((ms) => grade(ms).hitResult)).toEqual(Array(3).fill(HitResult.perfect));
    // Good is three tenths of 20. The late side is narrower than the early one because the tile is
    // still gaining speed.
    expect([-140, -83, 81, 136].map((ms) => grade(ms).score)).toEqual([6, 6, 6, 6]);
    expect([-143, 139].map((ms) => grade(ms).hitResult)).toEqual([HitResult.miss, HitResult.miss]);
  });

  // Three tenths of 35 is 10.5 and counts as 11, 1.5 counts as 2, and 0.3 as 0.
  it.each([
    [7, StepType.normal, 7, 2],
    [7, StepType.x5, 35, 11],
    [5, StepType.normal, 5, 2],
    [1, StepType.normal, 1, 0],
  ])(
    'with Power %d on a tile of type %d scores %d, or %d if it is only good',
    (stepBoost, type, ...scores) => {
      const getScore = (ms: number) =>
        judgeHit({ ...tile, type }, tile.delay + 2301 + ms, { road: ROAD, rules, stepBoost }).score;
      expect([getScore(0), getScore(100)]).toEqual(scores);
    },
  );

  it('takes the tile of its lane that is nearest to the zone, and only one that is whole on the road', () => {
    const lane = StepDirection.left;
    const steps = [0, 600, 1200].map((later, index) => ({
      ...tile,
      index,
      direction: lane,
      delay: tile.delay + later,
    }));
    const find = (time: number) => findClosestStep(steps, lane, tile.delay + time, ROAD)?.index;
    // At 1000 the first tile is still too high. At 2901 its lower edge has left the road while the
    // second lies in the zone, and at 4200 the third is out as well.
    expect([1000, 2301, 2500, 2901, 3501, 4200].map(find)).toEqual([undefined, 0, 0, 1, 2, undefined]);
    expect(findClosestStep(steps, StepDirection.right, tile.delay + 2301, ROAD)).toBeUndefined();
  });
});
