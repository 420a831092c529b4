import { useAppSelector } from 'src/shared/store/hooks';
import { getOnboardingShow } from 'src/shared/store/settings/settingsSelectors';

/** Whether the user has passed the introduction. */
export const useOnboardingShown = () => useAppSelector(getOnboardingShow);
