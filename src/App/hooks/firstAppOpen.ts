import { keepIfPossible, storage } from 'src/shared/store/persistence';
import { nowInSeconds } from 'src/utils/nowInSeconds';

const FIRST_APP_OPEN_KEY = 'roziv/first_app_open';

/** Notes, once for each installation, when the app was first opened. */
export function setFirstAppOpenIfNeeded(): void {
  if (!storage.getNumber(FIRST_APP_OPEN_KEY)) keepIfPossible(FIRST_APP_OPEN_KEY, nowInSeconds());
}

/** Seconds since the epoch. */
export const getFirstAppOpen = (): number => storage.getNumber(FIRST_APP_OPEN_KEY) || nowInSeconds();
