import { useCallback, useEffect, useState } from 'react';
import { device } from 'platform/device';
import { UPDATE_DOWNLOADED } from 'platform/storeUpdates/types';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { getAppUpdateIgnoreBuild, getAppUpdateRequireHard } from 'src/shared/store/system/systemSelectors';
import { AppUpdate } from '../AppUpdate';

export enum AppUpdateType {
  NONE = 0,
  /** The server refuses this build. */
  HARD = 1,
  /** The remote configuration asks this build to update. */
  SOFT = 2,
  /** The store has a newer build. */
  MINOR = 3,
  DOWNLOADED = 4,
}

interface Update {
  type: AppUpdateType;
  /** The build that a soft or minor update offers. */
  build?: number;
}

const softUpdateThreshold = featureFlag('soft_update_if_older_than', 0);

const HARD: Update = { type: AppUpdateType.HARD };
const DOWNLOADED: Update = { type: AppUpdateType.DOWNLOADED };

/** The update that is on offer, and the function that starts it or, once it is downloaded, installs it. */
export function useAppUpdate(): [startUpdate: (isHard: boolean) => Promise<void>, update: Update] {
  const store = useAppStore();
  const isRefused = useAppSelector(getAppUpdateRequireHard);
  const threshold = useFeatureFlag(softUpdateThreshold);
  // A skip counts from the next launch on.
  const [ignoredBuild] = useState(() => getAppUpdateIgnoreBuild(store.getState()) ?? 0);
  const [offer, setOffer] = useState<Update>({ type: AppUpdateType.NONE });

  useEffect(() => {
    if (isRefused) return;
    const isWanted = (build: number) => build > parseInt(device.buildNumber, 10) && build > ignoredBuild;
    const propose = (update: Update) => setOffer((known) => (known === DOWNLOADED ? known : update));
    if (isWanted(threshold)) return propose({ type: AppUpdateType.SOFT, build: threshold });

    AppUpdate.checkUpdate().then(
      (build) => {
        if (build === UPDATE_DOWNLOADED) propose(DOWNLOADED);
        else if (isWanted(build)) propose({ type: AppUpdateType.MINOR, build });
      },
      () => undefined,
    );
  }, [ignoredBuild, isRefused, threshold]);

  const update = isRefused ? HARD : offer;
  const startUpdate = useCallback(
    async (isHard: boolean) => {
      if (update === DOWNLOADED) return AppUpdate.completeUpdate();
      if ((await AppUpdate.startUpdate(isHard)) && !isHard) setOffer(DOWNLOADED);
    },
    [update],
  );

  return [startUpdate, update];
}
