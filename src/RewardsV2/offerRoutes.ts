import { notBuilt } from 'src/shared/navigation/routes';
import type { Routes } from 'src/shared/navigation/types';

export type OfferParams = {
  RedeemableRewardDetails: { id: string };
  TransactionInProgress: { offerId: string; purchaseId: string; afterTransaction?: boolean };
  OfferError: { errorCode?: string } | undefined;
  Instructions: { offerId: string; purchaseId: string };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends OfferParams {}
  }
}

/** The screens on which an offer is bought. */
export const offerRoutes: Routes<OfferParams> = {
  RedeemableRewardDetails: notBuilt,
  TransactionInProgress: notBuilt,
  OfferError: notBuilt,
  Instructions: notBuilt,
};
