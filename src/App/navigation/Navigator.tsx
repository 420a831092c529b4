/*
 * Declares the app's route tree and draws its top level: the App stack with tabs, promo page and
 * modals, followed by the feature sheets. The same tree serves three readers: the navigator
 * renders its present routes, links are checked against it, and the route locator searches it.
 * Wrapping each sheet's own condition in the signed-in mode removes the sheets when the user signs
 * out or maintenance starts.
 */
import { useLayoutEffect } from 'react';
import { useStore } from 'react-redux';
import { BalanceBoostersOfferNavigator } from 'src/TopUp/Navigator';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { setRouteLocator } from 'src/shared/navigation/appNavigation';
import { createStack } from 'src/shared/navigation/createStack';
import { findRoute } from 'src/shared/navigation/findRoute';
import { usePresentRoutes } from 'src/shared/navigation/routes';
import { slideUp } from 'src/shared/navigation/transitions';
import type { Nested, RouteEntry } from 'src/shared/navigation/types';
import { Tabs, type TabParams } from '../components/Tabs';
import type { RootState } from '../store/rootReducer';
import { inMode } from './appMode';
import { createSheetNavigator } from './createSheetNavigator';
import { sheetRoutes } from './featureSheets';
import { useMoEngageCustomInApp } from './useMoEngageCustomInApp';

type ModalParams = {
  BalanceBoostersOffer: { symbol?: string } | undefined;
};

type AppStackParams = {
  Tabs: Nested<TabParams>;
  AboutPromoDiscounts: undefined;
  Modals: Nested<ModalParams>;
};

/**
 * Lets navigation calls without type arguments accept App and also the inner screen names
 * directly.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends AppStackParams, ModalParams {
      App: Nested<AppStackParams>;
    }
  }
}

const ModalNavigator = createStack<ModalParams>('TopUp', {
  BalanceBoostersOffer: {
    component: BalanceBoostersOfferNavigator,
    initialParams: { symbol: TokenSymbol.ROZIV },
  },
});

const AppStack = createStack<AppStackParams>('Promos', {
  Tabs: { component: Tabs },
  AboutPromoDiscounts: {
    load: () => import('src/shared/ui/FeeableAction/Quote/PromoGasFees/AboutPromoDiscounts'),
    when: inMode('signedIn'),
  },
  Modals: { component: ModalNavigator, when: inMode('signedIn'), options: slideUp },
});

/** Every route of the app. */
export const rootRoutes: RouteEntry[] = [
  { name: 'App', component: AppStack, children: AppStack.routes },
  ...sheetRoutes.map((route) => ({ ...route, when: inMode('signedIn', route.when) })),
];

const Root = createSheetNavigator();

export function Navigator() {
  const store = useStore<RootState>();
  // Only present routes become screens, so a route whose condition fails leaves the navigator's
  // state as well.
  const routes = usePresentRoutes(rootRoutes);
  useMoEngageCustomInApp();
  // Runs before the ordinary effects of the same commit, so they already find a locator. The store
  // is read at each search, so flags changed since then count.
  useLayoutEffect(
    () => setRouteLocator((name, place) => findRoute(rootRoutes, store.getState(), name, place)),
    [store],
  );
  return (
    <Root.Navigator>
      {routes.map(({ name, component, initialParams }) => (
        <Root.Screen key={name} {...{ name, component, initialParams }} />
      ))}
    </Root.Navigator>
  );
}
