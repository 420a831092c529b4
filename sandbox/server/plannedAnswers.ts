import { setTimeout as wait } from 'node:timers/promises';
import { worldState, type World } from '../world/World';
import { fields } from './endpoint';
import { steer } from './steer';
import type { Reply } from './service';

/** What happens to the next requests whose line in the request log contains a text. */
interface PlannedAnswer {
  match: string;
  /** How many requests it happens to; 1 when absent. */
  times?: number;
  /** Holds the answer back. */
  delayMs?: number;
  /** Answers with this, and with `body` or nothing, in place of the real answer. */
  status?: number;
  body?: unknown;
  /** Ends the connection without an answer. */
  drop?: boolean;
  /** Whether a request takes effect although its real answer never arrives. */
  carriedOut?: boolean;
}

const planned = worldState<PlannedAnswer[]>(() => []);

export const planAnswer = (world: World, plan: PlannedAnswer) => void planned(world).push(plan);

function takePlan(world: World, line: string): PlannedAnswer {
  const plans = planned(world);
  const plan = plans.find(({ match }) => line.includes(match));
  if (!plan) return { match: '' };
  plan.times = (plan.times ?? 1) - 1;
  if (plan.times <= 0) plans.splice(plans.indexOf(plan), 1);
  return plan;
}

/** Answers a request in the way that is planned for it. Nothing means that the connection ends without an answer. */
export async function answerAsPlanned(
  world: World,
  line: string,
  getReply: () => Promise<Reply>,
): Promise<Reply | undefined> {
  const { delayMs, status, body, drop, carriedOut } = takePlan(world, line);
  const isLost = drop || status !== undefined;
  const reply = isLost && !carriedOut ? undefined : await getReply();
  if (delayMs) await wait(delayMs);
  if (drop) return undefined;
  return status === undefined ? reply : { status, body };
}

export const plannedAnswersControl = [
  steer(
    'POST answers',
    'happens to the next requests whose line contains `match`: {match, times?, delayMs?, status?, body?, drop?, carriedOut?}',
    ({ world, body }) => planAnswer(world, fields<PlannedAnswer>(body, 'match')),
  ),
  steer('DELETE answers', 'forgets planned answers', ({ world }) => void planned(world).splice(0)),
];
