/*
 * Keeps the state of a rate refresh that passes through another app: a press leads out, and the
 * return to the foreground turns calculating on.
 */
import { useRef, useState } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { stepperEvent } from 'src/shared/analytics/growEvents';
import { useAppState } from 'src/shared/hooks/useAppState';
import { openUrl } from 'src/shared/links/openUrl';
import { useIsRavovozodAppInstalled, VAZ_APP_SCHEME } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';
import { useOpenRavovozodAppInMarket } from 'src/shared/ravovozod/useOpenRavovozodAppInMarket';

/** Sends the user to the companion app to hand over steps. Once they are back from there, the rate is being calculated. */
export function useRateRefresh() {
  const isInstalled = useIsRavovozodAppInstalled();
  const openStorePage = useOpenRavovozodAppInMarket();
  // A ref, since the app state handler needs its value but nothing drawn depends on it. It is set
  // by the callback given to openUrl, so a trip to the store page does not start a calculation.
  const isWaiting = useRef(false);
  const [calculating, setCalculating] = useState(false);
  useAppState({
    didBecomeActive() {
      if (isWaiting.current) setCalculating(true);
    },
  });

  const onRefreshRate = () => {
    analytics.trackEvent(stepperEvent.REFRESH_RATE_CLICKED, { state: isInstalled ? 'normal' : 'no_vaz_app' });
    if (isInstalled) void openUrl(`${VAZ_APP_SCHEME}roziv/wake-up-tracker`, () => (isWaiting.current = true));
    else void openStorePage();
  };
  // Once true, calculating stays so while the calling component is mounted.
  return { calculating, onRefreshRate };
}

export type RateRefresh = ReturnType<typeof useRateRefresh>;
