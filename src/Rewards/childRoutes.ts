import { notBuilt } from 'src/shared/navigation/routes';
import { slideUp } from 'src/shared/navigation/transitions';
import type { Routes } from 'src/shared/navigation/types';

export type PrizeDrawParams = {
  RewardDetails: { id: number | string };
  RewardsIntro: undefined;
  RewardResults: { offer: object };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends PrizeDrawParams {}
  }
}

/** The screens of a prize draw, which every rewards stack holds. */
export const childScreens: Routes<PrizeDrawParams> = {
  RewardDetails: notBuilt,
  RewardsIntro: { ...notBuilt, options: slideUp },
  RewardResults: { ...notBuilt, options: slideUp },
};
