/*
 * Registers the rewards screens as one stack, joining its own screen with the offer and prize draw
 * routes.
 */
import { childScreens, type PrizeDrawParams } from 'src/Rewards/childRoutes';
import { createStack } from 'src/shared/navigation/createStack';
import type { Nested } from 'src/shared/navigation/types';
import { offerRoutes, type OfferParams } from './offerRoutes';

export type RewardsV2Params = OfferParams &
  PrizeDrawParams & {
    RewardsV2: Nested<{ Rewards: undefined; RedeemableRewards: undefined; History: undefined }>;
  };

/**
 * Interfaces merge across the app, so a route name declared by another navigator too must have the
 * same params there.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends RewardsV2Params {}
  }
}

export const Navigator = createStack<RewardsV2Params>('RewardsV2', {
  RewardsV2: { load: () => import('./screens/RewardsV2') },
  ...offerRoutes,
  ...childScreens,
});
