import { analytics } from 'src/shared/analytics/analytics';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { nftEvent } from '../events';
import { feature_nft_ad_refill } from '../flags';
import { getAreAdsSetUp } from '../store/accessSelectors';
import { hasPaidRun } from '../store/paidRuns';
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
    /** The energy for the run of a friends battle is spent already. */
    hasPaidRun: useAppSelector(hasPaidRun(legsId)),
  };
}

/** Leads to an ad that brings energy. Where there are none at all, the game's home tells when some comes back. */
export function useAddEnergy(legsId: string, location: string) {
  const { navigate } = useAppNavigation();
  const areAdsSetUp = useAppSelector(getAreAdsSetUp);
  return () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_ADDENERGY, { location });
    if (areAdsSetUp) navigate('AdLoading', { legsId });
    else navigate('Nft');
  };
}
