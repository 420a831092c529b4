import { createStack } from 'src/shared/navigation/createStack';
import { notBuilt } from 'src/shared/navigation/routes';
import { fade, slideUp } from 'src/shared/navigation/transitions';
import type { Nested, Routes } from 'src/shared/navigation/types';
import { getAreJarsOpen as when } from './getAreJarsOpen';

export type DepositParams = {
  JarSelectAmount: { productId: string; withdrawAll?: boolean; preAmount?: string };
  JarTerms: { jarIndex?: number | string; withdrawAll?: boolean } | undefined;
  JarSuccess: { jarIndex?: number | string; rewardsNumber?: number } | undefined;
};

export type CreateGrowParams = DepositParams & {
  GrowSelectDuration: undefined;
};

export type JarParams = {
  StepsRate: undefined;
  StepsTrends: undefined;
  CreateGrowNavigator: Nested<CreateGrowParams>;
  JarsRegrow: undefined;
  JarsRegrowSuccess: { jarViews: object[] };
  JarsClaim: undefined;
  JarWithdraw: { jarIndex: number | string };
  CeFiJarWithdraw: { depositId: number | string };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends DepositParams, CreateGrowParams, JarParams {}
  }
}

/** In the creation stack for a new jar, and in the stack of the tab for refills. */
export const depositRoutes: Routes<DepositParams> = {
  JarSelectAmount: { ...notBuilt, when, neverSaved: 'whileInFront' },
  JarTerms: { ...notBuilt, when, neverSaved: 'whileInFront' },
  JarSuccess: { ...notBuilt, when, options: fade, neverSaved: 'whileInFront' },
};

export const CreateGrowNavigator = createStack<CreateGrowParams>('Jars', {
  GrowSelectDuration: notBuilt,
  ...depositRoutes,
});

/** What is done with jars, in the stack of the Grow tab. */
export const jarRoutes: Routes<JarParams> = {
  StepsRate: { ...notBuilt, options: slideUp },
  StepsTrends: notBuilt,
  CreateGrowNavigator: { component: CreateGrowNavigator, when, options: slideUp },
  JarsRegrow: { ...notBuilt, when },
  JarsRegrowSuccess: { ...notBuilt, when },
  JarsClaim: { ...notBuilt, when },
  JarWithdraw: { ...notBuilt, when },
  CeFiJarWithdraw: { ...notBuilt, when },
};
