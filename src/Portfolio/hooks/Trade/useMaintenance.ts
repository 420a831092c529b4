/*
 * Merges two feature flags and the exchange's state, which is polled once a minute, into a single
 * status. The pause flag comes first, then the exchange's maintenance, and the internal flag
 * counts only when neither of them applies.
 */
import { useState } from 'react';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { orderlyPublic } from '../../store/trade/marketApi';

export const MaintenanceType = { ORDERLY: 'orderly', INTERNAL: 'internal', PAUSED: 'paused' } as const;
export type MaintenanceType = (typeof MaintenanceType)[keyof typeof MaintenanceType];

/**
 * The fallbacks differ: trading counts as paused by default, internal maintenance does not.
 */
const pauseFlag = featureFlag('feature_trade_pause', true);
const internalFlag = featureFlag('feature_trade_show_internal_maintenance', false);

const INTERVAL = 60_000;
const UNDER_MAINTENANCE = 2;

/** Whether trading rests, and on whose account. */
export function useMaintenance() {
  const isPaused = useFeatureFlag(pauseFlag);
  const isInternal = useFeatureFlag(internalFlag);
  const [popupShown, setPopupShown] = useState(false);
  const { data, isLoading, isError } = orderlyPublic.useGetMaintenanceStateQuery(undefined, {
    pollingInterval: INTERVAL,
    refetchOnMountOrArgChange: true,
  });

  const getStatus = () => {
    // Used where a flag decides, since the progress or failure of the query has no bearing on that
    // answer.
    const [maintenanceLoading, maintenanceError] = [false, false];
    if (isPaused) {
      const maintenanceType: MaintenanceType = MaintenanceType.PAUSED;
      return { maintenanceType, maintenanceShow: true, maintenanceLoading, maintenanceError };
    }
    if (data === UNDER_MAINTENANCE) {
      const maintenanceType: MaintenanceType = MaintenanceType.ORDERLY;
      return {
        maintenanceType,
        maintenanceShow: true,
        maintenanceLoading: isLoading,
        maintenanceError: isError,
      };
    }
    // This type also comes back when trading is open, so callers have to look at maintenanceShow
    // before they read anything into maintenanceType.
    const maintenanceType: MaintenanceType = MaintenanceType.INTERNAL;
    return { maintenanceType, maintenanceShow: isInternal, maintenanceLoading, maintenanceError };
  };
  return {
    ...getStatus(),
    /** The pop-up shows once for each screen. */
    popupShown,
    handleSetPopupShown: () => setPopupShown(true),
  };
}
