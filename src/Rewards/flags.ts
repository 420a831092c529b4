import { useMemo } from 'react';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { getPhoneNumberOptInShown } from './store/rewardsSlice';
import type { OfferId } from './store/types';

interface SecondaryAction {
  text: string;
  url?: string;
}

export const rewardsFlag = featureFlag('feature_rewards', false);
export const winLoseFlag = featureFlag('feature_rewards_win_lose', false);
/** How many days after its draw an offer stays among the finished ones. */
export const expiredRewardsDaysLimit = featureFlag('feature_expired_rewards_days_limit', 60);

const hideComingSoon = featureFlag('feature_hide_coming_soon_win_offers', false);
const verticalView = featureFlag('feature_opt_in_offers_vertical_view', false);
const ctaPink = featureFlag('feature_prize_draws_cta_pink', false);
const phoneNumberOptIn = featureFlag('feature_rewards_phone_number_opt_in', false);
const phoneNumberOptInForced = featureFlag('feature_rewards_phone_number_opt_in_forced', false);
const employeeToggle = featureFlag('feature_rewards_employee_toggle', false);
const termsTitles = featureFlag<Record<OfferId, string>>('feature_rewards_terms_titles', {});
const secondaryActions = featureFlag<Record<OfferId, SecondaryAction>>(
  'feature_rewards_secondary_actions',
  {},
);

export function useRewardsFeature() {
  const isEnabled = useFeatureFlag(rewardsFlag);
  const isWinLoseEnabled = useFeatureFlag(winLoseFlag);
  return useMemo(() => ({ isEnabled, isWinLoseEnabled }), [isEnabled, isWinLoseEnabled]);
}

export const useHideComingSoonWinOffers = () => useFeatureFlag(hideComingSoon);
export const useOptInOffersVerticalView = () => useFeatureFlag(verticalView);
export const usePrizeDrawsCTAPink = () => useFeatureFlag(ctaPink);
export const useEmployeeToggle = () => useFeatureFlag(employeeToggle);
export const useRewardTermsTitle = (offerId: OfferId) => useFeatureFlag(termsTitles)[offerId];
export const useRewardSecondaryAction = (offerId: OfferId) => useFeatureFlag(secondaryActions)[offerId];

/** Whether an entry ends by asking for a phone number. */
export function useRewardsPhoneNumberOptIn(): boolean {
  const isOn = useFeatureFlag(phoneNumberOptIn);
  const isForced = useFeatureFlag(phoneNumberOptInForced);
  const wasShown = useAppSelector(getPhoneNumberOptInShown);
  return isForced || (isOn && !wasShown);
}
