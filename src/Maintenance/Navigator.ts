import { createStack } from 'src/shared/navigation/createStack';
import { notBuilt } from 'src/shared/navigation/routes';

export type MaintenanceParams = {
  Maintenance: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends MaintenanceParams {}
  }
}

export const Navigator = createStack<MaintenanceParams>('Maintenance', {
  Maintenance: notBuilt,
});
