import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import type { MintingPause } from 'src/shared/api/appApi';
import { useMount } from 'src/shared/hooks/useMount';

/** Reports that a popup about the pause is seen, and gives what its cross does. */
export function usePausePopupEvents(pause: MintingPause | undefined, close: () => void) {
  useMount(() => analytics.trackEvent(dashboardEvent.NOT_MINTING_POPUP_VIEWED, { id: pause?.id }));
  return () => {
    close();
    analytics.trackEvent(dashboardEvent.NOT_MINTING_POPUP_DISMISSED, { id: pause?.id });
  };
}
