import { useCallback, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from 'src/App/store/rootReducer';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { getIsClaimAllActive } from '../store/claimAllSelectors';
import { useClaimAllFeature } from '../flags';

/** Opens the claim sheet, and tells each time that it closes, whoever opened it. */
export function useShowClaimAll(onClaimAllClosed?: () => void) {
  const store = useStore<RootState>();
  // A link that starts the app asks for the sheet before the container is ready. The screen's own way is open by then.
  const { navigate } = useAppNavigation();
  const { isClaimAllEnabled } = useClaimAllFeature();
  const tellClosed = useEffectEvent(() => onClaimAllClosed?.());

  // The store itself is watched: a screen that is frozen meanwhile would never be drawn with the sheet open.
  useEffect(() => {
    let isOpen = getIsClaimAllActive(store.getState());
    return store.subscribe(() => {
      const wasOpen = isOpen;
      isOpen = getIsClaimAllActive(store.getState());
      if (wasOpen && !isOpen) tellClosed();
    });
  }, [store]);

  const showClaimAll = useCallback(() => {
    if (isClaimAllEnabled) navigate('ClaimAll');
  }, [isClaimAllEnabled, navigate]);

  return { showClaimAll };
}
