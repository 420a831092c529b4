/*
 * Registers the developer menu as a route that takes no parameters, loads its screen on demand and
 * depends on the build's flag.
 */
import { slideUp } from 'src/shared/navigation/transitions';
import type { Routes } from 'src/shared/navigation/types';
import { EnableDevMenu } from './EnableDevMenu';

export type DevMenuParams = {
  DevMenu: undefined;
};

/**
 * Merges the route into React Navigation's global list, which types navigation calls across the
 * app.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends DevMenuParams {}
  }
}

export const devMenuRoutes: Routes<DevMenuParams> = {
  DevMenu: { load: () => import('./screens/DevMenu'), when: () => EnableDevMenu, options: slideUp },
};
