/*
 * Declares the screens of the Grow stack, what parameters they take and how each is loaded.
 * Screens are imported on demand, and some depend on a flag. The jar and deposit routes come from
 * their own module, as types and as entries, and are merged in here.
 */
import { createStack } from 'src/shared/navigation/createStack';
import { oneForAll } from 'src/shared/navigation/screenIds';
import { slideUp } from 'src/shared/navigation/transitions';
import { depositRoutes, jarRoutes, type DepositParams, type JarParams } from './jarRoutes';
import { getAreJarsOpen, growV2 } from './flags';

/**
 * Keys are route names and must match those given to the stack below. Undefined means that a route
 * takes no parameters.
 */
export type GrowParams = JarParams &
  DepositParams & {
    Grow: undefined;
    /**
     * The parameters may be left out altogether, or be given without a category.
     */
    Category: { category?: string } | undefined;
    Product: { productId: string };
    JarsOnboarding: undefined;
  };

/**
 * Merges these routes into React Navigation's global list, so navigation hooks without a type
 * argument know them throughout the app.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends GrowParams {}
  }
}

/**
 * Grow has two candidates, the one behind the flag standing first. Its module is remapped to
 * export the component as Grow, the same name the other one goes by. Routes spread in last would
 * replace an earlier entry of the same name.
 */
export const Navigator = createStack<GrowParams>('Grow', {
  Grow: [
    { when: growV2.select, load: () => import('./screens/GrowV2').then(({ GrowV2 }) => ({ Grow: GrowV2 })) },
    { load: () => import('./screens/Grow') },
  ],
  Category: { load: () => import('./screens/Category') },
  Product: { load: () => import('./screens/Product'), options: slideUp, getId: oneForAll },
  JarsOnboarding: { load: () => import('./screens/JarsOnboarding'), when: getAreJarsOpen, options: slideUp },
  ...jarRoutes,
  ...depositRoutes,
});
