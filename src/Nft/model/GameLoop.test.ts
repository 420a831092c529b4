/*
 * Plays whole runs of the loop against a real store and a faked clock. A subscription hands each
 * change of the store's status to the loop, so the tests steer a run by dispatching statuses and
 * then read score, input and status back from the store. The loop's list of visible tiles comes
 * back through its callback, which registers a view for each, and the tests take delays and lanes
 * from that list. Time moves only when a test advances the timers.
 */
import type { Stopwatch } from 'platform/stopwatch/types';
import { createWalletStore } from 'src/testing/createWalletStore';
import { BattleMode } from '../store/enums';
import { defaultGameConfig, type GameConfig } from '../store/gameConfig';
import { nftGameActions } from '../store/nftGameSlice';
import { GameStatus } from '../store/run';
import { GameLoop, type RunSetup } from './GameLoop';
import { HitResult, StepDirection, type Step } from './steps';

const ROAD = { height: 540, targetTop: 310, stepSize: 108 };
/** How long a tile falls until it is in the middle of the zone. */
const TO_ZONE = 2301;

// Date and performance.now() both follow this clock. It starts at 1_800_000_000 in Unix seconds,
// which the deadlines below count from.
beforeEach(() => jest.useFakeTimers({ now: 1_800_000_000_000 }));
afterEach(() => jest.useRealTimers());

function createStopwatch(): Stopwatch {
  let reading = 0;
  let since: number | undefined;
  // While it runs, a past moment gives the reading of that moment; once stopped, the moment is
  // ignored and the reading stays.
  const read = (moment = performance.now()) => (since === undefined ? reading : reading + moment - since);
  const stop = () => {
    reading = read();
    since = undefined;
  };
  return {
    read,
    stop,
    run: () => (since ??= performance.now()),
    reset() {
      // Stopping first drops the running start, or the old time would be counted again on top of
      // zero.
      stop();
      reading = 0;
    },
  };
}

/** Starts a run: by default of three single tiles, each a second after the last. */
function play(config: Partial<GameConfig> = {}, setup: Partial<RunSetup> = {}) {
  const store = createWalletStore({});
  // The loop reads the config when a run starts, so it has to be in the store before that. Equal
  // offsets fix the delays at 1000, 2000 and 3000 ms.
  store.dispatch(
    nftGameActions.setConfig({
      ...defaultGameConfig,
      steps: 3,
      minOffset: 4,
      maxOffset: 4,
      doublePercent: 0,
      ...config,
    }),
  );
  let visible: readonly Step[] = [];
  const onTap = jest.fn();
  const stopwatch = createStopwatch();
  const loop = new GameLoop(
    store,
    stopwatch,
    () => ({ stepBoost: 20, battleMode: BattleMode.ARENA, road: ROAD, ...setup }),
    (steps) => {
      visible = steps;
      // A tile without a view is not open to taps, so each one shown is registered at once.
      steps.forEach((step) => loop.registerStep(step, onTap));
    },
  );
  let status: GameStatus | undefined;
  store.subscribe(() => {
    const now = store.getState().nftGame.gameStatus;
    if (now === status) return;
    // Noted before the loop is told: the loop dispatches while it handles a status, and this
    // listener would otherwise call it again without end.
    status = now;
    loop.handleStatus(now);
  });
  const setStatus = (next: GameStatus) => store.dispatch(nftGameActions.setGameStatus(next));
  const getState = () => store.getState().nftGame;
  setStatus(GameStatus.IDLE);
  setStatus(GameStatus.STARTED);
  return {
    loop,
    getState,
    setStatus,
    onTap,
    read: stopwatch.read,
    getVisible: () => visible,
    /** Goes on to so many milliseconds of the run, and taps the lanes of its first falling row. */
    tapAt(time: number, lanes = [visible[0]!.direction], late = 0) {
      // The clock goes past the tap by the delay, and the batch is then dated back by as much.
      jest.advanceTimersByTime(time + late - stopwatch.read());
      loop.handleTaps(
        lanes.map((direction) => ({ direction })),
        performance.now() - late,
      );
    },
  };
}

it('scores a run to its end, and ends it with the last tile', () => {
  const run = play();
  const [first, second] = run.getVisible();
  run.tapAt(first!.delay + TO_ZONE);
  expect(run.getState().gameInput).toMatchObject({ score: 20, hitResult: HitResult.perfect });
  run.tapAt(second!.delay + TO_ZONE + 100, [second!.direction]);
  expect(run.getState().gameInput).toMatchObject({ score: 6, hitResult: HitResult.good });
  expect(run.onTap).toHaveBeenCalledTimes(2);

  // The last tile leaves at 3000 + 3250 = 6250 ms; this stops 5 ms short of it.
  jest.advanceTimersByTime(3000 + 3250 - run.read() - 5);
  expect(run.getState().gameStatus).toBe(GameStatus.STARTED);
  jest.advanceTimersByTime(10);
  expect(run.getState()).toMatchObject({
    gameStatus: GameStatus.FINISHED,
    gameInput: undefined,
    gameResult: { score: 26, scoreGood: 6, scorePerfect: 20, tapsGood: 1, tapsPerfect: 1, tapsMiss: 1 },
  });
  // Only perfect taps count for accuracy: 1 of 3 tiles is 33, though two were hit.
  expect(run.getState().gameResult).toMatchObject({ progress: 1, accuracy: 33 });
});

it('counts a row of two as one batch, and two fingers on one lane once', () => {
  const run = play({ doublePercent: 100 });
  const [left, right] = run.getVisible().map(({ direction }) => direction) as [StepDirection, StepDirection];
  run.tapAt(1000 + TO_ZONE, [left, right, left]);
  expect(run.getState()).toMatchObject({
    gameInput: { score: 40 },
    gameResult: { score: 40, tapsPerfect: 2 },
  });
  // Both tiles are fading by now, and a fading tile takes no second tap.
  run.tapAt(1000 + TO_ZONE + 20, [left, right]);
  expect(run.getState().gameResult?.score).toBe(40);
});

it('grades by the moment of the tap, however late the scripts hear of it', () => {
  const run = play({ steps: 1 });
  run.tapAt(1000 + TO_ZONE, [run.getVisible()[0]!.direction], 400);
  expect(run.getState().gameInput?.hitResult).toBe(HitResult.perfect);
});

it('stands still during a pause, and ends after one in which the last tile has faded', () => {
  const run = play({ steps: 1 });
  run.tapAt(1000 + TO_ZONE);
  run.setStatus(GameStatus.PAUSED);
  const before = run.read();
  jest.advanceTimersByTime(600_000);
  expect(run.read()).toBe(before);
  expect(run.getState().gameStatus).toBe(GameStatus.PAUSED);
  // The tile faded during the pause without ending the run. Going on finds no tiles left and
  // finishes within this dispatch.
  run.setStatus(GameStatus.STARTED);
  expect(run.getState()).toMatchObject({ gameStatus: GameStatus.FINISHED, gameResult: { score: 20 } });
});

it('counts a finger that went down just before a pause, and none of a later one', () => {
  const run = play();
  const [first, second] = run.getVisible();
  jest.advanceTimersByTime(first!.delay + TO_ZONE);
  run.setStatus(GameStatus.PAUSED);
  // A batch closes 16 ms after its first finger.
  run.loop.handleTaps([first!], performance.now() + 15);
  // The finger came 15 - 16 = -1 ms from the halt, so just before it, and the stopped clock still
  // reads the perfect moment.
  expect(run.getState().gameResult?.score).toBe(20);
  // 17 - 16 puts this finger 1 ms after the halt, so the batch is dropped.
  run.loop.handleTaps([second!], performance.now() + 17);
  expect(run.getState().gameInput?.results).toHaveLength(1);
  expect(run.onTap).toHaveBeenCalledTimes(1);
  run.setStatus(GameStatus.STARTED);
  run.tapAt(second!.delay + TO_ZONE, [second!.direction]);
  expect(run.getState().gameResult?.score).toBe(40);
});

it('lets every tile that was to come fall after a pause', () => {
  const run = play();
  jest.advanceTimersByTime(2000);
  run.setStatus(GameStatus.PAUSED);
  jest.advanceTimersByTime(60_000);
  run.setStatus(GameStatus.STARTED);
  expect(run.getVisible()).toHaveLength(3);
  // The lane is read before the clock moves: the first two tiles leave at 4250 and 5250, ahead of
  // this tap at 5301.
  run.tapAt(3000 + TO_ZONE, [run.getVisible()[2]!.direction]);
  expect(run.getState().gameResult?.score).toBe(20);
});

it('starts a practice run with two perfect taps, and the next one from nothing', () => {
  const run = play({}, { battleMode: BattleMode.DEMO });
  expect(run.getState().gameResult).toMatchObject({ score: 40, tapsPerfect: 2, accuracy: 67 });
  run.setStatus(GameStatus.FINISHED);
  // Only IDLE makes the next start a new run; without it, STARTED would take up the halted one.
  run.setStatus(GameStatus.IDLE);
  expect(run.getState().gameResult).toBeUndefined();
  expect(run.getVisible()).toEqual([]);
  run.setStatus(GameStatus.STARTED);
  expect(run.getState().gameResult?.score).toBe(40);
  expect(run.read()).toBe(0);
});

it('ends a practice run with the taps that started it in its accuracy and its misses', () => {
  const finish = (hits: number) => {
    const run = play({ steps: 4 }, { battleMode: BattleMode.DEMO });
    const tiles = run.getVisible();
    for (const { delay, direction } of tiles.slice(0, hits)) run.tapAt(delay + TO_ZONE, [direction]);
    jest.advanceTimersByTime(10_000);
    return run.getState();
  };
  // Two starting taps and three hits are 5 perfect taps for 4 tiles: accuracy 125, with misses
  // held at 0 instead of -1.
  expect(finish(3)).toMatchObject({ gameResult: { score: 100, accuracy: 125, tapsMiss: 0 } });
  expect(finish(1)).toMatchObject({ gameResult: { score: 60, accuracy: 75, tapsMiss: 1 } });
});

it('expires at the first tile that leaves after the deadline, but not when that was the last one', () => {
  const late = play({}, { expiresAt: 1_800_000_002 });
  // The deadline passes at 2 s, but it is looked at only when the first tile leaves, at 4250 ms.
  jest.advanceTimersByTime(4300);
  expect(late.getState().gameStatus).toBe(GameStatus.EXPIRED);

  // Counted from the present, as the clock has already moved 4.3 s. The only tile leaves after the
  // deadline, but an empty road is checked first.
  const justDone = play({ steps: 1 }, { expiresAt: Date.now() / 1000 + 2 });
  jest.advanceTimersByTime(10_000);
  expect(justDone.getState().gameStatus).toBe(GameStatus.FINISHED);
});
