import type { Step } from './steps';

/** A view that carries a tile. */
export interface PooledStep {
  key: number;
  step: Step;
}

/** Hands the views of tiles that have left to the next ones, so that none is made or taken away in the middle of a run. */
export class StepsPool {
  private active = new Map<Step, PooledStep>();
  private spare: PooledStep[] = [];
  private made = 0;

  /** All views for these tiles, in a lasting order. Spare ones keep their last tile, which can't be seen any more. */
  readonly assign = (steps: readonly Step[]): readonly PooledStep[] => {
    const wanted = new Set(steps);
    for (const [step, view] of this.active) {
      if (wanted.has(step)) continue;
      this.active.delete(step);
      this.spare.push(view);
    }
    for (const step of steps) {
      if (this.active.has(step)) continue;
      this.active.set(step, { key: this.takeSpare(step)?.key ?? this.made++, step });
    }
    return [...this.active.values(), ...this.spare].sort((one, other) => one.key - other.key);
  };

  /** One that has the tile's pictures already, or else the one that has rested longest. */
  private takeSpare({ direction, type }: Step): PooledStep | undefined {
    const fitting = this.spare.findIndex(({ step }) => step.direction === direction && step.type === type);
    return this.spare.splice(Math.max(fitting, 0), 1)[0];
  }
}
