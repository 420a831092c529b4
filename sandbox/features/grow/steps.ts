/*
 * Gives the steps of an account as a history for the app, and lets a control call set them. Both
 * use the walkers in the jar contract's state, so a change of steps moves the history and the
 * interest of step jars together. Nothing is stored by day: stepsOn works out each day anew from
 * the walker and the clock.
 */
import { addDays } from 'date-fns/addDays';
import type { StepsItem } from '../../../src/Grow/model/records';
import { storedBy } from '../../chain/contract';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import type { World } from '../../world/World';
import { jarsState } from './jars';
import { jarsContract } from './jarsContract';
import { dateOf, stepsOn, type Walker } from './walkers';

/** The contract pays step jars by the same steps that the server lists. */
export function setWalker({ chain }: World, accountId: string, walker: Walker): void {
  // Replaces the whole walker: exact days set earlier are gone unless the new one names them
  // again.
  chain.change((state) => void storedBy(jarsContract, state).walkers.set(accountId, walker));
}

/** Oldest first, today last. */
const lastDays = (walker: Walker, count: number, now: number) =>
  Array.from({ length: count }, (_, index) => {
    // For a count of 7 the offsets run from -6 to 0, so today is included and counts only the
    // steps walked so far.
    const day = addDays(now, index + 1 - count);
    return { date: dateOf(day), steps: stepsOn(walker, day, now) };
  });

/**
 * 366 days reach back over twelve whole calendar months even in a leap year, but often touch a
 * thirteenth. In the middle of May they begin in the May before; that partial month comes first in
 * the map and slice(-12) drops it.
 */
function lastMonths(walker: Walker, now: number): StepsItem[] {
  const months = new Map<string, number>();
  for (const { date, steps } of lastDays(walker, 366, now)) {
    // Seven characters, so "2030-05-17" is added to "2030-05".
    const month = date.slice(0, 'YYYY-MM'.length);
    months.set(month, (months.get(month) ?? 0) + steps);
  }
  return [...months].slice(-12).map(([month, total_steps]) => ({ month, total_steps }));
}

/**
 * The key may be null because that is what a query without `period` gives; it finds no entry and
 * is refused like an unknown period.
 */
const histories = new Map<string | null, (walker: Walker, now: number) => StepsItem[]>([
  ['weekly', (walker, now) => lastDays(walker, 7, now)],
  ['monthly', (walker, now) => lastDays(walker, 30, now)],
  ['yearly', lastMonths],
]);

export const stepsEndpoints = [
  forUser('GET steps_history.json', ({ world, user, query }) => {
    const write = histories.get(query.get('period'));
    if (!write) throw new Refusal(422, 'invalid_period');
    const walker = jarsState(world).walkers.get(user.account_id);
    // An account without verified steps gets an empty list, not a row of zeros.
    return walker ? write(walker, world.clock.now()) : [];
  }),
];

export const stepsControl = [
  steer(
    'PUT steps/:account',
    'verified steps, which set the rate of step jars: {usual, days?}, `days` by date',
    ({ world, parts, body }) => setWalker(world, parts.account, fields<Walker>(body, 'usual')),
  ),
];
