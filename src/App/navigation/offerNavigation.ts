import { offerControl } from 'platform/control';
import { navigationRef, openRoute } from 'src/shared/navigation/appNavigation';
import { registeredRoutes } from 'src/shared/navigation/routes';

/** Lets the tools of internal builds open any route. */
export function offerNavigation(): void {
  offerControl({
    routes: registeredRoutes,
    navigate: (name, params) => openRoute(undefined, name, params),
    getRoute: () => navigationRef.getCurrentRoute()?.name,
  });
}
