/*
 * Defines the routes of a prize draw, with their parameters and lazily loaded screens, so that a
 * stack can spread them into its own.
 */
import { oneForEach } from 'src/shared/navigation/screenIds';
import { slideUp } from 'src/shared/navigation/transitions';
import type { Routes } from 'src/shared/navigation/types';
import type { OfferId, RewardOffer } from './store/types';

/**
 * The details screen gets just an id, while the results screen is handed the whole offer and needs
 * no lookup.
 */
export type PrizeDrawParams = {
  RewardDetails: { id: OfferId };
  RewardsIntro: undefined;
  RewardResults: { offer: RewardOffer };
};

/**
 * Adds these routes to the global navigation types by declaration merging, whichever stack mounts
 * them.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends PrizeDrawParams {}
  }
}

/** The screens of a prize draw, which every rewards stack holds. */
export const childScreens: Routes<PrizeDrawParams> = {
  RewardDetails: { load: () => import('./screens/RewardDetails'), getId: oneForEach('id') },
  RewardsIntro: { load: () => import('./screens/RewardsIntro'), options: slideUp },
  RewardResults: { load: () => import('./screens/RewardResults'), options: slideUp },
};
