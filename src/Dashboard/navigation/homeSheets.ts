import { defineRoutes } from 'src/shared/navigation/routes';
import type { FeatureSheets } from 'src/shared/navigation/types';

type HomeSheetParams = {
  ClaimAllDescription: undefined;
  RavovozodConnect: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends HomeSheetParams {}
  }
}

// Whole pages, but here among the sheets: they open from the claim sheet and lie over it.
export const sheets: FeatureSheets = {
  routes: defineRoutes<HomeSheetParams>('Dashboard', {
    ClaimAllDescription: { load: () => import('../screens/ClaimAllDescription') },
    RavovozodConnect: { load: () => import('../screens/RavovozodConnect') },
  }),
};
