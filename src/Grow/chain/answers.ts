import { getHumanAmount, ROZIV_DECIMALS } from 'src/utils/amounts';
import { BN, type Tokens, type Units } from 'src/utils/decimal';
import { safeJsonCast } from 'src/utils/safeJsonCast';
import type { JarsInterest, JarView } from '../model/records';
import type { WithdrawResult } from './jarContract';

// What the jars contract has answered to an operation. The operation is done, however its answer looks.

/** Nothing for what is no amount. */
export function readUnits(value: unknown): Units | undefined {
  const units = typeof value === 'number' ? new BN(value).toString() : value;
  return typeof units === 'string' && /^\d+$/.test(units) ? (units as Units) : undefined;
}

/** Empty when the answer doesn't tell. */
export function readWithdrawnAmount(result?: Partial<WithdrawResult> | null): Tokens {
  const units = readUnits(result?.withdrawn_amount);
  return units === undefined ? '' : getHumanAmount(units, ROZIV_DECIMALS).toString();
}

const isJarView = (view?: Partial<JarView> | null) =>
  (view?.id ?? undefined) !== undefined && readUnits(view?.principal) !== undefined;

/** Nothing for what is no list of jars: a jar that is missing there would count as emptied. */
export const toJarViews = (answer: unknown): JarView[] | undefined =>
  Array.isArray(answer) && answer.every(isJarView) ? (answer as JarView[]) : undefined;

export const readJarViews = (response?: string): JarView[] | undefined => toJarViews(safeJsonCast(response));

export function readClaim(response?: string): JarsInterest | undefined {
  const claim = safeJsonCast<Partial<JarsInterest>>(response);
  const total = readUnits(claim?.total);
  if (total === undefined) return undefined;
  const detailed = Object.entries(claim?.detailed ?? {}).filter(([, units]) => readUnits(units));
  return { total, detailed: Object.fromEntries(detailed) };
}
