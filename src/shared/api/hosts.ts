import { buildSettings } from 'platform/buildSettings';
import type { RootState } from 'src/App/store/rootReducer';
import { getIsStagingApiEnabled, getStagingNumber } from 'src/shared/store/settings/settingsSelectors';

/** The maker's servers: those of production, or the staging host that an internal build may have chosen. */
export const getApiHost = (state: RootState): string =>
  getIsStagingApiEnabled(state)
    ? buildSettings.stagingApiHost.replace('{number}', String(getStagingNumber(state)))
    : buildSettings.apiHost;
