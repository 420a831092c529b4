/*
 * Registers two pages and four bottom sheets of the home screen. The pages are opened by route
 * name, while each global sheet is bound to a selector that tells from the store when it is due.
 * Their modules are given as functions around dynamic imports, so registering them does not load
 * them.
 */
import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import { defineRoutes } from 'src/shared/navigation/routes';
import type { FeatureSheets } from 'src/shared/navigation/types';
import { getShowRavovozodConnected } from 'src/shared/store/account/accountSelectors';
import { getTelegramConnectionToken } from 'src/shared/store/telegram/telegramSlice';
import { getShouldShowJarsPromo, getShouldShowRestakePopup } from '../store/home/offerSelectors';

type HomeSheetParams = {
  ClaimAllDescription: undefined;
  RavovozodConnect: undefined;
};

/**
 * Merged into React Navigation's global list, so that names and params are type-checked wherever
 * the app navigates.
 */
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
        'RestakeBottomSheet',
        () => import('../components/RestakeBottomSheet/RestakeBottomSheet'),
      ),
      when: getShouldShowRestakePopup,
    },
    {
      component: lazyComponent(
        'JarsPromoBottomSheet',
        () => import('../components/JarsPromoBottomSheet/JarsPromoBottomSheet'),
      ),
      when: getShouldShowJarsPromo,
    },
    {
      component: lazyComponent(
        'RavovozodConnectBottomSheet',
        () => import('../components/RavovozodConnect/RavovozodConnectBottomSheet'),
      ),
      when: getShowRavovozodConnected,
    },
    {
      component: lazyComponent(
        'TelegramConnectBottomSheet',
        () => import('../components/TelegramConnect/TelegramConnectBottomSheet'),
      ),
      // The token itself is the signal: the sheet is due while a non-empty one is in the store,
      // and an empty or missing one counts as none.
      when: (state) => Boolean(getTelegramConnectionToken(state)),
    },
  ],
};
