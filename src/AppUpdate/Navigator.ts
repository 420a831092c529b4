import { createStack } from 'src/shared/navigation/createStack';
import { notBuilt } from 'src/shared/navigation/routes';

export type AppUpdateParams = {
  HardUpdate: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends AppUpdateParams {}
  }
}

export const Navigator = createStack<AppUpdateParams>('AppUpdate', {
  HardUpdate: notBuilt,
});
