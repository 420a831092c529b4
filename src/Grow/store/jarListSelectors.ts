// A factory gives a selector with a memory of its own: a screen makes it once for its argument and keeps it.
import type { RootState } from 'src/App/store/rootReducer';
import { sum } from 'src/utils/lists';
import { getJarFromDeposit, getJarKey } from '../model/legacy';
import { getJarProgress, getProductApy, getProfitByAPYAndDuration } from '../model/maths';
import type { Jar, JarProductCategory } from '../model/records';
import { getAllDeposits, getJars } from './cacheSelectors';
import { createDeepSelector } from './createDeepSelector';
import { getInterests, getProgresses } from './jarsSelectors';
import { getAllPotentialProductsSelector } from './productSelectors';

type JarList = (state: RootState) => Jar[];

const HOUR_MS = 3600 * 1000;

const progressOf = (jar: Jar, progresses: Record<string, number>) =>
  progresses[getJarKey(jar)] ?? getJarProgress(jar);

const where = (list: JarList, test: (jar: Jar) => boolean): JarList =>
  createDeepSelector([list], (jars) => jars.filter(test));

const lengthOf = (list: JarList) => (state: RootState) => list(state).length;

const principalsOf = (list: JarList) =>
  createDeepSelector([list], (jars) => sum(jars, ({ principal_amount }) => principal_amount.human));

const perCategory = (list: JarList) => (category: JarProductCategory) =>
  where(list, ({ product }) => product?.category === category);

const perProduct = (list: JarList) => (productId: string) =>
  where(list, ({ product }) => product?.product_id === productId);

/** The jars of the contract in every state, then the legacy deposits as jars. */
export const getTotalJars: JarList = createDeepSelector(
  [getJars, getAllDeposits, getAllPotentialProductsSelector],
  (jars, deposits, products) => [
    ...jars,
    ...deposits.flatMap((deposit) => getJarFromDeposit(deposit, products) ?? []),
  ],
);

export const getTotalActiveJarsSelector = where(getTotalJars, ({ state }) => state === 'active');

const whereProgress = (test: (progress: number) => boolean): JarList =>
  createDeepSelector([getTotalActiveJarsSelector, getProgresses], (jars, progresses) =>
    jars.filter((jar) => test(progressOf(jar, progresses))),
  );

export const getTotalRunningJarsSelector = whereProgress((progress) => progress < 1);
/** Their term is over: the principal waits to be taken out or refilled. */
export const getTotalIdleJarsSelector = whereProgress((progress) => progress >= 1);

/** Jars of the forced products count although their product allows no refill. */
export const getTotalRestakableJarsSelector = (forcedProductIds: readonly string[] = []) =>
  where(
    getTotalIdleJarsSelector,
    ({ isCeFi, product, product_id }) =>
      !isCeFi && (Boolean(product?.allows_restaking) || forcedProductIds.includes(product_id)),
  );

const getRestakableJars = getTotalRestakableJarsSelector();
const getClosedJars = where(getTotalJars, ({ state }) => state === 'closed');

export const getTotalJarsPerCategorySelector = perCategory(getTotalJars);
export const getActiveJarsPerCategorySelector = perCategory(getTotalActiveJarsSelector);
export const getRunningJarsPerCategorySelector = perCategory(getTotalRunningJarsSelector);
export const getRestakableJarsPerCategorySelector = perCategory(getRestakableJars);
export const getRunningJarsLengthPerCategorySelector = (category: JarProductCategory) =>
  lengthOf(getRunningJarsPerCategorySelector(category));
export const getActivePrincipalsPerCategorySelector = (category: JarProductCategory) =>
  principalsOf(getActiveJarsPerCategorySelector(category));

export const getTotalJarsPerProductSelector = perProduct(getTotalJars);
export const getActiveJarsPerProductSelector = perProduct(getTotalActiveJarsSelector);
export const getRunningJarsPerProductSelector = perProduct(getTotalRunningJarsSelector);
export const getIdleJarsPerProductSelector = perProduct(getTotalIdleJarsSelector);
export const getClosedJarsPerProductSelector = perProduct(getClosedJars);
export const getActiveJarsLengthPerProductSelector = (id: string) =>
  lengthOf(getActiveJarsPerProductSelector(id));
export const getRunningJarsLengthPerProductSelector = (id: string) =>
  lengthOf(getRunningJarsPerProductSelector(id));
export const getIdleJarsLengthPerProductSelector = (id: string) =>
  lengthOf(getIdleJarsPerProductSelector(id));
export const getClosedJarsLengthPerProductSelector = (id: string) =>
  lengthOf(getClosedJarsPerProductSelector(id));
export const getActivePrincipalsPerProductSelector = (id: string) =>
  principalsOf(getActiveJarsPerProductSelector(id));
export const getRunningPrincipalsPerProductSelector = (id: string) =>
  principalsOf(getRunningJarsPerProductSelector(id));
export const getIdlePrincipalsPerProductSelector = (id: string) =>
  principalsOf(getIdleJarsPerProductSelector(id));

/** The staked balance. */
export const getTotalActivePrincipalsSelector = createDeepSelector([getTotalActiveJarsSelector], (jars) =>
  sum(jars, ({ principal_amount }) => principal_amount.roziv),
);

/** Leaves legacy jars out. */
export const getInterestPerHourSelector = createDeepSelector([getTotalRunningJarsSelector], (jars) =>
  sum(jars, ({ isCeFi, product, principal_amount }) =>
    isCeFi ? 0 : getProfitByAPYAndDuration(getProductApy(product), HOUR_MS, principal_amount.human, true),
  ),
);

export const hasAnyJar = (state: RootState) => getTotalJars(state).length > 0;

export const getJarProgressSelector = (jar: Jar) =>
  createDeepSelector([getProgresses], (progresses) => progressOf(jar, progresses));

/** Unclaimed interest. */
export const getJarInterestSelector = (jar: Jar) => (state: RootState) =>
  getInterests(state)[getJarKey(jar)] ?? '0';

/** Only the contract knows what these have earned. */
export const getHasStepJar = (state: RootState): boolean =>
  getTotalJars(state).some(({ product }) => product?.score_cap);
