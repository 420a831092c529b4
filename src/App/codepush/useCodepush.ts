import { useCallback, useEffect, useRef } from 'react';
import { getCodePushStatusName } from 'src/shared/codepush/getCodePushStatusName';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useLatest } from 'src/shared/hooks/useLatest';
import { isConfigFetching, isConfigSuccess } from 'src/shared/store/config/configSelectors';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { getCodePushStatus } from 'src/shared/store/settings/settingsSelectors';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { feature_ota_wallet_config, feature_use_staging_bundle, useSyncCodepush } from './useSyncCodepush';

/** Decides when the app asks for a newer script bundle. */
export function useCodepush(): void {
  useSyncCodepushConfigAware();
  useStagingStatusToast();
}

function useGetSyncDelay(): number {
  const staging = useFeatureFlag(feature_use_staging_bundle);
  const { syncDelay } = useFeatureFlag(feature_ota_wallet_config);
  return (typeof staging === 'object' && staging.syncDelay) || (syncDelay ?? 1000);
}

/** The configuration says which bundles to take: the sync waits until it has come and no newer one is on its way. */
function useSyncCodepushConfigAware(): void {
  const sync = useSyncCodepush();
  const delay = useGetSyncDelay();
  const isSettled = useAppSelector((state) => isConfigSuccess(state) && !isConfigFetching(state));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const schedule = useCallback(() => {
    clearTimeout(timer.current);
    if (isSettled) timer.current = setTimeout(() => void sync(), delay);
    return () => clearTimeout(timer.current);
  }, [delay, isSettled, sync]);

  useEffect(() => schedule(), [schedule]);
  useAppState({ didBecomeActive: schedule });
}

/** Tells the maker's testers how an update gets on, so it is not translated. */
function useStagingStatusToast(): void {
  const toast = useLatest(useToast());
  const isStaging = Boolean(useFeatureFlag(feature_use_staging_bundle));
  const status = useAppSelector(getCodePushStatus);
  useEffect(() => {
    if (!isStaging) return;
    const text = `Codepush status: ${getCodePushStatusName(status)}`;
    toast.current.show(ToastFabric.success(text, { id: 'code_push_status' }));
  }, [isStaging, status, toast]);
}
