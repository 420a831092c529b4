import { noBackGesture, slideUp } from 'src/shared/navigation/transitions';
import type { Routes } from 'src/shared/navigation/types';

export type OnboardingParams = {
  Onboarding: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends OnboardingParams {}
  }
}

/** The slides that a new user sees after the sign-in, in the home stack. */
export const onboardingRoutes: Routes<OnboardingParams> = {
  Onboarding: {
    load: () =>
      import('./screens/OnboardingModal').then(({ OnboardingModal }) => ({ Onboarding: OnboardingModal })),
    options: { ...slideUp, ...noBackGesture },
  },
};
