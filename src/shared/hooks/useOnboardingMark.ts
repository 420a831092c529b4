import { useCallback } from 'react';
import { QuitReason, isOnboardingDue, onboardingApi } from 'src/shared/api/onboardingApi';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';

const getStatus = onboardingApi.endpoints.getOnboardingStatus.select();

/** The marks of the introductions as the start has loaded them. */
export const useOnboardingStatus = () => useAppSelector((state) => getStatus(state).data);

/** Whether an introduction that shows once is due, by the marks that are known already, and what marks it as seen. */
export function useOnboardingMark(feature: string) {
  const dispatch = useAppDispatch();
  const shouldShowOnboarding = useAppSelector((state) => isOnboardingDue(getStatus(state).data, feature));

  /** The mark is set at once; whether the server has taken it makes no difference to the caller. */
  const closeOnboarding = useCallback(
    async (reason: QuitReason) => {
      await dispatch(
        onboardingApi.endpoints.postOnboardingFeature.initiate({ feature, reason }, { track: false }),
      );
    },
    [dispatch, feature],
  );
  const completeOnboarding = useCallback(() => void closeOnboarding(QuitReason.COMPLETED), [closeOnboarding]);

  return { shouldShowOnboarding, closeOnboarding, completeOnboarding };
}
