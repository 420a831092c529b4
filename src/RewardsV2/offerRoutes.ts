import type { OfferId } from 'src/Rewards/store/types';
import { oneForEach } from 'src/shared/navigation/screenIds';
import type { Routes } from 'src/shared/navigation/types';

export type OfferParams = {
  RedeemableRewardDetails: { id: OfferId };
  TransactionInProgress: { offerId: OfferId; purchaseId: OfferId; afterTransaction?: boolean };
  OfferError: { errorCode?: string } | undefined;
  Instructions: { offerId: OfferId; purchaseId: OfferId };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends OfferParams {}
  }
}

/** The screens on which an offer is bought. */
export const offerRoutes: Routes<OfferParams> = {
  RedeemableRewardDetails: {
    load: () => import('./screens/RedeemableRewardDetails'),
    getId: oneForEach('id'),
  },
  TransactionInProgress: {
    load: () => import('./screens/TransactionInProgress'),
    getId: oneForEach('purchaseId'),
  },
  OfferError: { load: () => import('./screens/OfferError') },
  Instructions: { load: () => import('./screens/Instructions'), getId: oneForEach('purchaseId') },
};
