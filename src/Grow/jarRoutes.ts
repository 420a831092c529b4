/*
 * Declares the screens for making, refilling, claiming and emptying jars, along with the params
 * they take. The deposit screens are described once and spread into the creation stack, which is
 * itself a single route of the tab's stack. Screens are loaded through `import()` functions, and
 * most carry the condition that jars are open.
 */
import { createStack } from 'src/shared/navigation/createStack';
import { oneForAll, oneForEach } from 'src/shared/navigation/screenIds';
import { fade, slideUp } from 'src/shared/navigation/transitions';
import type { Nested, Routes } from 'src/shared/navigation/types';
import type { JarView } from './model/records';
import { getAreJarsOpen as when } from './flags';

export type DepositParams = {
  JarSelectAmount: { productId: string; withdrawAll?: boolean; preAmount?: string };
  /**
   * May be opened without params, so the screen has to cope with a missing `jarIndex`.
   */
  JarTerms: { jarIndex?: number | string; withdrawAll?: boolean } | undefined;
  JarSuccess: { jarIndex?: number | string; rewardsNumber?: number } | undefined;
};

export type CreateGrowParams = DepositParams & {
  GrowSelectDuration: undefined;
};

export type JarParams = {
  StepsRate: undefined;
  StepsTrends: undefined;
  /**
   * Takes a screen of the inner stack with that screen's own params, such as `JarSelectAmount`
   * with a `productId`.
   */
  CreateGrowNavigator: Nested<CreateGrowParams>;
  JarsRegrow: undefined;
  JarsRegrowSuccess: { jarViews: JarView[] };
  JarsClaim: undefined;
  JarWithdraw: { jarIndex: number | string };
  /**
   * Takes the id of a deposit, not the index of a jar. The two are counted apart, so the same
   * number may stand for one of each.
   */
  CeFiJarWithdraw: { depositId: number | string };
};

/**
 * Lets React Navigation's hooks check route names and params without type arguments. A name that
 * stood in two of these types with conflicting params would not compile.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends DepositParams, CreateGrowParams, JarParams {}
  }
}

/** Stand in the creation stack for a new jar, and in the stack of the tab for refills. */
export const depositRoutes: Routes<DepositParams> = {
  JarSelectAmount: {
    load: () => import('./screens/JarSelectAmount'),
    when,
    getId: oneForAll,
    neverSaved: 'whileInFront',
  },
  JarTerms: { load: () => import('./screens/JarTerms'), when, neverSaved: 'whileInFront' },
  JarSuccess: { load: () => import('./screens/JarSuccess'), when, options: fade, neverSaved: 'whileInFront' },
};

/**
 * `GrowSelectDuration` has no condition of its own; the `CreateGrowNavigator` route that leads
 * here has one.
 */
export const CreateGrowNavigator = createStack<CreateGrowParams>('Jars', {
  GrowSelectDuration: { load: () => import('./screens/GrowSelectDuration') },
  ...depositRoutes,
});

/** What is done with jars, in the stack of the Grow tab. */
export const jarRoutes: Routes<JarParams> = {
  StepsRate: { load: () => import('./screens/StepsRate'), options: slideUp },
  StepsTrends: { load: () => import('./screens/StepsTrends') },
  CreateGrowNavigator: { component: CreateGrowNavigator, when, options: slideUp },
  JarsRegrow: { load: () => import('./screens/JarsRegrow'), when },
  JarsRegrowSuccess: { load: () => import('./screens/JarsRegrowSuccess'), when },
  JarsClaim: { load: () => import('./screens/JarsClaim'), when },
  // A link may lead to another jar while one is being emptied.
  JarWithdraw: {
    load: () => import('./screens/JarWithdraw'),
    when,
    getId: oneForEach('jarIndex'),
  },
  CeFiJarWithdraw: {
    load: () => import('./screens/CeFiJarWithdraw'),
    when,
    getId: oneForEach('depositId'),
  },
};
