import { createStack } from 'src/shared/navigation/createStack';

export type AppUpdateParams = {
  HardUpdate: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends AppUpdateParams {}
  }
}

export const Navigator = createStack<AppUpdateParams>('AppUpdate', {
  HardUpdate: { load: () => import('./screens/HardUpdate') },
});
