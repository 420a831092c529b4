/*
 * Sets up a stack whose one screen, `Maintenance`, takes no params and is given as a function that
 * imports it.
 */
import { createStack } from 'src/shared/navigation/createStack';

export type MaintenanceParams = {
  Maintenance: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends MaintenanceParams {}
  }
}

export const Navigator = createStack<MaintenanceParams>('Maintenance', {
  Maintenance: { load: () => import('./screens/Maintenance') },
});
