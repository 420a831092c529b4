import { useIsFocused } from '@react-navigation/native';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useIsLocked } from 'src/shared/ui/ScreenLock/lockState';

/** Whether the user has this screen before them: no other one, no screen lock and no other app covers it. */
export function useIsInFront(): boolean {
  const isActive = useAppState() === 'active';
  const isLocked = useIsLocked();
  return useIsFocused() && isActive && !isLocked;
}
