import type { Stopwatch } from 'platform/stopwatch/types';
import type { WalletStore } from 'src/shared/store/hooks';
import { nowInSeconds } from 'src/utils/nowInSeconds';
import { BattleMode } from '../store/enums';
import { getNftGameConfig, getNftGameStatus } from '../store/nftGameSelectors';
import { getFlash } from '../store/gameConfig';
import { nftGameActions } from '../store/nftGameSlice';
import { GameStatus, type GameInput, type GameResult, type TapResult } from '../store/run';
import { generateSteps } from './generateSteps';
import { BATCH_MS, findClosestStep, getPerfectTime, judgeHit, type Road } from './hits';
import { HitResult, type Step, type StepDirection } from './steps';

export interface Tap {
  direction: StepDirection;
}

/** What a run needs to know; read whenever it is needed. */
export interface RunSetup {
  /** The Power of the legs: the points of a perfect tap. */
  stepBoost: number;
  battleMode: BattleMode;
  road: Road;
  /** The battle's deadline, in Unix seconds. */
  expiresAt?: number;
}

/** What a tile's view has to show after a tap; at that time of the run's clock it stands still. */
export type ShowTap = (result: TapResult, heldAt: number) => void;

type Totals = Omit<GameResult, 'tapsMiss' | 'progress' | 'accuracy'>;

const NO_TOTALS: Totals = { score: 0, scoreGood: 0, scorePerfect: 0, tapsGood: 0, tapsPerfect: 0 };

/** The fingers that start a practice run count as perfect taps, though they hit no tile. */
const START_TAPS = 2;

const getEnd = ({ delay, duration }: Step) => delay + duration;

/**
 * Plays one run after the other as the game's status tells. It works only when a tap arrives, a tile leaves or the status
 * changes; in between the tiles fall by the stopwatch alone.
 */
export class GameLoop {
  /** The tiles that have not left the road, in the order in which they fall. */
  private steps: readonly Step[] = [];
  /** Those of them that were tapped, until they have faded. */
  private readonly fading = new Map<Step, ReturnType<typeof setTimeout>>();
  private readonly views = new Map<Step, ShowTap>();
  private count = 0;
  private duration = 0;
  private totals = NO_TOTALS;
  private isPaused = false;
  /** When the clock was stopped, by `performance.now()`. */
  private haltedAt = Infinity;
  private nextEnd?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly store: WalletStore,
    private readonly stopwatch: Stopwatch,
    private readonly getSetup: () => RunSetup,
    /** Gets the tiles that must have a view now. */
    private readonly show: (steps: readonly Step[]) => void,
  ) {}

  handleStatus(status: GameStatus): void {
    if (status === GameStatus.IDLE) return this.clear();
    if (status !== GameStatus.STARTED) return this.halt();
    if (!this.isPaused) this.create();
    this.isPaused = false;
    this.haltedAt = Infinity;
    this.stopwatch.run();
    this.update();
  }

  readonly registerStep = (step: Step, showTap: ShowTap): void => {
    this.views.set(step, showTap);
  };

  /** Scores the taps of a batch by where the tiles were when it closed. */
  readonly handleTaps = (taps: readonly Tap[], closedAt: number): void => {
    // A pause may come between a finger and the end of its batch.
    const isInTime = this.getStatus() === GameStatus.PAUSED && closedAt - BATCH_MS < this.haltedAt;
    if (!this.isOn() && !isInTime) return;
    const { road, stepBoost } = this.getSetup();
    const rules = getNftGameConfig(this.store.getState());
    const time = this.stopwatch.read(closedAt);
    const open = this.steps.filter((step) => this.views.has(step) && !this.fading.has(step));
    // Two fingers on one lane mean the same tile.
    const lanes = new Set(taps.map(({ direction }) => direction));
    const results = [...lanes].flatMap((lane) => {
      const step = findClosestStep(open, lane, time, road);
      return step ? judgeHit(step, time, { road, rules, stepBoost }) : [];
    });
    if (results.length === 0) return;

    const { hold, fade } = getFlash(rules);
    // They leave together: the road is drawn once for all of them.
    const hit = results.map(({ step }) => step);
    const leaving = setTimeout(() => this.remove(hit), hold + fade);
    for (const result of results) {
      const { step, hitResult, score } = result;
      this.views.get(step)?.(result, hitResult === HitResult.perfect ? getPerfectTime(step, road) : time);
      this.fading.set(step, leaving);
      if (hitResult === HitResult.perfect) this.add({ score, scorePerfect: score, tapsPerfect: 1 });
      if (hitResult === HitResult.good) this.add({ score, scoreGood: score, tapsGood: 1 });
    }
    this.report({
      results,
      score: results.reduce((sum, { score }) => sum + score, 0),
      hitResult: Math.max(...results.map(({ hitResult }) => hitResult)),
    });
  };

  /** Stands still until the status tells more. */
  private halt(): void {
    if (!this.isPaused) this.haltedAt = performance.now();
    this.isPaused = true;
    this.stopwatch.stop();
    clearTimeout(this.nextEnd);
  }

  /** Lets go of all timers. */
  readonly end = (): void => {
    this.halt();
    this.fading.forEach((timer) => clearTimeout(timer));
  };

  private clear(): void {
    this.end();
    this.isPaused = false;
    this.stopwatch.reset();
    this.fading.clear();
    this.views.clear();
    this.steps = [];
    this.totals = NO_TOTALS;
    this.show([]);
    this.store.dispatch(nftGameActions.setGameResult(undefined));
    this.store.dispatch(nftGameActions.setGameInput(undefined));
  }

  private getStatus(): GameStatus {
    return getNftGameStatus(this.store.getState());
  }

  private isOn(): boolean {
    return this.getStatus() === GameStatus.STARTED;
  }

  private create(): void {
    const { road, battleMode, stepBoost } = this.getSetup();
    const config = getNftGameConfig(this.store.getState());
    this.steps = generateSteps(config, -road.stepSize, road.height, road.stepSize);
    this.count = this.steps.length;
    this.duration = Math.max(...this.steps.map(getEnd));
    if (battleMode !== BattleMode.DEMO) return;
    const score = START_TAPS * stepBoost;
    this.add({ score, scorePerfect: score, tapsPerfect: START_TAPS });
    this.report();
  }

  private add(points: Partial<Totals>): void {
    const names = Object.keys(points) as (keyof Totals)[];
    const sums = names.map((name) => [name, this.totals[name] + points[name]!]);
    this.totals = { ...this.totals, ...Object.fromEntries(sums) };
  }

  /** The last input stays if there is no new one. Nothing changes the result of a run that is over. */
  private report(input?: GameInput): void {
    if (this.getStatus() === GameStatus.FINISHED) return;
    const { tapsGood, tapsPerfect } = this.totals;
    const result = {
      ...this.totals,
      tapsMiss: Math.max(0, this.count - tapsGood - tapsPerfect),
      progress: Math.min(this.stopwatch.read() / this.duration, 1),
      accuracy: Math.round((tapsPerfect * 100) / this.count),
    };
    this.store.dispatch(nftGameActions.setGameInputAndResult({ result, input }));
  }

  private remove(gone: readonly Step[]): void {
    for (const step of gone) {
      this.fading.delete(step);
      this.views.delete(step);
    }
    this.steps = this.steps.filter((step) => !gone.includes(step));
    this.report();
    this.update();
  }

  /** During a pause there is nothing to do: what has faded then is seen to when the run goes on. */
  private update(): void {
    if (!this.isOn()) return;
    if (this.steps.length === 0) return this.finish();
    this.show(this.getVisibleSteps());
    const { expiresAt } = this.getSetup();
    if (expiresAt && nowInSeconds() >= expiresAt)
      this.store.dispatch(nftGameActions.setGameStatus(GameStatus.EXPIRED));
    else this.awaitNextEnd();
  }

  private finish(): void {
    this.store.dispatch(nftGameActions.setGameInput(undefined));
    this.store.dispatch(nftGameActions.setGameStatus(GameStatus.FINISHED));
  }

  /** All that start before the first one ends. */
  private getVisibleSteps(): readonly Step[] {
    const first = this.steps.find((step) => !this.fading.has(step));
    return this.steps.filter((step) => this.fading.has(step) || (first && step.delay < getEnd(first)));
  }

  /** A timer may be early or late: what has left the road is told by the stopwatch. */
  private awaitNextEnd(): void {
    clearTimeout(this.nextEnd);
    const falling = this.steps.filter((step) => !this.fading.has(step));
    if (falling.length === 0) return;
    const wait = Math.min(...falling.map(getEnd)) - this.stopwatch.read();
    this.nextEnd = setTimeout(() => {
      const now = this.stopwatch.read();
      const gone = falling.filter((step) => !this.fading.has(step) && getEnd(step) <= now);
      if (gone.length > 0) this.remove(gone);
      else this.awaitNextEnd();
    }, Math.ceil(wait));
  }
}
