import { useEffect } from 'react';
import { snowplow } from 'platform/analyticsServices';
import { measureLaunch } from 'platform/launchTimes';
import { links } from 'platform/links';
import { OS } from 'platform/os';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { setUserProperty, setUtmSourceUserProperty } from 'src/shared/analytics/setUserProperty';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useMount } from 'src/shared/hooks/useMount';
import { withoutSecrets } from 'src/shared/links/withoutSecrets';
import { getRavovozodUserId } from 'src/shared/store/account/accountSelectors';
import { getExperimentSetId } from 'src/shared/store/config/configSelectors';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { isEqual } from 'src/utils/isEqual';

/** Without a value the tracker is left as it is. */
const feature_snowplow_analytics = featureFlag<boolean>('feature_snowplow_analytics');
const snowplow_configuration = featureFlag<Record<string, unknown>>('snowplow_configuration');

const trackOpened = () => analytics.trackEvent(event.APP_OPENED, { device: OS });

/** One report for the whole run, also when the interface is mounted again after a failure. */
let launchReport: Promise<void> | undefined;

async function trackLaunch() {
  const times = await measureLaunch();
  const url = await links.getInitialURL();
  analytics.trackEvent(event.APP_LAUNCHED, { ...times, ...(url && { url: withoutSecrets(url) }) });
}

/** Tells the analytics receivers who the user is, and when the app starts and comes back. */
export function useAnalyticsSetup(): void {
  const isSnowplowOn = useFeatureFlag(feature_snowplow_analytics);
  const configuration = useAppSelector(snowplow_configuration.select, isEqual);
  useEffect(() => {
    if (isSnowplowOn === false) snowplow.releaseTracker();
    else if (isSnowplowOn && configuration) snowplow.initTracker(configuration);
  }, [configuration, isSnowplowOn]);

  const experimentSetId = useAppSelector(getExperimentSetId);
  useEffect(() => setUserProperty('experiment_set_id', experimentSetId), [experimentSetId]);

  const ravovozodUserId = useAppSelector(getRavovozodUserId);
  useEffect(() => {
    setUserProperty('ravovozod_user_id', ravovozodUserId);
    setUtmSourceUserProperty();
  }, [ravovozodUserId]);

  const accountId = useAppSelector(getAccountId);
  useEffect(() => {
    if (accountId) analytics.setUserId(accountId);
  }, [accountId]);

  useMount(() => {
    trackOpened();
    launchReport ??= trackLaunch().catch(() => undefined);
  });
  useAppState({ didBecomeActive: trackOpened });
}
