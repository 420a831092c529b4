import { defineRoutes } from 'src/shared/navigation/routes';
import type { FeatureSheets } from 'src/shared/navigation/types';

type ClaimAllSheetParams = {
  ClaimAll: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends ClaimAllSheetParams {}
  }
}

export const sheets: FeatureSheets = {
  routes: defineRoutes<ClaimAllSheetParams>('ClaimAll', {
    ClaimAll: { load: () => import('./screens/ClaimAll'), neverSaved: 'whileOpen' },
  }),
};
