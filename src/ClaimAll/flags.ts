import type { RootState } from 'src/App/store/rootReducer';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { isEqual } from 'src/utils/isEqual';
import { ClaimingType } from './store/claimings/types';

const claimAll = featureFlag('feature_claim_all', false);
const burning = featureFlag('feature_claim_minted_burning', false);
const burningWarnPeriod = featureFlag('feature_claim_minted_burning_warn_period', 72 * 3600);
const debug = featureFlag('feature_claim_minted_debug', false);
const rozuCta = featureFlag('feature_claim_all_rozu_cta', false);
const improvements = featureFlag('feature_claim_all_improvements', false);

/** The cards that the sheet shows, in their order. */
export const claimAllCards = featureFlag<ClaimingType[]>(
  'feature_claim_all_cards',
  Object.values(ClaimingType),
);

const getClaimAllFeature = (state: RootState) => ({
  isDebugMode: debug.select(state),
  isClaimAllEnabled: claimAll.select(state),
  isBurningEnabled: burning.select(state),
  /** Seconds before burning starts in which the widget warns of it. */
  burningWarnPeriod: burningWarnPeriod.select(state),
  rozuCardCtaEnabled: rozuCta.select(state),
});

export const useClaimAllFeature = () => useAppSelector(getClaimAllFeature, isEqual);

export const useClaimAllImprovements = () => useFeatureFlag(improvements);

/** Where the server's fraud checks guard the claim, it no longer needs the companion app. */
export const isClaimGuarded = featureFlag('feature_require_antifraud_checks_for_claiming', false);
export const useAllowClaimWithNoRavovozod = () => useFeatureFlag(isClaimGuarded);
