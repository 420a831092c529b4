/*
 * Selects from the store what the ad network must know of the user and hands it to setUpAds, which
 * is loaded only once there is such a viewer. A changed viewer first marks the running setup as
 * outdated, then starts another.
 */
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { buildSettings } from 'platform/buildSettings';
import type { RootState } from '../store/rootReducer';
import { getAreAdsSetUp } from 'src/Nft/store/accessSelectors';
import { getAccount } from 'src/shared/store/account/accountSelectors';
import { featureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { getSessionNetwork } from 'src/shared/store/session/sessionSelectors';
import { getAppTrackingRequested } from 'src/shared/store/system/systemSelectors';
import type { AdViewer } from './setUpAds';

export const feature_ads_segment = featureFlag<string>('feature_ads_segment');

/** Nobody while no feature shows ads. */
function getViewer(state: RootState): AdViewer | undefined {
  // An account without an id counts as no viewer. Consents that are not known go out as false, not
  // as undefined.
  const account = getAccount(state);
  if (buildSettings.isE2E || !getAreAdsSetUp(state) || !account?.account_id) return undefined;
  return {
    userId: `${getSessionNetwork(state)}:${account.account_id}`,
    segment: feature_ads_segment.select(state),
    gdpr: account.gdpr_consent ?? false,
    ccpa: account.ccpa_consent ?? false,
    wasAskedAboutTracking: Boolean(getAppTrackingRequested(state)),
  };
}

/** Sets the ad network up for the user, and again whenever what it was told changes. */
export function useIronSourceSetup(): void {
  // getViewer builds a new object on each call. Without shallowEqual, unrelated store changes
  // would pass for a new viewer and set the ads up again.
  const viewer = useAppSelector(getViewer, shallowEqual);
  useEffect(() => {
    if (!viewer) return undefined;
    let isCurrent = true;
    import('./setUpAds')
      .then(({ setUpAds }) => setUpAds(viewer, () => isCurrent))
      // The next change tries again.
      .catch(() => undefined);
    return () => {
      isCurrent = false;
    };
  }, [viewer]);
}
