import { BN, type Units, type UnitsBN } from 'src/utils/decimal';
import { getJarKey } from './legacy';
import { getJarInterest, getJarProfit, getJarProgress } from './maths';
import type { Jar, JarsInterest } from './records';

/** Less than this is what roundings leave of an interest that was claimed in full. */
const LEAST_INTEREST = 10n;

/** Whether any of the jar's interest is still to come or to be claimed. */
export const hasInterestLeft = (jar: Jar): boolean =>
  getJarProfit(jar, jar.product).roziv.minus(jar.claimed_balance_amount.roziv).gte(LEAST_INTEREST);

/** A step jar's rate changes from day to day, so only the contract knows what it has earned. */
function getUnclaimedInterest(jar: Jar, onChain?: JarsInterest): UnitsBN | undefined {
  if (jar.product?.score_cap) return new BN(onChain?.detailed[jar.jar_index] ?? 0);
  const interest = getJarInterest(jar).minus(jar.claimed_balance_amount.roziv);
  return interest.gte(LEAST_INTEREST) ? interest : undefined;
}

/** What the jars have earned and not yet paid. Legacy jars pay only when they are emptied. */
export function computeInterests(jars: readonly Jar[], onChain?: JarsInterest) {
  const interests: Record<string, Units> = {};
  let claimable = new BN(0n);
  let nonClaimable = new BN(0n);
  for (const jar of jars) {
    const interest = getUnclaimedInterest(jar, onChain);
    if (!interest) continue;
    interests[getJarKey(jar)] = interest.toString();
    if (jar.isCeFi) nonClaimable = nonClaimable.plus(interest);
    else claimable = claimable.plus(interest);
  }
  return { interests, claimable: claimable.toString(), nonClaimable: nonClaimable.toString() };
}

export const computeProgresses = (jars: readonly Jar[]): Record<string, number> =>
  Object.fromEntries(jars.map((jar) => [getJarKey(jar), getJarProgress(jar)]));
