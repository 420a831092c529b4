import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { offerControl } from 'platform/control';
import { registeredRoutes } from 'src/shared/navigation/lazyScreens';

/** Lets the tools of internal builds open any route. */
export function offerNavigation(navigation: NavigationContainerRef<ParamListBase>): void {
  offerControl({
    routes: registeredRoutes,
    navigate: (name, params) => navigation.navigate(name, params, { pop: true }),
    getRoute: () => navigation.getCurrentRoute()?.name,
  });
}
