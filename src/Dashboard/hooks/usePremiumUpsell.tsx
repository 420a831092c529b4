import { useRef } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { useIsRavovozodAppInstalled } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';
import { useOpenRavovozodPaywall } from 'src/shared/ravovozod/useOpenRavovozodPaywall';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { Mode, RavovozodPremiumPopup } from 'src/shared/ui/RavovozodPremiumPopup/RavovozodPremiumPopup';

const behaviorFlag = featureFlag('feature_vaz_premium_promo_behavior', 'popup');

/** The way to the companion app's Premium: through a popup or straight there, as the server says. */
function useHandleRavovozodPremiumOpen() {
  const behavior = useFeatureFlag(behaviorFlag);
  const isInstalled = useIsRavovozodAppInstalled();
  const openPaywall = useOpenRavovozodPaywall();

  return (earnMorePopup: PopupHandle | null, downloadPopup: PopupHandle | null) => {
    if (behavior === 'popup') (isInstalled ? earnMorePopup : downloadPopup)?.present();
    if (behavior === 'paywall') void openPaywall(() => downloadPopup?.present());
  };
}

/** What a card that promotes Premium does on a press, and the popups that it must draw for that. */
export function usePremiumUpsell(location: string) {
  const handleOpen = useHandleRavovozodPremiumOpen();
  const earnMorePopup = useRef<PopupHandle>(null);
  const downloadPopup = useRef<PopupHandle>(null);
  const presenter = { component: RavovozodPremiumPopup, swipeToClose: true, tapBackgroundToClose: true };

  return {
    open() {
      analytics.trackEvent(dashboardEvent.WALLET_VAZ_PREMIUM_PROMO_CLICKED, { location });
      handleOpen(earnMorePopup.current, downloadPopup.current);
    },
    popups: (
      <>
        <PopupPresenter
          ref={earnMorePopup}
          {...presenter}
          forwardProps={{ mode: Mode.earnMore, analyticsLocation: location }}
        />
        <PopupPresenter
          ref={downloadPopup}
          {...presenter}
          forwardProps={{ mode: Mode.downloadApp, analyticsLocation: location }}
        />
      </>
    ),
  };
}
