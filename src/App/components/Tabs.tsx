/*
 * Defines the app's top-level tabs and renders those whose conditions hold in the current state.
 * `routes` ties a tab name to a navigator and a condition on app mode and feature flags; `TabSet`
 * reads the present ones from the store, gives them labels and options, and passes the first
 * screens of their stacks to `useScreensAhead`. The routes are also attached to the exported
 * component, for code that needs them without rendering.
 */
import { memo } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { shallowEqual } from 'react-redux';
import { Navigator as AppUpdate, type AppUpdateParams } from 'src/AppUpdate/Navigator';
import { Navigator as Authentication, type AuthenticationParams } from 'src/Authentication/Navigator';
import { Navigator as Home, type HomeParams } from 'src/Dashboard/Navigator';
import { Navigator as Grow, type GrowParams } from 'src/Grow/Navigator';
import { Navigator as Maintenance, type MaintenanceParams } from 'src/Maintenance/Navigator';
import { Navigator as PortfolioV2, type MultichainPortfolioParams } from 'src/MultichainPortfolio/Navigator';
import { feature_portfolio_l1_v2 } from 'src/Portfolio/hooks/usePortfolioConfig';
import { Navigator as Nft, type NftParams } from 'src/Nft/Navigator';
import { feature_nft_battle } from 'src/Nft/flags';
import { Navigator as PlayHub, type PlayHubParams } from 'src/PlayHub/Navigator';
import { feature_play_hub } from 'src/PlayHub/flags';
import { Navigator as Portfolio, type PortfolioParams } from 'src/Portfolio/Navigator';
import { Navigator as Rewards, type RewardsParams } from 'src/Rewards/Navigator';
import { rewardsFlag } from 'src/Rewards/flags';
import { Navigator as RewardsHub, type RewardsHubParams } from 'src/RewardsHub/Navigator';
import { Navigator as RewardsV2, type RewardsV2Params } from 'src/RewardsV2/Navigator';
import { useOldRewardsTabName } from 'src/RewardsV2/flags';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import {
  defineRoutes,
  getPresentRoutes,
  usePresentRoutes,
  useScreensAhead,
} from 'src/shared/navigation/routes';
import type { Condition, Nested } from 'src/shared/navigation/types';
import { rewardsHubFlag, rewardsV2Flag } from 'src/shared/store/config/sharedFlags';
import { useAppSelector } from 'src/shared/store/hooks';
import { getOnboardingShow } from 'src/shared/store/settings/settingsSelectors';
import { inMode } from '../navigation/appMode';
import { createTabNavigator } from '../navigation/createTabNavigator';
import type { RootState } from '../store/rootReducer';

const messages = {
  homeTab: { id: 'App.components.Tabs.homeTab', defaultMessage: 'Home' },
  portfolioTab: { id: 'App.components.Tabs.portfolioTab', defaultMessage: 'Portfolio' },
  growTab: { id: 'App.components.Tabs.growTab', defaultMessage: 'Grow' },
  rewardsTab: { id: 'App.components.Tabs.rewardsTab', defaultMessage: 'Rewards' },
  offersTab: { id: 'App.components.Tabs.offersTab', defaultMessage: 'Offers' },
  playHub: { id: 'App.components.Tabs.playHub', defaultMessage: 'PlayHub' },
  nftTab: { id: 'App.components.Tabs.nftTab', defaultMessage: 'Hero' },
};

/**
 * The keys are the route names that `defineRoutes` is typed with, so a new tab needs an entry here
 * as well as in `routes`.
 */
export type TabParams = {
  AppUpdateTab: Nested<AppUpdateParams>;
  MaintenanceTab: Nested<MaintenanceParams>;
  AuthTab: Nested<AuthenticationParams>;
  HomeTab: Nested<HomeParams>;
  /**
   * Two navigators can stand behind this one name, so the tab takes in the screens of both.
   */
  PortfolioTab: Nested<PortfolioParams & MultichainPortfolioParams>;
  RewardsHubTab: Nested<RewardsHubParams>;
  GrowTab: Nested<GrowParams>;
  RewardsTab: Nested<RewardsParams>;
  RewardsV2Tab: Nested<RewardsV2Params>;
  PlayHubTab: Nested<PlayHubParams>;
  NftTab: Nested<NftParams>;
};

/**
 * React Navigation reads this global interface for hooks and links that name no param list of
 * their own, so tab names and params are checked there too.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends TabParams {}
  }
}

const signedIn = (condition?: Condition) => inMode('signedIn', condition);
/**
 * The rewards hub takes the place of the separate tabs. With its flag on, RewardsHubTab shows and
 * the Grow and both rewards tabs go; with it off, GrowTab shows, joined by one of the two rewards
 * tabs if `rewardsFlag` is on.
 */
const hasRewardsTab: Condition = (state) => rewardsFlag.select(state) && !rewardsHubFlag.select(state);

/**
 * Conditions that compete for a place are written to exclude one another: `rewardsV2Flag` chooses
 * between the two rewards tabs, and NftTab gives way once PlayHub is on. PortfolioTab is
 * different: its second entry also holds wherever the first does, so the flagged one has to stay
 * ahead.
 */
const routes = defineRoutes<TabParams>('App', {
  AppUpdateTab: { component: AppUpdate, when: inMode('update') },
  MaintenanceTab: { component: Maintenance, when: inMode('maintenance') },
  AuthTab: { component: Authentication, when: inMode('signedOut') },
  HomeTab: { component: Home, when: signedIn() },
  PortfolioTab: [
    { component: PortfolioV2, when: signedIn(feature_portfolio_l1_v2.select) },
    { component: Portfolio, when: signedIn() },
  ],
  RewardsHubTab: { component: RewardsHub, when: signedIn(rewardsHubFlag.select) },
  GrowTab: { component: Grow, when: signedIn((state) => !rewardsHubFlag.select(state)) },
  RewardsTab: {
    component: Rewards,
    when: signedIn((state) => hasRewardsTab(state) && !rewardsV2Flag.select(state)),
  },
  RewardsV2Tab: {
    component: RewardsV2,
    when: signedIn((state) => hasRewardsTab(state) && rewardsV2Flag.select(state)),
  },
  PlayHubTab: { component: PlayHub, when: signedIn(feature_play_hub.select) },
  NftTab: {
    component: Nft,
    when: signedIn((state) => feature_nft_battle.select(state) && !feature_play_hub.select(state)),
  },
});

/**
 * RewardsV2Tab is left out because its label depends on a flag and is chosen in `TabSet`. The
 * update, maintenance and sign-in tabs have no label. The type does not show that a lookup can
 * give undefined.
 */
const labels: Record<string, MessageDescriptor> = {
  HomeTab: messages.homeTab,
  PortfolioTab: messages.portfolioTab,
  RewardsHubTab: messages.rewardsTab,
  GrowTab: messages.growTab,
  RewardsTab: messages.rewardsTab,
  PlayHubTab: messages.playHub,
  NftTab: messages.nftTab,
};

/** A tab opens with the first screen of its stack. */
const getFirstScreens = (state: RootState) =>
  getPresentRoutes(routes, state).flatMap(({ children = [] }) =>
    getPresentRoutes(children, state).slice(0, 1),
  );

/**
 * Created once, outside the component: a navigator made during a render would be a new component
 * type each time, and React would mount the whole tree afresh.
 */
const Tab = createTabNavigator();

function TabSet() {
  const { formatMessage } = useIntl();
  const tabs = usePresentRoutes(routes);
  const offersLabel = useOldRewardsTabName() ? messages.rewardsTab : messages.offersTab;
  const hasSeenSlides = useAppSelector(getOnboardingShow);
  // The selector builds a new array on each call. `shallowEqual` compares the items instead, so a
  // store change that leaves the same screens in place does not render the tabs again.
  useScreensAhead(useAppSelector(getFirstScreens, shallowEqual));
  const getOptions = (name: string) => {
    const label = name === 'RewardsV2Tab' ? offersLabel : labels[name];
    // The guard on `label` matters for tabs without one, as `formatMessage` needs a descriptor.
    return {
      tabBarLabel: label && formatMessage(label),
      // The slides come over the home screen, and a link may lead elsewhere before.
      tabBarLowered: name === 'HomeTab' && !hasSeenSlides,
    };
  };
  // The name serves as the key, so a tab keeps its identity when others come or go around it.
  return (
    <Tab.Navigator tabBarVisible={useSignedIn()} tabBarAnimated hidesBottomBarWhenPushed>
      {tabs.map(({ name, component }) => (
        <Tab.Screen key={name} name={name} component={component} options={getOptions(name)} />
      ))}
    </Tab.Navigator>
  );
}

/**
 * `TabSet` takes no props, so with `memo` a render of the parent does not reach it; store,
 * language and navigation changes still do. `Object.assign` adds `routes` to the memo object
 * itself and returns it.
 */
export const Tabs = Object.assign(memo(TabSet), { routes });
