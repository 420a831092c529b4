import { getOptedInOffers } from 'src/Rewards/store/rewardsSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { getHistoryPurchases } from '../store/rewardsV2Selectors';

/** Whether the user has entered a draw or bought something. */
export const useShowHistoryTab = (): boolean =>
  useAppSelector((state) => getOptedInOffers(state).length > 0 || getHistoryPurchases(state).length > 0);
