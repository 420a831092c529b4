/*
 * Decides which icon, animation, badge and test id go with a tab, keyed by route name. The
 * animations are fixed at module level, while icons depend on the navigation version and badges on
 * conditions read from the store. The hook evaluates these on each render, for tabs that are not
 * present too, and returns one record from which the bar can pick by name.
 */
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import type { AnimationProps } from 'platform/animation/types';
import { feature_show_playhub_badge } from 'src/PlayHub/flags';
import { getIsPlayHubShown } from 'src/PlayHub/store/playHubSlice';
import { getTgeClaim } from 'src/Portfolio/hooks/TgeClaim/useTgeClaim';
import { getShowPortfolioBadge } from 'src/Portfolio/store/tgeClaimSlice';
import { AccountPreviewType } from 'src/shared/api/appApi';
import { useNavigationVersion2 } from 'src/shared/navigation/tabBar';
import type { Condition } from 'src/shared/navigation/types';
import { getNewItems } from 'src/shared/store/account/accountSelectors';
import { featureFlag } from 'src/shared/store/config/featureFlag';
import { rewardsV2Flag, useRewardsImprovedFlow } from 'src/shared/store/config/sharedFlags';
import { useAppSelector } from 'src/shared/store/hooks';
import { navigationScreen } from 'src/shared/testIds/navigationScreen';
import { JarIconBig } from 'src/shared/ui/jarIcons';
import { NftBattleBetaBadge } from '../NftBattleBetaBadge';
import * as icons from './icons';
import { TabBarBadge } from './TabBarBadge';

/**
 * Pairs animation data that is loaded on demand with a still icon that is there from the start.
 */
interface TabAnimation {
  source: AnimationProps['source'];
  /** Shows until the first press. */
  restingIcon: ComponentType<SvgProps>;
}

export interface TabLook {
  tabBarIcon?: ComponentType<SvgProps>;
  tabBarAnimation?: TabAnimation;
  /**
   * Undefined means that the tab has no badge at present.
   */
  tabBarBadge?: ComponentType<{ isSelected: boolean }>;
  testID?: string;
}

/**
 * Built once, so a tab gets the same animation object on each render. `satisfies` checks the
 * entries but keeps their exact keys, so `animations.home` is known to exist.
 */
const animations = {
  home: {
    // The dynamic import puts off loading the animation data until `source` is called. A static
    // import would load it together with the bar.
    source: () => import('assets/lottie/tabHome').then(({ tabHome }) => tabHome),
    restingIcon: icons.RestingHome,
  },
  portfolio: {
    source: () => import('assets/lottie/tabPortfolio').then(({ tabPortfolio }) => tabPortfolio),
    restingIcon: icons.RestingPortfolio,
  },
  grow: {
    source: () => import('assets/lottie/tabGrow').then(({ tabGrow }) => tabGrow),
    restingIcon: icons.RestingGrow,
  },
  rewards: {
    source: () => import('assets/lottie/tabRewards').then(({ tabRewards }) => tabRewards),
    restingIcon: icons.RestingRewards,
  },
  playHub: {
    source: () => import('assets/lottie/tabPlayHub').then(({ tabPlayHub }) => tabPlayHub),
    restingIcon: icons.RestingPlayHub,
  },
  hero: {
    source: () => import('assets/lottie/tabHero').then(({ tabHero }) => tabHero),
    restingIcon: icons.NftBattleIcon,
  },
} satisfies Record<string, TabAnimation>;

const newItemsBadge = featureFlag('feature_learn_improve_bottombar_badge', false);

/**
 * The bottom bar flag gates both reasons for a badge. Redeemable rewards count only while the
 * second rewards version is on, so with that flag off, new items of that type alone give no badge.
 */
const hasNewRewards: Condition = (state) => {
  // An entry that is absent counts as not new, and the comparison keeps the result a plain
  // boolean.
  const isNew = (type: AccountPreviewType) => getNewItems(state)[type] === true;
  const hasNewOffers = rewardsV2Flag.select(state) && isNew(AccountPreviewType.REDEEMABLE_REWARDS);
  return newItemsBadge.select(state) && (isNew(AccountPreviewType.REWARDS) || hasNewOffers);
};

const isPlayHubNew: Condition = (state) =>
  feature_show_playhub_badge.select(state) && !getIsPlayHubShown(state);

const hasTokensToClaim: Condition = (state) => getShowPortfolioBadge(state) && getTgeClaim(state).canClaim;

/**
 * Returns the component itself, not an element, as `tabBarBadge` expects.
 */
const badgeIf = (isDue: boolean) => (isDue ? TabBarBadge : undefined);

/** What the bar shows for each tab, by route name. */
export function useTabLooks(): Record<string, TabLook | undefined> {
  const isV2 = useNavigationVersion2();
  // The hook is called before the version is looked at. Inside the conditional below it would run
  // on some renders and not on others, which breaks React's order of hooks.
  const growIconV1 = useRewardsImprovedFlow() ? JarIconBig : icons.GrowIcon;

  const grow = { tabBarIcon: isV2 ? icons.GrowIconV2 : growIconV1, tabBarAnimation: animations.grow };
  // Shared by both rewards routes, test id included. Their conditions in `Tabs.tsx` exclude one
  // another, so the id does not appear twice in the bar.
  const rewards = {
    tabBarIcon: isV2 ? icons.RewardsIconV2 : icons.RewardsIcon,
    tabBarAnimation: animations.rewards,
    tabBarBadge: badgeIf(useAppSelector(hasNewRewards)),
    testID: navigationScreen.rewardsTab,
  };

  // The selectors called within this literal are hooks as well, so they must stay unconditional.
  // They yield booleans, so a store change causes a new render here only when a badge comes or
  // goes.
  return {
    HomeTab: {
      tabBarIcon: isV2 ? icons.HomeIconV2 : icons.HomeIcon,
      tabBarAnimation: animations.home,
      testID: navigationScreen.homeTab,
    },
    PortfolioTab: {
      tabBarIcon: isV2 ? icons.PortfolioIconV2 : icons.PortfolioIcon,
      tabBarAnimation: animations.portfolio,
      tabBarBadge: badgeIf(useAppSelector(hasTokensToClaim)),
      testID: navigationScreen.portfolioTab,
    },
    RewardsHubTab: { ...grow, testID: navigationScreen.rewardsHubTab },
    GrowTab: { ...grow, testID: navigationScreen.growTab },
    RewardsTab: rewards,
    RewardsV2Tab: rewards,
    PlayHubTab: {
      tabBarIcon: icons.PlayHubIcon,
      tabBarAnimation: animations.playHub,
      tabBarBadge: badgeIf(useAppSelector(isPlayHubNew)),
      testID: navigationScreen.playHubTab,
    },
    NftTab: {
      tabBarIcon: icons.NftBattleIcon,
      tabBarAnimation: animations.hero,
      tabBarBadge: NftBattleBetaBadge,
      testID: navigationScreen.nftTab,
    },
  };
}
