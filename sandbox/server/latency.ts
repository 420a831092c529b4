import { setTimeout as wait } from 'node:timers/promises';
import { worldState, type World } from '../world/World';
import { fields } from './endpoint';
import { steer } from './steer';

const network = worldState(() => ({
  /** How long a request and its answer may be on their way together, in milliseconds. None when the network is fast. */
  latency: process.env.LATENCY ? process.env.LATENCY.split(',').map(Number) : [],
}));

/** One way over the network. Each takes its own time, so that requests and answers overtake one another. */
export async function travel(world: World): Promise<void> {
  const { latency } = network(world);
  if (latency.length > 0) await wait(latency[Math.floor(Math.random() * latency.length)]! / 2);
}

export const latencyControl = [
  steer(
    'PATCH network',
    'how many milliseconds a request and its answer may take: {latency: [200, 800]}, or [] for none',
    ({ world, body }) => Object.assign(network(world), fields(body)),
  ),
];
