import { addMonths } from 'date-fns/addMonths';
import { getUnixTime } from 'date-fns/getUnixTime';
import { ZeroAmount } from 'src/utils/amounts';
import { BN, cut, type DecimalValue, type UnitsBN, type UnitsValue } from 'src/utils/decimal';
import { sum } from 'src/utils/lists';
import { legacyTermInMonths } from './legacy';
import type { Jar, JarProduct } from './records';

const YEAR_MS = 365 * 24 * 3600 * 1000;
/** Steps of a day, or units of the contract's score, that make 1 % a year. */
export const SCORE_PER_PERCENT = 1000;

/** In percent a year. A step product has its highest rate here. */
export const getProductApy = (product?: JarProduct): number =>
  product?.score_cap ? product.score_cap / SCORE_PER_PERCENT : (product?.annual_rate_percents ?? 0);

/** The duration is in months unless it is said to be in milliseconds. */
export function getProfitByAPYAndDuration(
  apy: DecimalValue,
  duration: DecimalValue,
  amount: DecimalValue,
  isInMilliseconds?: boolean,
): BN;
export function getProfitByAPYAndDuration(
  apy: DecimalValue,
  duration: DecimalValue,
  amount: UnitsValue,
  isInMilliseconds?: boolean,
): UnitsBN;
export function getProfitByAPYAndDuration(
  apy: DecimalValue,
  duration: DecimalValue,
  amount: unknown,
  isInMilliseconds = false,
): unknown {
  return new BN(amount as DecimalValue)
    .times(apy)
    .times(duration)
    .div(isInMilliseconds ? YEAR_MS : 12)
    .div(100);
}

/** In milliseconds. */
export const productLockupDuration = (product?: JarProduct): number => (product?.lockup_seconds ?? 0) * 1000;

/** Legacy jars run for calendar months, by the local calendar. */
function getCeFiJarLockupDuration({ product, created_at_ms }: Jar): number {
  const months = legacyTermInMonths.get(product?.name);
  if (months === undefined) return productLockupDuration(product);
  const start = Number(created_at_ms);
  return (getUnixTime(addMonths(start, months)) - getUnixTime(start)) * 1000;
}

/** In milliseconds. */
export const jarLockupDuration = (jar: Jar): number =>
  jar.isCeFi ? getCeFiJarLockupDuration(jar) : productLockupDuration(jar.product);

/** How much of its term has passed, from 0 to 1. It moves once a second. */
export function getJarProgress(jar: Jar): number {
  const elapsed = getUnixTime(Date.now()) * 1000 - Number(jar.created_at_ms);
  return elapsed > 0 ? Math.min(elapsed / jarLockupDuration(jar), 1) : 0;
}

/** What was earned so far at the product's full rate, those already claimed included. */
export function getJarInterest(jar: Jar): UnitsBN {
  const elapsed = Math.min(jarLockupDuration(jar), Date.now() - Number(jar.created_at_ms));
  return cut(
    getProfitByAPYAndDuration(getProductApy(jar.product), elapsed, jar.principal_amount.roziv, true),
  );
}

/** What an amount earns over one whole term of the product. */
export function getTermProfit(product: JarProduct | undefined, amount: DecimalValue): BN;
export function getTermProfit(product: JarProduct | undefined, amount: UnitsValue): UnitsBN;
export function getTermProfit(product: JarProduct | undefined, amount: unknown): unknown {
  const [apy, duration] = [getProductApy(product), productLockupDuration(product)];
  return getProfitByAPYAndDuration(apy, duration, amount as DecimalValue, true);
}

/** What the jar's principal earns over a whole term of the product: its own, or that of a refill. */
export const getJarProfit = (jar: Jar | undefined, product: JarProduct | undefined) => ({
  roziv: cut(getTermProfit(product, jar?.principal_amount.roziv ?? 0)),
  human: getTermProfit(product, jar?.principal_amount.human ?? 0),
});

/** What the contract keeps of the principal when the jar is emptied. */
export function getEmptyingFee({ product, principal_amount }: Jar): BN {
  const { percent, fix } = product?.withdrawal_fee ?? { percent: 0, fix: ZeroAmount };
  return new BN(principal_amount.human).times(percent).plus(fix.human);
}

/** What the jars pay out when they are emptied. */
export const getPayout = (jars: readonly Jar[]): BN =>
  sum(jars, (jar) => new BN(jar.principal_amount.human).minus(getEmptyingFee(jar)));

export const isProductPublished = (product: JarProduct) => product.extra_visibility === 'published';

export const hasProductLimitReachedOut = ({ account_jar_limit }: JarProduct, count: number): boolean =>
  account_jar_limit ? count >= account_jar_limit : false;

/** The product with the highest rate, and the first among equals. */
export const getMaxAPYProduct = (products: readonly JarProduct[]): JarProduct | undefined =>
  products.reduce<JarProduct | undefined>(
    (best, product) => (!best || getProductApy(product) > getProductApy(best) ? product : best),
    undefined,
  );
