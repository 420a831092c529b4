/*
 * Builds the function that asks the update service for a newer script bundle. Two feature flags
 * shape it: one turns on staging and so picks the deployment key and the defaults, the other
 * overrides those defaults. While a sync runs, each status goes to analytics, and under staging
 * also to the store, from where useCodepush shows it as a toast. Failures end here, so callers
 * need not catch them.
 */
import { useCallback } from 'react';
import { buildSettings } from 'platform/buildSettings';
import { otaUpdates } from 'platform/otaUpdates';
import { InstallMode, type SyncStatus } from 'platform/otaUpdates/types';
import { analytics } from 'src/shared/analytics/analytics';
import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';
import { getCodePushStatusName } from 'src/shared/codepush/getCodePushStatusName';
import { ErrorReporter } from 'src/shared/errorReporter';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch } from 'src/shared/store/hooks';
import { settingsActions } from 'src/shared/store/settings/settingsSlice';
import { isNetworkError } from 'src/utils/isNetworkError';

interface OtaConfig {
  minimumBackgroundDuration?: number;
  installMode?: InstallMode;
  maxRetryAttempts?: number;
  delayInHours?: number;
  /** Milliseconds to wait before a sync. */
  syncDelay?: number;
}

/**
 * Either a plain switch or an object, which counts as switched on and can carry its own values.
 */
export const feature_use_staging_bundle = featureFlag<boolean | OtaConfig>('feature_use_staging_bundle');
export const feature_ota_wallet_config = featureFlag<OtaConfig>('feature_ota_wallet_config', {
  minimumBackgroundDuration: 600,
});

/**
 * The keys must match what getCodePushStatusName returns, as a status is looked up here by that
 * name. Other names are tracked as custom_unknown.
 */
export const events: Readonly<Record<string, string>> = createAnalyticsEvents('codepush', {
  up_to_date: 'up_to_date',
  update_installed: 'update_installed',
  unknown_error: 'unknown_error',
  update_ignored: 'update_ignored',
  sync_in_progress: 'sync_in_progress',
  checking_for_update: 'checking_for_update',
  awaiting_user_action: 'awaiting_user_action',
  downloading_package: 'downloading_package',
  installing_update: 'installing_update',
  custom_unknown: 'unknown',
});

/** Gives the function that asks for a newer script bundle. It never fails. */
export function useSyncCodepush(): () => Promise<void> {
  const dispatch = useAppDispatch();
  const staging = useFeatureFlag(feature_use_staging_bundle);
  const config = useFeatureFlag(feature_ota_wallet_config);

  // A change of either flag gives a new function, and useCodepush then starts its delay afresh.
  return useCallback(async () => {
    const deploymentKey = staging ? buildSettings.otaStagingKey : undefined;
    // An internal build syncs only under staging and with a staging key; otherwise it keeps the
    // bundle it has.
    if (buildSettings.isInternal && !deploymentKey) return;

    // The later spread wins: a delayInHours of 2 in config replaces the default 0.5.
    const { installMode, maxRetryAttempts, delayInHours, minimumBackgroundDuration } = {
      ...getDefaults(staging),
      ...config,
    };
    const onStatus = (status: SyncStatus) => {
      analytics.trackEvent(events[getCodePushStatusName(status)] ?? (events.custom_unknown as string));
      if (staging) dispatch(settingsActions.updateCodepushStatus(status));
    };
    try {
      await otaUpdates.sync(
        {
          deploymentKey,
          installMode,
          mandatoryInstallMode: InstallMode.IMMEDIATE,
          rollbackRetryOptions: { delayInHours, maxRetryAttempts },
          minimumBackgroundDuration,
        },
        onStatus,
      );
    } catch (error) {
      // Lost connections are to be expected and go unreported, as does a thrown value that is no
      // Error.
      if (error instanceof Error && !isNetworkError(error)) ErrorReporter.reportException(error);
    }
  }, [config, dispatch, staging]);
}

/**
 * Staging waits less: a plain true gives 120 and no delay between retries, and {
 * minimumBackgroundDuration: 30 } gives 30.
 */
function getDefaults(staging: boolean | OtaConfig | undefined) {
  const common = { installMode: InstallMode.ON_NEXT_SUSPEND as InstallMode, maxRetryAttempts: 5 };
  if (!staging) return { ...common, minimumBackgroundDuration: 600, delayInHours: 0.5 };
  const { minimumBackgroundDuration = 120 } = typeof staging === 'object' ? staging : {};
  return { ...common, minimumBackgroundDuration, delayInHours: 0 };
}
