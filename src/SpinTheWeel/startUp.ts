import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import type { StartUpHook } from 'src/shared/startUp';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch } from 'src/shared/store/hooks';
import { feature_wallet_spin_the_wheel } from './flags';
import { getWheel } from './store/wheelRequests';

function useSpinTheWheel(): void {
  const dispatch = useAppDispatch();
  const isEnabled = useFeatureFlag(feature_wallet_spin_the_wheel);
  useRefreshWhileSignedIn(() => isEnabled && dispatch(getWheel()), isEnabled);
}

export const hooks: StartUpHook[] = [useSpinTheWheel];
