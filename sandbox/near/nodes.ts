import type { Block } from '../chain/Chain';
import { fields } from '../server/endpoint';
import { steer } from '../server/steer';
import { worldState, type World } from '../world/World';

interface Habits {
  /** Nodes differ in how they say that a key is missing: as an error, or as a result that holds an error text. */
  missingKeyAs: 'result' | 'error';
  /** How far each node lags behind the chain, in milliseconds. Every request reaches any of them. */
  behind: number[];
}

/** How much older the last final block is than a node's newest one, where nodes lag behind. */
const FINALITY_TIME = 1200;

export const nodes = worldState<Habits>(() => ({
  missingKeyAs: 'result',
  behind: (process.env.NODES_BEHIND ?? '0').split(',').map(Number),
}));

/** The newest block that the node knows which a request has reached. */
export function newestBlock(world: World, finality?: string): Block {
  const { behind } = nodes(world);
  // Without any lag all blocks are final at once.
  if (behind.every((lag) => lag === 0)) return world.chain.head;
  const lag = behind[Math.floor(Math.random() * behind.length)]!;
  return world.chain.headBehind(finality === 'final' ? lag + FINALITY_TIME : lag);
}

export const nearNodeControl = [
  steer(
    'PATCH near',
    'whether nodes report a missing key as an error or as a result with an error text, and how many milliseconds each lags behind: {missingKeyAs: error or result, behind: [0, 600]}',
    ({ world, body }) => Object.assign(nodes(world), fields(body)),
  ),
];
