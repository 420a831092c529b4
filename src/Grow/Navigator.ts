import { createStack } from 'src/shared/navigation/createStack';
import { notBuilt } from 'src/shared/navigation/routes';
import { slideUp } from 'src/shared/navigation/transitions';
import { getAreJarsOpen } from './getAreJarsOpen';
import { depositRoutes, jarRoutes, type DepositParams, type JarParams } from './jarRoutes';

export type GrowParams = JarParams &
  DepositParams & {
    Grow: undefined;
    Category: { category?: string } | undefined;
    Product: { productId: string };
    JarsOnboarding: undefined;
  };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends GrowParams {}
  }
}

export const Navigator = createStack<GrowParams>('Grow', {
  Grow: notBuilt,
  Category: notBuilt,
  Product: { ...notBuilt, options: slideUp },
  JarsOnboarding: { ...notBuilt, when: getAreJarsOpen, options: slideUp },
  ...jarRoutes,
  ...depositRoutes,
});
