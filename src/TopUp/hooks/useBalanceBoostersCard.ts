import { useAppSelector } from 'src/shared/store/hooks';
import { boostersApi } from '../store/boostersApi';
import { getIsBoostersOfferEnabled } from '../flags';

/** Whether the user is offered a booster, and the offer. */
export function useBalanceBoostersCard() {
  const enabled = useAppSelector(getIsBoostersOfferEnabled);
  const { currentData } = boostersApi.useGetBalanceBoostersCardQuery(undefined, { skip: !enabled });
  return { enabled, card: currentData ?? undefined };
}
