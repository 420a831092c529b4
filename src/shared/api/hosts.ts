import { buildSettings } from 'platform/buildSettings';
import type { RootState } from 'src/App/store/rootReducer';
import { getIsStagingApiEnabled, getStagingNumber } from 'src/shared/store/settings/settingsSelectors';

/** An address on the maker's production host, moved to the staging host that an internal build may have chosen. */
export const withChosenHost = (url: string, state: RootState): string =>
  getIsStagingApiEnabled(state)
    ? url.replace(
        buildSettings.apiHost,
        buildSettings.stagingApiHost.replace('{number}', String(getStagingNumber(state))),
      )
    : url;
