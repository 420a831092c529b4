import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { feature_nft_ad_refill } from '../flags';
import { getRozivNfts, getSelectedLegs } from '../store/nftsSelectors';

/** The pair in front of the home's carousel. */
export const useSelectedLegs = () => useAppSelector(getSelectedLegs);

/** What one battle costs. */
const REQUIRED_ENERGY = 1;

/** The energy of legs as the store has it, whatever record of them the caller holds. */
export function useLegsEnergy(legsId: string | undefined) {
  const adRefillEnabled = useFeatureFlag(feature_nft_ad_refill);
  const legs = useAppSelector(getRozivNfts).find(({ meta }) => meta.id === legsId)?.meta;
  const currentEnergy = legs?.current_energy ?? 0;
  return {
    adRefillEnabled,
    requiredEnergy: REQUIRED_ENERGY,
    currentEnergy,
    maxEnergy: legs?.max_energy ?? 0,
    hasEnoughEnergy: currentEnergy >= REQUIRED_ENERGY,
  };
}
