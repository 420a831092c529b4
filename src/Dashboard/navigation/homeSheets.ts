import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import { defineRoutes } from 'src/shared/navigation/routes';
import type { FeatureSheets } from 'src/shared/navigation/types';
import { getShowRavovozodConnected } from 'src/shared/store/account/accountSelectors';

type HomeSheetParams = {
  ClaimAllDescription: undefined;
  RavovozodConnect: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends HomeSheetParams {}
  }
}

export const sheets: FeatureSheets = {
  // Whole pages, but here among the sheets: they open from the claim sheet and lie over it.
  routes: defineRoutes<HomeSheetParams>('Dashboard', {
    ClaimAllDescription: { load: () => import('../screens/ClaimAllDescription') },
    RavovozodConnect: { load: () => import('../screens/RavovozodConnect') },
  }),
  global: [
    {
      component: lazyComponent(
        'RavovozodConnectBottomSheet',
        () => import('../components/RavovozodConnect/RavovozodConnectBottomSheet'),
      ),
      when: getShowRavovozodConnected,
    },
  ],
};
