import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { DAY } from '../../world/time';
import { findTerms } from './products';
import { stepsOn, type Walker } from './walkers';

export interface HeldJar {
  id: number;
  owner: string;
  productId: string;
  principal: bigint;
  /** Milliseconds since the epoch. */
  createdAt: number;
  /** Interest paid so far. */
  claimed: bigint;
  /** Its principal has left it. Interest that is still owed can be claimed all the same. */
  isClosed: boolean;
}

/** A score of 1000 is 1 % a year. */
const SCORE_YEAR = 100_000n * BigInt(365 * DAY);

export const termsOf = ({ productId }: HeldJar) => findTerms(productId)!;
export const endOf = (jar: HeldJar) => jar.createdAt + termsOf(jar).days * DAY;

/** The score of a day is the steps of the day before. */
export const scoreAt = (walker: Walker | undefined, time: number) => stepsOn(walker, addDays(time, -1), time);

/** All that a jar has earned by `now`, paid or not. */
export function earnedBy(jar: HeldJar, walker: Walker | undefined, now: number): bigint {
  const { rate, followsSteps } = termsOf(jar);
  const until = Math.min(now, endOf(jar));
  let scoreTime = 0n;
  for (let from = jar.createdAt; from < until;) {
    const to = followsSteps ? Math.min(startOfDay(addDays(from, 1)).getTime(), until) : until;
    const score = followsSteps ? Math.min(scoreAt(walker, from), rate * 1000) : rate * 1000;
    scoreTime += BigInt(score) * BigInt(Math.floor(to - from));
    from = to;
  }
  return (jar.principal * scoreTime) / SCORE_YEAR;
}
