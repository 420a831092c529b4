import { useCallback } from 'react';
import { QuitReason, isOnboardingDue, onboardingApi } from 'src/shared/api/onboardingApi';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';

const getStatus = onboardingApi.endpoints.getOnboardingStatus.select();

/** Whether an introduction that shows once is due, by the marks that are known already, and what marks it as seen. */
export function useOnboardingMark(feature: string) {
  const dispatch = useAppDispatch();
  const shouldShowOnboarding = useAppSelector((state) => isOnboardingDue(getStatus(state).data, feature));

  const completeOnboarding = useCallback(() => {
    const mark = { feature, reason: QuitReason.COMPLETED };
    void dispatch(onboardingApi.endpoints.postOnboardingFeature.initiate(mark, { track: false }));
  }, [dispatch, feature]);

  return { shouldShowOnboarding, completeOnboarding };
}
