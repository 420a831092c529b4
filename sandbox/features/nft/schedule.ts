import { worldState, type World } from '../../world/World';

interface Plan {
  time: number;
  act: (time: number) => void;
}

const plans = worldState(() => ({ waiting: [] as Plan[], isCatchingUp: false }));

/** Lets something happen at a time of the world's clock, in milliseconds. */
export const plan = (world: World, time: number, act: Plan['act']): void =>
  void plans(world).waiting.push({ time, act });

/** Does what is due by now, in its order. Whoever reads what plans change asks for this first. */
export function catchUp(world: World): void {
  const state = plans(world);
  // What a plan reads is as it was at the plan's own time.
  if (state.isCatchingUp) return;
  state.isCatchingUp = true;
  try {
    for (;;) {
      const now = world.clock.now();
      const [next] = state.waiting
        .filter(({ time }) => time <= now)
        .sort((one, other) => one.time - other.time);
      if (!next) return;
      state.waiting.splice(state.waiting.indexOf(next), 1);
      next.act(next.time);
    }
  } finally {
    state.isCatchingUp = false;
  }
}
