import { useCallback } from 'react';
import { QuitReason, isOnboardingDue, onboardingApi } from 'src/shared/api/onboardingApi';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';

const FEATURE = 'promo_discounts';
const getStatus = onboardingApi.endpoints.getOnboardingStatus.select();

/** Whether the user has yet to be told of the discounted transactions. */
export function usePromoDiscountsOnboarding() {
  const dispatch = useAppDispatch();
  const shouldShowOnboarding = useAppSelector((state) => isOnboardingDue(getStatus(state).data, FEATURE));

  const completeOnboarding = useCallback(() => {
    const mark = { feature: FEATURE, reason: QuitReason.COMPLETED };
    void dispatch(onboardingApi.endpoints.postOnboardingFeature.initiate(mark, { track: false }));
  }, [dispatch]);

  return { shouldShowOnboarding, completeOnboarding };
}
