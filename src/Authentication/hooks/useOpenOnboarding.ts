import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppStore } from 'src/shared/store/hooks';
import { getOnboardingShow, settingsActions } from 'src/shared/store/settings';
import { useIsLocked } from 'src/shared/ui/ScreenLock/lockState';

/** Opens the slides whenever the home screen comes to the front before they have been seen. */
export function useOpenOnboarding(): void {
  const store = useAppStore();
  const { navigate } = useAppNavigation();
  const isLocked = useLatest(useIsLocked());

  useFocusEffect(
    useCallback(() => {
      if (getOnboardingShow(store.getState())) return;
      if (isLocked.current) store.dispatch(settingsActions.setOnboardingShown(true));
      else navigate('Onboarding');
    }, [isLocked, navigate, store]),
  );
}
